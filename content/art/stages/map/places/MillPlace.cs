namespace Tessaroon.Art;

/// <summary>The big mill.</summary>
public static class MillPlace
{
    public static void Draw(Site site)
    {
        site.Field(new Block(-30, 30, 34, 34, 4), Palette.Straw, 3, 1.1f);
        var tower = site.Round(4, -4, 0, 33, 92, WallFinish.Plaster(Palette.Cream, Palette.Brick, 6), 10);
        tower.Door(tower.Width * 0.34f, 20, 30, Palette.Red);
        tower.Window(tower.Width * 0.68f, 22, 13, 18);
        tower.Window(tower.Width * 0.42f, 58, 12, 16);
        site.Dome(4, -4, 92, 28, 32, Palette.Red, Palette.Gold);
        var sails = site.Card(24, 16, 92, 150, 150);
        for (var i = 0; i < 4; i++)
            Sail(sails, 0.42f + i * MathF.PI / 2);
        sails.Solid(Shapes.Oval(75, 4, 7), Palette.Gold);
        site.Sack(40, 34, 1.3f);
        site.Sack(26, 44, 1.1f);
    }

    private static void Sail(Surface card, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        SKPoint At(float along, float aside) => new(75 + cos * along - sin * aside, 4 + sin * along + cos * aside);
        card.Solid(Shapes.Polygon(At(14, 0), At(62, 0), At(62, 19), At(14, 15)), Palette.Cream);
        foreach (var along in (float[])[30, 46])
            card.Line(Shapes.Lines(At(along, 0), At(along, 17)), 3, Palette.Wood);
        card.Board(75, 4, At(64, 0).X, At(64, 0).Y, Palette.Wood, 6);
    }
}
