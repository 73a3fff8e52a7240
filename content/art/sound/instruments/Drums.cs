namespace Tessaroon.Art;

/// <summary>Skins, brushes and hands. Pitched drums fall a little after the stroke, which makes them round.</summary>
public static class Drums
{
    public static float[] Kick(Note note) => Skin(note with { Hertz = 62 }, 0.13, 1.1, 900);
    public static float[] Tom(Note note) => Skin(note, 0.20, 0.35, 1500);
    public static float[] Giant(Note note) => Skin(note, 0.34, 0.45, 1100);

    public static float[] Brush(Note note) =>
        Shape.Mix(Filter.HighPass(900).Run(Noises.Tap(0.045, 6500, note.Seed)).Scale(note.Force),
            Skin(note with { Hertz = 190 }, 0.05, 0.2, 1200).Scale(0.12));

    /// <summary>The other brush goes round and round on the skin.</summary>
    public static float[] Stir(Note note) => Noises.Sweep(0.42, 1800, 3000, 0.4, 0.9, note.Seed).Scale(note.Force);

    public static float[] Snare(Note note) =>
        Shape.Mix(Filter.HighPass(1100).Run(Noises.Tap(0.055, 6500, note.Seed)).Scale(note.Force),
            Skin(note with { Hertz = 205 }, 0.06, 0.3, 2500).Scale(0.6));

    public static float[] Shaker(Note note) => Noises.Sweep(0.075, 5200, 6400, 0.35, 0.7, note.Seed).Scale(note.Force);

    public static float[] Clap(Note note)
    {
        var sound = new float[Tape.Rate / 4];
        // The claps of several people lie a little apart.
        for (var hand = 0; hand < 4; hand++)
            Shape.Add(sound, Noises.Tap(hand == 3 ? 0.035 : 0.008, 3400, note.Seed + hand), note.Force * 0.8, 0.009 * hand);
        return Filter.Peak(1150, 6).Run(Filter.HighPass(600).Run(sound));
    }

    public static float[] Cymbal(Note note)
    {
        var chance = new Random(note.Seed);
        var sound = Noises.Sweep(note.Seconds, 7500, 4800, 0.02, 1, note.Seed);
        for (var tone = 0; tone < 14; tone++)
        {
            var turn = 2 * Math.PI * (2300 + 6000 * chance.NextDouble()) / Tape.Rate;
            for (var i = 0; i < sound.Length; i++)
                sound[i] += (float)(Math.Sin(turn * i) * 0.03 * Math.Exp(-5.0 * i / sound.Length));
        }
        return Filter.LowPass(8500).Run(sound).Edge(0.004, 0.2).Scale(note.Force);
    }

    /// <param name="fall">How far the pitch starts above its rest, as a share of it.</param>
    private static float[] Skin(Note note, double ring, double fall, double beater)
    {
        var sound = new float[(int)(ring * 7 * Tape.Rate)];
        foreach (var (ratio, strength, share) in ((double, double, double)[])[(1, 1, 1),
            (1.59, 0.35, 0.5), (2.14, 0.18, 0.35), (2.65, 0.1, 0.25)])
        {
            double phase = 0;
            for (var i = 0; i < sound.Length; i++)
            {
                var time = (double)i / Tape.Rate;
                phase += 2 * Math.PI * note.Hertz * ratio * (1 + fall * note.Force * Math.Exp(-time / 0.025)) / Tape.Rate;
                sound[i] += (float)(Math.Sin(phase) * strength * Math.Exp(-time / (ring * share)));
            }
        }
        Shape.Add(sound, Noises.Tap(0.005, beater, note.Seed), 0.9);
        return sound.Edge(0.0012, 0.01).Scale(note.Force);
    }
}
