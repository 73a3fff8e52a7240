/*
 * Tracks the free parts of a line as gaps sorted by start: Take cuts from the front of the first
 * gap that is long enough, and Return joins neighbours again.
 */
namespace Tessaroon.Engine;

/// <summary>Hands out stretches of a line and joins them again when they come back.</summary>
internal sealed class FreeRanges(int total)
{
    private readonly List<(int Start, int End)> free = [(0, total)];

    public bool IsUnused => free is [(0, var end)] && end == total;

    public bool Fits(int length) => IndexFor(length) >= 0;

    /// <summary>The start of a stretch that <see cref="Fits"/>.</summary>
    public int Take(int length)
    {
        // Without a fit this is -1, and the indexer throws.
        var index = IndexFor(length);
        var (start, end) = free[index];
        if (start + length == end) free.RemoveAt(index);
        else free[index] = (start + length, end);
        return start;
    }

    public void Return(int start, int length)
    {
        var end = start + length;
        // The complement is where the stretch belongs: with (0, 10) and (30, 100) free, returning
        // 10 to 30 gives 1, and both joins leave (0, 100).
        var index = ~free.BinarySearch((start, end));
        if (index < free.Count && free[index].Start == end)
        {
            end = free[index].End;
            free.RemoveAt(index);
        }

        if (index > 0 && free[index - 1].End == start) free[index - 1] = (free[index - 1].Start, end);
        else free.Insert(index, (start, end));
    }

    private int IndexFor(int length)
    {
        for (var i = 0; i < free.Count; i++)
            if (free[i].End - free[i].Start >= length) return i;
        return -1;
    }
}
