namespace Tessaroon.Art;

/// <summary>Small handwork on samples.</summary>
public static class Shape
{
    /// <summary>Rounds the first and last moments, so that nothing clicks.</summary>
    public static float[] Edge(this float[] sound, double attack, double release = 0.004)
    {
        var rise = Math.Min((int)(attack * Tape.Rate), sound.Length);
        var fall = Math.Min((int)(release * Tape.Rate), sound.Length);
        for (var i = 0; i < rise; i++) sound[i] *= (float)i / rise;
        for (var i = 0; i < fall; i++) sound[^(i + 1)] *= (float)i / fall;
        return sound;
    }

    public static float[] Scale(this float[] sound, double gain)
    {
        for (var i = 0; i < sound.Length; i++) sound[i] *= (float)gain;
        return sound;
    }

    /// <summary>Adds one sound into another, as far as it fits.</summary>
    public static void Add(float[] target, float[] sound, double gain = 1, double at = 0)
    {
        var start = (int)(at * Tape.Rate);
        for (var i = 0; i < sound.Length && start + i < target.Length; i++) target[start + i] += sound[i] * (float)gain;
    }

    public static float[] Mix(float[] first, float[] second)
    {
        if (first.Length < second.Length) (first, second) = (second, first);
        Add(first, second);
        return first;
    }
}
