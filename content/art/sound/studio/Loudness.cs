namespace Tessaroon.Art;

/// <summary>Brings every sound to its level as the ear hears it, not as the meter reads it.</summary>
public static class Loudness
{
    private const double Ceiling = 0.84;

    /// <summary>
    /// Loudness in decibels, heard in steps of a fifth of a second, which is how long the ear gathers sound: the loudest
    /// step of an effect; for a loop the average of all steps that are not pauses.
    /// </summary>
    public static double Of(Tape tape)
    {
        const int step = Tape.Rate / 5;
        var left = Weigh(tape.Left, tape.IsLoop);
        var right = Weigh(tape.Right, tape.IsLoop);
        var steps = new List<double>();
        for (var start = 0; start == 0 || start < tape.Length - step / 2; start += tape.IsLoop ? step : step / 8)
        {
            double sum = 0;
            for (var i = start; i < Math.Min(start + step, tape.Length); i++) sum += left[i] * left[i] + right[i] * right[i];
            steps.Add(sum / 2 / step);
        }
        var loudest = steps.Max();
        return 10 * Math.Log10((tape.IsLoop ? steps.Where(s => s >= loudest / 20).Average() : loudest) + 1e-12);
    }

    public static void Set(Tape tape, double decibels)
    {
        // Rounding the peaks costs a little loudness, so the second pass makes up for the first.
        for (var pass = 0; pass < 2; pass++)
        {
            var gain = (float)Math.Pow(10, (decibels - Of(tape)) / 20);
            Round(tape.Left, gain);
            Round(tape.Right, gain);
        }
    }

    /// <summary>Leaves the lower two thirds untouched and bends what is above under the ceiling.</summary>
    private static void Round(float[] sound, float gain)
    {
        const double knee = Ceiling * 0.66;
        for (var i = 0; i < sound.Length; i++)
        {
            double x = sound[i] * gain, size = Math.Abs(x);
            if (size > knee) x = Math.Sign(x) * (knee + (Ceiling - knee) * Math.Tanh((size - knee) / (Ceiling - knee)));
            sound[i] = (float)x;
        }
    }

    /// <summary>The ear is dull in the bass and keen above two kilohertz.</summary>
    private static float[] Weigh(float[] sound, bool loop) =>
        Filter.HighPass(38, 0.5).Run(Filter.HighShelf(1682, 4).Run([.. sound], loop), loop);
}
