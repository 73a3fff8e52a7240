using System.Runtime.InteropServices;
using Tessaroon.Desktop;

namespace Tessaroon.Tools;

/// <summary>A kind of machine that the game is published for.</summary>
/// <param name="Id">As .NET calls it, such as "win-x64".</param>
/// <param name="Libraries">The files of native code that the game needs beside it.</param>
public sealed record TargetSystem(string Id, string[] Libraries)
{
    public static IReadOnlyList<TargetSystem> All { get; } =
    [
        new("win-x64", NativeLibraries.Windows),
        new("win-arm64", NativeLibraries.Windows),
        new("osx-arm64", NativeLibraries.Mac),
        new("osx-x64", NativeLibraries.Mac),
        new("linux-x64", NativeLibraries.Linux),
        new("linux-arm64", NativeLibraries.Linux),
    ];

    /// <summary>"win", "osx" or "linux".</summary>
    public string Family => Id.Split('-')[0];

    public bool IsWindows => Family == "win";

    /// <summary>The file that starts the game.</summary>
    public string Program => IsWindows ? "Tessaroon.exe" : "Tessaroon";

    private Architecture Processor => Enum.Parse<Architecture>(Id.Split('-')[1], ignoreCase: true);

    /// <summary>A line for each file that is not there or is made for another processor.</summary>
    /// <param name="find">The path of the file with a name, or null.</param>
    public IEnumerable<string> FaultsOf(IEnumerable<string> files, Func<string, string?> find) =>
        from name in files
        let path = find(name)
        where !File.Exists(path) || !NativeCode.ProcessorsOf(path).Contains(Processor)
        select $"{Id}: {name} is {(File.Exists(path) ? "made for another processor" : "missing")}";
}
