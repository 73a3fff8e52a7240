namespace Tessaroon.Art;

/// <summary>What stands in for a figure while it loads: the first frame of its idling, placed by the feet like the figure.</summary>
public static class Stills
{
    private static readonly SKRectI Frame = new(-170, -330, 170, 30);

    [PictureSet("herosmallimage")]
    public static IEnumerable<Drawing> All => Heroes.All.Select(Of).Append(Shadow);

    /// <summary>For all who have no still of their own.</summary>
    private static Drawing Shadow =>
        Drawing.Around(Frame, pen => pen.Fill(Shapes.Oval(0, 0, 64, 16), Palette.Plum.WithAlpha(70)), "MonsterSmallImage_common")
            with { Density = 0.5f };

    private static Drawing Of(Person who) =>
        Drawing.Around(Frame, pen => new Figure(who).Draw(pen.Canvas, Moves.Idle.At(0)), who.ShortName) with { Density = 1 };
}
