namespace Tessaroon.Art;

/// <summary>Poles, beams and pipes: a thick line with an outline and a lit edge.</summary>
public static class Rods
{
    public static void Rod(this Ink ink, SKPath path, SKColor colour, float thick = 7, float outline = 2.6f)
    {
        ink.Line(path, thick + 2 * outline);
        ink.Line(path, thick, colour);
        using var lit = new SKPath(path);
        lit.Offset(-thick * 0.14f, -thick * 0.18f);
        ink.Line(lit, thick * 0.34f, Ink.Light(colour, 0.4f));
    }

    public static void Rod(this Ink ink, SKPoint from, SKPoint to, SKColor colour, float thick = 7, float outline = 2.6f) =>
        ink.Rod(Flat.Lines(from, to), colour, thick, outline);
}
