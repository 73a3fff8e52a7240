namespace Tessaroon.Art;

/// <summary>The colours of the look by name, so that no piece mixes its own.</summary>
public static class UiColour
{
    public static readonly SKColor
        Cream = SKColor.Parse("#F7E8C9"), Parchment = SKColor.Parse("#E9D2A3"),
        Wood = SKColor.Parse("#A5683A"), DarkWood = SKColor.Parse("#6B3F2A"),
        Stone = SKColor.Parse("#B9B4B0"), Slate = SKColor.Parse("#5C6378"), Night = SKColor.Parse("#2E3350"), Dusk = SKColor.Parse("#434C7E"),
        Grass = SKColor.Parse("#8CBF4F"), Earth = SKColor.Parse("#C79A62"), Water = SKColor.Parse("#4FB3D9"),
        Orange = SKColor.Parse("#FF9D2E"), Green = SKColor.Parse("#5CC04A"), Blue = SKColor.Parse("#3F9BF0"),
        Red = SKColor.Parse("#E5523D"), Violet = SKColor.Parse("#9A5BE3"), Gold = SKColor.Parse("#FFC83A"),
        Skin = SKColor.Parse("#F6C29A");

    public static readonly SKColor
        Fire = SKColor.Parse("#F2613F"), Tide = SKColor.Parse("#3FA7F0"), Nature = SKColor.Parse("#6BBF3F"),
        Radiance = SKColor.Parse("#F7C63A"), Dark = SKColor.Parse("#8A56D6");

    /// <summary>The five qualities, from plain (1) to legendary (5).</summary>
    public static SKColor Quality(int quality) => SKColor.Parse(quality switch
    {
        1 => "#9FB0BC", 2 => "#62C05A", 3 => "#4B9DF0", 4 => "#A862E8", _ => "#FFAE2E",
    });
}
