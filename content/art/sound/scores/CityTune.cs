namespace Tessaroon.Art;

/// <summary>The tune of the game. Its first four notes, A C F D, return in the battle, the rewards and the victory.</summary>
public static class CityTune
{
    public const string Chords = "F | Dm7 | Bb | C7 | F | Dm7 | Gm7 C7 | F";

    public const string Melody =
        "A4 C5 F5:1.5 D5 C5:1 | - A4 G4 A4:1.5 -:1 | Bb4 D5 F5:1.5 G5 F5:1 | - E5 D5 C5:1.5 -:1 | " +
        "A4 C5 F5:1 A5:1 G5 F5 | D5:1.5 F5 D5 C5:1.5 | Bb4:1 A4 G4 C5:1 D5 E5 | F5:1.5 C5 F5:1 -:1";

    /// <summary>A second voice under the melody.</summary>
    public const string Below =
        "F4 A4 C5:1.5 Bb4 A4:1 | - F4 E4 F4:1.5 -:1 | F4 Bb4 D5:1.5 E5 D5:1 | - C5 Bb4 G4:1.5 -:1 | " +
        "F4 A4 C5:1 F5:1 E5 D5 | A4:1.5 D5 A4 F4:1.5 | G4:1 F4 D4 G4:1 Bb4 C5 | A4:1.5 G4 A4:1 -:1";

    public const string MiddleChords = "Bb | F | Gm7 | F | Bb | F | Gm7 | C7sus C7";

    public const string Middle =
        "D5:1.5 C5 D5 F5:1.5 | C5:2.5 A4 C5 D5 | Bb4:1.5 A4 Bb4 D5:1.5 | A4:2.5 - A4 C5 | " +
        "D5:1.5 C5 D5 G5:1.5 | F5:1 E5 C5:2.5 | - Bb4 D5 F5 G5:1 F5 D5 | F5:1.5 G5 E5:1.5 -";
}
