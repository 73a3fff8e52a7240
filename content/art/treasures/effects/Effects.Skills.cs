/*
 * Draws films that run once, each a function of the time that EffectArt passes in, from 0 to
 * 0.875. Ramps from Between raise the blow early and let it fade later; multiplied together they
 * give its size, so no state passes from one frame to the next. Layers go from back to front, with
 * wide shapes before the narrow, brighter ones inside them. The shapes come mostly from
 * EffectShapes, and their feet stand on Floor where a film uses it.
 */
namespace Tessaroon.Art;

/// <summary>One blow for each element, 8 frames. The ground lies 90 below the middle.</summary>
public static partial class Effects
{
    /// <summary>
    /// Heights grow downwards, so whatever rises from the ground has smaller values. The vines of
    /// Thicket and the jaws of Snap carry their own heights and do not follow a change here.
    /// </summary>
    private const float Floor = 90;

    /// <summary>Fire: a wall of flames that leaves smoke.</summary>
    public static readonly EffectArt Blaze = new(Large, 8, (pen, time) =>
    {
        // Smoke goes first to stay behind the flames, and before the return below so that it
        // outlives them.
        if (time > 0.5f)
        {
            pen.Place(0, 10 - 50 * time, () => pen.Faded(1 - time.Between(0.8f, 1.1f), () =>
                EffectShapes.Cloud(pen, time.Between(0.4f, 1.1f), 78, 36, EffectShapes.Smoke, 10)));
        }
        var grow = time.Between(-0.12f, 0.35f) * (1 - time.Between(0.5f, 0.95f));
        if (grow < 0.04f) return;
        pen.Glow(0, 30, 126, Palette.Orange, (byte)(200 * grow));
        // Each layer is a smaller row of flames on top of the last. Height shrinks with the share
        // but width only with its root: at 0.42 about 65 per cent of the width remains.
        foreach (var (share, colour) in new[] { (1f, Palette.Fire), (0.7f, Palette.Orange), (0.42f, EffectShapes.Hot) })
        {
            // Range takes a start and a count, so i runs from -3 to 3. The middle tongue is 188
            // high and the outer ones 86, before share, growth and flicker.
            var tongues = Enumerable.Range(-3, 7).Select(i =>
            {
                var flicker = 1 + 0.14f * MathF.Sin(time * 30 + i * 2.1f);
                return EffectShapes.Tongue(i * 25, Floor, 21 * MathF.Sqrt(share),
                    (188 - 34 * MathF.Abs(i)) * share * grow * flicker, i * 6 + 9 * MathF.Sin(time * 18 + i));
            }).ToArray();
            if (share == 1) pen.Merged(tongues, colour);
            else foreach (var tongue in tongues) pen.Fill(tongue, colour);
        }
    });

    /// <summary>Water: a fountain that breaks into drops.</summary>
    public static readonly EffectArt Splash = new(Large, 8, (pen, time) =>
    {
        var grow = time.Between(-0.12f, 0.35f);
        var fall = time.Between(0.45f, 0.95f);
        var spread = 50 + 62 * time;
        pen.Faded(1 - time.Between(0.7f, 1.1f), () =>
        {
            pen.Line(Shapes.Oval(0, Floor, spread, spread * 0.24f), 15);
            pen.Line(Shapes.Oval(0, Floor, spread, spread * 0.24f), 7, Palette.Light(Palette.Tide, 0.6f));
        });
        var height = 170 * grow * (1 - fall);
        if (height > 12)
        {
            SKPath[] jets = [.. new[] { -2, 2, -1, 1, 0 }.Select(i =>
                EffectShapes.Tongue(i * 20, Floor, 23, height * (1 - 0.2f * MathF.Abs(i)), i * 28 * grow))];
            pen.Merged(jets, Palette.Tide);
            foreach (var i in new[] { -1, 1, 0 })
                pen.Fill(EffectShapes.Tongue(i * 18, Floor, 13, height * 0.66f, i * 18 * grow), Palette.Light(Palette.Tide, 0.5f));
            pen.Fill(EffectShapes.Tongue(0, Floor, 9, height * 0.42f), SKColors.White);
        }

        for (var i = 0; i < 9; i++)
        {
            // The drops start at three staggered times and wait until this is above 0; at time 0
            // none flies.
            var flight = time * 1.1f - 0.12f - i % 3 * 0.04f;
            if (flight <= 0) continue;
            var speed = (i - 4) * 30;
            // A throw with gravity: even drops start at 70 and peak 82.5 higher, at flight 0.5;
            // odd ones are faster and climb about 121.
            var y = Floor - 20 - (330 + i % 2 * 70) * flight + 330 * flight * flight;
            if (y < Floor)
            {
                pen.Body(EffectShapes.DropShape((i - 4) * 12 + speed * flight * 0.6f, y, 11 - i % 3 * 2, speed * 0.3f),
                    Palette.Light(Palette.Tide, 0.15f), outline: 4, depth: 4);
            }
        }
    });

