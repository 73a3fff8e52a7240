/*
 * Builds two-pole filters and runs samples through them in place. Each public factory turns its
 * figures into coefficients with the help of Angle, and the constructor divides them by a0, so
 * that Run needs no division per sample. The memory of a run lives inside Run, so one filter can
 * serve the left and then the right side of a tape.
 */
namespace Tessaroon.Art;

/// <summary>Second-order filters for tone: cut the mud, lift the warmth, round the top.</summary>
public sealed class Filter
{
    private readonly double b0, b1, b2, a1, a2;

    private Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public static Filter LowPass(double hertz, double q = 0.707)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighPass(double hertz, double q = 0.707)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter Peak(double hertz, double decibels, double q = 0.9)
    {
        var (cos, alpha) = Angle(hertz, q);
        // Half the decibels go into a, since the gain at the centre is a squared: 6 dB gives about
        // 1.41 and a gain of about 2.
        var a = Math.Pow(10, decibels / 40);
        return new(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    public static Filter HighShelf(double hertz, double decibels, double q = 0.707)
    {
        var (cos, alpha) = Angle(hertz, q);
        var a = Math.Pow(10, decibels / 40);
        var slope = 2 * Math.Sqrt(a) * alpha;
        return new(a * (a + 1 + (a - 1) * cos + slope), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - slope),
            a + 1 - (a - 1) * cos + slope, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - slope);
    }

    /// <summary>Filters in place. A loop is entered from its own end, so that the seam stays smooth.</summary>
    public float[] Run(float[] sound, bool loop = false)
    {
        double s1 = 0, s2 = 0;
        // The negative steps only warm up s1 and s2 on the last half second of a loop, or on all
        // of a shorter one. Nothing is written then, so the end is still unfiltered when its turn
        // comes.
        for (var i = loop ? -Math.Min(sound.Length, Tape.Rate / 2) : 0; i < sound.Length; i++)
        {
            double x = sound[i < 0 ? i + sound.Length : i];
            var y = b0 * x + s1;
            s1 = b1 * x - a1 * y + s2;
            s2 = b2 * x - a2 * y;
            if (i >= 0) sound[i] = (float)y;
        }
        return sound;
    }

    private static (double Cos, double Alpha) Angle(double hertz, double q)
    {
        // The cap at 0.45 of the rate, 19845 Hz, keeps w below pi, where alpha would drop to 0.
        var w = 2 * Math.PI * Math.Min(hertz, Tape.Rate * 0.45) / Tape.Rate;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }
}
