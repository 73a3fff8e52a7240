/*
 * Draws one quad for each living particle and leaves the simulated state untouched. Draw narrows
 * the brush to any clip bounds and widens it again afterwards. In between, DrawParticles works out
 * colour, picture and size from the age as a share of the lifetime.
 */
namespace Tessaroon.Engine;

public sealed partial class ParticleEmitter
{
    private const float SwingsASecond = 0.8f;

    public override void Draw(Brush brush)
    {
        if (count == 0) return;
        if (ClipBounds is not { } bounds)
        {
            DrawParticles(brush);
            return;
        }

        var before = brush.Narrow(new(bounds.Min * Units.PerWorldUnit, bounds.Max * Units.PerWorldUnit));
        DrawParticles(brush);
        brush.Widen(before);
    }

    private void DrawParticles(Brush brush)
    {
        // Positions are stored in this space, so its matrix applies, not necessarily the emitter's
        // own.
        var toCanvas = (OtherSpace ?? Transform).Matrix;
        var sway = Sway * SpaceScale;
        foreach (ref readonly var particle in Particles)
        {
            var life = particle.Age / particle.Lifetime;
            var colour = ColourOverLife is null ? particle.Colour : particle.Colour * ColourOverLife.At(life);
            if (AlphaOverLife is not null) colour = colour.WithAlpha(colour.A * AlphaOverLife.At(life));

            var sprite = PictureOf(particle, life);
            var box = sprite?.Rect ?? new(-0.5f, -0.5f, 1, 1);
            // Dividing by the box's width makes the picture Size wide; the height scales alike.
            var across = Across(particle) * (particle.Size * (SizeOverLife?.At(life) ?? 1) / box.Width);
            // The swing grows to full over the first quarter of life, so births stay in place; it
            // shifts only the drawing, never Position.
            var swing = sway == 0 ? 0 : sway * Math.Min(4 * life, 1) * float.SinPi(2 * (particle.Luck + particle.Age * SwingsASecond));
            brush.PlaceOnCanvas(
                new Matrix3x2(across.X, across.Y, -across.Y, across.X, particle.Position.X + swing, particle.Position.Y) * toCanvas);
            brush.Quad(sprite, box, colour);
        }
    }

    /// <summary>Where the right side of the picture points.</summary>
    private Vector2 Across(in Particle particle) =>
        Towards(particle.Rotation + (FacesTravel ? float.RadiansToDegrees(MathF.Atan2(-particle.Velocity.X, particle.Velocity.Y)) : 0));

    private Sprite? PictureOf(in Particle particle, float life)
    {
        if (Film.Length == 0) return Sprite;
        // With 8 frames at 12 a second, Luck 0.5 and age 0.5, Loop gives (4 + 6) % 8, frame 2.
        var frame = FilmPlay switch
        {
            FilmPlay.Loop => (particle.Luck * Film.Length + particle.Age * FrameRate) % Film.Length,
            FilmPlay.Pick => particle.Luck * Film.Length,
            _ => life * Film.Length,
        };
        return Film[Math.Clamp((int)frame, 0, Film.Length - 1)];
    }
}
