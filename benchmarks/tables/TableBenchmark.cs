using System.Diagnostics;
using Tessaroon.Config;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The tables as the start loads them, on other threads: the game's own, and then some as full as a patch may make them.</summary>
public sealed class TableBenchmark : IBenchmark
{
    private const int TextRows = 18_000;
    private const int RowsOfOtherTables = 400;

    public string Name => "tables";

    public IEnumerable<Figure> Run() =>
    [
        .. Measure("the game's own", ConfigUtil.FilesBelow(ContentFolders.Data), millisecondsLimit: 200, holdLimit: Felt.Frame),
        .. Measure("made-up", MadeUpFiles(), millisecondsLimit: 1000, holdLimit: Felt.Jerk),
    ];

    private static Figure[] Measure(string whose, TableSource files, double millisecondsLimit, double holdLimit)
    {
        ConfigUtil.OpenPackaged = files;
        foreach (var table in ConfFact.Tables) table.Clear();

        GC.Collect();
        var longestHold = TimeSpan.Zero;
        var atOnce = Timing.Once(() => longestHold = Load());
        return
        [
            Figure.Within($"first load of {whose} {ConfFact.Tables.Sum(table => table.Rows.Count):N0} rows", atOnce, millisecondsLimit),
            Figure.Within("  the longest that it holds up the main thread", new(longestHold.TotalMilliseconds, 0), holdLimit),
        ];
    }

    /// <returns>The longest time in which the calling thread, which only waits, got nothing done.</returns>
    private static TimeSpan Load()
    {
        var readings = ConfFact.Tables.Select(table => Task.Run(table.ReadFiles)).ToArray();
        var longest = TimeSpan.Zero;
        for (var last = Stopwatch.GetTimestamp(); !Array.TrueForAll(readings, reading => reading.IsCompleted);)
        {
            var now = Stopwatch.GetTimestamp();
            var held = Stopwatch.GetElapsedTime(last, now);
            if (held > longest) longest = held;
            last = now;
        }

        Array.ForEach(readings, reading => reading.Result());
        return longest;
    }

    private static TableSource MadeUpFiles()
    {
        var random = new Random(1);
        var files = ConfFact.Tables
            .SelectMany(table => TableWriter.Write(table, MadeUpRows(table, random)))
            .ToDictionary(file => file.Name, file => file.Bytes);
        return name => files.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;
    }

    private static IEnumerable<IConfRow> MadeUpRows(ITable table, Random random)
    {
        var isTexts = table == ConfKey.Table;
        for (var key = 1; key <= (isTexts ? TextRows : RowsOfOtherTables); key++)
        {
            var cells = table.Columns.Select(column => Cell(column.Type, isTexts ? 60 : 20, random)).ToArray();
            cells[0] = cells[0] is string ? $"key_{key}" : key;
            yield return (IConfRow)Activator.CreateInstance(table.RowType, cells)!;
        }
    }

    private static object Cell(Type type, int longestText, Random random)
    {
        if (type.GetElementType() is not { } elementType)
        {
            return type == typeof(string)
                ? random.GetString("etaoin shrdlu", random.Next(longestText))
                : Convert.ChangeType(random.Next(10_000), type);
        }

        var elements = Array.CreateInstance(elementType, random.Next(5));
        for (var index = 0; index < elements.Length; index++) elements.SetValue(Cell(elementType, longestText, random), index);

        return elements;
    }
}
