using System.Diagnostics;
using Tessaroon.Config;

namespace Tessaroon.Benchmarks;

/// <summary>Loading 100,000 rows as the game does it: once, on other threads, with nothing warmed up but the code that wrote the files.</summary>
public sealed class TableBenchmark : IBenchmark
{
    private const int TextRows = 18_000;
    private const int RowsOfOtherTables = 400;

    public string Name => "tables";

    public IEnumerable<Figure> Run()
    {
        var random = new Random(1);
        var files = ConfFact.Tables
            .SelectMany(table => TableWriter.Write(table, MadeUpRows(table, random)))
            .ToDictionary(file => file.Name, file => file.Bytes);
        ConfigUtil.OpenPackaged = name => files.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;

        GC.Collect();
        var longestHold = TimeSpan.Zero;
        var atOnce = Timing.Once(() => longestHold = Load());
        yield return Figure.Within($"first load of {ConfFact.Tables.Sum(table => table.Rows.Count):N0} rows in 207 tables", atOnce, 1000);
        yield return Figure.Within("  the longest that it holds up the main thread", new(longestHold.TotalMilliseconds, 0), Felt.Standstill);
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
