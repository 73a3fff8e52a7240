namespace Tessaroon.Engine;

/// <summary>How many particles are born at once, at which times of an emitter's round.</summary>
public sealed class Bursts(params ReadOnlySpan<CurveKey<float>> keys) : Keyed<float>(keys)
{
    /// <summary>Reads "0: 20, 0.15: 8".</summary>
    public static Bursts Parse(string text) => new(KeyText.Read(text, Numbers.One));
}
