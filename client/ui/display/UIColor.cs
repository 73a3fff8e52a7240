namespace Tessaroon.Client;

/// <summary>Colours that the code of several windows gives to texts.</summary>
public static class UIColor
{
    public static readonly Colour blue1 = Colour.FromBytes(161, 202, 236);
    public static readonly Colour blue2 = Colour.FromBytes(78, 207, 255);
    public static readonly Colour gray = Colour.FromBytes(155, 155, 156);
    public static readonly Colour org1 = Colour.FromBytes(250, 131, 3);
    public static readonly Colour white1 = Colour.FromBytes(240, 240, 240);
    public static readonly Colour red1 = Colour.FromBytes(178, 49, 61);
    public static readonly Colour red2 = Colour.FromBytes(238, 187, 187);
    public static readonly Colour red3 = Colour.FromBytes(246, 83, 86);
    public static readonly Colour green1 = Colour.FromBytes(173, 255, 49);
    public static readonly Colour yellow1 = Colour.FromBytes(255, 241, 165);
}
