using System.Diagnostics;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>On Linux without a screen, the benchmarks run on the virtual one of ./play.</summary>
internal static class VirtualScreen
{
    private const string Script = "source \"$0/tools/machine.sh\"; on_virtual_screen dotnet \"$@\"";

    public static bool IsNeeded => OperatingSystem.IsLinux() && !Has("DISPLAY") && !Has("WAYLAND_DISPLAY");

    /// <summary>Starts this program once more, there, and gives its exit code.</summary>
    public static int Run(string[] arguments)
    {
        using var again = Process.Start("bash", ["-c", Script, ContentFolders.Repository!, typeof(VirtualScreen).Assembly.Location, .. arguments]);
        again.WaitForExit();
        return again.ExitCode;
    }

    private static bool Has(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}
