using System.Text.Json;

namespace Tessaroon.Generator;

/// <summary>One table of the schema, whose tables stand in load order.</summary>
internal sealed record TableSchema(string Name, string Family, bool Segmented, ColumnSchema[] Columns)
{
    public const string SchemaPath = "config/tables.json";

    public string ClassName => "Conf" + Name;

    public static TableSchema[] ReadAll(string root)
    {
        TableSchema[] tables;
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllText(Path.Combine(root, SchemaPath)));
            tables = [.. document.RootElement.EnumerateArray().Select(Read)];
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            throw new FormatException($"{SchemaPath}: {error.Message}", error);
        }

        foreach (var table in tables) table.Validate(tables);

        return tables;
    }

    private static TableSchema Read(JsonElement table)
    {
        var name = table.GetProperty("name").ToString();
        return new TableSchema(
            name,
            table.GetProperty("family").ToString(),
            table.TryGetProperty("segmented", out var segmented) && segmented.GetBoolean(),
            [.. table.GetProperty("columns").EnumerateArray().Select(column => ColumnSchema.Parse(name, column.ToString()))]);
    }

    private void Validate(TableSchema[] tables)
    {
        if (Columns is not [{ Name: "sn", Type: "int" or "string" }, ..])
        {
            throw new FormatException($"{Name}: the first column must be \"sn int\" or \"sn string\".");
        }

        foreach (var column in Columns.Where(each => each.TargetTable is not null))
        {
            var target = Array.Find(tables, table => table.Name == column.TargetTable)?.Columns
                .FirstOrDefault(each => each.Name == (column.TargetColumn ?? "sn"));
            if (target?.Type != column.Type.Replace("[]", ""))
            {
                throw new FormatException($"{Name}.{column.Name}: \"{column.Link}\" names no column of the same type.");
            }
        }
    }
}
