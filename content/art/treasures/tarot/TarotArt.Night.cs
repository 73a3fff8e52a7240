/*
 * Paints six tarot faces, five of them under the shared night sky and Giant under a dusky one.
 * Each is a callback handed to Card, in the same space of about 260 by 340 as the day scenes. Sky
 * and glow come first, then the main figure, then what stands before it. Faces and animals are
 * built up in small layers whose order hides the seams between them, so keep it when adding a
 * part.
 */
namespace Tessaroon.Art;

public static partial class TarotArt
{
    public static readonly Drawing Moon = Card(pen =>
    {
        TarotScenery.Night(pen);
        pen.Glow(128, 158, 120, SKColor.Parse("#FFF0B0"), 150);
        pen.Body(Shapes.Oval(126, 168, 72), SKColor.Parse("#FFE9A0"), () =>
        {
            foreach (var (x, y, r) in new[] { (84, 200, 10), (168, 214, 12), (174, 140, 7) }) pen.Dot(x, y, r, SKColor.Parse("#F3CF73"));
            pen.Dot(88, 184, 13, SKColor.Parse("#F8B68A"));
            pen.Dot(160, 184, 13, SKColor.Parse("#F8B68A"));
        }, depth: 14);
        pen.Line("M88 164C94 174 108 174 113 164M138 164C144 174 158 174 163 164", 6);
        pen.Body(Shapes.Oval(126, 194, 9, 10), Palette.Throat, outline: 4, depth: 0);
        // The cap follows the moon's disc so that it covers its crown. Its stripes are part of the
        // cap's own callback, so they are painted on the cloth.
        pen.Body("M58 142C58 84 110 60 158 82C196 98 224 120 222 152C210 142 202 140 194 144L196 130C150 110 100 116 58 142Z",
            Palette.Blue, () =>
            pen.Line("M96 66C90 90 90 110 94 134M142 66C142 90 144 100 150 124", 10, Palette.Cream), depth: 8);
        // These puffs follow the cap's lower edge from x 60 to 198 and hide it; if the brim
        // changes, they must change with it.
        pen.Body(Shapes.Puffs((60, 136, 15), (82, 124, 15), (106, 116, 15), (132, 113, 15), (158, 117, 15), (182, 125, 14), (198, 134, 11)),
            SKColors.White, depth: 6);
        pen.Body(Shapes.Oval(220, 158, 14), SKColors.White, depth: 5);
        TarotScenery.Roofs(pen, 334, Indigo);
    });

    public static readonly Drawing Lighthouse = Card(pen =>
    {
        TarotScenery.Night(pen);
        // Both beams start at the lamp, (130, 108), and end beyond the card's sides. They are
        // painted before the tower, which covers the point where they meet.
        pen.Fill("M130 108L-20 40V150ZM130 108L280 60V176Z", SKColor.Parse("#FFF0A0").WithAlpha(150));
        pen.Fill("M0 250C40 238 70 262 110 250S190 240 260 252V340H0Z", SKColor.Parse("#2E6FB8"));
        pen.Line("M40 276C50 270 58 270 66 276M196 270C206 264 214 264 222 270M180 304C190 298 198 298 206 304M50 312C58 306 66 306 74 312",
            5, Palette.Water);
        pen.Body("M62 296C84 262 176 262 200 296C190 316 74 316 62 296Z", Palette.Slate, depth: 8);
        // The red bands are wider than the tower, x 80 to 180, and rely on Body to trim them to
        // its slanting sides.
        pen.Body(Shapes.Soft(4, "M104 134H156L168 286H92Z"), Palette.Cream, () =>
            pen.Fill("M80 164H180V194H80ZM80 226H180V258H80Z", Palette.Red), depth: 9);
        pen.Body(Shapes.Rect(120, 268, 20, 26, 9), Palette.DarkWood, outline: 4, depth: 3);
        pen.Body(Shapes.Rect(110, 88, 40, 42, 5), SKColor.Parse("#FFF3B0"), () => pen.Seam("M130 80V134", 4), depth: 5);
        // The glow follows the lamp room so that it brightens the glass, but precedes the gallery
        // and the roof, which stay solid.
        pen.Glow(130, 108, 56, SKColor.Parse("#FFF3B0"), 200);
        pen.Body(Shapes.Rect(92, 126, 76, 14, 6), Palette.Gold, depth: 4);
        pen.Body(Shapes.Soft(5, "M130 52L160 92H100Z"), Palette.Red, depth: 6);
        pen.Body("M28 284H82C80 300 74 304 56 304S30 300 28 284Z", Palette.Orange, depth: 5);
        pen.Body(Shapes.Soft(3, "M56 240V278H32Z"), Palette.Cream, outline: 4, depth: 3);
    });

