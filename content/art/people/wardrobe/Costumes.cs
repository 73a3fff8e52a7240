namespace Tessaroon.Art;

/// <summary>Clothes that tell a trade or an adventure.</summary>
public static class Costumes
{
    public static readonly Outfit Plate = new(
        p =>
        {
            p.Solid("M-32,-8 L-40,14 L-18,20 L-8,8 L6,22 L22,8 L34,18 L44,10 L34,-8Z", Palette.Steel, 4.5f, 5);
            Outfits.Body(p, Palette.Steel, () =>
            {
                p.Line("M8,-60 C12,-36 12,-20 9,-4", 3.4f, Palette.Shade(Palette.Steel, 0.5f));
                Outfits.Belt(p, p.Who.Trim);
            });
            p.Solid("M8,-40 L20,-29 L9,-16 L-3,-28Z", p.Who.Cloth, 4, 4);
        },
        p => Outfits.Body(p, Palette.Steel, () => Outfits.Belt(p, p.Who.Trim, false)))
    {
        SleeveDye = _ => Palette.Slate, Gloves = _ => Palette.Steel,
        Shoulder = p =>
        {
            p.Solid("M-19,6 C-22,-12 -10,-20 1,-19 C14,-18 21,-8 18,7 C6,13 -8,13 -19,6Z", Palette.Steel);
            p.Line("M-17,3 C-6,9 6,9 16,3", 3.4f, Palette.Gold);
        },
        Cuff = p => p.Solid("M-12,2 L12,2 L17,18 L-17,18Z", Palette.Steel, 4, 3),
    };

