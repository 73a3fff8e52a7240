/*
 * Defines the voices that scores sing with. Voice.Sing asks a voice's Colour, once per block of
 * samples, how strong an overtone is at the present pitch and breath; Dark and Hump shape that
 * strength by hertz. Variants made with "with" copy an earlier field, and static fields are set in
 * the order written, so a base must stand above its variants.
 */
namespace Tessaroon.Art;

/// <summary>The winds, bows and singers. A new one is an overtone colour and a few settings.</summary>
public static class Voices
{
    public static readonly Voice Whistle = new()
    {
        Colour = (n, _, _) => n switch { 1 => 0.9, 2 => 0.05, 3 => 0.012, _ => 0 },
        Attack = 0.028, Glide = 0.022, Scoop = 0.8, Vibrato = 0.22, Air = 0.15,
    };

    public static readonly Voice Clarinet = new()
    {
        Colour = (n, hertz, breath) => (n % 2 == 1 ? 1.0 : 0.12 + 0.2 * breath) / Math.Pow(n, 1.25) * Dark(hertz, 1300 + 1800 * breath),
        Attack = 0.025, Scoop = 0.15, Vibrato = 0.10, Air = 0.012,
    };

    /// <summary>A clarinet that slides far between its notes, for things that grow.</summary>
    public static readonly Voice Sprout = Clarinet with { Glide = 0.035, Attack = 0.012 };

    public static readonly Voice Bird = Whistle with { Glide = 0.012, Attack = 0.008, Release = 0.02, Scoop = 4, Air = 0.03 };

    /// <summary>
    /// More breath flattens the fall of the overtones: the factor on n goes from 0.62 at no breath
    /// to 0.20 at full, which lifts the fifth overtone from about 0.05 to 0.37 before the other
    /// factors.
    /// </summary>
    public static readonly Voice Trombone = new()
    {
        Colour = (n, hertz, breath) => 0.9 * Math.Exp(-n * (0.62 - 0.42 * breath)) * (0.5 + Hump(hertz, 550, 1.1)) * Dark(hertz, 2600),
        Attack = 0.035, Release = 0.05, Scoop = 0.5, Glide = 0.03, Vibrato = 0.16,
    };

    public static readonly Voice Horns = new()
    {
        Colour = (n, hertz, breath) => 0.8 * Math.Exp(-n * (0.60 - 0.40 * breath)) * (0.45 + Hump(hertz, 750, 1.2)) * Dark(hertz, 3200),
        Attack = 0.03, Release = 0.07, Scoop = 0.25, Vibrato = 0.08, Players = 3,
    };

    public static readonly Voice Strings = new()
    {
        Colour = (n, hertz, breath) =>
            0.6 / n * (0.6 + 0.5 * Hump(hertz, 480, 0.8) + 0.4 * Hump(hertz, 1500, 0.8)) * Dark(hertz, 1400 + 2600 * breath),
        Attack = 0.02, Release = 0.06, Vibrato = 0.12, Players = 4,
    };

    /// <summary>
    /// Fade pulls the breath's target down to 37% after 0.07 seconds, so even a long note becomes a
    /// short stroke.
    /// </summary>
    public static readonly Voice Spiccato = Strings with { Attack = 0.008, Release = 0.02, Fade = 0.07, Vibrato = 0 };

    public static readonly Voice Pad = Strings with
    {
        Colour = (n, hertz, _) => 0.7 / Math.Pow(n, 1.3) * Dark(hertz, 1100),
        Attack = 0.28, Release = 0.3,
    };

    public static readonly Voice Choir = new()
    {
        Colour = (n, hertz, _) => 1.1 / n * (0.12 + Hump(hertz, 620, 0.55) + 0.45 * Hump(hertz, 1080, 0.4) + 0.12 * Hump(hertz, 2700, 0.3)),
        Attack = 0.14, Release = 0.22, Scoop = 0.3, Glide = 0.05, Vibrato = 0.2, Air = 0.02, Players = 4,
    };

    /// <summary>
    /// Gives a half at the edge and a fifth one octave above it.
    /// </summary>
    private static double Dark(double hertz, double edge) => 1 / (1 + Math.Pow(hertz / edge, 2));

    /// <summary>
    /// Gives 1 at the centre and about 0.37 at the given octaves to either side; hertz must be
    /// above zero for the logarithm.
    /// </summary>
    private static double Hump(double hertz, double centre, double octaves) => Math.Exp(-Math.Pow(Math.Log2(hertz / centre) / octaves, 2));
}
