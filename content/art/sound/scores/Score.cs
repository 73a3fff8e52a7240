using System.Globalization;

namespace Tessaroon.Art;

/// <summary>
/// Written music in four-four time, played by people: off-beats swing, nobody is quite exact, the first beat weighs more.
/// It counts the strokes that it has played, so every recording takes a new one.
/// Melodies are text: "A4 C5 F5:1.5 - | ..." with lengths in beats (a half if not given), "-" for a rest, "|" between bars.
/// </summary>
public sealed class Score(double tempo, int bars, double swing = 0.5)
{
    private readonly Random hand = new(7);
    private int strokes;

    public double Seconds => At(bars * 4);

    /// <summary>Plays a melody on an instrument that is struck or plucked.</summary>
    public void Play(Tape tape, Instrument instrument, string melody, int bar = 1, int octave = 0, double force = 0.7, double pan = 0)
    {
        foreach (var (at, note) in Read(melody, bar, octave, force)) tape.Lay(instrument(note), at, 1, pan);
    }

    /// <summary>Sings a melody in one breath.</summary>
    public void Sing(Tape tape, Voice voice, string melody, int bar = 1, int octave = 0, double force = 0.7, double pan = 0)
    {
        var notes = Read(melody, bar, octave, force);
        var start = notes[0].At;
        tape.Lay(voice.Sing([.. notes.Select(n => n with { At = n.At - start })]), start, 1, pan);
    }

    /// <summary>Repeats a drum pattern: "X" strong, "x" normal, "-" soft, "." silent; as many steps as you like to a bar.</summary>
    public void Drum(Tape tape, Instrument drum, string pattern, int bar = 1, int count = 1, string note = "C3", double pan = 0)
    {
        for (var step = 0; step < pattern.Length * count; step++)
        {
            var force = pattern[step % pattern.Length] switch { 'X' => 0.9, 'x' => 0.62, '-' => 0.32, _ => 0 };
            if (force == 0) continue;
            var beat = (bar - 1) * 4 + step * 4.0 / pattern.Length;
            tape.Lay(drum(Human(Pitch.Of(note), 0.5, force)), At(beat) + Late(0.003), 1, pan);
        }
    }

    /// <summary>Strums chords: "D" strong and "d" soft downwards, "u" upwards.</summary>
    public void Strum(Tape tape, Instrument instrument, string chords, string pattern, int bar = 1, double pan = 0)
    {
        foreach (var (beat, stroke, beats, chord) in Steps(chords, pattern, bar))
        {
            var strings = stroke == 'u' ? chord.Reverse().Take(3).ToArray() : chord;
            var at = At(beat) + Late(0.004);
            var force = stroke switch { 'D' => 0.75, 'd' => 0.5, _ => 0.4 };
            foreach (var hertz in strings)
            {
                tape.Lay(instrument(Human(hertz, beats * 60 / tempo, force)), at, 1, pan);
                at += stroke == 'u' ? 0.008 : 0.013;
            }
        }
    }

    /// <summary>Breaks chords into single notes: the digits 0 to 3 choose the string.</summary>
    public void Pick(Tape tape, Instrument instrument, string chords, string pattern,
        int bar = 1, int octave = 0, double force = 0.6, double pan = 0)
    {
        foreach (var (beat, stroke, beats, chord) in Steps(chords, pattern, bar))
        {
            var hertz = Pitch.Shift(chord[stroke - '0'], 12 * octave);
            tape.Lay(instrument(Human(hertz, beats * 60 / tempo, force * Weight(beat))), At(beat) + Late(0.004), 1, pan);
        }
    }

    /// <summary>Holds chords, one singer or bow to each string, left to right.</summary>
    public void Hold(Tape tape, Voice voice, string chords, int bar = 1, int octave = -1)
    {
        var steps = Changes(chords, bar).ToArray();
        for (var part = 0; part < 4; part++)
        {
            var start = At(steps[0].Beat);
            var notes = new List<Placed>();
            foreach (var (beat, beats, chord) in steps)
                notes.Add(new(At(beat) - start, Human(Pitch.Shift(chord[part], 12 * octave), At(beat + beats) - At(beat), force: 0.5)));
            tape.Lay(voice.Sing(notes), start, 1, part * 0.5 - 0.75);
        }
    }

    private List<Placed> Read(string melody, int bar, int octave, double force)
    {
        var notes = new List<Placed>();
        double beat = (bar - 1) * 4;
        foreach (var word in melody.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
            {
                if (beat % 4 != 0) throw new ArgumentException($"Bar {(int)(beat / 4) + 1} is not full in: {melody}");
                continue;
            }
            var parts = word.Split(':');
            var beats = parts.Length > 1 ? double.Parse(parts[1], CultureInfo.InvariantCulture) : 0.5;
            if (parts[0] != "-")
            {
                var hertz = Pitch.Shift(Pitch.Of(parts[0]), 12 * octave);
                var seconds = (At(beat + beats) - At(beat)) * 0.94;
                notes.Add(new(At(beat) + Late(0.004), Human(hertz, seconds, force * Weight(beat))));
            }
            beat += beats;
        }
        return notes;
    }

    /// <summary>Goes through chords and a pattern of steps at once; a step lasts until the next one.</summary>
    private static IEnumerable<(double Beat, char Stroke, double Beats, double[] Chord)> Steps(string chords, string pattern, int bar)
    {
        var size = 4.0 / pattern.Length;
        foreach (var measure in Changes(chords, bar).GroupBy(change => Math.Floor(change.Beat / 4)))
        {
            for (var step = 0; step < pattern.Length; step++)
            {
                if (pattern[step] == '.') continue;
                var next = step + 1;
                while (next < pattern.Length && pattern[next] == '.') next++;
                var beat = measure.Key * 4 + step * size;
                yield return (beat, pattern[step], (next - step) * size, measure.Last(change => change.Beat <= beat).Chord);
            }
        }
    }

    /// <summary>Chords such as "F | Gm7 C7": those in one bar share it evenly.</summary>
    private static IEnumerable<(double Beat, double Beats, double[] Chord)> Changes(string chords, int bar)
    {
        foreach (var measure in chords.Split('|', StringSplitOptions.TrimEntries))
        {
            var names = measure.Split(' ');
            for (var i = 0; i < names.Length; i++)
                yield return ((bar - 1 + (double)i / names.Length) * 4, 4.0 / names.Length, Chords.Of(names[i]));
            bar++;
        }
    }

    private double At(double beat)
    {
        var part = beat - Math.Floor(beat);
        return (Math.Floor(beat) + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))) * 60 / tempo;
    }

    private static double Weight(double beat)
    {
        if (beat % 4 == 0) return 1.1;
        return beat % 1 == 0 ? 1 : 0.9;
    }

    private double Late(double spread) => (hand.NextDouble() + hand.NextDouble() - 1) * spread;

    private Note Human(double hertz, double seconds, double force) =>
        new(hertz, seconds, Math.Min(force * (0.93 + 0.14 * hand.NextDouble()), 1), ++strokes);
}