    public static readonly Outfit FireCoat = new(
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 24);
            Outfits.Body(p, p.Who.Cloth, () => p.Line("M-60,-20 C-20,-12 30,-12 60,-21", 9, Palette.Gold));
            p.Line("M-40,15 C-18,22 24,22 43,13", 8, Palette.Gold);
            p.Line("M9,-44 L10,26", 3.4f);
            p.Solid("M2,-34 L18,-34 L18,-27 L2,-27Z M3,-4 L19,-4 L19,3 L3,3Z", Palette.Steel, 3, 2);
            p.Solid("M-26,-58 C-22,-42 -8,-36 8,-35 C24,-36 34,-44 36,-58 C22,-46 -10,-46 -26,-58Z", Palette.Shade(p.Who.Cloth), 4, 4);
        },
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 24);
            Outfits.Body(p, p.Who.Cloth, () => p.Line("M-60,-20 C-20,-12 30,-12 60,-21", 9, Palette.Gold));
        })
    { Gloves = _ => Palette.Slate, Cuff = p => p.Line("M-9,8 L9,8", 7, Palette.Gold) };

    public static readonly Outfit Fur = new(
        p =>
        {
            p.Solid("M-34,-8 L-40,16 L-26,12 L-16,24 L-4,14 L8,26 L18,14 L30,22 L42,14 L34,-8Z", p.Who.Cloth);
            Outfits.Body(p, p.Who.Skin, () =>
            {
                p.Solid("M-60,-70 L-14,-64 L-2,-34 L-10,20 L-60,20Z M60,-70 L30,-64 L22,-34 L28,20 L60,20Z", p.Who.Cloth, 4, 4);
                Outfits.Belt(p, Palette.DarkWood);
            });
            p.Puffs(Palette.Light(p.Who.Trim, 0.4f), 4, (-34, -54, 10), (-22, -46, 10), (-10, -40, 9), (26, -40, 9), (36, -50, 10));
            p.Solid("M-2,-34 L5,-34 L2,-22Z M10,-33 L18,-34 L15,-21Z", Palette.Milk, 3, 1);
        },
        p => Outfits.Body(p, p.Who.Cloth, () => Outfits.Belt(p, Palette.DarkWood, false)))
    {
        Sleeves = 0,
        Cuff = p => p.Puffs(Palette.Light(p.Who.Trim, 0.4f), 4, (-9, 15, 7), (0, 17, 8), (9, 15, 7)),
    };

    public static readonly Outfit Doctor = new(
        p =>
        {
            Outfits.Skirt(p, Palette.Milk, 22);
            Outfits.Body(p, p.Who.Cloth, () =>
                p.Solid("M-60,-70 L-12,-64 L-2,-20 L-6,30 L-60,30Z M60,-70 L30,-64 L18,-20 L22,30 L60,30Z", Palette.Milk, 4, 4));
            p.Line("M8,8 L9,27", 3.4f);
            p.Line("M-14,-52 C-14,-26 2,-22 8,-20 M32,-52 C32,-30 20,-24 8,-20 L8,-8", 4.5f, Palette.Slate);
            p.Oval(8, -5, 7, 7, Palette.Steel, 3.4f, 2);
        },
        p =>
        {
            Outfits.Skirt(p, Palette.Milk, 22);
            Outfits.Body(p, Palette.Milk, () => p.Line("M-16,-8 L18,-8", 5));
        })
    { SleeveDye = _ => Palette.Milk };

    public static readonly Outfit Tails = new(
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 26);
            Outfits.Body(p, p.Who.Trim, () =>
                p.Solid("M-60,-70 L-12,-64 L-4,-14 L-12,30 L-60,30Z M60,-70 L30,-64 L20,-14 L28,30 L60,30Z", p.Who.Cloth, 4, 4));
            Outfits.Buttons(p, Palette.Gold, (8, -18), (8, -5));
            p.Solid("M8,-32 L-8,-42 L-8,-23Z M8,-32 L24,-42 L24,-23Z", Palette.Red, 3.4f, 3);
            p.Oval(8, -32, 4.5f, 5, Palette.Red, 3, 1);
        },
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 26);
            Outfits.Body(p, p.Who.Cloth, () => p.Line("M2,-14 L2,20", 3));
        });

    public static readonly Outfit Robe = new(
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 36);
            p.Line("M-42,31 C-20,39 24,39 43,29", 6, p.Who.Trim);
            Outfits.Body(p, p.Who.Cloth, () =>
            {
                p.Line("M-16,-64 L8,-26 L32,-64", 9, p.Who.Trim);
                p.Line("M-60,-8 C-20,0 30,0 60,-10", 7, Palette.Gold);
            });
            p.Line("M6,-4 L2,18 M12,-4 L16,14", 4.5f, Palette.Gold);
        },
        p =>
        {
            Outfits.Skirt(p, p.Who.Cloth, 36);
            Outfits.Body(p, p.Who.Cloth, () => p.Line("M-60,-8 C-20,0 30,0 60,-10", 7, Palette.Gold));
        })
    { Cuff = p => p.Solid("M-12,2 L12,2 L18,20 L-18,20Z", p.Who.Cloth, 4, 3) };

    public static readonly Outfit Thief = new(
        p =>
        {
            Outfits.Body(p, p.Who.Cloth, () =>
            {
                p.Line("M-44,-48 L42,-10 M44,-52 L-40,-6", 13);
                p.Line("M-44,-48 L42,-10 M44,-52 L-40,-6", 7, Palette.Wood);
                Outfits.Belt(p, Palette.DarkWood);
            });
            p.Solid("M-30,-58 C-26,-40 -8,-32 8,-31 C26,-32 36,-42 38,-58 C20,-46 -10,-46 -30,-58Z", p.Who.Trim, 4, 4);
        },
        p => Outfits.Body(p, p.Who.Cloth, () => Outfits.Belt(p, Palette.DarkWood, false)))
    { Gloves = _ => Palette.Coal, Cuff = p => p.Line("M-9,4 L9,9 M-9,12 L9,17", 4, p.Who.Trim) };

    /// <summary>Torn Sunday clothes.</summary>
    public static readonly Outfit Rags = new(p =>
    {
        p.Solid("M-33,-10 L-38,12 L-28,6 L-22,18 L-10,8 L0,20 L10,8 L20,16 L28,6 L38,12 L34,-10Z", p.Who.Cloth, 4.5f, 4);
        Outfits.Body(p, p.Who.Cloth, () =>
        {
            p.Solid("M-30,-26 L-20,-32 L-14,-24 L-4,-26 L-8,-12 L-24,-10Z", p.Who.Skin, 3, 3);
            p.Solid("M10,-24 L28,-26 L29,-9 L12,-7Z", p.Who.Trim, 3, 3);
            p.Line("M7,-20 L14,-20 M8,-12 L15,-12 M25,-22 L32,-22 M26,-13 L33,-13", 2.6f);
        });
    }) { Sleeves = 1 };
}
