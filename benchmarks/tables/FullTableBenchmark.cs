/*
 * Writes made-up files for the tables into memory and gives them to TableLoad as its source.
 * MadeUpRows numbers the rows and Cell fills their columns by type. One random generator with a
 * fixed seed passes through all of it, so a change in the order of tables or columns changes the
 * content.
 */
using Tessaroon.Config;

namespace Tessaroon.Benchmarks;

/// <summary>Nine times as many rows as the game has now. The collector has to move them all once, which holds up two or three frames.</summary>
public sealed class FullTableBenchmark : IBenchmark
{
    private const int TextRows = 18_000;
    private const int RowsOfOtherTables = 400;

    public string Name => "full-tables";

    public IEnumerable<Figure> Run() => TableLoad.Measure(MadeUpFiles(), millisecondsLimit: 1000, holdLimit: Felt.Standstill);

    private static TableSource MadeUpFiles()
    {
        var random = new Random(1);
        // ToDictionary writes all files here, before the load is timed; the source then merely
        // wraps their bytes, or returns null for an unknown name.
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
            // The first column is the key and must be unique, so its random value only tells
            // whether to put "key_7" or 7.
            cells[0] = cells[0] is string ? $"key_{key}" : key;
            yield return (IConfRow)Activator.CreateInstance(table.RowType, cells)!;
        }
    }

    private static object Cell(Type type, int longestText, Random random)
    {
        if (type.GetElementType() is not { } elementType)
        {
            // Upper bounds are exclusive: a text has at most 59 or 19 characters and may be empty,
            // and a number is at most 9,999, which the column's type must be able to hold.
            return type == typeof(string)
                ? random.GetString("etaoin shrdlu", random.Next(longestText))
                : Convert.ChangeType(random.Next(10_000), type);
        }

        var elements = Array.CreateInstance(elementType, random.Next(5));
        for (var index = 0; index < elements.Length; index++) elements.SetValue(Cell(elementType, longestText, random), index);

        return elements;
    }
}
