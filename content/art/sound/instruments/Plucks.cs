namespace Tessaroon.Art;

/// <summary>Plucked strings: one period of the string's shape runs round a delay line and loses its treble on the way.</summary>
public static class Plucks
{
    public static float[] Ukulele(Note note) => String(note, 1.1, 0.17, 0.24, 0.12);
    public static float[] Harp(Note note) => String(note with { Seconds = Math.Max(note.Seconds, 1.2) }, 2.0, 0.3, 0.4, 0.2);
    public static float[] Bass(Note note) => String(note, 2.2, 0.24, 0.42, 0.5);

    /// <param name="ring">Seconds until an undamped string is silent.</param>
    /// <param name="place">Where it is plucked: 0.5 in the middle is round, near the end is thin.</param>
    /// <param name="dull">Treble lost on every round trip, 0 to 0.5.</param>
    /// <param name="flesh">Softness of the finger, 0 to 1.</param>
    private static float[] String(Note note, double ring, double place, double dull, double flesh)
    {
        var chance = new Random(note.Seed);
        var period = Tape.Rate / note.Hertz - dull;
        var whole = (int)(period - 0.3);
        var part = period - whole;
        var tune = (1 - part) / (1 + part);
        var line = Finger(whole, place + (chance.NextDouble() - 0.5) * 0.04, flesh + (1 - note.Force) * 0.3, chance);

        var keep = Math.Pow(10, -3 / (note.Hertz * ring));
        var damp = Math.Pow(10, -3 / (note.Hertz * 0.14));
        var sound = new float[(int)(Math.Min(note.Seconds + 0.16, ring) * Tape.Rate)];
        double last = 0, inLast = 0, outLast = 0;
        for (int i = 0, head = 0; i < sound.Length; i++, head = (head + 1) % whole)
        {
            double now = line[head];
            sound[i] = (float)(now * note.Force);
            var soft = (now * (1 - dull) + last * dull) * (i < note.Seconds * Tape.Rate ? keep : damp);
            last = now;
            outLast = tune * soft + inLast - tune * outLast;
            inLast = soft;
            line[head] = (float)outLast;
        }
        return sound.Edge(0.001, 0.01);
    }

    private static float[] Finger(int length, double place, double flesh, Random chance)
    {
        var line = new float[length];
        for (var i = 0; i < length; i++)
            line[i] = (float)((i < place * length ? 1 - place : -place) + (chance.NextDouble() - 0.5) * 0.12);
        // The finger's width rounds the string's corners; twice round the ring leaves no step at the seam.
        var pole = (float)Math.Clamp(flesh, 0.05, 0.93);
        for (var pass = 0; pass < 2; pass++)
        {
            var smooth = 0f;
            for (var i = 0; i < length * 2; i++)
            {
                smooth += (line[i % length] - smooth) * (1 - pole);
                if (i >= length) line[i % length] = smooth;
            }
        }
        return line;
    }
}
