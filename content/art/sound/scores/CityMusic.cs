/*
 * Lays a 36-bar piece on a Desk and mixes it to a Tape. The eight-bar tune of CityTune starts in
 * bars 1, 9 and 25, its middle in bar 17, and the four-bar Break in bar 33. The part methods know
 * this form only as bar numbers, so a section can't be moved in one place. They share one Score,
 * whose random hand and stroke count run on, so the order of calls decides the small deviations of
 * the notes.
 */
namespace Tessaroon.Art;

/// <summary>
/// The home city on a sunny morning: ukulele and brushes, and a tune that people whistle while they mend a roof.
/// Tune on the marimba, tune whistled, a calm middle, tune for all, and four bars in which only the hammers answer.
/// </summary>
public sealed class CityMusic
{
    private const string Break = "F | Bb | F | C7";

    /// <summary>
    /// With a swing of 0.6 an off-beat comes 0.35 seconds after its beat at this tempo, where an
    /// even one would come after 0.29.
    /// </summary>
    private readonly Score score = new(tempo: 104, bars: 36, swing: 0.6);

    /// <summary>
    /// Plays nothing: the length follows from the bars and the tempo alone, 144 beats at 104 a
    /// minute, about 83 seconds.
    /// </summary>
    public static double Seconds => new CityMusic().score.Seconds;

    public static void Record(Tape tape) => new CityMusic().Perform(tape);

    private void Perform(Tape tape)
    {
        var desk = new Desk(score.Seconds);
        Strings(desk);
        Rhythm(desk);
        Tune(desk);
        Company(desk);
        Answers(desk);
        desk.MixTo(tape, hallSeconds: 1.3);
    }

    private void Strings(Desk desk)
    {
        var ukulele = desk.Channel(level: -6, hall: 0.16);
        foreach (var bar in (int[])[1, 9, 25]) score.Strum(ukulele, Plucks.Ukulele, CityTune.Chords, "D.du.udu", bar, pan: -0.5);
        // A friend on the other side joins in with the whistle, and answers between the strokes.
        foreach (var bar in (int[])[9, 25]) score.Strum(ukulele, Plucks.Ukulele, CityTune.Chords, "d.ud.ud.", bar, pan: 0.6);
        score.Pick(ukulele, Plucks.Ukulele, CityTune.MiddleChords, "02130213", bar: 17, force: 0.9, pan: -0.5);
        // One stroke a bar leaves the break open: the ukulele's sound ends after 1.1 seconds,
        // while the bar lasts 2.3.
        score.Strum(ukulele, Plucks.Ukulele, Break, "D.......", bar: 33, pan: -0.5);
        ukulele.Through(Filter.HighPass(200)).Through(Filter.Peak(420, 2)).Through(Filter.HighShelf(2200, 5)).Through(Filter.LowPass(9000));

        const string walk = "F2:1.5 F2 C3:1 A2:1 | D3:1.5 D3 A2:1 C3:1 | Bb2:1.5 Bb2 F2:1 G2:1 | C3:1.5 C3 G2:1 E2:1 | " +
            "F2:1.5 F2 C3:1 E3:1 | D3:1.5 D3 A2:1 D3:1 | G2:1.5 G2 C3:1 E2:1 | F2:1.5 C3 F2:1 -:1";
        var bass = desk.Channel(level: -4.5, hall: 0.03);
        foreach (var bar in (int[])[1, 9, 25]) score.Play(bass, Plucks.Bass, walk, bar);
        // Under the F chord of bar 18 the bass takes A2, so that bars 17 to 20 step down through
        // Bb, A, G and F.
        score.Play(bass, Plucks.Bass,
            "Bb2:3 F2:1 | A2:3 C3:1 | G2:3 D3:1 | F2:2 A2:2 | Bb2:3 F2:1 | A2:3 C3:1 | G2:2 D3:2 | C3:2 C3:1 E2:1", bar: 17);
        score.Play(bass, Plucks.Bass, "F2:1 -:3 | Bb2:1 -:3 | F2:1 -:3 | C3:1 -:2 E2:1", bar: 33);
        bass.Through(Filter.Peak(800, 5)).Through(Filter.LowPass(3000));
    }

