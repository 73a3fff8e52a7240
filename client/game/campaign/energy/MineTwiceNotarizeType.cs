namespace Tessaroon.Client;

/// <summary>The buttons of <see cref="Window_CommonOutOfEnergy"/>: the middle one, or the left with one of the right ones.</summary>
public enum MineTwiceNotarizeType
{
    None = 0,
    One = 1,
    Two = 2,
    Three = 3,
}
