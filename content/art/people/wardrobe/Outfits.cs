namespace Tessaroon.Art;

/// <summary>Everyday clothes. The middle of the chest lies at 8, because people are seen from the side a little.</summary>
public static class Outfits
{
    public static readonly Outfit Shirt = new(p => Body(p, p.Who.Cloth, () =>
    {
        p.Dot(6, -62, 18, 22, p.Who.Skin);
        p.Line("M-14,-62 C-10,-36 22,-36 26,-62", 3.4f);
        Belt(p, Palette.DarkWood);
    }), p => Body(p, p.Who.Cloth, () => Belt(p, Palette.DarkWood, false))) { Sleeves = 1 };

    public static readonly Outfit Striped = new(p => Body(p, p.Who.Trim, () =>
        p.Line("M-60,-42 C-20,-34 30,-34 60,-42 M-60,-26 C-20,-18 30,-18 60,-26 M-60,-10 C-20,-2 30,-2 60,-10", 7, p.Who.Cloth)))
    { SleeveDye = who => who.Trim };

    public static readonly Outfit Apron = new(
        p =>
        {
            Body(p, p.Who.Cloth, () => p.Dot(6, -64, 18, 20, p.Who.Skin));
            p.Line("M-16,-58 L-10,-40 M30,-58 L28,-40", 6, Palette.DarkWood);
            p.Solid("M-12,-42 C0,-38 18,-38 30,-42 L36,-20 L40,22 C20,32 -14,32 -28,22 L-24,-20Z", p.Who.Trim, 4.5f, 6);
            p.Line("M-6,0 C4,4 20,4 30,0 L30,12 C18,17 6,17 -5,12Z", 3, Palette.Shade(p.Who.Trim, 0.5f));
        },
        p => Body(p, p.Who.Cloth, () => p.Line("M-20,-58 L26,-14 M26,-58 L-20,-14 M-50,-10 L50,-10", 7, p.Who.Trim)))
    { Sleeves = 0, Gloves = _ => Palette.DarkWood, Cuff = p => p.Solid("M-13,12 L13,12 L14,22 L-14,22Z", Palette.DarkWood, 4, 3) };

    public static readonly Outfit Cook = new(
        p =>
        {
            Body(p, Palette.Milk, () =>
            {
                p.Line("M-6,-50 C-4,-30 -4,-10 -4,10", 3, Palette.Shade(Palette.Milk, 0.4f));
                p.Line("M-60,-2 C-20,6 30,6 60,-4", 14, p.Who.Trim);
            });
            Buttons(p, Palette.Slate, (4, -30), (4, -16), (20, -31), (20, -17));
            Kerchief(p, p.Who.Trim);
        },
        p => Body(p, Palette.Milk, () => p.Line("M-60,-2 C-20,6 30,6 60,-4", 14, p.Who.Trim)))
    { SleeveDye = _ => Palette.Milk };

    public static readonly Outfit Jacket = new(
        p =>
        {
            Body(p, p.Who.Trim, () =>
            {
                p.Solid("M-60,-70 L-8,-64 L0,-20 L-6,20 L-60,20Z M60,-70 L26,-64 L16,-20 L24,20 L60,20Z", p.Who.Cloth, 4, 4);
                p.Line("M-24,-14 L-12,-12 M28,-12 L36,-14", 4);
            });
            p.Solid("M-16,-58 L-22,-38 L-10,-34 L0,-22 L2,-40Z M30,-58 L36,-38 L26,-34 L17,-22 L14,-40Z",
                Palette.Light(p.Who.Cloth), 3.5f, 3);
        },
        p => Body(p, p.Who.Cloth, () => p.Line("M2,-20 L2,20", 3)));

    public static readonly Outfit Raincoat = new(
        p =>
        {
            Skirt(p, p.Who.Cloth, 24);
            Body(p, p.Who.Cloth, () => p.Line("M10,-60 C11,-30 11,-10 10,20", 3.4f));
            p.Line("M10,0 L11,24", 3.4f);
            Buttons(p, Palette.DarkWood, (18, -28), (19, -10), (18, 8));
            p.Solid("M-22,-56 C-20,-42 -10,-34 8,-33 C24,-34 34,-42 34,-56 C22,-46 -8,-46 -22,-56Z", Palette.Light(p.Who.Cloth), 4, 4);
        },
        p =>
        {
            Skirt(p, p.Who.Cloth, 24);
            Body(p, p.Who.Cloth);
        });

    public static readonly Outfit Overalls = new(
        p =>
        {
            Body(p, p.Who.Trim, () => p.Fill("M-60,-14 C-30,-8 30,-8 60,-16 L60,20 L-60,20Z", p.Who.Cloth));
            p.Line("M-18,-56 L-9,-32 M32,-56 L27,-32", 11);
            p.Line("M-18,-56 L-9,-32 M32,-56 L27,-32", 5, p.Who.Cloth);
            p.Solid("M-16,-36 C0,-32 20,-32 33,-36 L35,-10 C16,-4 -4,-4 -18,-9Z", p.Who.Cloth, 4, 5);
            p.Solid("M2,-24 L18,-25 L18,-13 L10,-10 L2,-13Z", Palette.Light(p.Who.Cloth), 3, 2);
            Buttons(p, Palette.Gold, (-10, -32), (27, -32));
        },
        p => Body(p, p.Who.Trim, () =>
        {
            p.Line("M-20,-60 L18,-20 M22,-60 L-16,-20", 8, p.Who.Cloth);
            p.Fill("M-60,-24 C-30,-18 30,-18 60,-26 L60,20 L-60,20Z", p.Who.Cloth);
        }))
    { SleeveDye = who => who.Trim, Sleeves = 1 };

