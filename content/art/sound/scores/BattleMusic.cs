/*
 * Lays a 32-bar piece on a Desk and mixes it to a Tape. Rise fills bars 1 to 4, Attack 5 to 12 and
 * again 13 to 20, Hope 21 to 28, and Rise returns in 29 to 32. The part methods know these
 * sections only as bar numbers, so moving one means changing the numbers in each part that plays
 * it.
 */
namespace Tessaroon.Art;

/// <summary>
/// The city's tune as battle music: in D minor, its first four notes on the horns over big drums.
/// Bones rattle on the xylophone, because the enemy is not to be taken too seriously.
/// </summary>
public sealed class BattleMusic
{
    private const string Rise = "Dm | Dm | Dm | C";
    private const string Attack = "Dm | Dm | Bb | C | Dm | F | Gm | C";
    private const string Hope = "Bb | C | F | Dm | Gm | F | Bb | C7sus C";

    private const string Tune =
        "A4 C5 F5:1.5 D5:1.5 | -:1 C5 D5 A4:2 | Bb4 D5 F5:1.5 G5:1.5 | -:1 F5 E5 C5:2 | " +
        "A4 C5 F5:1 A5:1 G5 F5 | A5:1.5 G5 F5:1 C5:1 | Bb4 D5 G5:1 F5 E5 D5:1 | E5:1.5 D5 C5:1 E5:1";

    private const string Hymn =
        "D5:1.5 F5:1.5 D5:1 | E5:1.5 G5:1.5 E5:1 | F5:2 A5:1 G5:1 | F5:1.5 E5 D5:2 | " +
        "D5:1.5 G5:1.5 F5:1 | F5:1.5 E5 C5:2 | D5:1 F5:1 Bb5:1 A5:1 | G5:2 E5:2";

    /// <summary>
    /// 128 beats at 138 a minute last about 55.7 seconds; the default swing of 0.5 keeps the
    /// off-beats straight.
    /// </summary>
    private readonly Score score = new(tempo: 138, bars: 32);

    public static double Seconds => new BattleMusic().score.Seconds;

    public static void Record(Tape tape) => new BattleMusic().Perform(tape);

    /// <summary>
    /// The parts share one Score, whose random hand and stroke count run on from call to call, so
    /// reordering them or adding a note changes the timing, force and seeds of what comes after.
    /// </summary>
    private void Perform(Tape tape)
    {
        var desk = new Desk(score.Seconds);
        Engine(desk);
        Rhythm(desk);
        Horns(desk);
        Bones(desk);
        desk.MixTo(tape, hallSeconds: 1.4);
    }

    /// <summary>Bows and bass that never stand still.</summary>
    private void Engine(Desk desk)
    {
        var high = desk.Channel(level: -7, hall: 0.14);
        var low = desk.Channel(level: -7, hall: 0.08);
        foreach (var (chords, bar) in ((string, int)[])[(Rise, 1), (Attack, 5), (Attack, 13), (Hope, 21), (Rise, 29)])
        {
            // Sixteenths that return to string 1 on every other step: over Dm they begin D4 A4 D4
            // F4.
            score.Pick(high, Voices.Spiccato.Solo, chords, "1012101310121013", bar, force: 0.7, pan: -0.6);
            score.Pick(low, Voices.Spiccato.Solo, chords, "1.1.1.1.", bar, octave: -1, force: 0.8, pan: 0.5);
        }

        const string attack = "D2 D2 D3 D2 D2 D3 D2:1 | D2 D2 D3 D2 D2 D3 A2:1 | Bb2 Bb2 F2 Bb2 Bb2 F2 Bb2:1 | C3 C3 G2 C3 C3 G2 C3:1 | " +
            "D2 D2 D3 D2 D2 D3 D2:1 | F2 F2 C3 F2 F2 C3 F2:1 | G2 G2 D3 G2 G2 D3 G2:1 | C3 C3 G2 C3 C3 G2 E2:1";
        var bass = desk.Channel(level: -6, hall: 0.03);
        score.Play(bass, Plucks.Bass, "D2:4 | D2:4 | D2:2 D2:2 | C3 C3 G2 C3 C3 G2 E2:1", bar: 1);
        foreach (var bar in (int[])[5, 13]) score.Play(bass, Plucks.Bass, attack, bar);
        score.Play(bass, Plucks.Bass, "Bb2:1.5 Bb2:1.5 F2:1 | C3:1.5 C3:1.5 G2:1 | F2:1.5 F2:1.5 C3:1 | D3:1.5 D3:1.5 A2:1 | " +
            "G2:1.5 G2:1.5 D3:1 | A2:1.5 A2:1.5 C3:1 | Bb2:1.5 Bb2:1.5 F2:1 | C3 C3 G2 C3 C3 G2 E2:1", bar: 21);
        score.Play(bass, Plucks.Bass, "D2:4 | D2:4 | D2:2 D2:2 | C3 C3 G2 C3 C3:1 -:1", bar: 29);
        bass.Through(Filter.Peak(900, 6)).Through(Filter.LowPass(3500));
    }

