/*
 * Publishes the desktop project into a temporary folder and hands the program made there to
 * SecondStarts, which starts it and judges its reports. Measure returns a finished array, so the
 * folder can be deleted as soon as Run returns.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>How soon the game is in the city for somebody without the SDK. It is published first, which takes a minute.</summary>
public sealed class PublishedBenchmark : IBenchmark
{
    public string Name => "published";
    public bool NeedsScreen => true;

    public IEnumerable<Figure> Run()
    {
        using var folder = new DataFolder();
        Publish(folder.Path);
        return SecondStarts.Measure([Path.Combine(folder.Path, "Tessaroon")], secondsLimit: 3);
    }

    private static void Publish(string folder)
    {
        string[] arguments =
        [
            "publish", Path.Combine(ContentFolders.Repository!, "desktop"), "-c", "Release", "-r", RuntimeInformation.RuntimeIdentifier,
            "-o", folder, "--verbosity", "quiet",
        ];
        using var publish = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        // Read to the end before waiting: a child that fills the pipe would block and never exit.
        // The text also serves the error message.
        var report = publish.StandardOutput.ReadToEnd();
        publish.WaitForExit();
        if (publish.ExitCode != 0) throw new InvalidOperationException($"The game was not published: {report}");
    }
}
