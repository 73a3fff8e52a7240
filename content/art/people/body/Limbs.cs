namespace Tessaroon.Art;

/// <summary>Arms, hands, legs and feet. Every limb hangs down from its joint at the origin.</summary>
public static class Limbs
{
    public const float UpperArm = 21, LowerArm = 19;

    public static void Upper(PeoplePen p)
    {
        var who = p.Who;
        var outfit = p.Who.Outfit;
        var colour = outfit.Sleeves > 0 ? outfit.SleeveDye(who) : who.Skin;
        var size = who.Build.Limb;
        if (outfit.Sleeves == 1)
        {
            var sleeve = Tube(14, 14, UpperArm - 3, size);
            Fill(p, sleeve, colour);
            p.Line(sleeve, 4.5f);
        }
        else
        {
            // The elbow stays open: the round end of the lower arm shows there, and both halves look like one arm.
            var length = (UpperArm - 3) * size;
            p.Canvas.Save();
            p.Canvas.ClipRect(new(-99, -99, 99, length));
            Fill(p, Tube(12, 10.5f, UpperArm, size), colour);
            p.Canvas.Restore();
            var top = 12 * size;
            var end = 10.5f * size;
            p.Line($"M{-end},{length} L{-top},0 A{top},{top} 0 0 1 {top},0 L{end},{length}", 4.5f);
        }
        Scaled(p, size, outfit.Shoulder);
    }

    public static void Lower(PeoplePen p)
    {
        var who = p.Who;
        var outfit = p.Who.Outfit;
        var size = who.Build.Limb;
        var shape = Tube(10.5f, 10.5f, LowerArm, size);
        Fill(p, shape, outfit.Sleeves > 1 ? outfit.SleeveDye(who) : who.Skin);
        p.Line(shape, 4.5f);
        Scaled(p, size, outfit.Cuff);
    }

    /// <summary>A fist around an upright handle; its joint is its middle.</summary>
    public static void Fist(PeoplePen p) => Scaled(p, p.Who.Build.Limb, p =>
    {
        var colour = Hand(p);
        p.Solid("M-15,-10 C-14,-16 10,-17 15,-12 C18,-6 18,8 14,13 C8,17 -10,16 -15,11 C-18,5 -18,-4 -15,-10Z", colour, 4.5f, 4);
        p.Line("M2,-5 L14,-5 M2,3 L14,3", 3, Palette.Mix(colour, Palette.Plum, 0.65f));
        p.Solid("M-12,-12 C-4,-17 8,-15 8,-9 C7,-4 -4,-5 -10,-3Z", colour, 3, 2);
    });

    /// <summary>An open mitten that points away from the arm.</summary>
    public static void Palm(PeoplePen p) => Scaled(p, p.Who.Build.Limb, p =>
    {
        var colour = Hand(p);
        p.Solid("M-13,-11 C-17,0 -15,12 -10,17 C-6,21 -2,19 -1,17 C2,20 7,19 8,14 C12,14 13,9 12,4 C18,4 21,-3 18,-9 C14,-11 12,-7 9,-5 " +
        "C8,-11 -6,-15 -13,-11Z", colour, 4.5f, 4);
        p.Line("M-1,16 L-1,9 M8,13 L7,7", 3, Palette.Mix(colour, Palette.Plum, 0.65f));
    });

    public static void Leg(PeoplePen p)
    {
        var build = p.Who.Build;
        var shape = Tube(15, 12.5f, build.Leg / build.Limb, build.Limb);
        Fill(p, shape, p.Who.Trousers);
        p.Line(shape, 4.5f);
    }

    public static void Foot(PeoplePen p) => Scaled(p, p.Who.Build.Limb, p =>
    {
        p.Solid("M-14,-9 C-6,-12 8,-12 14,-9 L14,-1 C26,-2 33,6 31,14 C20,18 -8,18 -16,14Z", p.Who.Boots, 4.5f, 4);
        p.Line("M-14,11 C0,14 20,14 30,11", 3, Palette.Shade(p.Who.Boots, 0.6f));
    });

    private static SKColor Hand(PeoplePen p) => p.Who.Outfit.Gloves?.Invoke(p.Who) ?? p.Who.Skin;

    /// <summary>Limbs turn, so their light is a stripe in the middle that is right at every angle.</summary>
    private static void Fill(PeoplePen p, SKPath shape, SKColor colour)
    {
        var box = shape.Bounds;
        p.Inside(shape, () =>
        {
            p.Dot(0, box.MidY, 99, 99, Palette.Shade(colour, 0.12f));
            p.Dot(-1, box.MidY, box.Width * 0.32f, box.Height, colour);
        });
    }

    private static SKPath Tube(float top, float end, float length, float size)
    {
        top = top * size;
        end = end * size;
        length = length * size;
        return Shapes.Drawn(path =>
        {
            path.MoveTo(-top, 0);
            path.ArcTo(new(-top, -top, top, top), 180, 180, false);
            path.LineTo(end, length);
            path.ArcTo(new(-end, length - end, end, length + end), 0, 180, false);
            path.Close();
        });
    }

    private static void Scaled(PeoplePen p, float size, Action<PeoplePen>? draw)
    {
        var before = p.Fit;
        p.Fit = SKMatrix.CreateScale(size, size);
        draw?.Invoke(p);
        p.Fit = before;
    }
}