    private void Rhythm(Desk desk)
    {
        // Eight steps to a bar put the hits on beats 1, 2.5 and 4, grouped as three, three and
        // two.
        score.Drum(desk.Channel(level: -5, hall: 0.12), Drums.Giant, "X..x..x.", count: 32, note: "A2");

        var toms = desk.Channel(level: -7, hall: 0.15);
        score.Drum(toms, Drums.Tom, "......-x", count: 32, note: "A2", pan: 0.4);
        // These fills in sixteenths lead into bars 5, 13 and 21, and the last one closes the
        // piece.
        foreach (var bar in (int[])[4, 12, 20, 32]) score.Drum(toms, Drums.Tom, "....x.xxX.x.xxxx", bar, note: "D3", pan: -0.4);

        score.Drum(desk.Channel(level: -8, hall: 0.15), Drums.Snare, "....x--.....x.--", bar: 5, count: 24, pan: 0.1);
        score.Drum(desk.Channel(level: -18, hall: 0.05), Drums.Shaker, "x-x-x-x-", bar: 3, count: 28, pan: 0.45);

        var cymbal = desk.Channel(level: -13, hall: 0.1);
        // Score.Drum gives each hit half a second, so the length is replaced here to give the
        // cymbal a longer one.
        foreach (var bar in (int[])[5, 13, 21])
            score.Drum(cymbal, note => Drums.Cymbal(note with { Seconds = 1.6 }), "x...", bar, pan: -0.3);
    }

    private void Horns(Desk desk)
    {
        var horns = desk.Channel(level: 0, hall: 0.25);
        // One group on either side: they never breathe quite together, which makes them sound like many.
        foreach (var pan in (double[])[-0.5, 0.5])
        {
            // The second pass gets new stroke numbers and so new seeds for delay and vibrato; with
            // three players in the voice, that makes six horns.
            foreach (var bar in (int[])[5, 13]) score.Sing(horns, Voices.Horns, Tune, bar, force: 0.8, pan: pan);
            score.Sing(horns, Voices.Horns, Hymn, bar: 21, pan: pan);
        }

        score.Sing(desk.Channel(level: -6, hall: 0.2), Voices.Trombone, Tune, bar: 13, octave: -1, force: 0.8, pan: -0.2);

        var choir = desk.Channel(level: -11, hall: 0.35);
        // Octave 0 replaces Hold's default of -1, so the choir sings the chords at the height of
        // the chord table, one line to each string.
        score.Hold(choir, Voices.Choir, Attack, bar: 13, octave: 0);
        score.Hold(choir, Voices.Choir, Hope, bar: 21, octave: 0);
    }

    private void Bones(Desk desk)
    {
        var bones = desk.Channel(level: -4, hall: 0.25);
        // Octave 1 makes the written D5 sound as D6. Bar 4 stays empty, which leaves it to the tom
        // fill.
        score.Play(bones, Mallets.Xylophone, "-:2 D5 F5 D5 A4 | -:4 | -:2 D5 F5 D5 A4 | -:4", bar: 1, octave: 1, pan: 0.35);
        score.Play(bones, Mallets.Xylophone, "-:2 D5 F5 D5 A4 | -:2 A5 F5 D5 A4 | -:2 D5 F5 D5 A4 | -:4", bar: 29, octave: 1, pan: 0.35);
        score.Pick(desk.Channel(level: -9, hall: 0.2), Mallets.Marimba, Attack, "2.032.03", bar: 13, octave: 1, pan: 0.4);
    }
}
