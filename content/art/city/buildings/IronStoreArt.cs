namespace Tessaroon.Art;

/// <summary>Where iron keeps: a shelter, a vaulted warehouse, a strongroom with a round door.</summary>
public static class IronStoreArt
{
    static readonly SKColor Iron = SKColor.Parse("#9FB4CC"), Steel = SKColor.Parse("#6E93BC");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
            Shelter(site);
        else if (level == 2)
            Warehouse(site);
        else
            Strongroom(site);
    }

    static void Shelter(Site site)
    {
        var frame = new Block(-6, -6, 48, 42, 28);
        foreach (var (x, y) in ((float, float)[])[(-28, -25), (16, -25), (-28, 13)])
            site.Pole(x, y, 0, 28, CityColours.Wood, 6);
        site.Ingots(-10, -6, 3, Iron);
        site.Pole(16, 13, 0, 28, CityColours.Wood, 6);
        var (roof, _) = site.Gable(frame with { Z = 26, H = 2 }, 18, RoofFinish.Shingles(CityColours.Slate), CityColours.Wood,
            WallFinish.Planks(CityColours.Plank), sag: 6);
        roof.Cloth(8, 6, 17, 16, CityColours.Orange);
        site.Ingots(32, 18, 2, Iron);
    }

    static void Warehouse(Site site)
    {
        var stones = WallFinish.Stones(CityColours.Stone);
        var hall = new Block(-8, -8, 58, 52, 30);
        var (front, side) = site.Walls(hall, stones);
        front.Mouth(29, 26, 24, CityColours.Orange, CityColours.Wood);
        side.Window(14, 11);
        side.Window(38, 11);
        site.Gable(hall, 24, WallFinish.Metal(Steel), CityColours.Slate, stones, sag: 0, profile: Roofs.Vault);
        site.Ingots(38, 6, 2, Iron);
        site.Ingots(16, 36, 3, Iron);
    }

    static void Strongroom(Site site)
    {
        var plates = WallFinish.Metal(Ink.Light(CityColours.Slate, 0.25f));
        site.Box(new Block(-4, -6, 82, 72, 7), WallFinish.Stones(CityColours.Stone, 7));
        var hall = new Block(-4, -6, 70, 62, 42, 7);
        var (front, side) = site.Walls(hall, plates);
        Vault(front, 35, 21, 17);
        side.Window(16, 16);
        side.Window(46, 16);
        side.Carry(SignEmblems.Ingot, 31, 24, 16);
        site.Gable(hall, 30, WallFinish.Metal(CityColours.Blue, 14), CityColours.Gold, plates, sag: 0, profile: Roofs.Vault);
        site.Ingots(38, 34, 3, CityColours.Gold);
        site.Ingots(-16, 40, 3, Iron);
    }

    static void Vault(Surface wall, float u, float v, float radius)
    {
        wall.Solid(Flat.Round(u, v, radius), CityColours.Gold);
        wall.Solid(Flat.Round(u, v, radius * 0.8f), Ink.Light(CityColours.Stone, 0.3f));
        for (var i = 0; i < 3; i++)
        {
            var (c, s) = (MathF.Cos(0.4f + i * MathF.PI / 3) * radius * 0.55f, MathF.Sin(0.4f + i * MathF.PI / 3) * radius * 0.55f);
            wall.Board(u - c, v - s, u + c, v + s, CityColours.Gold, 3.4f);
        }
        wall.Solid(Flat.Round(u, v, radius * 0.26f), CityColours.Gold);
    }
}
