namespace Tessaroon.Engine;

/// <summary>A number that changes from key to key.</summary>
public sealed class Curve(params ReadOnlySpan<CurveKey<float>> keys) : Keyed<float>(keys)
{
    /// <summary>Reads "0: 0, 0.7: 1.2 OutSine, 1: 1".</summary>
    public static Curve Parse(string text) => new(KeyText.Read(text, Numbers.One));

    /// <summary>The value at a time; 0 without keys.</summary>
    public float At(float time)
    {
        if (KeyCount == 0) return 0;
        var (from, to, share) = Around(time);
        return float.Lerp(from, to, share);
    }
}
