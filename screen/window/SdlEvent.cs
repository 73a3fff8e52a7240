using System.Runtime.InteropServices;

namespace Tessaroon.Screen;

/// <summary>The fields that the game reads of all kinds of event, which share the same bytes.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
internal unsafe struct SdlEvent
{
    [FieldOffset(0)] public SdlEventType Type;

    /// <summary>In milliseconds.</summary>
    [FieldOffset(4)] public uint Time;

    [FieldOffset(12)] public SdlWindowChange WindowChange;

    [FieldOffset(13)] public byte IsRepeat;
    [FieldOffset(16)] public int ScanCode;
    [FieldOffset(20)] public int KeyCode;
    [FieldOffset(24)] public ushort KeyModifiers;

    [FieldOffset(12)] public fixed byte Text[32];
    [FieldOffset(44)] public int Caret;
    [FieldOffset(16)] public nint LongText;
    [FieldOffset(24)] public int LongCaret;

    [FieldOffset(16)] public byte MouseButton;
    [FieldOffset(20)] public int MouseX;
    [FieldOffset(24)] public int MouseY;

    [FieldOffset(28)] public float WheelX;
    [FieldOffset(32)] public float WheelY;
    [FieldOffset(36)] public int WheelMouseX;
    [FieldOffset(40)] public int WheelMouseY;

    [FieldOffset(16)] public long Finger;
    [FieldOffset(24)] public float FingerX;
    [FieldOffset(28)] public float FingerY;

    /// <summary>0 for a touch pad, whose fingers are on no window.</summary>
    [FieldOffset(44)] public uint FingerWindow;
}
