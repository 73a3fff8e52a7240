namespace Tessaroon.Art;

/// <summary>What lies under and over a portrait or the icon of a skill.</summary>
[PictureSet("heroframe")]
public static class HeroFrames
{
    private const int Size = Portrait.Size;

    /// <summary>Under a portrait: GroundFire to GroundDark.</summary>
    [PictureSet("headbgicon")]
    [PictureSet("artifacticon")]
    public static readonly Drawing[] Ground = ForElements("Ground", (pen, colour) =>
    {
        pen.Canvas.ClipPath(Portrait.Window, antialias: true);
        pen.Sunburst(Size / 2f, Size * 0.6f, colour);
    });

    /// <summary>Under the icon of a skill: SkillFire to SkillDark.</summary>
    public static readonly Drawing[] Skill = ForElements("Skill", (pen, colour) =>
    {
        pen.Body(Shapes.Rect(4, 4, 172, 172, 41), Palette.Light(colour, 0.2f), outline: 5.5f);
        pen.Fill(Shapes.Rect(19.5f, 19.5f, 141, 141, 29), Palette.Shade(colour, 0.45f));
    });

    /// <summary>Over a portrait: Quality1 to Quality5.</summary>
    public static readonly Drawing[] Quality =
    [
        .. Enumerable.Range(1, 5).Select(quality => Theme.Ring(Palette.Quality(quality), $"Quality{quality}")),
    ];

    /// <summary>Over a portrait, a troop or an artifact: FrameFire to FrameDark.</summary>
    [PictureSet("troopsicon")]
    [PictureSet("artifacticon")]
    public static readonly Drawing[] Frame =
        [.. Enum.GetValues<Element>().Select(each => Theme.Ring(Palette.Of(each), $"Frame{each}"))];

    /// <summary>The same frames under the names by which a battle asks for them.</summary>
    public static readonly Drawing[] BattleFrame =
    [
        .. Frame.Zip(["red", "blue", "green", "gold", "purple"], (frame, colour) => frame with { Name = $"icon_hero_frame_{colour}_01" }),
    ];

    private static Drawing[] ForElements(string name, Action<Pen, SKColor> paint) =>
        [.. Enum.GetValues<Element>().Select(each => new Drawing(Size, Size, pen => paint(pen, Palette.Of(each)), name + each))];
}
