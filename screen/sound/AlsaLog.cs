using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tessaroon.Screen;

/// <summary>The sound library of Linux writes each step of a failed search for a device to the terminal, unless it has a handler.</summary>
internal static unsafe class AlsaLog
{
    public static void Silence()
    {
        // The library is never freed, or it would forget the handler.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library)) return;
        if (!NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler)) return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    // The caller clears its arguments away, so none need be declared.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore()
    {
    }
}
