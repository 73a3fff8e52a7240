namespace Tessaroon.Engine;

/// <summary>A text without its tags: the characters that show, and how each stretch of them is written.</summary>
/// <param name="Stretches">In order, without gaps, each up to and without its end.</param>
/// <param name="Sources">Where each shown character stands in the source; null when nothing has moved.</param>
internal sealed record MarkedText(string Shown, (int End, Lettering Lettering)[] Stretches, int[]? Sources)
{
    /// <summary>Stands in the shown characters for an inline picture.</summary>
    public const char Picture = '\uFFFC';

    public int StretchAt(int index)
    {
        var low = 0;
        var high = Stretches.Length - 1;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Stretches[middle].End <= index) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
