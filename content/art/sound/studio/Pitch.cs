/*
 * Turns a note name into hertz by counting semitones and octaves from A4.
 */
namespace Tessaroon.Art;

/// <summary>Note names such as "A4", "Bb3" or "F#5" as hertz.</summary>
public static class Pitch
{
    private const string Letters = "C D EF G A B";

    public static double Of(string name)
    {
        // The index counts semitones above C: "Bb3" is 11 - 1 = 10, so 440 * 2^(1/12 - 1), about
        // 233 Hz.
        var step = Letters.IndexOf(name[0]);
        if (step < 0 || name[0] == ' ' || !char.IsAsciiDigit(name[^1])) throw new ArgumentException($"'{name}' is no note");
        if (name[1] == 'b') step--;
        if (name[1] == '#') step++;
        return 440 * Math.Pow(2, (step - 9) / 12.0 + (name[^1] - '4'));
    }

    public static double Shift(double hertz, double semitones) => hertz * Math.Pow(2, semitones / 12);
}
