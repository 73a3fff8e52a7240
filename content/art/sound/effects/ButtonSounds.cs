namespace Tessaroon.Art;

/// <summary>
/// Buttons, windows and cards. Heard all day, so they are short, soft and round. Up a fourth is yes, down a fourth is back.
/// </summary>
public static class ButtonSounds
{
    public static readonly Sound[] All =
    [
        new("click", t => t.Play(Drops.Drop, "F5"), Level: -3),
        new("confirm", t =>
            t.Play(Mallets.Marimba, "C5 F5", every: 0.075).Play(Mallets.Glockenspiel, "F6", at: 0.075, force: 0.35).Room(0.15, 0.5)),
        new("back", t => t.Play(Drops.Drop, "F5 C5", every: 0.065).Room(0.1, 0.4), Level: -2),
        new("window-open", t => t.Lay(Noises.Sweep(0.2, 500, 2000, 0.6), gain: 0.7)
            .Play(Mallets.Kalimba, "C5 F5 A5", at: 0.06, every: 0.045).Room(0.2, 0.6), Level: -1),
        new("error", t =>
            t.Sing(Voices.Trombone, "A3 F3", every: 0.15, force: 0.8).Play(Mallets.Marimba, "A4 F4", every: 0.15, gain: 0.5), Level: -1),
        new("bell", t => t.Play(Mallets.Bell, "C6 F5", every: 0.16, force: 0.5).Room(0.25, 1.1), Level: -1),
        new("whoosh", t => t.Lay(Noises.Sweep(0.32, 400, 1900, 0.6)), Level: -2),
        new("card-flip", t => t.Lay(Noises.Sweep(0.1, 700, 1900, 0.7)).Lay(Noises.Tap(0.006, 2400), at: 0.08, gain: 1.5), Level: -2),
        new("shuffle", Shuffle, Level: -2),
    ];

    private static void Shuffle(Tape tape)
    {
        tape.Lay(Noises.Sweep(0.5, 600, 1200, 0.6), gain: 0.5);
        // The cards fall faster and faster, then the pack is knocked straight.
        for (var card = 0; card < 16; card++)
            tape.Lay(Noises.Tap(0.004, 1900 + 110 * (card % 5), card), at: 0.46 * Math.Pow(card / 16.0, 0.8), gain: 0.5 + 0.03 * card);
        tape.Play(Mallets.Woodblock, "C5", at: 0.56, force: 0.25).Lay(Noises.Tap(0.01, 1800), at: 0.56, gain: 1.5);
    }
}
