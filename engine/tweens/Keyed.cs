using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>Values at rising times, written "0: 1, 0.2: 1.3 OutBack, 1: 0". Before the first key and after the last, these hold.</summary>
public class Keyed<T>
{
    private readonly CurveKey<T>[] keys;

    /// <exception cref="FormatException">The times fall.</exception>
    public Keyed(params ReadOnlySpan<CurveKey<T>> keys)
    {
        this.keys = [.. keys];
        for (var i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time) throw new FormatException($"Key {i + 1} lies before the key in front of it");
    }

    public ReadOnlySpan<CurveKey<T>> Keys => keys;
    public int KeyCount => keys.Length;

    /// <summary>The time of the last key.</summary>
    public float End => keys.Length == 0 ? 0 : keys[^1].Time;

    public override string ToString() => string.Join(", ", keys.Select(key =>
        string.Create(CultureInfo.InvariantCulture, $"{key.Time}: {key.Value} {(key.Ease == Ease.Linear ? "" : key.Ease)}").TrimEnd()));

    /// <summary>The values around a time, and how far the eased way from one to the other has come.</summary>
    internal (T From, T To, float Share) Around(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return (keys[0].Value, keys[0].Value, 0);
        ref readonly var from = ref keys[next - 1];
        if (next == keys.Length) return (from.Value, from.Value, 0);
        ref readonly var to = ref keys[next];
        return (from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }
}
