namespace Tessaroon.Art;

/// <summary>
/// A small wooden hall. Two short echoes on either side blur every stroke, then eight delay lines feed each other,
/// the treble dying first.
/// </summary>
public static class Reverb
{
    private static readonly int[] Lengths = [1237, 1453, 1693, 1931, 2203, 2417, 2687, 2969];

    public static Tape Of(Tape dry, double seconds)
    {
        // A loop is run through twice, so that its start already carries the hall of its end.
        var lead = dry.IsLoop ? dry.Length : 0;
        var length = dry.IsLoop ? dry.Length : dry.Length + (int)(seconds * Tape.Rate);
        var left = new float[length];
        var right = new float[length];
        Echo[] blurLeft = [new(211), new(547)], blurRight = [new(239), new(593)];
        var lines = Array.ConvertAll(Lengths, size => new float[size]);
        var heads = new int[8];
        var damped = new double[8];
        var keep = Array.ConvertAll(Lengths, size => Math.Pow(10, -3.0 * size / (seconds * Tape.Rate)));

        for (var i = -lead; i < length; i++)
        {
            var place = i < 0 ? i + dry.Length : i;
            (double inLeft, double inRight) = place < dry.Length ? (dry.Left[place], dry.Right[place]) : (0, 0);
            foreach (var echo in blurLeft) inLeft = echo.Pass(inLeft);
            foreach (var echo in blurRight) inRight = echo.Pass(inRight);

            double sum = 0;
            for (var k = 0; k < 8; k++)
            {
                damped[k] += (lines[k][heads[k]] * keep[k] - damped[k]) * 0.55;
                sum += damped[k];
            }
            for (var k = 0; k < 8; k++)
            {
                lines[k][heads[k]] = (float)(damped[k] - sum / 4 + (k % 2 == 0 ? inLeft : inRight) * 0.5);
                if (++heads[k] == lines[k].Length) heads[k] = 0;
            }
            if (i < 0) continue;
            left[i] = (float)(damped[0] + damped[2] - damped[4] + damped[6]);
            right[i] = (float)(damped[1] - damped[3] + damped[5] + damped[7]);
        }
        return dry.Blank().Lay(left, 0, 1 / Math.Sqrt(2), -1).Lay(right, 0, 1 / Math.Sqrt(2), 1)
            .Through(Filter.HighPass(220)).Through(Filter.LowPass(6500));
    }

    /// <summary>Echoes that leave the colour of the sound as it is.</summary>
    private sealed class Echo(int length)
    {
        private readonly double[] line = new double[length];
        private int head;

        public double Pass(double sound)
        {
            var old = line[head];
            line[head] = sound + old * 0.6;
            var passed = old - line[head] * 0.6;
            if (++head == length) head = 0;
            return passed;
        }
    }
}
