using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>The functions of the C library of Linux.</summary>
public static class CLibrary
{
    /// <summary>Null on other systems, and where the library has no such function.</summary>
    public static T? Find<T>(string name) where T : Delegate =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var address)
            ? Marshal.GetDelegateForFunctionPointer<T>(address)
            : null;
}
