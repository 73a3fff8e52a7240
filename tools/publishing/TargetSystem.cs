using System.Runtime.InteropServices;

namespace Tessaroon.Tools;

/// <summary>A kind of machine that the game is published for.</summary>
/// <param name="Id">As .NET calls it, such as "win-x64".</param>
/// <param name="Libraries">The files of native code that the game needs beside it.</param>
public sealed record TargetSystem(string Id, string[] Libraries)
{
    private static readonly string[]
        Windows = ["SDL2.dll", "openal.dll", "libSkiaSharp.dll", "libHarfBuzzSharp.dll", "e_sqlite3.dll"],
        Mac = ["libSDL2-2.0.0.dylib", "libopenal.dylib", "libSkiaSharp.dylib", "libHarfBuzzSharp.dylib", "libe_sqlite3.dylib"],
        Linux = ["libSDL2-2.0.so.0", "libopenal.so", "libSkiaSharp.so", "libHarfBuzzSharp.so", "libe_sqlite3.so"];

    public static IReadOnlyList<TargetSystem> All { get; } =
    [
        new("win-x64", Windows),
        new("win-arm64", Windows),
        new("osx-arm64", Mac),
        new("osx-x64", Mac),
        new("linux-x64", Linux),
        new("linux-arm64", Linux),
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
