namespace Tessaroon.Art;

/// <summary>Prizes: always the chord of F, with more people in the band the rarer the prize.</summary>
public static class RewardSounds
{
    public static readonly Sound[] All =
    [
        new("reward-3", Three, Level: -1),
        new("reward-4", Four),
        new("reward-5", Five, Level: 1),
    ];

    private static void Three(Tape tape) => tape
        .Play(Mallets.Marimba, "A4 C5 F5", every: 0.08)
        .Play(Mallets.Glockenspiel, "F6", at: 0.16, force: 0.4)
        .Room(0.2);

    private static void Four(Tape tape) => tape
        .Play(Mallets.Marimba, "A4 C5 F5 A5", every: 0.08)
        .Play(Mallets.Vibraphone, "F4 C5 A5", at: 0.24, every: 0.012, length: 0.9, gain: 0.5)
        .Hold(Voices.Choir, "F4 A4 C5", at: 0.2, length: 0.7, gain: 0.25)
        .Play(Mallets.Glockenspiel, "F6 A6 C7", at: 0.3, every: 0.07, force: 0.4)
        .Room(0.25, 1.2);

    private static void Five(Tape tape) => tape
        .Lay(Noises.Sweep(0.45, 500, 4000, 0.9), gain: 0.35)
        .Play(Plucks.Harp, "F4 G4 A4 C5 D5 F5 G5 A5 C6", every: 0.045, force: 0.6, gain: 0.6)
        .Play(Drums.Giant, "F2", at: 0.42, force: 0.9)
        .Play(Drums.Cymbal, "C5", at: 0.42, length: 1.8, force: 0.16)
        .Hold(Voices.Horns, "F4 A4 C5 F5", at: 0.42, length: 1.1, force: 0.85, gain: 0.45)
        .Hold(Voices.Choir, "A4 C5 F5 A5", at: 0.42, length: 1.4, gain: 0.22)
        .Play(Mallets.Glockenspiel, "A5 C6 F6 D6 F6 A6 C7", at: 0.55, every: 0.13, force: 0.4)
        .Room(0.3, 1.6);
}
