namespace Tessaroon.Art;

/// <summary>Fights, spells and the end of a battle. Blows are round and padded: nobody is really hurt.</summary>
public static class BattleSounds
{
    public static readonly Sound[] All =
    [
        new("hit-soft", t =>
            t.Play(Drums.Tom, "D4", gain: 0.7).Lay(Noises.Tap(0.018, 1700), gain: 4).Play(Mallets.Woodblock, "C5", force: 0.3), Level: -2),
        new("hit-hard", HitHard, Level: 1),
        new("spell", Spell),
        new("heal", Heal, Level: -1),
        new("war-revive", Revive),
        new("war-log", t => t.Lay(Noises.Sweep(0.25, 1200, 2800, 0.4), gain: 0.6).Play(Drums.Tom, "D3 A3", at: 0.14, every: 0.1, gain: 0.5)
            .Sing(Voices.Horns, "D4 A4", at: 0.2, every: 0.16, force: 0.8, gain: 0.6).Room(0.2), Level: -1),
        new("victory", Victory, Level: 1),
        new("defeat", Defeat),
    ];

    private static void HitHard(Tape tape) => tape
        .Lay(Noises.Sweep(0.07, 900, 2200, 0.8), gain: 0.6)
        .Play(Drums.Giant, "F2", at: 0.05, force: 0.8, gain: 0.6)
        .Play(Drums.Tom, "D4", at: 0.05, force: 0.8, gain: 0.8)
        .Play(Drums.Clap, "C4", at: 0.05, force: 0.8, gain: 1.5)
        .Play(Mallets.Woodblock, "F4", at: 0.05, force: 0.9)
        .Room(0.15, 0.5);

    private static void Spell(Tape tape) => tape
        .Lay(Noises.Sweep(0.6, 600, 4200, 0.7, 0.4), gain: 0.35)
        .Hold(Voices.Choir, "D4 A4 F5", length: 0.5, gain: 0.22)
        .Play(Mallets.Vibraphone, "D5 F5 A5 C6 D6", at: 0.08, every: 0.06, force: 0.5, length: 0.8)
        .Play(Mallets.Glockenspiel, "A6 D7", at: 0.42, every: 0.07, force: 0.4)
        .Room(0.3, 1.3);

    private static void Heal(Tape tape) => tape
        .Play(Plucks.Harp, "F4 A4 C5 D5 F5 A5 C6", every: 0.075, force: 0.5, gain: 0.7)
        .Hold(Voices.Choir, "F4 A4 C5", at: 0.1, length: 0.8, gain: 0.25)
        .Play(Mallets.Kalimba, "F5 C6", at: 0.55, every: 0.1, force: 0.5)
        .Room(0.3, 1.3);

    private static void Revive(Tape tape) => tape
        .Play(Drums.Giant, "F2 F2", every: 0.2, force: 0.7)
        .Lay(Noises.Sweep(0.5, 400, 2600, 0.85, 0.5), at: 0.35, gain: 0.35)
        .Hold(Voices.Choir, "D4 F4 A4", at: 0.35, length: 0.45, gain: 0.25)
        .Hold(Voices.Choir, "F4 A4 C5 F5", at: 0.8, length: 0.6, gain: 0.3)
        .Play(Mallets.Marimba, "C5 F5 A5", at: 0.8, every: 0.06)
        .Room(0.25, 1.2);

    private static void Victory(Tape tape)
    {
        tape.Sing(Voices.Horns, "A4 C5", every: 0.16, force: 0.75, gain: 0.45)
            .Hold(Voices.Horns, "A4 C5 F5", at: 0.32, length: 0.44, force: 0.8, gain: 0.35)
            .Hold(Voices.Horns, "F4 A4 D5", at: 0.8, length: 0.3, force: 0.75, gain: 0.35)
            .Hold(Voices.Horns, "F4 A4 C5 F5", at: 1.12, length: 1.3, force: 0.85, gain: 0.35)
            .Play(Plucks.Harp, "F4 A4 C5 F5 A5 C6", at: 1.0, every: 0.04, gain: 0.5)
            .Play(Mallets.Glockenspiel, "F6 A6 C7 F7", at: 1.12, every: 0.1, force: 0.4)
            .Play(Drums.Cymbal, "C5", at: 1.12, length: 2, force: 0.18);
        foreach (var at in (double[])[0.32, 0.8, 0.96, 1.12]) tape.Play(Drums.Giant, "F2", at, force: 0.75, gain: 0.7);
        foreach (var at in (double[])[1.12, 1.44, 1.6, 1.76]) tape.Play(Drums.Clap, "C4", at, force: 0.45);
        tape.Room(0.28, 1.5);
    }

    /// <summary>A sad trombone, and a hopeful end on the kalimba.</summary>
    private static void Defeat(Tape tape) => tape
        .Sing(Voices.Trombone with { Glide = 0.05 }, "D4 C4 A3", every: 0.34, force: 0.75)
        .Sing(Voices.Trombone with { Glide = 0.12, Vibrato = 0.5 }, "A3 F3", at: 1.02, every: 0.45)
        .Hold(Voices.Strings, "D3 A3", at: 1.02, length: 1, force: 0.35, gain: 0.3)
        .Play(Drums.Giant, "D2", at: 1.02, force: 0.5, gain: 0.6)
        .Play(Mallets.Kalimba, "A4 C5 F5", at: 1.95, every: 0.16, force: 0.35)
        .Room(0.28, 1.4);
}
