/*
 * Reads one table file and writes its rows as JSON to standard output, with the summary and errors
 * on the error stream and the outcome in the exit code.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using Tessaroon.Config;

namespace Tessaroon.Tools;

/// <summary>Prints the rows of a table file.</summary>
public sealed class TableCommand : ICommand
{
    private static readonly JsonSerializerOptions Readable = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public string Name => "table";

    public string Usage => """
        table FILE
            prints the rows of a .bytes table file, each as one line of JSON
        """;

    public int Run(string[] arguments)
    {
        if (arguments is not [{ Length: > 0 } path]) return 2;

        try
        {
            using var file = File.OpenRead(path);
            var (table, rows) = TableFile.Read(file);
            // The row type is passed along so that the members of that type are written, whatever
            // the static type of the row is.
            foreach (var row in rows) Console.WriteLine(JsonSerializer.Serialize(row, table.RowType, Readable));

            // Kept apart from the rows, so that they can be piped on.
            Console.Error.WriteLine($"{table.Name}: {rows.Count} rows of {table.Columns.Count} columns");
            return 0;
        }
        catch (Exception error) when (TableFile.IsFileError(error))
        {
            Console.Error.WriteLine($"error: {path}: {error.Message}");
            return 1;
        }
    }
}
