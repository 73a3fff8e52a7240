namespace Tessaroon.Art;

/// <summary>A tunnel into the hill with rails out of it: boarded, framed, and a gate of gold.</summary>
public static class RailMineArt
{
    static readonly SKColor Stone = SKColor.Parse("#8C7F97");

    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        site.Ground.Rails(Flat.Line(0, 0, 0, 50));
        if (level == 1)
        {
            site.Crag(4, -26, 28, 1.1f);
            site.Crag(-26, -18, 18, 1);
            Portal(site, 34, 32, CityColours.Plank, WallFinish.Planks(CityColours.Wood)).Patch(-3, 28, 18);
            site.Crag(27, -4, 13, 0.8f);
            site.Bush(38, 8, 0.8f);
            site.Cart(0, 37, Stone, CityColours.Violet);
        }
        else if (level == 2)
        {
            site.Crag(4, -28, 38, 1.25f);
            site.Crag(-30, -18, 24, 1.2f);
            Portal(site, 42, 40, CityColours.Wood, WallFinish.Stones(CityColours.Stone));
            site.Crag(33, -4, 16, 1);
            site.Bush(42, 12, 0.9f);
            site.Crystal(-36, 8, 0, 14, CityColours.Violet);
            site.Cart(0, 37, Stone, CityColours.Violet);
            site.Lamp(26, 24, 24);
        }
        else
        {
            site.Crag(4, -28, 46, 1.55f);
            site.Crag(-33, -18, 28, 1.45f);
            var gate = Portal(site, 50, 54, CityColours.Gold, WallFinish.Stones(Ink.Light(CityColours.Stone, 0.4f)));
            gate.Carry(SignEmblems.Pick, 25, 45, 16);
            site.Crag(38, -6, 19, 1.2f);
            site.Bush(48, 4, 1.1f);
            site.Crystal(-38, 10, 0, 18, CityColours.Violet);
            site.Crystal(40, 18, 0, 19, CityColours.Violet);
            site.Cart(0, 38, CityColours.Gold, CityColours.Violet);
            site.Lamp(-26, 32, 30);
        }
    }

    static Surface Portal(Site site, float w, float h, SKColor frame, Finish finish)
    {
        var (front, _, _) = site.Box(new Block(0, -8, w, 14, h, Lean: 1), finish);
        front.Mouth(w / 2, w * 0.64f, h * 0.64f, CityColours.Orange, frame);
        return front;
    }
}
