namespace Tessaroon.Art;

/// <summary>Struck bars and bells: a few fading tones each, and the soft knock of the mallet.</summary>
public static class Mallets
{
    public static float[] Marimba(Note note) => Strike(note, 0.42, 0.5, [(1, 1, 1), (3.98, 0.34, 0.25), (9.3, 0.10, 0.08)]);
    public static float[] Kalimba(Note note) => Strike(note, 0.55, 0.25, [(1, 1, 1), (2, 0.18, 0.6), (5.98, 0.14, 0.14)]);
    public static float[] Glockenspiel(Note note) =>
        Strike(note, 0.95, 0.12, [(1, 1, 1), (1.004, 0.35, 1), (2.76, 0.14, 0.3), (5.4, 0.05, 0.1)]);
    public static float[] Vibraphone(Note note) =>
        Damp(Strike(note, 1.3, 0.1, [(1, 1, 1), (1.003, 0.4, 0.9), (4, 0.2, 0.3)]), note.Seconds);
    public static float[] Bell(Note note) =>
        Strike(note, 0.8, 0.1, [(0.5, 0.25, 1), (1, 1, 1), (1.005, 0.4, 1), (1.2, 0.16, 0.7), (2, 0.28, 0.5), (3.01, 0.1, 0.25)]);
    public static float[] Xylophone(Note note) => Strike(note, 0.2, 0.8, [(1, 1, 1), (3, 0.30, 0.4), (6.1, 0.13, 0.15)]);
    public static float[] Woodblock(Note note) => Strike(note, 0.05, 1, [(1, 1, 1), (1.42, 0.5, 0.8), (2.7, 0.25, 0.4)]);
    public static float[] Anvil(Note note) => Strike(note, 0.28, 0.6, [(1, 1, 1), (1.51, 0.5, 0.7), (2.43, 0.35, 0.5), (3.9, 0.15, 0.3)]);

    /// <param name="ring">Seconds in which middle C sinks to a third; higher bars fade faster.</param>
    /// <param name="knock">How much of the mallet itself is heard.</param>
    private static float[] Strike(Note note, double ring, double knock, (double Ratio, double Strength, double Ring)[] tones)
    {
        var chance = new Random(note.Seed);
        ring *= Math.Pow(261.6 / note.Hertz, 0.55);
        var sound = new float[(int)(Tape.Rate * (0.02 + ring * 6))];
        foreach (var (ratio, strength, share) in tones)
        {
            var hertz = note.Hertz * ratio * (1 + (chance.NextDouble() - 0.5) * 0.0012);
            if (hertz > 15000) continue;
            // A gentler stroke has a softer mallet: its overtones are weaker, not only quieter.
            var level = strength * note.Force * (ratio > 1.5 ? 0.4 + 0.8 * note.Force : 1) * (0.92 + 0.16 * chance.NextDouble());
            var fade = Math.Exp(-1 / (ring * share * Tape.Rate));
            var turn = 2 * Math.PI * hertz / Tape.Rate;
            // Each sample of a fading sine follows from the two before it, which is much faster than asking for the sine.
            double last = 0, now = level * fade * Math.Sin(turn), forward = 2 * fade * Math.Cos(turn), back = fade * fade;
            for (var i = 1; i < sound.Length; i++)
            {
                sound[i] += (float)now;
                (last, now) = (now, forward * now - back * last);
            }
        }
        Shape.Add(sound, Noises.Tap(0.006, Math.Min(note.Hertz * 2.2, 3200), note.Seed), knock * note.Force * 0.5);
        return sound.Edge(0.0012);
    }

    /// <summary>The felt falls back on the bars when the note is over.</summary>
    private static float[] Damp(float[] sound, double seconds)
    {
        var end = (int)(seconds * Tape.Rate);
        for (var i = end; i < sound.Length; i++) sound[i] *= (float)Math.Exp((end - i) / (0.09 * Tape.Rate));
        return sound;
    }
}
