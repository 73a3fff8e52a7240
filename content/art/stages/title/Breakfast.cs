namespace Tessaroon.Art;

/// <summary>What the neighbours carry when they are hungry: held like any tool of the people kit.</summary>
public static class Breakfast
{
    public static void Spoon(PeoplePen p)
    {
        p.Solid("M-5,26 L-5,-34 L5,-34 L5,26 C3,31 -3,31 -5,26Z", Palette.Steel, 4.5f, 3);
        p.Oval(0, -52, 17, 23, Palette.Steel, 4.5f, 5);
        p.Dot(-3, -52, 8, 13, Palette.Shade(Palette.Steel, 0.25f));
    }

    public static void Fork(PeoplePen p)
    {
        p.Solid("M-5,26 L-5,-30 L5,-30 L5,26 C3,31 -3,31 -5,26Z", Palette.Steel, 4.5f, 3);
        p.Cord("M-14,-70 L-14,-44 C-12,-32 12,-32 14,-44 L14,-70 M0,-70 L0,-34", 6, Palette.Steel);
    }

    public static void Mug(PeoplePen p)
    {
        p.Line("M20,-34 C42,-40 42,-10 20,-14", 15);
        p.Line("M20,-34 C42,-40 42,-10 20,-14", 7, Palette.Orange);
        p.Solid("M-22,-44 L22,-44 L20,2 C8,7 -8,7 -20,2Z", Palette.Orange, 4.5f, 6);
        p.Oval(0, -44, 22, 7, Palette.DarkWood, 4.5f, 0);
        p.Line("M-8,-60 C-16,-70 0,-76 -8,-88 M10,-62 C2,-72 18,-78 10,-90", 6, Palette.Milk);
    }

    /// <summary>A napkin under the chin.</summary>
    public static void Napkin(PeoplePen p)
    {
        p.Solid("M-24,42 C-6,54 26,54 42,42 L46,58 C44,78 26,90 8,92 C-10,90 -26,78 -28,58Z", Palette.Milk, 4.5f, 5);
        p.Line("M-16,66 L0,66 M14,76 L28,70 M2,80 L8,80", 5, Palette.Red);
    }
}
