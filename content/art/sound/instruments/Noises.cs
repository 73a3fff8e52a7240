namespace Tessaroon.Art;

/// <summary>Everything made of air and friction. White noise is never heard raw: it is always tuned and shaped.</summary>
public static class Noises
{
    /// <summary>A short dull knock, as of a finger or mallet.</summary>
    public static float[] Tap(double seconds, double hertz, int seed = 1)
    {
        var chance = new Random(seed);
        var sound = new float[(int)(seconds * 6 * Tape.Rate)];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)((chance.NextDouble() - 0.5) * 2 * Math.Exp(-i / (seconds * Tape.Rate)));
        return Filter.LowPass(hertz).Run(Filter.LowPass(hertz).Run(sound)).Edge(0.0006, 0.002);
    }

    /// <summary>Air that moves past: noise whose pitch glides between two hertz while it swells and sinks.</summary>
    /// <param name="peak">Where it is loudest, 0 to 1 of its length.</param>
    /// <param name="width">Width of the band; small is nearly a whistle, 1 is a broad rush.</param>
    public static float[] Sweep(double seconds, double from, double to, double peak = 0.5, double width = 0.6, int seed = 1)
    {
        var chance = new Random(seed);
        var sound = new float[(int)(seconds * Tape.Rate)];
        double low = 0, band = 0, low2 = 0, band2 = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var share = (double)i / sound.Length;
            var turn = 2 * Math.Sin(Math.PI * Math.Min(from * Math.Pow(to / from, share), 8000) / Tape.Rate);
            // The band is cut out twice: once leaves a hiss around it.
            band += turn * ((chance.NextDouble() - 0.5) * 2 - low - width * band);
            low += turn * band;
            band2 += turn * (band * width - low2 - width * band2);
            low2 += turn * band2;
            var swell = share < peak ? share / peak : (1 - share) / (1 - peak);
            sound[i] = (float)(band2 * width * 1.5 * swell * swell * (3 - 2 * swell));
        }
        return sound;
    }
}