    public static readonly Outfit Tunic = new(
        p =>
        {
            PointedHem(p);
            Body(p, p.Who.Cloth, () =>
            {
                p.Fill("M-12,-64 L8,-24 L26,-64Z", p.Who.Trim);
                p.Line("M-12,-64 L8,-24 L26,-64 M0,-38 L14,-36", 3.4f);
                p.Line("M-44,-50 L40,-8", 12);
                p.Line("M-44,-50 L40,-8", 6, Palette.Wood);
                Belt(p, Palette.DarkWood);
            });
        },
        p =>
        {
            PointedHem(p);
            Body(p, p.Who.Cloth, () => Belt(p, Palette.DarkWood, false));
        })
    { Gloves = _ => Palette.Wood, Cuff = p => p.Solid("M-12,4 L12,4 L13,20 L-13,20Z", Palette.Wood, 4, 3) };

    public static readonly Outfit Scout = new(
        p =>
        {
            Body(p, p.Who.Cloth, () =>
            {
                p.Line("M10,-60 L10,20", 3);
                p.Solid("M-26,-24 L-8,-24 L-8,-8 L-26,-8Z", Palette.Light(p.Who.Cloth), 3, 2);
                Belt(p, Palette.DarkWood);
            });
            Buttons(p, Palette.Gold, (28, -30), (30, -18));
            Kerchief(p, p.Who.Trim);
        },
        p =>
        {
            Body(p, p.Who.Cloth, () => Belt(p, Palette.DarkWood, false));
            p.Solid("M-24,-58 L2,-26 L28,-58Z", p.Who.Trim, 4, 4);
        })
    { Sleeves = 1 };

    public static readonly Outfit Cardigan = new(
        p =>
        {
            Skirt(p, p.Who.Trim, 26);
            Body(p, p.Who.Trim, () =>
            {
                p.Solid("M-60,-70 L-12,-64 L-2,-30 L-6,20 L-60,20Z M60,-70 L28,-64 L18,-30 L22,20 L60,20Z", p.Who.Cloth, 4, 4);
                p.Line("M-34,-4 L-14,-2 M30,-2 L40,-4", 3.4f);
            });
            Buttons(p, Palette.Gold, (-8, -22), (-9, -6));
        },
        p =>
        {
            Skirt(p, p.Who.Trim, 26);
            Body(p, p.Who.Cloth);
        });

    public static readonly Outfit Dress = new(
        p =>
        {
            Skirt(p, p.Who.Cloth, 30);
            Body(p, p.Who.Cloth, () =>
            {
                p.Dot(6, -64, 20, 24, p.Who.Skin);
                p.Line("M-16,-62 C-12,-34 24,-34 28,-62", 6, p.Who.Trim);
                p.Line("M-60,-12 C-20,-4 30,-4 60,-14", 8, p.Who.Trim);
            });
        },
        p =>
        {
            Skirt(p, p.Who.Cloth, 30);
            Body(p, p.Who.Cloth, () => p.Line("M-60,-12 C-20,-4 30,-4 60,-14", 8, p.Who.Trim));
        })
    { Sleeves = 1 };

    public static readonly Outfit Pyjamas = new(p =>
    {
        Skirt(p, p.Who.Cloth, 8);
        Body(p, p.Who.Cloth, () => p.Line("M-24,-70 L-26,20 M-9,-70 L-10,20 M24,-70 L25,20 M38,-70 L39,20", 5, p.Who.Trim));
        Buttons(p, Palette.Milk, (8, -32), (9, -16), (9, 0));
    });

    /// <summary>The torso in one colour with details inside its outline.</summary>
    public static void Body(PeoplePen p, SKColor colour, Action? details = null)
    {
        var before = p.Fit;
        p.Fit = SKMatrix.Identity;
        var body = Torso.Shape(p.Who.Build);
        p.Tones(body, colour, 7);
        p.Fit = before;
        p.Inside(body, () =>
        {
            details?.Invoke();
            p.Dot(8, -58, 40, 22, Palette.Plum.WithAlpha(60));
        });
        p.Line(body, 4.5f);
    }

    public static void Belt(PeoplePen p, SKColor colour, bool buckle = true)
    {
        p.Line("M-60,-8 C-20,0 30,0 60,-10", 13);
        p.Line("M-60,-8 C-20,0 30,0 60,-10", 7, colour);
        if (buckle) p.Solid("M2,-10 L17,-10 L17,4 L2,4Z", Palette.Gold, 3, 2);
    }

    public static void Skirt(PeoplePen p, SKColor colour, float length) =>
        p.Solid($"M-32,-14 C-38,0 -42,{length - 8} -43,{length} C-20,{length + 8} 24,{length + 8} 45,{length - 2} " +
            $"C43,{length - 10} 39,0 33,-14Z", colour);

    public static void Buttons(PeoplePen p, SKColor colour, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
        {
            p.Oval(x, y, 3.6f, 3.6f, colour, 2.6f, 1);
        }
    }

    public static void Kerchief(PeoplePen p, SKColor colour)
    {
        p.Solid("M6,-40 L-8,-20 L2,-18 L8,-30 L16,-16 L25,-20 L12,-40Z", colour, 3.5f, 3);
        p.Solid("M-28,-56 C-22,-44 -8,-36 8,-35 C24,-36 34,-44 37,-56 C20,-48 -10,-48 -28,-56Z", colour, 4, 4);
        p.Oval(9, -36, 6, 6, Palette.Light(colour), 3.4f, 2);
    }

    private static void PointedHem(PeoplePen p) =>
        p.Solid("M-34,-8 L-42,20 L-28,14 L-20,26 L-6,16 L6,28 L18,16 L30,25 L32,13 L44,18 L34,-8Z", p.Who.Cloth);
}
