namespace Tessaroon.Rules;

/// <summary>One step of a chain: the cells that were cleared, the Lines and Crosses left there, and the board before and after.</summary>
public sealed record Clearing(Tile[] Before, Cells Cells, IReadOnlyList<(int Cell, Tile Tile)> Made, Tile[] After)
{
    public int CountOf(Tile tile)
    {
        var count = 0;
        foreach (var cell in Cells)
        {
            if (Before[cell] == tile) count++;
        }

        return count;
    }
}
