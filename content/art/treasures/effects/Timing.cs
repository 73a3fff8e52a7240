namespace Tessaroon.Art;

/// <summary>Turns the time of an effect into growing and fading.</summary>
public static class Timing
{
    /// <summary>Softly from 0 to 1 while the time runs between the two moments.</summary>
    public static float Between(this float time, float from, float to)
    {
        var part = Math.Clamp((time - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Up until the first moment, down again after the second.</summary>
    public static float Swell(this float time, float full, float waning, float end = 1) =>
        time.Between(0, full) * (1 - time.Between(waning, end));
}
