using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>From the system's numbers for keys to the game's names.</summary>
internal static class KeyMap
{
    /// <summary>A key that writes nothing has its place on the keyboard as its code, with this bit set.</summary>
    private const int Silent = 1 << 30;

    private const int PlaceOfA = 4, PlaceOfZ = 29, PlaceOfF1 = 58, PlaceOfF12 = 69;
    private const int ShiftBits = 0x0003, ControlBits = 0x00C0, AltBits = 0x0300, CommandBits = 0x0C00;

    /// <param name="code">What the key means in the player's layout.</param>
    /// <param name="place">Where it sits, which finds the shortcuts on a layout without Latin letters.</param>
    public static Key KeyOf(int code, int place) => code switch
    {
        >= 'a' and <= 'z' => Key.A + (code - 'a'),
        >= '0' and <= '9' => Key.D0 + (code - '0'),
        '\e' => Key.Escape,
        '\r' => Key.Enter,
        '\t' => Key.Tab,
        ' ' => Key.Space,
        '\b' => Key.Backspace,
        0x7F => Key.Delete,
        >= Silent => SilentKey(code - Silent),
        > 0x7F when place is >= PlaceOfA and <= PlaceOfZ => Key.A + (place - PlaceOfA),
        _ => Key.None,
    };

    public static KeyModifiers ModifiersOf(int bits) =>
        ((bits & ShiftBits) != 0 ? KeyModifiers.Shift : 0)
        | ((bits & (ControlBits | CommandBits)) != 0 ? KeyModifiers.Control : 0)
        | ((bits & AltBits) != 0 ? KeyModifiers.Alt : 0);

    private static Key SilentKey(int place) => place switch
    {
        >= PlaceOfF1 and <= PlaceOfF12 => Key.F1 + (place - PlaceOfF1),
        73 => Key.Insert,
        74 => Key.Home,
        75 => Key.PageUp,
        77 => Key.End,
        78 => Key.PageDown,
        79 => Key.Right,
        80 => Key.Left,
        81 => Key.Down,
        82 => Key.Up,
        88 => Key.Enter,
        224 or 227 or 228 or 231 => Key.Control,
        225 or 229 => Key.Shift,
        226 or 230 => Key.Alt,
        _ => Key.None,
    };
}
