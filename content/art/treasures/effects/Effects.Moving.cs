/*
 * Builds short films as functions of time, which EffectArt passes in as 0, 0.125 and so on up to
 * 0.875. The repeating ones run on whole periods of sine and cosine, so the last frame leads back
 * into the first. The others run once on ramps from Between; some ramps begin below 0 so that the
 * first frame already shows something, or end above 0.875 so that the last is not yet empty. The
 * field's name becomes the name of its pictures, so renaming one renames its frames.
 */
namespace Tessaroon.Art;

/// <summary>Small films of 8 frames. Flame, Wisp and Coin repeat.</summary>
public static partial class Effects
{
    public static readonly EffectArt Flame = new(Small, 8, (pen, time) =>
    {
        // The argument shifts the phase and keeps the tongues out of step; the period has to stay
        // 1 for the film to close.
        float Sway(float late) => MathF.Sin((time + late) * MathF.Tau);
        SKPath[] tongues =
        [
            EffectShapes.Tongue(-20, 36, 17, 62 + 12 * Sway(0.3f), -8 + 5 * Sway(0)),
            EffectShapes.Tongue(20, 36, 17, 58 - 12 * Sway(0.1f), 10 + 5 * Sway(0.2f)),
            EffectShapes.Tongue(0, 38, 27, 92 + 7 * Sway(0), 7 * Sway(0.25f)),
        ];
        pen.Merged(tongues, Palette.Fire, 4);
        pen.Fill(EffectShapes.Tongue(0, 40, 21, 62 + 7 * Sway(0.1f), 7 * Sway(0.3f)), Palette.Orange);
        pen.Fill(EffectShapes.Tongue(0, 42, 13, 38 + 6 * Sway(0.2f), 5 * Sway(0.35f)), EffectShapes.Hot);
    });

    public static readonly EffectArt Wisp = new(Small, 8, (pen, time) =>
    {
        var sway = MathF.Sin(time * MathF.Tau);
        var late = MathF.Cos(time * MathF.Tau);
        pen.Glow(0, 8, 60, Palette.Dark, 170);
        pen.Place(0, 4 * late, () =>
        {
            pen.Merged([EffectShapes.Tongue(0, 24, 29, 82, 16 * sway), EffectShapes.Tongue(-16, 20, 13, 44, -14 + 6 * late),
                EffectShapes.Tongue(18, 20, 13, 40, 14 + 6 * late)], Palette.Dark, 4);
            pen.Fill(EffectShapes.Tongue(0, 28, 20, 52, 11 * sway), Palette.Light(Palette.Dark, 0.25f));
            foreach (var x in new[] { -10, 10 }) pen.Fill(Shapes.Oval(x, 16, 5, 7.5f), Palette.Plum);
        });
    });

    public static readonly EffectArt Coin = new(Small, 8, (pen, time) =>
    {
        var turn = MathF.Cos(time * MathF.Tau);
        var half = Math.Max(9, 46 * MathF.Abs(turn));
        // The rim is a second disc behind the face, shifted by 11: not at all when the coin is
        // seen flat, as at time 0, and to the other side once the cosine is negative.
        var edge = turn switch
        {
            > 0.95f or < -0.95f => 0,
            > 0 => 11,
            _ => -11,
        };
        pen.Body(Shapes.Oval(edge, 0, half, 46), Palette.Shade(Palette.Orange, 0.1f), depth: 0);
        pen.Body(Shapes.Oval(0, 0, half, 46), Palette.Gold, depth: 8);
        // Around the quarter turn the coin is too narrow for a star. At time 0.125 half is about
        // 32.5, and the star is squeezed to 0.71 of its width.
        if (half < 14) return;
        var star = Shapes.Star(0, 1, 27, 14, softness: 4);
        star.Transform(SKMatrix.CreateScale(half / 46, 1));
        pen.Body(star, Palette.Light(Palette.Gold, 0.5f), outline: 3.5f, depth: 3);
    });

    public static readonly EffectArt Puff = new(Small, 8, (pen, time) =>
        pen.Faded(1 - time.Between(0.55f, 1.05f), () =>
            EffectShapes.Cloud(pen, time, 42, 15 + 15 * time.Between(0, 0.3f), SKColor.Parse("#EDE6F0"))));

