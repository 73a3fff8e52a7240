using Tessaroon.Config;

namespace Tessaroon.Benchmarks;

/// <summary>Loading 100,000 rows as the game does it: once, with nothing warmed up but the code that wrote the files.</summary>
public sealed class TableBenchmark : IBenchmark
{
    private const int TextRows = 18_000;
    private const int RowsOfOtherTables = 400;
    private static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(16);

    public string Name => "tables";

    public IEnumerable<Figure> Run()
    {
        var random = new Random(1);
        var files = ConfFact.Tables
            .SelectMany(table => TableWriter.Write(table, MadeUpRows(table, random)))
            .ToDictionary(file => file.Name, file => file.Bytes);
        ConfigUtil.OpenPackaged = name => files.TryGetValue(name, out var bytes) ? new MemoryStream(bytes) : null;

        GC.Collect();
        var atOnce = Timing.Once(ConfFact.Register);
        yield return Figure.Within($"first load of {ConfFact.Tables.Sum(table => table.Rows.Count):N0} rows in 207 tables", atOnce, 1000);
        yield return LongestStep($"the text table, {ConfKey.array.Count:N0} rows", [ConfKey.Table]);
        yield return LongestStep("all tables", [.. ConfFact.Tables]);
    }

    private static Figure LongestStep(string what, List<ITable> tables)
    {
        tables.ForEach(table => table.Clear());
        GC.Collect();
        using var loader = new TableLoader(tables);
        var steps = new List<Timing>();
        for (var more = true; more;) steps.Add(Timing.Once(() => more = loader.Advance(Frame / 2)));

        return Figure.Within($"{what}: longest of {steps.Count} steps", Timing.LongestOf(steps), Frame.TotalMilliseconds);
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
