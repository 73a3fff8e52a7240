using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Tessaroon.Tools;

/// <summary>Reads from the head of a program or library which processors it runs on.</summary>
public static class NativeCode
{
    private const uint MacCode = 0xFEEDFACF, MacCodeForSeveral = 0xCAFEBABE;

    /// <returns>Nothing for a file that is no native code, or that is for processors the game does not know.</returns>
    public static IEnumerable<Architecture> ProcessorsOf(string file)
    {
        var head = new byte[4096];
        using (var stream = File.OpenRead(file)) stream.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);

        if (head.AsSpan().StartsWith("\u007FELF"u8)) return Named(BitConverter.ToUInt16(head, 18));
        if (head.AsSpan().StartsWith("MZ"u8)) return Named(BitConverter.ToUInt16(head, BitConverter.ToInt32(head, 60) + 4));
        if (BitConverter.ToUInt32(head) == MacCode) return Named(BitConverter.ToUInt32(head, 4));
        return BigEndian(0) == MacCodeForSeveral
            ? Enumerable.Range(0, (int)BigEndian(4)).SelectMany(part => Named(BigEndian(8 + 20 * part)))
            : [];

        uint BigEndian(int offset) => BinaryPrimitives.ReadUInt32BigEndian(head.AsSpan(offset));
    }

    /// <summary>Linux, Windows and macOS each have numbers of their own.</summary>
    private static Architecture[] Named(uint number) => number switch
    {
        62 or 0x8664 or 0x01000007 => [Architecture.X64],
        183 or 0xAA64 or 0x0100000C => [Architecture.Arm64],
        _ => [],
    };
}
