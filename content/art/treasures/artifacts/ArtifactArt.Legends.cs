namespace Tessaroon.Art;

/// <summary>Magic things.</summary>
public static partial class ArtifactArt
{
    public static readonly Drawing LuckyCat = Artifact(3, pen =>
    {
        pen.Body(Shapes.Rope(15, "M138 150C168 152 170 120 156 108"), Porcelain, depth: 5);
        pen.Body("M62 108C50 140 54 166 68 170H134C148 166 150 132 138 104Z", Porcelain, () =>
        {
            pen.Fill("M130 100C150 118 150 160 120 176H170V90Z", Palette.Orange);
            pen.Seam("M86 172C86 160 92 156 100 156S114 160 114 172M100 156V146");
        }, depth: 10);
        pen.Body(Shapes.Rope(22, "M54 104C40 92 36 76 40 62"), Porcelain, () => pen.Seam("M34 58V66M42 56V64"), depth: 7);
        pen.Body(
            "M56 54L54 18C54 12 60 10 66 16L84 30C94 27 108 27 118 30L138 15C144 10 150 13 149 20L146 54C154 82 140 110 100 110" +
            "S48 82 56 54Z", Porcelain, () =>
        {
            pen.Fill("M112 0H170V60C150 66 122 56 112 30Z", Palette.Orange);
            pen.Fill("M62 26L64 44L78 32ZM140 26L138 46L124 32Z", SKColor.Parse("#F59BA8"));
            pen.Dot(70, 84, 8, SKColor.Parse("#FBC3B4"));
            pen.Dot(132, 84, 8, SKColor.Parse("#FBC3B4"));
        }, depth: 9);
        pen.Line("M70 68C74 60 84 60 88 68M112 68C116 60 126 60 130 68", 5.5f);
        pen.Line("M100 86C96 94 88 94 85 89M100 86C104 94 112 94 115 89", 4.5f);
        pen.Body(Shapes.Soft(3, "M94 78H106L100 87Z"), SKColor.Parse("#E8607A"), outline: 3, depth: 0);
        pen.Body("M62 104C80 116 120 116 138 104L142 116C118 130 82 130 58 116Z", Palette.Red, depth: 4);
        pen.Body(Shapes.Oval(100, 127, 13), Palette.Gold, () => pen.Seam("M84 126H116M100 130V142"), depth: 4);
    });

    public static readonly Drawing ClockworkHeart = Artifact(4, pen =>
    {
        pen.Body(Shapes.Rope(14, "M78 56V30H60M122 56V24H142"), Palette.Brass, depth: 5);
        pen.Body(Shapes.Rect(48, 18, 16, 24, 5), Iron, depth: 4);
        pen.Body(Shapes.Rect(136, 12, 16, 24, 5), Iron, depth: 4);
        pen.Body(
            "M100 174C52 140 26 114 28 82C30 56 50 44 70 46C84 47 94 56 100 66C106 56 116 47 130 46C150 44 170 56 172 82" +
            "C174 114 148 140 100 174Z", Palette.Red, () =>
        {
            pen.Seam("M100 60V180M28 92H60M140 92H180");
            foreach (var (x, y) in new[] { (46, 74), (46, 108), (154, 74), (154, 108), (88, 66), (112, 66), (84, 152), (116, 152) })
                pen.Dot(x, y, 4);
        }, depth: 13);
        pen.Body(Shapes.Oval(100, 106, 38), Palette.Brass, depth: 7);
        pen.Body(Shapes.Oval(100, 106, 28), Palette.Night, () => pen.Glow(100, 106, 30, Palette.Orange, 220), outline: 4, depth: 0);
        var cog = Shapes.Oval(100, 106, 15);
        for (var i = 0; i < 8; i++) cog = cog.And(Shapes.Rect(95, 84, 10, 14, 2).Turn(i * 45, 100, 106));
        pen.Body(cog, Palette.Gold, outline: 4, depth: 4);
        pen.Dot(100, 106, 6);
        pen.Shine(54, 66, 13, 7);
    });

    public static readonly Drawing Acorn = Artifact(4, pen =>
    {
        var nut = SKColor.Parse("#E59A3C");
        pen.Body(Shapes.Rope(10, "M100 56C98 38 106 28 112 22"), Palette.DarkWood, depth: 3);
        pen.Body("M112 30C120 8 148 4 166 14C160 36 134 46 112 30Z", Palette.Green, () =>
            pen.Line("M118 28C132 26 144 22 154 18", 4, Palette.Shade(Palette.Green, 0.4f)), depth: 7);
        pen.Body("M96 36C80 38 66 28 62 12C80 6 96 16 96 36Z", Palette.Light(Palette.Green), depth: 5);
        pen.Body("M44 92H156C158 134 128 156 108 164L100 176L92 164C72 156 42 134 44 92Z", nut, () =>
        {
            pen.Fill("M120 80H170V180H96C130 150 132 120 120 80Z", Palette.Shade(nut, 0.16f));
            pen.Line("M100 108V148M100 128L82 114M100 134L118 120", 7, SKColor.Parse("#C8F27A"));
            pen.Glow(100, 128, 34, SKColor.Parse("#E9FFB0"), 150);
        }, depth: 13);
        pen.Body("M34 94C32 62 62 48 100 48S168 62 166 94C150 106 50 106 34 94Z", Palette.Wood, () =>
        {
            for (var row = 0; row < 4; row++)
            {
                for (var column = 0; column < 8; column++)
                {
                    pen.Body(Shapes.Oval(column * 21 + 26 + row % 2 * 10, 98 - row * 15, 12, 11),
                        Palette.Light(Palette.Wood, 0.1f + 0.07f * row), outline: 3, depth: 4);
                }
            }
        }, depth: 7);
        pen.Shine(64, 118, 6, 13, 12);
    });