    public static readonly EffectArt Slash = new(Small, 8, (pen, time) =>
    {
        var head = -160 + 260 * time.Between(-0.3f, 0.5f);
        var tail = -160 + 260 * time.Between(0.2f, 1.05f);
        pen.Line(Sickle(30), 8);
        pen.Fill(Sickle(30), Palette.Water);
        pen.Fill(Sickle(17), SKColors.White);

        SKPath Sickle(float width)
        {
            // As the tail catches up with the head the sickle gets thinner: below an arc of 130
            // degrees its width falls in proportion.
            width *= MathF.Min(1, (head - tail) / 130);
            const int Steps = 24;
            SKPoint At(int step, float inwards)
            {
                var (sin, cos) = MathF.SinCos((tail + (head - tail) * step / Steps) * MathF.PI / 180);
                // The sine is 0 at both ends and 1 halfway, so the inner edge meets the outer one
                // at the tips; at the full width of 30 its middle lies at radius 26.
                var radius = 56 - inwards * MathF.Sin(MathF.PI * step / Steps);
                return new(cos * radius, sin * radius);
            }

            return Shapes.Polygon([.. Enumerable.Range(0, Steps + 1).Select(step => At(step, 0)),
                .. Enumerable.Range(0, Steps).Select(step => At(Steps - step, width))]);
        }
    });

    public static readonly EffectArt Boom = new(Small, 8, (pen, time) =>
    {
        var size = time.Between(-0.12f, 0.3f);
        // Smoke comes first so that the blast covers it; from time 0.625 on, only smoke is left.
        if (time > 0.3f)
            pen.Faded(1 - time.Between(0.7f, 1.05f), () => EffectShapes.Cloud(pen, time.Between(0.2f, 1), 50, 30, EffectShapes.Smoke, 9));
        if (time > 0.6f) return;
        var fade = 1 - time.Between(0.3f, 0.62f);
        pen.Place(0, 0, () =>
        {
            pen.Body(Shapes.Star(0, 0, 60, 36, 9, 2), Palette.Fire, outline: 5, depth: 0);
            pen.Fill(Shapes.Star(0, 0, 46, 27, 9, 2).Turn(12, 0, 0), Palette.Gold);
            pen.Fill(Shapes.Star(0, 0, 30, 18, 9, 2), SKColors.White);
        }, Math.Max(0.1f, size * fade), time * 40);
    });

    /// <summary>Rises under whoever reached a new level. Its foot is 44 below the middle.</summary>
    public static readonly EffectArt Pillar = new(Small, 8, (pen, time) =>
    {
        var width = 34 * time.Between(-0.15f, 0.3f) * (1 - time.Between(0.6f, 1));
        // The ramp starts before 0, so even in the first frame the top is above the foot and the
        // gradient in Beam has two distinct ends. It stops at -64.
        var top = 44 - 108 * time.Between(-0.1f, 0.35f);
        pen.Fill(Shapes.Oval(0, 44, width * 1.5f, width * 0.5f), Palette.Gold.WithAlpha(170));
        Beam(width, Palette.Gold.WithAlpha(190));
        Beam(width * 0.62f, EffectShapes.Hot);
        Beam(width * 0.26f, SKColors.White);
        for (var i = 0; i < 3; i++)
        {
            // The arrows are a third of a cycle apart: at time 0.5 they stand at 0.5, 0.83 and
            // 0.16. Each fades on its way up, which hides the jump back to the foot.
            var rise = (time + i * 0.33f) % 1;
            pen.Faded((1 - rise) * time.Swell(0.2f, 0.8f), () => pen.Place(0, 40 - 92 * rise, () =>
                pen.Body(Shapes.Soft(3, "M0 -15L22 5V17L0 -2L-22 17V5Z"), Palette.Green, outline: 4, depth: 3)));
        }

        void Beam(float half, SKColor colour)
        {
            using var shader = SKShader.CreateLinearGradient(new(0, 44), new(0, top),
                [colour, colour, colour.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            pen.Canvas.DrawRect(-half, top, half * 2, 44 - top, paint);
        }
    });
}
