namespace Tessaroon.Art;

/// <summary>Tools of peaceful trades. All stand upright; the hand holds them at the origin.</summary>
public static class Tools
{
    public static void Hammer(PeoplePen p)
    {
        Handle(p, 20, -52);
        p.Solid("M-30,-50 L-34,-84 L-20,-88 L22,-88 L34,-80 L34,-56 L22,-48Z", Palette.Steel, 4.5f, 7);
        p.Line("M-18,-87 L-18,-50 M20,-87 L20,-50", 3.4f, Palette.Shade(Palette.Steel, 0.5f));
    }

    /// <summary>A frying pan with breakfast in it.</summary>
    public static void Pan(PeoplePen p)
    {
        Handle(p, 18, -26);
        p.Oval(0, -58, 35, 35, Palette.Slate, 4.5f, 6);
        p.Oval(0, -58, 26, 26, Palette.Coal, 3, 3);
        p.Solid("M-18,-60 C-20,-74 -6,-78 2,-73 C14,-78 22,-64 17,-56 C20,-46 8,-40 -1,-43 C-12,-38 -22,-48 -18,-60Z", Palette.Milk, 3, 3);
        p.Oval(0, -59, 8, 8, Palette.Gold, 3, 2);
    }

    public static void Wrench(PeoplePen p) => p.Solid(
        "M-8,24 L-8,-48 C-26,-54 -28,-78 -14,-90 L-12,-70 L0,-64 L12,-70 L14,-90 C28,-78 26,-54 8,-48 L8,24 C4,30 -4,30 -8,24Z",
        Palette.Steel, 4.5f, 5);

    public static void Axe(PeoplePen p)
    {
        Handle(p, 24, -84);
        p.Solid("M-6,-80 L10,-80 C20,-82 30,-88 36,-94 C46,-78 46,-54 36,-40 C30,-48 20,-54 10,-56 L-6,-56 L-26,-66Z",
            Palette.Red, 4.5f, 5);
        p.Solid("M36,-94 C46,-78 46,-54 36,-40 L29,-47 C36,-60 36,-74 29,-88Z", Palette.Steel, 3.4f, 3);
    }

    public static void Lolly(PeoplePen p)
    {
        p.Solid("M-6,22 L-6,-30 L6,-30 L6,22 C4,27 -4,27 -6,22Z", Palette.Cream, 4, 3);
        p.Solid("M-25,-28 L-25,-78 C-25,-100 -6,-106 2,-104 C0,-98 6,-94 12,-96 C12,-88 18,-86 25,-87 L25,-28 C18,-22 -18,-22 -25,-28Z",
            Palette.Pink, 4.5f, 6);
        p.Fill("M-22,-60 C-12,-54 10,-66 22,-58 L22,-29 C14,-25 -14,-25 -22,-29Z", Palette.Gold);
        p.Line("M-9,-80 L-9,-42 M9,-76 L9,-42", 5, Palette.Shade(Palette.Pink, 0.2f));
    }

    public static void Fork(PeoplePen p)
    {
        Handle(p, 44, -56);
        p.Cord("M-20,-98 L-20,-66 C-18,-54 18,-54 20,-66 L20,-98 M0,-100 L0,-56", 6, Palette.Steel);
    }

    public static void Shovel(PeoplePen p)
    {
        Handle(p, 40, -56);
        p.Solid("M-22,-54 L-24,-88 C-16,-104 -6,-110 0,-114 C6,-110 16,-104 24,-88 L22,-54 C10,-50 -10,-50 -22,-54Z",
            Palette.Steel, 4.5f, 6);
        p.Line("M0,-58 L0,-86", 4, Palette.Shade(Palette.Steel, 0.4f));
    }

