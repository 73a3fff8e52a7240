namespace Tessaroon.Art;

/// <summary>What heroes fight with, and zombies in their sleep. All stand upright; the hand holds them at the origin.</summary>
public static class Weapons
{
    public static void Sword(PeoplePen p)
    {
        Tools.Handle(p, 20, -14);
        p.Solid("M-14,-18 L-13,-86 L0,-106 L13,-86 L14,-18Z", Palette.Steel, 4.5f, 6);
        p.Line("M0,-30 L0,-84", 4, Palette.Shade(Palette.Steel, 0.3f));
        p.Solid("M-27,-24 L27,-24 L25,-12 L-25,-12Z", Palette.Gold, 4.5f, 3);
        p.Oval(0, 22, 8, 7, Palette.Gold, 4, 2);
    }

    public static void Shield(PeoplePen p)
    {
        p.Solid("M-38,-36 C-20,-32 -8,-38 0,-44 C8,-38 20,-32 38,-36 C42,0 30,32 0,48 C-30,32 -42,0 -38,-36Z", Palette.Steel, 4.5f, 5);
        p.Solid("M-28,-25 C-16,-23 -6,-28 0,-32 C6,-28 16,-23 28,-25 C30,0 22,22 0,35 C-22,22 -30,0 -28,-25Z", p.Who.Cloth, 3.4f, 4);
        p.Solid("M0,-20 L5,-6 L20,-5 L8,4 L12,18 L0,10 L-12,18 L-8,4 L-20,-5 L-5,-6Z", Palette.Gold, 3.4f, 2);
    }

    /// <summary>Belongs into the far hand, the arrow into the near one.</summary>
    public static void Bow(PeoplePen p)
    {
        p.Line("M-22,-70 L-22,70", 3);
        p.Cord("M-24,-72 C-14,-70 -12,-60 -6,-50 C6,-34 4,-14 0,0 C4,14 6,34 -6,50 C-12,60 -14,70 -24,72", 9, p.Who.Trim);
        p.Line("M0,-10 L0,10", 11, Palette.Wood);
    }

    public static void Arrow(PeoplePen p)
    {
        p.Cord("M0,24 L0,-70", 5, Palette.Wood);
        p.Solid("M-4,28 L-14,36 L-14,16 L-3,6Z M4,28 L14,36 L14,16 L3,6Z", Palette.Red, 3.6f, 2);
        p.Solid("M-15,-64 L0,-98 L15,-64 L0,-70Z", Palette.Steel, 4.5f, 4);
    }

    public static void Rocket(PeoplePen p)
    {
        p.Solid("M-5,40 L-5,-20 L5,-20 L5,40Z", Palette.Wood, 4, 2);
        p.Solid("M-17,-16 L-30,4 L-15,0Z M17,-16 L30,4 L15,0Z", Palette.Gold, 4, 3);
        p.Solid("M-18,0 L-18,-62 L18,-62 L18,0Z", Palette.Denim, 4.5f, 5);
        p.Line("M-15,-10 L15,-28 M-15,-34 L15,-52", 7, Palette.Milk);
        p.Solid("M-24,-60 L0,-98 L24,-60Z", Palette.Red, 4.5f, 5);
    }

    public static void Torch(PeoplePen p)
    {
        p.Solid("M0,-126 C10,-112 24,-98 20,-80 C18,-68 -18,-68 -20,-80 C-22,-92 -12,-96 -10,-108 C-6,-104 -2,-112 0,-126Z",
            Palette.Orange, 4.5f, 5);
        p.Fill("M1,-102 C6,-94 13,-88 10,-79 C7,-74 -8,-74 -10,-80 C-9,-88 -1,-90 1,-102Z", SKColor.Parse("#FFF1A0"));
        p.Solid("M-8,20 L-8,-36 L-14,-44 L-10,-70 L10,-70 L14,-44 L8,-36 L8,20Z", Palette.Slate, 4.5f, 4);
        p.Line("M-11,-46 L11,-46", 6, Palette.Gold);
    }

    public static void Fish(PeoplePen p)
    {
        p.Solid("M0,-6 L-20,24 C-8,20 8,20 20,24Z", Palette.Orange, 4.5f, 3);
        p.Solid("M-22,-52 L-38,-34 L-18,-28Z M22,-58 L38,-44 L18,-34Z", Palette.Orange, 4.5f, 3);
        p.Solid("M-7,2 C-30,-28 -32,-74 0,-100 C32,-74 30,-28 7,2Z", Palette.Water, 4.5f, 7);
        p.Line("M-24,-62 C-12,-54 12,-54 24,-62", 3.4f);
        p.Line("M-10,-38 C-6,-34 -2,-34 0,-38 C2,-34 8,-34 11,-38 M-6,-22 C-2,-18 2,-18 6,-22", 3.4f, Palette.Shade(Palette.Water, 0.5f));
        p.Oval(-9, -74, 7, 7, SKColors.White, 3, 1);
        p.Dot(-9, -76, 3, 3, Palette.Plum);
    }

