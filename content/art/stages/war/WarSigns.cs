namespace Tessaroon.Art;

/// <summary>What the client asks for by number on the map and in the windows of a war.</summary>
[PictureSet("alliance")]
internal static class WarSigns
{
    private const int Size = Portrait.Size;

    /// <summary>In place of a beaten hero.</summary>
    public static readonly Drawing Asleep = Face(Icons.Moon, "Ui_alliance war_frame_001");

    /// <summary>Under a beaten hero, and in an empty place.</summary>
    public static readonly Drawing Ground = new(Size, Size, pen =>
        pen.Inside(Portrait.Window, () => pen.Sunburst(Size / 2f, Size * 0.6f, Palette.Slate)), "Ui_alliance war_frame_002");

    /// <summary>In place of a hero whose portrait is missing.</summary>
    public static readonly Drawing Anybody = Face(Icons.Hero, "HeroIcon_common");

    /// <summary>The pads of the player's own camp, a foe's, one whose team has a gap, and an ally's.</summary>
    public static readonly Drawing[] Pads =
    [
        WarCamp.Pad(Palette.Green, "Ui_alliance war_frame_005"), WarCamp.Pad(Palette.Red, "Ui_alliance war_frame_006"),
        WarCamp.Pad(Palette.Orange, "Ui_alliance war_frame_007"), WarCamp.Pad(Palette.Blue, "Ui_alliance war_frame_008"),
    ];

    private static Drawing Face(Icon icon, string name) =>
        new(Size, Size, pen => icon.Draw(pen.Canvas, Size * 0.17f, Size * 0.17f, Size * 0.66f), name);
}
