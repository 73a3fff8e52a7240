namespace Tessaroon.Engine;

/// <summary>The measures that everything on the screen is given in.</summary>
public static class Units
{
    /// <summary>Canvas units, which are also the pixels of the screen that the game sees, to one world unit.</summary>
    public const float PerWorldUnit = 192;

    public const int DesignWidth = 1080;
    public const int DesignHeight = 1920;
}
