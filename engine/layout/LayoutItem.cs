namespace Tessaroon.Engine;

/// <summary>Says how much room its object wants, over what a text or a group on it would say. A negative value says nothing.</summary>
public sealed class LayoutItem : LayoutComponent
{
    /// <summary>The group above leaves this object alone, as it should a background or a badge.</summary>
    public bool Ignore { get; set => Set(ref field, value); }

    public float MinWidth { get; set => Set(ref field, value); } = -1;
    public float MinHeight { get; set => Set(ref field, value); } = -1;
    public float PreferredWidth { get; set => Set(ref field, value); } = -1;
    public float PreferredHeight { get; set => Set(ref field, value); } = -1;

    /// <summary>The weight with which it shares the width that is left over.</summary>
    public float FlexibleWidth { get; set => Set(ref field, value); } = -1;

    public float FlexibleHeight { get; set => Set(ref field, value); } = -1;

    internal Demand? Amend(Demand? own, Axis axis)
    {
        var said = axis == Axis.Horizontal
            ? new Demand(MinWidth, PreferredWidth, FlexibleWidth)
            : new Demand(MinHeight, PreferredHeight, FlexibleHeight);
        if (said is { Min: < 0, Preferred: < 0, Flexible: < 0 }) return own;

        var rest = own ?? default;
        var min = said.Min < 0 ? rest.Min : said.Min;
        var preferred = said.Preferred < 0 ? rest.Preferred : said.Preferred;
        return new(min, Math.Max(min, preferred), said.Flexible < 0 ? rest.Flexible : said.Flexible);
    }
}
