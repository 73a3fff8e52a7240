namespace Tessaroon.Art;

/// <summary>Water drops: a tone that rises while it fades. The softest tap there is, for everything that is touched all day.</summary>
public static class Drops
{
    public static float[] Drop(Note note) => Fall(note, 0.032, 0.30);
    public static float[] Bead(Note note) => Fall(note, 0.022, 0.12);

    /// <param name="ring">Seconds in which it sinks to a third.</param>
    /// <param name="rise">How far below its pitch it starts, as a share of it.</param>
    private static float[] Fall(Note note, double ring, double rise)
    {
        var sound = new float[(int)(ring * 7 * Tape.Rate)];
        double phase = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Tape.Rate;
            phase += 2 * Math.PI * note.Hertz * (1 - rise * Math.Exp(-time / 0.012)) / Tape.Rate;
            sound[i] =
                (float)(note.Force * Math.Exp(-time / ring) * (Math.Sin(phase) + 0.35 * Math.Sin(2 * phase) * Math.Exp(-time / 0.01)));
        }
        Shape.Add(sound, Noises.Tap(0.003, 3200, note.Seed), 1.6 * note.Force);
        return sound.Edge(0.0015);
    }
}