    public static readonly Drawing Sleepwalker = Card(pen =>
    {
        TarotScenery.Night(pen);
        pen.Body(Shapes.Oval(188, 104, 34), SKColor.Parse("#FFE9A0"), depth: 7);
        TarotScenery.Hill(pen, "M0 250C60 226 180 232 260 262V340H0Z", SKColor.Parse("#5A7A6A"));
        foreach (var (x, y) in new[] { (52, 222), (214, 232) })
        {
            // The stone is drawn around its own origin, so one path serves both places.
            pen.Place(x, y, () =>
                pen.Body("M-18 30V0C-18 -22 18 -22 18 0V30Z", Palette.Stone, () => pen.Seam("M0 -10L-5 0L4 6"), depth: 6));
        }
        TarotScenery.Figure(pen, Zombies.All[0], Moves.Shamble, 0.1f, 118, 314, 1.12f);
    });

    public static readonly Drawing Cat = Card(pen =>
    {
        var fur = SKColor.Parse("#4A4068");
        TarotScenery.Night(pen);
        pen.Glow(130, 150, 130, SKColor.Parse("#FFF0B0"), 130);
        pen.Body(Shapes.Oval(130, 150, 78), SKColor.Parse("#FFE9A0"), depth: 14);
        pen.Body(Shapes.Soft(5, "M-10 330L130 232L270 330V350H-10Z"), Palette.Red, () =>
            pen.Seam("M60 286H200M40 306H220M100 262H160M96 286V306M150 286V306M124 262V286M70 306V330M180 306V330M126 306V330"), depth: 8);
        // The tail comes before the body, which covers its root at x 170.
        pen.Body(Shapes.Rope(15, "M170 226C214 226 214 176 190 164"), fur, depth: 5);
        pen.Body("M92 250C84 214 94 186 112 172H152C172 186 180 218 170 250C150 262 112 262 92 250Z", fur, () =>
            pen.Seam("M118 260V232M144 260V232"), depth: 9);
        pen.Body(
            "M86 142L82 96C82 90 88 88 93 92L112 110C124 106 138 106 150 110L169 92C174 88 180 90 180 96L176 142C180 174 158 188 131 188" +
            "S82 174 86 142Z", fur, depth: 9);
        // The eyes lie 20 to either side of x 131, the middle of the head, nose and bell. Moving
        // the head means moving all of these.
        foreach (var x in new[] { 111, 151 })
        {
            pen.Body(Shapes.Oval(x, 144, 14, 15), SKColor.Parse("#C8F04A"), outline: 4, depth: 3);
            pen.Fill(Shapes.Oval(x, 144, 4, 11), Palette.Plum);
        }

        pen.Body(Shapes.Soft(2, "M125 160H137L131 168Z"), SKColor.Parse("#F59BA8"), outline: 3, depth: 0);
        // Covers the place where the head, ending at y 188, meets the body; it must therefore
        // follow both.
        pen.Body(Shapes.Rope(9, "M100 188C116 196 146 196 162 188"), Palette.Orange, outline: 4, depth: 2);
        pen.Body(Shapes.Oval(131, 200, 9), Palette.Gold, outline: 4, depth: 3);
    });

    public static readonly Drawing Giant = Card(pen =>
    {
        TarotScenery.Sky(pen, "#3A2A66", "#E0709A");
        pen.Place(-6, 92, () => Titans.Underbed.Draw(pen.Canvas, new(0, 0, 12, 128, 20)), 0.545f);
        // The roofs come after the titan, so it rises from behind the houses.
        TarotScenery.Roofs(pen, 334, Indigo);
    });

    public static readonly Drawing FallingStar = Card(pen =>
    {
        TarotScenery.Night(pen);
        // The tail is two strips, a wide yellow one and a narrower white one over it. Both start
        // near the star and leave the card at the top left.
        pen.Fill("M152 130L26 0L66 -10L182 106Z", SKColor.Parse("#FFE98A").WithAlpha(170));
        pen.Fill("M160 126L76 4L98 0L176 112Z", SKColors.White.WithAlpha(190));
        pen.Glow(170, 122, 70, Palette.Gold, 220);
        // Turned about its own middle, so it stays over the blunt ends of the tail. The face
        // painted next is not turned with it; its tilt is written into the path, with the right
        // eye 4 higher than the left.
        pen.Body(Shapes.Star(170, 122, 44, 23, softness: 7).Turn(-14, 170, 122), Palette.Gold, depth: 8);
        pen.Line("M158 118V124M178 114V120M162 134C168 140 176 138 180 130", 5);
        TarotScenery.Hill(pen, "M0 292C60 250 160 258 260 300V340H0Z", SKColor.Parse("#4F8A5A"));
        TarotScenery.Figure(pen, Citizens.All[2], Moves.Cheer, 0.3f, 108, 314, 0.82f);
    });
}