    public static void Syringe(PeoplePen p)
    {
        p.Cord("M0,-78 L0,-100", 3, Palette.Steel);
        p.Solid("M-14,-16 L-14,-70 L-6,-80 L6,-80 L14,-70 L14,-16Z", Palette.Milk, 4.5f, 3);
        p.Fill("M-11,-19 L-11,-52 L11,-52 L11,-19Z", Palette.Pink);
        p.Line("M-11,-62 L-3,-62 M-11,-52 L-1,-52 M-11,-42 L-3,-42 M-11,-32 L-1,-32", 3);
        p.Solid("M-22,-19 L22,-19 L22,-11 L-22,-11Z M-4,-11 L4,-11 L4,16 L-4,16Z M-15,16 L15,16 L15,24 L-15,24Z", Palette.Steel, 4, 2);
    }

    public static void Lantern(PeoplePen p)
    {
        p.Glow(0, -72, 52, Palette.Gold, 190);
        Handle(p, 46, -44);
        p.Solid("M-17,-92 L17,-92 L23,-50 L-23,-50Z", SKColor.Parse("#FFE98A"), 4.5f, 4);
        p.Solid("M0,-84 C7,-74 9,-66 0,-60 C-9,-66 -7,-74 0,-84Z", Palette.Orange, 3, 2);
        p.Solid("M-25,-90 L0,-110 L25,-90Z M-28,-52 L28,-52 L22,-41 L-22,-41Z", Palette.Slate, 4.5f, 3);
    }

    public static void Bell(PeoplePen p)
    {
        Handle(p, 18, -30);
        p.Solid("M-12,-32 L12,-32 C22,-44 20,-66 34,-84 C16,-94 -18,-94 -34,-84 C-20,-66 -22,-44 -12,-32Z", Palette.Gold, 4.5f, 6);
        p.Oval(0, -86, 33, 9, Palette.Shade(Palette.Gold, 0.6f), 4.5f, 0);
        p.Oval(5, -92, 10, 10, Palette.Orange, 4, 3);
        p.Line("M-20,-56 C-8,-50 8,-50 20,-56", 4, Palette.Shade(Palette.Gold, 0.35f));
    }

    public static void Book(PeoplePen p)
    {
        p.Solid("M-24,-28 L20,-32 L26,22 L-19,26Z", p.Who.Trim, 4.5f, 4);
        p.Line("M-15,-25 L-10,21", 3, Palette.Shade(p.Who.Trim, 0.4f));
        p.Oval(6, -5, 8, 8, Palette.Gold, 3, 2);
    }

    public static void Bag(PeoplePen p)
    {
        p.Line("M-10,0 C-10,8 -12,12 -14,16 M10,0 C10,8 12,12 14,16", 4.5f);
        p.Solid("M-22,12 L22,12 L25,40 C12,45 -12,45 -25,40Z", p.Who.Trim, 4.5f, 5);
        p.Solid("M0,34 L-9,25 C-12,18 -3,16 0,21 C3,16 12,18 9,25Z", Palette.Red, 3, 2);
    }

    public static void Balloon(PeoplePen p)
    {
        p.Line("M0,0 C8,-34 -10,-60 0,-98", 3);
        p.Solid("M0,-98 C-34,-112 -32,-158 0,-158 C32,-158 34,-112 0,-98Z", p.Who.Trim, 4.5f, 7);
        p.Dot(-12, -140, 6, 9, SKColors.White.WithAlpha(170));
    }

    public static void Broom(PeoplePen p)
    {
        Handle(p, 36, -60);
        p.Solid("M-10,-58 L10,-58 L26,-100 L10,-94 L0,-102 L-12,-94 L-26,-100Z", Palette.Blond, 4.5f, 4);
        p.Line("M-10,-62 L10,-62", 6, Palette.Red);
    }

    public static void Handle(PeoplePen p, float low, float high) =>
        p.Solid($"M-6,{low} L-6,{high} L6,{high} L6,{low} C4,{low + 5} -4,{low + 5} -6,{low}Z", Palette.Wood, 4.5f, 3);
}
