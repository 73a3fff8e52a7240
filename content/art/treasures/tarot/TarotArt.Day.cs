/*
 * Paints six tarot faces, each a callback handed to Card. The scenes are about 260 wide and 340
 * high, with y growing downwards. A scene starts with its sky and works towards the viewer, so
 * moving a call changes what hides what. Skies, hills and most people come from TarotScenery,
 * while Hammer sets up a pen of its own for the arm. Walls and ground often run past 0 and 260,
 * which keeps their side outlines out of the scene.
 */
namespace Tessaroon.Art;

public static partial class TarotArt
{
    public static readonly Drawing Sunrise = Card(pen =>
    {
        TarotScenery.Dawn(pen);
        pen.Rays(130, 190, 240, 14, SKColor.Parse("#FFF0B0").WithAlpha(120));
        // The notches of the star lie 72 from the middle and the disc ends at 64, so an orange rim
        // shows all round.
        pen.Body(Shapes.Star(130, 180, 96, 72, 14, 6), Palette.Orange, depth: 8);
        pen.Body(Shapes.Oval(130, 180, 64), Palette.Gold, () =>
        {
            pen.Dot(92, 196, 12, Palette.Orange);
            pen.Dot(168, 196, 12, Palette.Orange);
        }, depth: 12);
        pen.Line("M96 176C101 164 113 164 118 176M142 176C147 164 159 164 164 176", 6.5f);
        // The white strip ends at about y 203 while the mouth goes down to 220, so it reads as the
        // upper teeth.
        pen.Body("M108 192C122 198 138 198 152 192C152 214 140 220 130 220S108 214 108 192Z", Palette.Throat, () =>
            pen.Fill("M100 186H160V200C140 204 120 204 100 200Z", SKColors.White), outline: 4, depth: 0);
        // The joints of neighbouring rows are staggered, x 40 and 104 above 20 and 76, so a change
        // to one row should keep clear of the next.
        pen.Body(Shapes.Soft(4, "M-6 340V250H20V264H40V250H66V264H86V250H112V264H148V250H174V264H194V250H220V264H240V250H270V340Z"),
            Palette.Stone, () =>
            pen.Seam(
                "M0 284H260M0 308H260M40 264V284M104 264V284M170 264V284M226 264V284M20 284V308M76 284V308M140 284V308M200 284V308" +
                "M48 308V332M110 308V332M170 308V332M226 308V332"), depth: 8);
    });

    public static readonly Drawing Hearth = Card(pen =>
    {
        TarotScenery.Sky(pen, "#8A3F3A", "#F7A24B");
        pen.Seam(
            "M20 80H240M20 120H240M20 160H240M20 200H240M60 40V80M130 40V80M200 40V80M40 80V120M100 80V120M170 80V120M60 120V160" +
            "M210 120V160M30 160V200M226 160V200", 3);
        pen.Body("M46 300V190C46 130 214 130 214 190V300Z", Palette.Stone, depth: 9);
        pen.Body("M68 300V204C68 160 192 160 192 204V300Z", SKColor.Parse("#5A1E2E"), () =>
            pen.Glow(130, 290, 110, Palette.Orange, 255), depth: 0);
        // The floor starts at y 296, above the fireplace's foot at 300, and so hides its lower
        // outline.
        pen.Fill("M0 296H260V340H0Z", Palette.Wood);
        pen.Seam("M0 297H260", 5);
        // First throws if no hero has this trade, so renaming the trade breaks the card.
        TarotScenery.Figure(pen, Heroes.All.First(who => who.Trade == "cook"), Moves.Cheer, 0.35f, 130, 322, 0.98f);
    });

    public static readonly Drawing Windmill = Card(pen =>
    {
        TarotScenery.Day(pen);
        TarotScenery.Hill(pen, "M0 276C70 236 190 236 260 276V340H0Z", Palette.Grass);
        pen.Body(Shapes.Soft(5, "M100 150H160L178 296H82Z"), Palette.Cream, () =>
            pen.Seam("M100 200H114M140 228H156M104 260H118M146 180H158"), depth: 10);
        pen.Body("M92 156C96 108 164 108 168 156Z", Palette.Red, depth: 7);
        pen.Body(Shapes.Rect(116, 258, 28, 40, 13), Palette.DarkWood, outline: 4, depth: 4);
        pen.Body(Shapes.Rect(120, 204, 20, 22, 6), Palette.Gold, outline: 4, depth: 0);
        // The lambdas share one i, so this relies on Place running its callback before the loop
        // moves on; a callback run after the loop would find i at 4, beyond the four colours. The
        // arms stand at 20, 110, 200 and 290 degrees.
        for (var i = 0; i < 4; i++)
        {
            pen.Place(130, 148, () =>
            {
                SKColor[] cloth = [Palette.Red, Palette.Blue, Palette.Green, Palette.Gold];
                pen.Body(Shapes.Rect(4, -100, 30, 78, 4), cloth[i], () =>
                    pen.Line("M0 -74H40M0 -48H40", 4, Palette.Cream), outline: 4, depth: 4);
                pen.Body(Shapes.Rect(-5, -106, 11, 106, 4), Palette.Wood, outline: 4, depth: 3);
            }, degrees: 20 + i * 90);
        }
        // Painted after the arms to cover the point where their beams meet.
        pen.Body(Shapes.Oval(130, 148, 13), Palette.Gold, depth: 4);
    });