    public static void Bone(PeoplePen p) => p.Solid(
        "M-8,24 L-10,-50 C-24,-48 -34,-62 -26,-74 C-32,-88 -12,-98 0,-84 C12,-98 32,-88 26,-74 C34,-62 24,-48 10,-50 L8,24 " +
        "C4,30 -4,30 -8,24Z", Palette.Cream, 4.5f, 6);

    public static void Slingshot(PeoplePen p)
    {
        p.Cord("M0,20 L0,-26 M0,-26 C-4,-36 -20,-40 -22,-66 M0,-26 C4,-36 20,-40 22,-66", 10, Palette.Wood);
        p.Line("M-22,-64 C-16,-46 16,-46 22,-64", 5, Palette.Red);
        p.Oval(0, -50, 9, 8, Palette.Stone, 4, 3);
    }

    public static void Dagger(PeoplePen p)
    {
        Tools.Handle(p, 16, -12);
        p.Solid("M-11,-16 C-14,-40 -6,-62 10,-78 C16,-56 14,-34 11,-16Z", Palette.Steel, 4.5f, 5);
        p.Solid("M-19,-20 L19,-20 L17,-11 L-17,-11Z", Palette.Gold, 4, 2);
    }

    public static void Staff(PeoplePen p)
    {
        p.Glow(2, -95, 40, p.Who.EyeDye, 190);
        p.Cord("M2,60 C-4,20 4,-20 -2,-60 M-2,-60 C-22,-70 -26,-96 -8,-106 M-2,-60 C18,-66 26,-86 18,-102", 9, Palette.DarkWood);
        p.Solid("M2,-118 L16,-98 L4,-72 L-10,-94Z", p.Who.EyeDye, 4.5f, 5);
        p.Fill("M0,-110 L-5,-95 L2,-92Z", SKColors.White.WithAlpha(190));
    }

    public static void Flask(PeoplePen p)
    {
        p.Puffs(Palette.Clover, 4, (-6, -62, 9), (8, -74, 12), (-8, -86, 7));
        p.Solid("M-9,-54 L9,-54 L9,-30 L28,4 C32,16 24,24 14,24 L-14,24 C-24,24 -32,16 -28,4 L-9,-30Z", SKColor.Parse("#DDF3F2"), 4.5f, 5);
        p.Fill("M-18,-8 C-8,-14 8,-4 18,-10 L25,6 C28,15 22,21 13,21 L-13,21 C-22,21 -28,15 -25,6Z", Palette.Clover);
        p.Dot(-8, 6, 4, 4, Palette.Light(Palette.Clover, 0.6f));
        p.Dot(7, 0, 3, 3, Palette.Light(Palette.Clover, 0.6f));
        p.Solid("M-13,-60 L13,-60 L13,-51 L-13,-51Z", Palette.Wood, 4, 2);
    }

    public static void Pillow(PeoplePen p)
    {
        p.Solid("M0,6 C-14,-2 -26,4 -34,-4 C-28,-24 -30,-44 -38,-66 C-20,-62 14,-64 36,-70 C30,-48 30,-24 36,-4 C24,0 12,0 0,6Z",
            Palette.Milk, 4.5f, 8);
        p.Line("M-14,-8 C-10,-14 -6,-16 -2,-16 M10,-10 C8,-16 6,-18 2,-18 M-24,-54 L-14,-48 M24,-56 L14,-50",
            3.4f, Palette.Shade(Palette.Milk, 0.35f));
    }

    public static void RollingPin(PeoplePen p)
    {
        Tools.Handle(p, 14, -100);
        p.Solid("M-15,-20 C-17,-40 -17,-66 -15,-84 C-6,-90 6,-90 15,-84 C17,-66 17,-40 15,-20 C6,-14 -6,-14 -15,-20Z",
            SKColor.Parse("#E7B873"), 4.5f, 6);
    }

    public static void Candle(PeoplePen p)
    {
        p.Solid("M0,-96 C8,-84 10,-74 0,-70 C-10,-74 -8,-84 0,-96Z", Palette.Orange, 4, 3);
        p.Solid("M-10,-20 L-10,-64 C-4,-70 4,-70 10,-64 L10,-20Z", Palette.Milk, 4.5f, 4);
        p.Solid("M-26,-24 L26,-24 C24,-12 12,-8 6,-8 L6,22 L-6,22 L-6,-8 C-12,-8 -24,-12 -26,-24Z", Palette.Gold, 4.5f, 4);
    }

    public static void Teddy(PeoplePen p)
    {
        var fur = SKColor.Parse("#C98A4B");
        p.Solid("M-14,30 C-22,34 -20,46 -10,44 C-4,42 6,42 10,45 C20,46 22,34 14,30 C18,18 14,8 0,8 C-14,8 -18,18 -14,30Z", fur, 4, 4);
        p.Oval(-14, -22, 7, 7, fur, 4, 2);
        p.Oval(14, -22, 7, 7, fur, 4, 2);
        p.Oval(0, -8, 20, 17, fur, 4, 5);
        p.Oval(2, -2, 9, 7, Palette.Cream, 3, 2);
        p.Dot(2, -5, 4, 3, Palette.Plum);
        p.Dot(-9, -11, 2.8f, 3.2f, Palette.Plum);
        p.Dot(11, -11, 2.8f, 3.2f, Palette.Plum);
    }
}
