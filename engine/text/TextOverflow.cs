namespace Tessaroon.Engine;

/// <summary>What a text does when it is too long for its rectangle or its number of lines.</summary>
public enum TextOverflow
{
    /// <summary>It gets smaller until it fits, and is cut off with an ellipsis if it would become unreadable.</summary>
    Shrink,

    /// <summary>It keeps its size and is cut off with an ellipsis.</summary>
    Ellipsis,

    /// <summary>It reaches beyond the rectangle.</summary>
    Spill,
}
