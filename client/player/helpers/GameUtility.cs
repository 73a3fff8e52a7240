namespace Tessaroon.Client;

/// <summary>The colours of a gain and of a loss.</summary>
public static partial class GameUtility
{
    public const string ColorGreenStr = "#82CB85";
    public const string ColorRedStr = "#FE6161";

    public static readonly Colour ColorGreen = Colour.Parse(ColorGreenStr);
    public static readonly Colour ColorRed = Colour.Parse(ColorRedStr);
}
