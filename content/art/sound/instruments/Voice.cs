namespace Tessaroon.Art;

/// <summary>
/// An instrument that holds its notes: wind, bow or singer. It is a sum of overtones, so it stays clean at any pitch,
/// and they grow with the breath, as in the real ones. A whole melody is played in one breath, gliding from note to note.
/// </summary>
public sealed record Voice
{
    /// <summary>Strength of an overtone by its number, its hertz and the present breath (0 to 1).</summary>
    public required Func<int, double, double, double> Colour { get; init; }
    public double Attack { get; init; } = 0.03;
    public double Release { get; init; } = 0.07;
    /// <summary>Seconds in which a held note sinks to a third: for a bow that bounces off the string.</summary>
    public double Fade { get; init; } = double.PositiveInfinity;
    public double Glide { get; init; } = 0.012;
    public double Scoop { get; init; }
    public double Vibrato { get; init; } = 0.12;
    public double Air { get; init; }
    public int Players { get; init; } = 1;

    private const int Block = 64;

    public Instrument Solo => note => Sing([new(0, note)]);

    public float[] Sing(IReadOnlyList<Placed> notes)
    {
        var end = notes.Max(n => n.At + n.Note.Seconds) + Release * 6;
        var sound = new float[(int)(end * Tape.Rate)];
        for (var player = 0; player < Players; player++) Sing(sound, notes, player);
        return sound.Edge(0.001, 0.01);
    }

    private void Sing(float[] sound, IReadOnlyList<Placed> notes, int player)
    {
        var chance = new Random(notes[0].Note.Seed * 31 + player);
        var late = Players > 1 ? chance.NextDouble() * 0.018 : 0;
        var detune = Players > 1 ? (player / (Players - 1.0) - 0.5) * 0.16 : 0;
        var vibratoRate = 5.1 + chance.NextDouble() * 0.7;
        double pitch = 0, breath = 0, phase = chance.NextDouble() * 6, drift = 0, hiss = 0, hissSpeed = 0;
        var strength = new double[32];
        var next = 0;
        Placed? now = null;

        for (var start = 0; start < sound.Length; start += Block)
        {
            var time = (double)start / Tape.Rate - late;
            while (next < notes.Count && notes[next].At <= time)
            {
                now = notes[next++];
                if (breath < 0.02) pitch = Math.Log2(now.Note.Hertz) - Scoop / 12;
            }
            if (now is null) continue;

            var age = time - now.At;
            var sounding = age < now.Note.Seconds;
            // The tongue lets the breath dip for a moment, which parts the notes without stopping the tone; then the note blooms.
            var bloom = 0.86 + 0.14 * Math.Sin(Math.PI * Math.Clamp(age / now.Note.Seconds, 0, 1));
            var swell = age < 0.012 ? 0.5 : bloom;
            var wanted = sounding ? now.Note.Force * swell * Math.Exp(-Math.Max(age, 0) / Fade) : 0;
            pitch += (Math.Log2(now.Note.Hertz) - pitch) * (1 - Math.Exp(-Block / (Glide * Tape.Rate)));
            drift += (chance.NextDouble() - 0.5) * 0.012 - drift * 0.02;
            var sway = Vibrato * Math.Clamp((age - 0.18) * 4, 0, 1) * Math.Sin(2 * Math.PI * vibratoRate * time);
            var hertz = Math.Pow(2, pitch + (sway + drift + detune) / 12);
            var turn = 2 * Math.PI * hertz / Tape.Rate;
            var breathStep = (wanted - breath) * (1 - Math.Exp(-Block / ((sounding ? Attack : Release) * Tape.Rate))) / Block;

            var count = Math.Min(strength.Length - 1, (int)(9000 / hertz));
            var change = new double[count + 1];
            for (var n = 1; n <= count; n++) change[n] = (Colour(n, hertz * n, breath) - strength[n]) / Block;
            for (var i = start; i < Math.Min(start + Block, sound.Length); i++)
            {
                phase += turn;
                breath += breathStep;
                // Each overtone's sine follows from the two below it.
                double twice = 2 * Math.Cos(phase), below = 0, sine = Math.Sin(phase), sum = 0;
                for (var n = 1; n <= count; n++)
                {
                    strength[n] += change[n];
                    sum += sine * strength[n];
                    (below, sine) = (sine, twice * sine - below);
                }
                if (Air > 0)
                {
                    // Breath noise is tuned to the note like the tone itself.
                    hissSpeed += turn * ((chance.NextDouble() - 0.5) * 2 - hiss - hissSpeed * 0.35);
                    hiss += turn * hissSpeed;
                    sum += hiss * Air;
                }
                sound[i] += (float)(sum * breath / Math.Sqrt(Players));
            }
            Array.Clear(strength, count + 1, strength.Length - count - 1);
        }
    }
}