    public static readonly Drawing Hammer = Card(pen =>
    {
        TarotScenery.Sky(pen, "#2F8F8A", "#BFEBC0");
        pen.Rays(130, 130, 260, 12, SKColors.White.WithAlpha(70), 8);
        pen.Glow(130, 130, 100, SKColor.Parse("#FFF3B0"), 220);
        pen.Body("M0 330V286H40V262H84V286H124V262H176V286H216V262H264V340H0Z", SKColor.Parse("#C4694A"), () =>
            pen.Seam("M0 308H260M20 286V308M104 286V308M196 286V308M60 308V334M150 308V334M230 308V334"), depth: 7);
        pen.Place(130, 204, () =>
        {
            pen.Body(Shapes.Soft(8, "M-34 10H34L40 140H-40Z"), Palette.Blue, depth: 10);
            pen.Body(Shapes.Rect(-44, 44, 88, 26, 10), Palette.Gold, depth: 6);
            // The hero pen draws on the same canvas, so both Place calls act on it, and their
            // scales multiply: 1.9 times 0.92 is about 1.75. The changed outfit belongs to a copy;
            // the hero in the list keeps the old one.
            var hero = new PeoplePen(pen.Canvas, Heroes.All.First(who => who.Trade == "blacksmith") with { Outfit = Outfits.Shirt });
            pen.Place(0, 0, () =>
            {
                Tools.Hammer(hero);
                // The fist follows the hammer so that the fingers close over the handle.
                Limbs.Fist(hero);
            }, 1.9f, 6);
        }, 0.92f);
    });

    public static readonly Drawing Friends = Card(pen =>
    {
        TarotScenery.Dawn(pen);
        pen.Body("M130 148C96 122 78 104 80 84C82 62 116 58 130 86C144 58 178 62 180 84C182 104 164 122 130 148Z", Palette.Red, depth: 10);
        pen.Shine(100, 82, 10, 6);
        pen.Fill("M0 292H260V340H0Z", Palette.Water);
        // The bridge is a band between two arcs, from about y 273 to 301 in the middle. The
        // friends are placed at y 288, within that band; if the arcs move, they must move too.
        TarotScenery.Hill(pen, "M-10 306C50 262 210 262 270 306L270 330C210 292 50 292 -10 330Z", Palette.Wood);
        TarotScenery.Figure(pen, Citizens.All[5], Moves.Idle, 0.4f, 80, 288, 0.76f);
        TarotScenery.Figure(pen, Citizens.All[4] with { Tool = null }, Moves.Idle, 0, 180, 288, 0.76f, left: true);
    });

    public static readonly Drawing Gate = Card(pen =>
    {
        TarotScenery.Sky(pen, "#4A3B7C", "#F0986A");
        // The zombies come before the palisade, which then hides them from its points at y 126 to
        // 150 downwards.
        TarotScenery.Figure(pen, Zombies.All[1], Moves.Idle, 0, 66, 220, 0.66f);
        TarotScenery.Figure(pen, Zombies.All[2], Moves.Idle, 0, 194, 200, 0.66f, left: true);
        TarotScenery.Figure(pen, Zombies.All[4], Moves.Idle, 0, 130, 214, 0.72f);
        pen.Body(Shapes.Soft(4, "M10 340V150L34 126L58 150L82 126L106 150L130 126L154 150L178 126L202 150L226 126L250 150V340Z"),
            Palette.Wood, () =>
            pen.Seam("M58 140V340M106 140V340M154 140V340M202 140V340M20 180V200M76 220V246M180 260V290M230 200V230"), depth: 8);
        // The fingers come after the palisade, so they seem to grip it from behind.
        foreach (var (x, colour) in new[] { (46, Palette.Grape), (94, Palette.Grape), (164, Palette.Frost), (214, Palette.Frost) })
        {
            for (var finger = -1; finger < 2; finger++)
                pen.Body(Shapes.Rect(x + finger * 11 - 6, 138, 13, 25, 6), colour, outline: 4, depth: 3);
        }
        foreach (var y in new[] { 184, 284 })
        {
            pen.Body(Shapes.Rect(0, y, 260, 24, 4), Palette.Slate, () =>
            {
                foreach (var x in new[] { 46, 84, 176, 214 }) pen.Dot(x, y + 12, 5);
            }, depth: 5);
        }
        // The shackle ends at y 232, and the lock's body, starting at 224, is painted over its
        // ends.
        pen.Body(Shapes.Rope(14, "M106 232V210C106 176 154 176 154 210V232"), SKColor.Parse("#B9C6D4"), depth: 4);
        pen.Body(Shapes.Rect(88, 224, 84, 70, 14), Palette.Gold, depth: 10);
        pen.Body("M130 242C142 242 148 254 140 264L146 282H114L120 264C112 254 118 242 130 242Z", Palette.Plum, outline: 0, depth: 0);
    });
}
