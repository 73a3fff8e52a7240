namespace Tessaroon.Art;

/// <summary>Head and shoulders on transparent ground, cut to lie on a ground of <see cref="HeroFrames"/> and under a frame.</summary>
public static class Portrait
{
    public const int Size = 180;

    public static SKPath Window => Shapes.Rect(11, 11, 158, 158, 36);

    public static Drawing Of(Person who) => new(Size, Size, pen =>
    {
        var figure = new Figure(who with { Tool = null, OffHand = null });
        pen.Canvas.ClipPath(Window, antialias: true);
        pen.Place(Size * 0.49f, Size * 0.58f, () =>
        {
            pen.Canvas.Translate(0, who.Build.FaceHeight);
            figure.Draw(pen.Canvas, Moves.Idle.At(0));
        }, Size / 172f / who.Build.Head);
    }, who.ShortName);
}
