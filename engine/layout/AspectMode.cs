namespace Tessaroon.Engine;

/// <summary>What an <see cref="AspectFit"/> takes its size from.</summary>
public enum AspectMode
{
    WidthDecides,
    HeightDecides,

    /// <summary>As large as fits into the parent.</summary>
    InsideParent,

    /// <summary>As small as still covers the parent.</summary>
    CoverParent,
}