    private void Rhythm(Desk desk)
    {
        var kick = desk.Channel(level: -10, hall: 0.04);
        // Each entry covers four bars, so the kick is silent in bars 1 to 4, in the middle and in
        // the break.
        foreach (var bar in (int[])[5, 9, 13, 25, 29]) score.Drum(kick, Drums.Kick, "x....-..", bar, count: 4);

        var brushes = desk.Channel(level: -11, hall: 0.1);
        score.Drum(brushes, Drums.Brush, "..x...x-", count: 32, pan: 0.1);
        foreach (var bar in (int[])[8, 16, 24, 32]) score.Drum(brushes, Drums.Brush, ".....x.x", bar, pan: 0.1);
        score.Drum(desk.Channel(level: -18, hall: 0.1), Drums.Stir, "x.x.x.x.", count: 32, pan: -0.1);

        var shaker = desk.Channel(level: -16, hall: 0.05);
        foreach (var bar in (int[])[9, 25]) score.Drum(shaker, Drums.Shaker, "-x-x-x-x", bar, count: 8, pan: 0.4);
        score.Drum(desk.Channel(level: -16, hall: 0.2), Drums.Clap, "..x...x.", bar: 25, count: 8, pan: -0.2);

        // The hammers on the roofs: now and then while the band plays, alone in the break.
        var hammers = desk.Channel(level: -9, hall: 0.3);
        foreach (var bar in (int[])[4, 12, 28]) score.Drum(hammers, Mallets.Woodblock, "....-.--", bar, note: "C5", pan: 0.5);
        foreach (var bar in (int[])[33, 34, 35]) score.Drum(hammers, Mallets.Woodblock, "....x.xx", bar, note: "C5", pan: 0.5);
        // Falls on the off-beat that the knocks above leave free, higher and from the other side,
        // like an answer.
        foreach (var bar in (int[])[33, 35]) score.Drum(hammers, Mallets.Woodblock, ".....-..", bar, note: "F5", pan: -0.5);
    }

    private void Tune(Desk desk)
    {
        var marimba = desk.Channel(level: 0, hall: 0.2);
        score.Play(marimba, Mallets.Marimba, CityTune.Melody, bar: 1, force: 0.8, pan: 0.1);
        score.Play(marimba, Mallets.Kalimba, CityTune.Melody, bar: 1, octave: 1, force: 0.22, pan: -0.1);
        // Bar 34 is a full rest here, and the trombone in Answers plays in it.
        score.Play(marimba, Mallets.Marimba, "A4 C5 F5:1 -:2 | -:4 | C5 D5 F5:1 -:2 | -:2 G4 Bb4 C5 E5", bar: 33, force: 0.8, pan: 0.1);

        var whistle = desk.Channel(level: -2.5, hall: 0.35);
        foreach (var bar in (int[])[9, 25]) score.Sing(whistle, Voices.Whistle, CityTune.Melody, bar, octave: 1, pan: 0.08);

        score.Sing(desk.Channel(level: -1, hall: 0.3), Voices.Clarinet, CityTune.Middle, bar: 17, pan: 0.12);
    }

    /// <summary>Those who play along.</summary>
    private void Company(Desk desk)
    {
        var marimba = desk.Channel(level: -9, hall: 0.22);
        // Leaves out the first beat of each bar. In bar 15, which Gm7 and C7 share, the first note
        // comes from Gm7 and the other two from C7, which enters on beat 3.
        score.Pick(marimba, Mallets.Marimba, CityTune.Chords, "..0.2.1.", bar: 9, pan: -0.2);
        score.Play(marimba, Mallets.Marimba, CityTune.Melody, bar: 25, pan: -0.3);
        score.Sing(desk.Channel(level: -4, hall: 0.3), Voices.Clarinet, CityTune.Below, bar: 25, pan: 0.3);
        score.Pick(desk.Channel(level: -9, hall: 0.4), Mallets.Vibraphone,
            CityTune.MiddleChords, "..2...3.", bar: 17, octave: 1, pan: 0.45);

        var pad = desk.Channel(level: -13, hall: 0.3);
        // Hold's default octave of -1 puts the pad an octave below the chord table; the second
        // call takes over where the first ends, at bar 25.
        score.Hold(pad, Voices.Pad, CityTune.MiddleChords, bar: 17);
        score.Hold(pad, Voices.Pad, CityTune.Chords, bar: 25);
    }

    /// <summary>Short answers in the gaps of the tune.</summary>
    private void Answers(Desk desk)
    {
        var sparkle = desk.Channel(level: -8, hall: 0.4);
        foreach (var bar in (int[])[12, 28]) score.Play(sparkle, Mallets.Glockenspiel, "-:2.5 G5 C6 E6", bar, pan: -0.4);
        // The eighth bar of the tune ends with a rest of one beat, and the F6 falls into it.
        foreach (var bar in (int[])[8, 16, 32]) score.Play(sparkle, Mallets.Glockenspiel, "-:2.5 C6 F6:1", bar, pan: -0.4);

        var birds = desk.Channel(level: -15, hall: 0.7);
        // Four notes fill beat 4; the swing spaces them unevenly, giving the first two 0.3 of the
        // beat each and the last two 0.2.
        foreach (var bar in (int[])[2, 18, 34]) score.Sing(birds, Voices.Bird, "-:3 F6:0.25 A6:0.25 G6:0.25 C7:0.25", bar, pan: 0.7);
        foreach (var bar in (int[])[6, 22, 35]) score.Sing(birds, Voices.Bird, "-:3 C7:0.25 A6:0.25 C7:0.5", bar, pan: -0.7);

        // A soft, distant trombone.
        score.Sing(desk.Channel(level: -4, hall: 0.3), Voices.Trombone, "F3 Bb3 D4:1", bar: 34, pan: -0.3);
    }
}
