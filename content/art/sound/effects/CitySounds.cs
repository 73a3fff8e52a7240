namespace Tessaroon.Art;

/// <summary>Work and life in the city.</summary>
public static class CitySounds
{
    public static readonly Sound[] All =
    [
        new("harvest", t => t.Lay(Noises.Sweep(0.16, 700, 2600, 0.7), gain: 0.5)
            .Play(Mallets.Kalimba, "C6 F6", at: 0.05, every: 0.055, force: 0.6).Room(0.15, 0.5), Level: -2),
        new("harvest-short", t => t.Play(Drops.Bead, "C6"), Level: -4),
        new("token-count", t => t.Play(Drops.Bead, "C6 F6 D6 F6 C6 F6 D6 G6", at: 0.04, every: 0.09), Level: -4, LoopSeconds: 0.72),
        new("grow-step", t => t.Sing(Voices.Sprout, "F4 C5", every: 0.08, force: 0.6)
            .Lay(Noises.Sweep(0.2, 900, 3000, 0.7), gain: 0.3).Play(Mallets.Kalimba, "C5", at: 0.12), Level: -1),
        new("grow-final", GrowFinal),
        new("build-start", BuildStart),
        new("build-done", BuildDone),
        new("level-up", LevelUp, Level: 1),
        new("bird", t => t.Sing(Voices.Bird, "F6 A6", every: 0.07, force: 0.5)
            .Sing(Voices.Bird, "A6 G6 C7", at: 0.2, every: 0.06, force: 0.6).Room(0.2), Level: -3),
    ];

    private static void GrowFinal(Tape tape) => tape
        .Sing(Voices.Sprout, "F4 F5", every: 0.12, force: 0.6)
        .Lay(Noises.Sweep(0.3, 900, 3500, 0.7), gain: 0.3)
        .Play(Mallets.Kalimba, "F4 A4 C5 F5", at: 0.2, every: 0.03)
        .Play(Mallets.Glockenspiel, "A5 C6 F6", at: 0.26, every: 0.07, force: 0.45)
        .Room(0.2);

    private static void Hammer(Tape tape, double at, double force) => tape
        .Play(Mallets.Woodblock, "C5", at, force: force)
        .Play(Mallets.Anvil, "F5", at, force: force, gain: 0.25)
        .Play(Drums.Tom, "F3", at, force: force, gain: 0.4);

    private static void BuildStart(Tape tape)
    {
        foreach (var (at, force) in ((double, double)[])[(0, 0.6), (0.17, 0.6), (0.34, 0.75), (0.425, 0.6)]) Hammer(tape, at, force);
        // Whoever hammers also whistles.
        tape.Sing(Voices.Whistle, "C6 F6", at: 0.56, every: 0.11, force: 0.5, gain: 0.45).Room(0.15);
    }

    private static void BuildDone(Tape tape)
    {
        Hammer(tape, 0, 0.8);
        tape.Play(Mallets.Marimba, "A4 C5 F5", at: 0.12, every: 0.09)
            .Hold(Voices.Horns, "F4 A4 C5", at: 0.3, length: 0.5, force: 0.6, gain: 0.3)
            .Play(Mallets.Glockenspiel, "F6 A6", at: 0.3, every: 0.09, force: 0.4)
            .Room(0.25, 1.1);
    }

    private static void LevelUp(Tape tape) => tape
        .Play(Plucks.Harp, "F4 A4 C5 F5 A5 C6", every: 0.05, gain: 0.8)
        .Sing(Voices.Horns, "A4 C5 F5", at: 0.1, every: 0.13, gain: 0.45)
        .Hold(Voices.Horns, "A4 C5 F5", at: 0.49, length: 0.6, force: 0.75, gain: 0.35)
        .Play(Drums.Tom, "F3", at: 0.49, gain: 0.6)
        .Play(Mallets.Glockenspiel, "F6 A6 C7", at: 0.49, every: 0.08, force: 0.4)
        .Room(0.25, 1.2);
}
