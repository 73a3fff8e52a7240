namespace Tessaroon.Art;

/// <summary>Chords of four strings, as a ukulele holds them: neighbours share fingers, so every change is a small step.</summary>
public static class Chords
{
    private static readonly Dictionary<string, string> Strings = new()
    {
        ["F"] = "A4 C4 F4 A4", ["Dm"] = "A4 D4 F4 A4", ["Dm7"] = "A4 D4 F4 C5", ["Gm"] = "G4 D4 G4 Bb4", ["Gm7"] = "G4 D4 F4 Bb4",
        ["Bb"] = "Bb4 D4 F4 Bb4", ["C"] = "G4 C4 E4 C5", ["C7"] = "G4 C4 E4 Bb4", ["C7sus"] = "G4 C4 F4 Bb4",
    };

    public static double[] Of(string name) =>
        Strings.TryGetValue(name, out var notes) ? [.. notes.Split(' ').Select(Pitch.Of)]
            : throw new ArgumentException($"Unknown chord '{name}'");
}
