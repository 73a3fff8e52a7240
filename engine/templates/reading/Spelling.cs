namespace Tessaroon.Engine;

/// <summary>Finds the name that was probably meant.</summary>
internal static class Spelling
{
    private const int MostListed = 10;

    /// <summary>The end of a sentence: the nearest name, or all of them if they are few, or nothing.</summary>
    public static string Hint(string name, IEnumerable<string> known)
    {
        var names = known.Distinct().ToList();
        var nearest = names.MinBy(each => Distance(name, each));
        if (nearest is not null && Distance(name, nearest) <= Math.Max(1, name.Length / 3)) return $". Did you mean '{nearest}'?";
        return names.Count is > 0 and <= MostListed ? $". There are: {string.Join(", ", names)}" : "";
    }

    /// <summary>How many letters have to be added, dropped, changed or swapped with their neighbour.</summary>
    private static int Distance(string first, string second)
    {
        var (a, b) = (first.ToLowerInvariant(), second.ToLowerInvariant());
        var steps = new int[a.Length + 1, b.Length + 1];
        for (var i = 0; i <= a.Length; i++)
        {
            for (var j = 0; j <= b.Length; j++)
            {
                if (i == 0 || j == 0)
                {
                    steps[i, j] = i + j;
                    continue;
                }

                var replaced = steps[i - 1, j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1);
                steps[i, j] = Math.Min(Math.Min(steps[i - 1, j], steps[i, j - 1]) + 1, replaced);
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1])
                    steps[i, j] = Math.Min(steps[i, j], steps[i - 2, j - 2] + 1);
            }
        }
        return steps[a.Length, b.Length];
    }
}
