namespace Tessaroon.Engine;

/// <summary>A colour that changes from key to key.</summary>
public sealed class ColourCurve(params ReadOnlySpan<CurveKey<Colour>> keys) : Keyed<Colour>(keys)
{
    /// <summary>Reads "0: #FFF, 0.6: #FC3, 1: #FC30".</summary>
    public static ColourCurve Parse(string text) => new(KeyText.Read(text, Colour.Parse));

    /// <summary>The colour at a time; white without keys.</summary>
    public Colour At(float time)
    {
        if (KeyCount == 0) return Colour.White;
        var (from, to, share) = Around(time);
        return Colour.Lerp(from, to, share);
    }
}
