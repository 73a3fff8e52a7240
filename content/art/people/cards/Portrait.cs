namespace Tessaroon.Art;

/// <summary>Head and shoulders on transparent ground, cut to lie on a ground of <see cref="HeroFrames"/> and under a frame.</summary>
public static class Portrait
{
    public const int Size = 180;

    public static SKPath Window => Shapes.Rect(11, 11, 158, 158, 36);

    /// <summary>The heroes, and the face with which a player begins. Players choose their head picture from them.</summary>
    [PictureSet("heroicon")]
    public static IEnumerable<Drawing> OfPlayers => Heroes.All.Prepend(Citizens.EarlyBird).Select(Of);

    [PictureSet("monstericon")]
    public static IEnumerable<Drawing> OfZombies => Zombies.All.Concat(Zombies.Bosses).Select(Of);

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

    /// <summary>Nobody in particular: stands for a head picture that has not arrived.</summary>
    [PictureSet("headbgicon")]
    public static Drawing PlayerDefaultAvatar => new(Size, Size, pen =>
    {
        pen.Canvas.ClipPath(Window, antialias: true);
        pen.Body(Shapes.Oval(Size * 0.5f, Size * 1.02f, Size * 0.38f, Size * 0.34f), Palette.Slate);
        pen.Body(Shapes.Oval(Size * 0.5f, Size * 0.42f, Size * 0.23f, Size * 0.25f), Palette.Slate);
    });
}
