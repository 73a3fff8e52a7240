namespace Tessaroon.Engine;

/// <summary>Turns an alignment into numbers.</summary>
public static class AlignmentExtensions
{
    /// <summary>The place as shares of the rectangle: (0, 0) is the lower left corner, (1, 1) the upper right.</summary>
    public static Vector2 ToShares(this Alignment alignment) => new((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
}
