namespace Tessaroon.Desktop;

/// <summary>The files of native code that lie beside a published game.</summary>
internal static class NativeLibraries
{
    public static readonly string[]
        Windows = ["SDL2.dll", "openal.dll", "libSkiaSharp.dll", "libHarfBuzzSharp.dll", "e_sqlite3.dll"],
        Mac = ["libSDL2-2.0.0.dylib", "libopenal.dylib", "libSkiaSharp.dylib", "libHarfBuzzSharp.dylib", "libe_sqlite3.dylib"],
        Linux = ["libSDL2-2.0.so.0", "libopenal.so", "libSkiaSharp.so", "libHarfBuzzSharp.so", "libe_sqlite3.so"];

    public static string[] OfThisSystem
    {
        get
        {
            if (OperatingSystem.IsWindows()) return Windows;
            return OperatingSystem.IsMacOS() ? Mac : Linux;
        }
    }
}