    /// <summary>Nature: vines shoot up, bloom and let go.</summary>
    public static readonly EffectArt Thicket = new(Large, 8, (pen, time) =>
    {
        var grow = time.Between(-0.12f, 0.45f);
        var fade = time.Between(0.65f, 1);
        (string Path, float Width, float Late)[] vines =
        [
            ("M-70 96C-110 40 -50 20 -84 -38C-96 -62 -70 -78 -58 -60", 15, 0.1f),
            ("M72 96C112 44 48 22 86 -32C98 -58 72 -74 60 -56", 15, 0.14f),
            ("M-34 98C10 50 -56 10 -22 -50C-10 -86 -44 -100 -46 -72", 18, 0.03f),
            ("M34 98C-10 46 58 4 22 -56C10 -92 46 -106 48 -78", 18, 0),
        ];
        pen.Faded(1 - time.Between(0.8f, 1.1f), () =>
        {
            foreach (var (path, width, late) in vines)
            {
                using var measure = new SKPathMeasure(Shapes.Svg(path));
                // A late vine lags and also stays shorter, since grow ends at 1: 0.14 late leaves
                // 86 per cent. The lower bound keeps a stub where the difference is still
                // negative.
                var length = measure.Length * Math.Clamp(grow - late, 0.02f, 1);
                // The start moves up as the vine lets go. Math.Max keeps the end from falling
                // behind it, because GetSegment needs a start that is not past the end. At fade 1
                // the last tenth of the path is left.
                var part = measure.GetSegment(measure.Length * fade * 0.9f, Math.Max(length, measure.Length * fade), true);
                pen.Line(part, width + 9);
                pen.Line(part, width, Palette.Nature);
                pen.Line(part, width * 0.35f, Palette.Light(Palette.Nature, 0.5f));
                for (var i = 1; i < 6; i++)
                {
                    var place = measure.Length * i / 6;
                    // A leaf waits until the vine has reached its place; it then starts at 0.4 of
                    // its size and is fully grown 14.4 further along.
                    if (place > length || !measure.GetPositionAndTangent(place, out var at, out var way)) continue;
                    var away = fade * (4 + i * 3);
                    EffectShapes.Leaflet(pen, at.X + (i % 2 * 2 - 1) * (14 + away),
                        at.Y + away * 0.4f - 40 * fade, 0.72f * Math.Min(1, (length - place) / 24 + 0.4f),
                        MathF.Atan2(way.Y, way.X) * 57 + (i % 2 == 0 ? -40 : 130) + fade * 160,
                        i % 2 == 0 ? Palette.Green : Palette.Light(Palette.Nature, 0.25f));
                }
            }

            if (grow < 0.9f) return;
            // The flower overshoots and settles: from 0.45 it grows to 1.15 and falls back to 1,
            // then opens to 1.5 as the vines fade.
            var bloom = 0.45f + 0.7f * time.Between(0.36f, 0.5f) - 0.15f * time.Between(0.5f, 0.6f) + fade * 0.5f;
            for (var i = 0; i < 6; i++)
            {
                pen.Place(0, -8, () =>
                    pen.Body(Shapes.Oval(0, -26, 15, 20), SKColor.Parse("#F59BC0"), outline: 4, depth: 5), bloom, i * 60 + time * 90);
            }
            pen.Body(Shapes.Oval(0, -8, 16 * bloom), Palette.Gold, outline: 4, depth: 5);
        });
    });

