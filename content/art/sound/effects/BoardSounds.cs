namespace Tessaroon.Art;

/// <summary>The match board and the small moments of a fight. They come often, so they are short and soft.</summary>
public static class BoardSounds
{
    public static readonly Sound[] All =
    [
        new("token-swap", t => t.Lay(Noises.Sweep(0.11, 900, 2400), gain: 0.5).Play(Drops.Bead, "C5", at: 0.06, force: 0.4), Level: -8),
        new("token-back", t => t.Play(Mallets.Woodblock, "D4 A3", every: 0.11, force: 0.5), Level: -6),

        // Each step of a chain rings higher than the one before.
        .. new[] { "F4 A4 C5", "A4 C5 F5", "C5 F5 A5", "D5 G5 C6", "F5 A5 D6", "A5 C6 F6" }.Select(Match),
        new("token-special", t => t.Play(Mallets.Glockenspiel, "C6 F6 A6 C7", every: 0.045, force: 0.45).Room(0.2, 0.6), Level: -4),
        new("token-blast", t => t
            .Lay(Noises.Sweep(0.3, 3600, 700, 0.2), gain: 0.7)
            .Play(Drums.Giant, "F2", force: 0.7, gain: 0.6)
            .Play(Mallets.Xylophone, "F5 G5 A5 C6 D6 F6", every: 0.03, force: 0.5)
            .Room(0.2, 0.6)),
        new("hero-ready", t => t.Play(Mallets.Vibraphone, "C6 F6", every: 0.09, force: 0.5, length: 0.4).Room(0.2, 0.6), Level: -4),
        new("lie-down", t => t.Play(Mallets.Kalimba, "C5 A4 F4", every: 0.12, force: 0.5)
            .Play(Drums.Tom, "F3", at: 0.2, force: 0.4), Level: -3),
        new("wave", t => t.Play(Drums.Tom, "D3 D3 A3", every: 0.16, force: 0.7).Room(0.2, 0.6), Level: -3),
    ];

    private static Sound Match(string notes, int index) => new($"match-{index + 1}", t => t
        .Play(Drops.Drop, notes, every: 0.04, force: 0.6)
        .Play(Mallets.Marimba, notes, every: 0.04, force: 0.55)
        .Room(0.14, 0.5), Level: -3);
}
