using System.Diagnostics;

namespace Tessaroon.Benchmarks;

/// <summary>Runs a benchmark in a new process, where no other has compiled its code or filled its heap, and passes its rows on.</summary>
internal static class OwnProcess
{
    public static bool Meets(string name)
    {
        using var child = Process.Start(new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, name])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        child.OutputDataReceived += (_, line) =>
        {
            if (line.Data is { } row && row != Figure.Heading) Console.WriteLine(row);
        };
        child.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is { } words && !words.Contains("no sound device")) Console.Error.WriteLine(words);
        };
        child.BeginOutputReadLine();
        child.BeginErrorReadLine();
        child.WaitForExit();
        if (child.ExitCode is not (0 or 1)) Console.WriteLine(new Figure(name, $"ended with code {child.ExitCode}", "", Met: false).Row);
        return child.ExitCode == 0;
    }
}
