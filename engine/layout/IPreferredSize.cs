namespace Tessaroon.Engine;

/// <summary>A component that knows how much room it would like. Widths are settled before heights are asked.</summary>
public interface IPreferredSize
{
    float PreferredWidth { get; }

    /// <summary>At the present width of the rectangle.</summary>
    float PreferredHeight { get; }
}
