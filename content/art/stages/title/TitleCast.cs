namespace Tessaroon.Art;

/// <summary>Who stands on the title picture, from back to front.</summary>
public static class TitleCast
{
    private sealed record Role(Person Who, float X, float Y, float Size, bool Left, float[] Pose);

    private static readonly Role[] Guests =
    [
        new(Zombies.All[2] with { Tool = Breakfast.Fork, Extra = Breakfast.Napkin }, 112, 1404, 1.12f, false, Moves.Stomp.At(0.1f)),
        new(Zombies.All[0] with { Tool = Breakfast.Spoon }, 392, 1390, 1.12f, false, Moves.Stomp.At(0.5f)),
        new(Zombies.All[3] with { Tool = Breakfast.Mug }, 704, 1390, 1.12f, true, Moves.Stomp.At(0.8f)),
        new(Zombies.All[1] with { Tool = Breakfast.Spoon, Extra = Breakfast.Napkin }, 930, 1380, 1.12f, true, Moves.Stomp.At(1.1f)),
    ];

    private static readonly Role[] Trio =
    [
        new(Heroes.Named("Mirel"), 180, 1796, 2.15f, false, Moves.Proud.At(0)),
        new(Heroes.Named("Aldo"), 850, 1790, 2.05f, true, Moves.Proud.At(0)),
        new(Heroes.Named("Basko"), 530, 1868, 2.25f, false, Moves.Wave.At(0)),
    ];

    public static void DrawGuests(SKCanvas canvas) => Draw(canvas, Guests);

    public static void DrawHeroes(SKCanvas canvas) => Draw(canvas, Trio);

    private static void Draw(SKCanvas canvas, Role[] roles)
    {
        foreach (var role in roles)
            new Figure(role.Who).Stand(canvas, role.Pose, role.X, role.Y, role.Size, role.Left);
    }
}
