namespace Tessaroon.Client;

/// <summary>The buttons of <see cref="Window_AllianceTwiceNotarize1Script"/>.</summary>
public enum TwiceNotarizeType
{
    None = 0,

    /// <summary>The middle one.</summary>
    One = 1,

    /// <summary>The left and the first right one.</summary>
    Two = 2,

    /// <summary>The left and the second right one.</summary>
    Three = 3,
}
