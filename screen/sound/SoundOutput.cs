using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>
/// Moves the sound to headphones that are put on while the game runs, and back. Linux does so by itself. Elsewhere the sound library stays
/// with the device that it began with, and is silent for good when that has gone.
/// </summary>
internal static unsafe partial class SoundOutput
{
    private const string Library = "openal";
    private const int Connected = 0x313, PlaybackDevice = 0x19D4, DefaultDeviceChanged = 0x19D6;
    private const int FramesBetweenLooks = 60;

    private static volatile bool hasChanged;

    public static void Watch()
    {
        if (OperatingSystem.IsLinux()) return;
        var listen = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int, int, nint, int, nint, nint, void>, nint, void>)
            Find(0, "alcEventCallbackSOFT");
        var choose = (delegate* unmanaged[Cdecl]<int, int*, byte, byte>)Find(0, "alcEventControlSOFT");
        if (listen is null || choose is null) return;
        var change = DefaultDeviceChanged;
        listen(&Note, 0);
        choose(1, &change, 1);
    }

    /// <summary>Goes on with the device that the system uses now, as soon as there is one.</summary>
    public static void Follow()
    {
        if (OperatingSystem.IsLinux() || Time.FrameCount % FramesBetweenLooks != 0) return;
        var device = DeviceOf(CurrentContext());
        GetNumber(device, Connected, 1, out var isConnected);
        if (isConnected != 0 && !hasChanged) return;
        hasChanged = false;
        var reopen = (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)Find(device, "alcReopenDeviceSOFT");
        if (reopen is not null) reopen(device, 0, 0);
    }

    // Runs on a thread of the system's, where the library must not be used. Another microphone is reported here too.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Note(int change, int deviceKind, nint device, int length, nint message, nint own)
    {
        if (deviceKind == PlaybackDevice) hasChanged = true;
    }

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint CurrentContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint DeviceOf(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void GetNumber(nint device, int name, int count, out int value);

    /// <summary>For newer functions, which the library does not export by name on Windows.</summary>
    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Find(nint device, string name);
}
