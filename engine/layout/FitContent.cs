namespace Tessaroon.Engine;

/// <summary>Gives its object the size that the text, group or <see cref="LayoutItem"/> on it prefers.</summary>
public sealed class FitContent : SelfSizing
{
    public bool FitsWidth { get; set => Set(ref field, value); }
    public bool FitsHeight { get; set => Set(ref field, value); }

    /// <summary>Beyond this width a text wraps instead; 0 for no cap.</summary>
    public float MaxWidth { get; set => Set(ref field, value); }

    public float MaxHeight { get; set => Set(ref field, value); }

    internal override float? Length(Axis axis, Demand? content)
    {
        var (fits, cap) = axis == Axis.Horizontal ? (FitsWidth, MaxWidth) : (FitsHeight, MaxHeight);
        if (!fits) return null;
        var preferred = content?.Preferred ?? 0;
        return cap > 0 ? Math.Min(preferred, cap) : preferred;
    }

    protected override void OnResized() => Layout.MarkReshaped(Transform);
}
