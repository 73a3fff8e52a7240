using System.Runtime.InteropServices;

namespace Tessaroon.Desktop;

/// <summary>On Windows the game has no console of its own. What it prints goes to the one that it was started from, if there is one.</summary>
internal static partial class ParentConsole
{
    private const string Kernel = "kernel32.dll";
    private const int ParentProcess = -1, Output = -11, Error = -12, LeadsNowhere = 0;

    /// <summary>Must come before anything is printed, because <see cref="Console"/> keeps the streams that it finds.</summary>
    public static void Attach()
    {
        if (!OperatingSystem.IsWindows()) return;
        var (output, error) = (GetStdHandle(Output), GetStdHandle(Error));
        if (!AttachConsole(ParentProcess)) return;

        // The console takes the place of a file or a program that was to get the lines, so they get it back.
        if (GetFileType(output) != LeadsNowhere) SetStdHandle(Output, output);
        if (GetFileType(error) != LeadsNowhere) SetStdHandle(Error, error);
    }

    [LibraryImport(Kernel)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport(Kernel)]
    private static partial nint GetStdHandle(int stream);

    [LibraryImport(Kernel)]
    private static partial int SetStdHandle(int stream, nint handle);

    [LibraryImport(Kernel)]
    private static partial int GetFileType(nint handle);
}