    public static readonly Drawing SleeperMask = Artifact(4, pen =>
    {
        const string mask = "M18 84C38 58 162 58 182 84C194 120 172 158 134 158C114 158 112 136 100 136S86 158 66 158C28 158 6 120 18 84Z";
        var satin = SKColor.Parse("#E8607A");
        pen.Body(Shapes.Rope(11, "M24 104L94 26H106L176 104"), Palette.Dusk, depth: 3);
        pen.Body(Shapes.Oval(100, 26, 12), Palette.Gold, depth: 4);
        pen.Body(mask, satin, () => pen.Line(mask, 13, Palette.Gold), depth: 6);
        foreach (var x in new[] { 62, 138 })
        {
            pen.Body(Shapes.Oval(x, 108, 28, 26), SKColors.White, () =>
            {
                pen.Dot(x + 2, 110, 17, Palette.Green);
                pen.Dot(x + 2, 110, 9);
                pen.Dot(x - 5, 102, 5.5f, SKColors.White);
            }, depth: 4);
            pen.Line($"M{x - 22} 84L{x - 27} 76M{x} 80V70M{x + 22} 84L{x + 27} 76", 5);
        }
    });

    public static readonly Drawing EmberHammer = Artifact(4, pen => pen.Place(98, 106, () =>
    {
        pen.Body(
            "M-52 -56C-62 -84 -36 -92 -38 -108C-18 -100 -14 -88 -14 -80C-4 -88 -2 -98 -4 -108C18 -98 22 -84 20 -72C28 -76 32 -84 32 -92" +
            "C52 -78 60 -62 52 -48Z", Palette.Fire, () =>
            pen.Fill("M-40 -50C-44 -68 -30 -70 -28 -84C-14 -74 -10 -64 0 -76C10 -66 14 -62 26 -72C40 -62 40 -54 36 -40Z", Palette.Gold),
            depth: 6);
        pen.Body(Shapes.Rect(-10, -30, 20, 106, 7), Palette.Wood, () =>
            pen.Line("M-20 20L20 32M-20 36L20 48M-20 52L20 64", 6, Palette.Red), depth: 5);
        pen.Body(Shapes.Oval(0, 78, 14), Palette.Gold, depth: 5);
        pen.Body(Shapes.Soft(8, "M-66 -58L-54 -66H54L66 -58V-16L54 -8H-54L-66 -16Z"), Palette.Slate, () =>
        {
            pen.Fill("M-80 -80H80V-48H-80Z", Palette.Light(Palette.Slate, 0.25f));
            const string cracks = "M-50 -20L-34 -34L-40 -48M50 -56L40 -40L52 -22";
            pen.Line(cracks, 7, Palette.Orange);
            pen.Line(cracks, 3, SKColor.Parse("#FFF1A0"));
        }, depth: 9);
        pen.Body(Shapes.Rect(-22, -70, 44, 66, 7), Palette.Gold, depth: 7);
        pen.Body(
            "M2 -58C4 -48 16 -44 15 -32C14 -22 7 -19 0 -19C-8 -19 -15 -24 -15 -33C-15 -40 -10 -43 -9 -49C-5 -47 -4 -44 -4 -41" +
            "C0 -45 2 -51 2 -58Z", Palette.Red, outline: 4, depth: 3);
    }, 0.88f, 28));

    public static readonly Drawing CrownedNightcap = Artifact(5, pen =>
    {
        pen.Body("M46 128C40 60 66 14 112 14C156 14 184 54 186 118C174 110 160 108 150 116L154 132Z", Palette.Blue, () =>
        {
            pen.Line("M84 10C70 50 68 90 72 140M118 8C126 50 126 90 122 140", 15, Palette.Cream);
            pen.Fill("M136 40C156 56 162 80 150 104L146 140H200V20Z", Palette.Plum.WithAlpha(45));
        }, depth: 10);
        pen.Body(Shapes.Puffs((172, 116, 11), (184, 124, 11), (178, 137, 12), (166, 130, 12)), Porcelain, depth: 6);
        pen.Body(Shapes.Soft(5, "M44 122L30 74L62 92L78 62L99 90L120 62L136 92L168 74L154 122Z"), Palette.Gold, () =>
            pen.Fill("M0 110C60 120 130 120 200 110V140H0Z", Palette.Orange), depth: 8);
        foreach (var (x, y, colour) in new[] { (30, 73, Palette.Red),
            (78, 61, Palette.Green), (120, 61, Palette.Red), (168, 73, Palette.Green) })
        {
            pen.Body(Shapes.Oval(x, y, 9), colour, outline: 4, depth: 4);
        }
        pen.Body(Shapes.Soft(2, "M99 88L112 103L99 118L86 103Z"), Palette.Violet, () =>
            pen.Fill("M99 84V103H80Z", Palette.Light(Palette.Violet, 0.5f)), outline: 4, depth: 3);
        pen.Body(Shapes.Puffs((44, 128, 16), (62, 135, 17), (82, 139, 17), (102, 140, 17), (122, 138, 17), (142, 133, 16)),
            Porcelain, depth: 8);
    });
}