    /// <summary>Light: a beam of the sun.</summary>
    public static readonly EffectArt Sunbeam = new(Large, 8, (pen, time) =>
    {
        var width = 12 + 52 * time.Between(0.1f, 0.4f) * (1 - time.Between(0.55f, 0.95f));
        // Travels from -128 down to 90, which is Floor, so a change to Floor has to change the 218
        // as well.
        var reach = -128 + 218 * time.Between(-0.15f, 0.2f);
        var strength = 1 - time.Between(0.75f, 1.02f);

        // The beam fades in from above, because its frame does not reach the top of the screen.
        pen.Faded(strength, () => pen.FadingOut(0, Floor, Floor + 128, 0.6f, () =>
        {
            foreach (var (share, colour) in new[] { (1.35f, Palette.Orange.WithAlpha(120)),
                (1f, Palette.Radiance), (0.62f, EffectShapes.Hot), (0.3f, SKColors.White) })
            {
                var beam = Shapes.Svg("M-55 0H55L100 100C60 110 -60 110 -100 100Z");
                // Puts the upper edge at -130 and the corners of the foot at reach. At the start
                // that is only 2 high, but not flat.
                beam.Transform(SKMatrix.CreateScale(width * share / 100, (reach + 130) / 100)
                    .PostConcat(SKMatrix.CreateTranslation(0, -130)));
                pen.Fill(beam, colour);
            }
        }));
        if (time < 0.2f) return;
        var hit = time.Between(0.15f, 0.75f);
        pen.Faded(1 - time.Between(0.6f, 1), () =>
        {
            pen.Line(Shapes.Oval(0, Floor, 30 + 88 * hit, 8 + 24 * hit), 13 - 6 * hit, Palette.Radiance);
            pen.Line(Shapes.Oval(0, Floor, 20 + 62 * hit, 5 + 17 * hit), 6, SKColors.White);
        });
        for (var i = 0; i < 8; i++)
        {
            // The remainder scatters the heights without chance, so the film comes out the same
            // each time: 0, 37, 74, 21 and so on are added to 70.
            pen.Twinkle((i - 3.5f) * 29, Floor - 20 - (70 + i * 37 % 90) * hit,
                15 * time.Swell(0.5f, 0.6f), i % 2 == 0 ? SKColors.White : Palette.Gold);
        }
        var star = time.Swell(0.45f, 0.55f);
        if (star > 0.05f)
        {
            pen.Place(0, Floor - 34, () => pen.Body(Shapes.Star(0, 0, 58, 30, 8, 4), Palette.Gold, () =>
                pen.Dot(0, 0, 22, SKColors.White), depth: 6), star, time * 60);
        }
    });

    /// <summary>Dark: jaws that snap out of the ground.</summary>
    public static readonly EffectArt Snap = new(Large, 8, (pen, time) =>
    {
        var rise = time.Between(-0.1f, 0.3f);
        // Opening times closing: each jaw moves up to 44 from the middle, and both are shut from
        // 0.52 on.
        var open = 44 * rise * (1 - time.Between(0.38f, 0.52f));
        var gone = time.Between(0.65f, 1);
        pen.Glow(0, 10, 124, Palette.Dark, (byte)(210 * rise * (1 - gone)));
        pen.Faded(1 - time.Between(0.66f, 0.86f), () => pen.Place(0, 14, () =>
        {
            Jaw(-1);
            Jaw(1);
        }, 0.3f + 0.6f * rise - gone * 0.2f));
        for (var i = 0; i < 7 && gone > 0; i++)
        {
            pen.Body(EffectShapes.Tongue((i - 3) * 32, 40 - i * 37 % 60 - 50 * gone, 20 * (1.2f - gone), 60 * (1.2f - gone), 8),
                Palette.Light(Palette.Dark, 0.25f), outline: 4, depth: 3);
        }
        if (time is > 0.45f and < 0.7f)
            pen.Twice(0, () => pen.Line("M100 -10L114 -20M102 14H118M100 38L114 48", 7, Palette.Light(Palette.Dark, 0.6f)));

        void Jaw(int side)
        {
            pen.Place(0, side * open, () =>
            {
                // Side -1 is the upper jaw, the same drawing turned upside down. The scale acts on
                // the canvas, so it has to stay inside Place, which is counted on to undo it
                // before the next jaw.
                pen.Canvas.Scale(1, side);
                for (var i = -3; i <= 3; i++)
                {
                    // The rows are shifted by 5 in opposite directions, so the teeth do not meet
                    // tip to tip. They come before the jaw, which covers their roots.
                    pen.Place(i * 25 + side * 5, 2 * MathF.Abs(i), () =>
                        pen.Body(Shapes.Soft(3, "M-13 12L0 -22L13 12Z"), SKColors.White, outline: 4, depth: 0));
                }
                pen.Body("M-100 -14C-96 44 -54 76 0 76S96 44 100 -14C76 12 40 8 0 8S-76 12 -100 -14Z", Palette.Dark, depth: 0);
                if (side < 0) pen.Twice(0, () => pen.Body(Shapes.Soft(4, "M16 34L52 44L34 22Z"), Palette.Gold, outline: 4, depth: 0));
            });
        }
    });
}
