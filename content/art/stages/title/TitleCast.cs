namespace Tessaroon.Art;

/// <summary>Who stands on the title picture, from back to front.</summary>
public static class TitleCast
{
    sealed record Role(Person Who, float X, float Y, float Size, bool Left, float[] Pose);

    static readonly Role[] Guests =
    [
        new(Zombies.All[2] with { Tool = Breakfast.Fork, Extra = Breakfast.Napkin }, 112, 1404, 1.12f, false, Moves.Stomp.At(0.1f)),
        new(Zombies.All[0] with { Tool = Breakfast.Spoon }, 392, 1390, 1.12f, false, Moves.Stomp.At(0.5f)),
        new(Zombies.All[3] with { Tool = Breakfast.Mug }, 704, 1390, 1.12f, true, Moves.Stomp.At(0.8f)),
        new(Zombies.All[1] with { Tool = Breakfast.Spoon, Extra = Breakfast.Napkin }, 930, 1380, 1.12f, true, Moves.Stomp.At(1.1f)),
    ];

    static readonly Role[] Trio =
    [
        new(Named("Mirel Tappe"), 186, 1796, 2.15f, false, Moves.Proud.At(0)),
        new(Named("Aldo Brightwell"), 886, 1796, 2.15f, true, Moves.Proud.At(0)),
        new(Named("Basko Tomm"), 562, 1868, 2.25f, false, Moves.Wave.At(0)),
    ];

    public static void DrawGuests(SKCanvas canvas) => Draw(canvas, Guests);

    public static void DrawHeroes(SKCanvas canvas) => Draw(canvas, Trio);

    static Person Named(string name) => Heroes.All.First(who => who.Name == name);

    static void Draw(SKCanvas canvas, Role[] roles)
    {
        foreach (var role in roles)
        {
            canvas.Save();
            canvas.Translate(role.X, role.Y);
            canvas.Scale(role.Left ? -role.Size : role.Size, role.Size);
            var figure = new Figure(role.Who);
            figure.Shadow(canvas);
            figure.Draw(canvas, role.Pose);
            canvas.Restore();
        }
    }
}
