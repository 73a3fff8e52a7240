/*
 * Turns table rows into compressed files that ReadStream and TableHeader can read back. Rows of a
 * segmented table are cut into chunks: 4500 rows at 2000 each give files of 2000, 2000 and 500,
 * the first without a number in its name. Encode lays out header and cells in memory, then Deflate
 * compresses them. The result is lazy, so a bad cell throws only when its file is enumerated.
 */
using System.IO.Compression;
using System.Text;

namespace Tessaroon.Config;

/// <summary>Makes the files that the tables are loaded from.</summary>
public static class TableWriter
{
    /// <summary>Small enough that changing one text makes players download a small file.</summary>
    public const int RowsPerSegment = 2000;

    /// <summary>The table's file, or the chain of a segmented table. A table without rows has a file too.</summary>
    /// <exception cref="InvalidDataException">A cell does not fit the format; the message names table, row and column.</exception>
    public static IEnumerable<TableFile> Write(ITable table, IEnumerable<IConfRow> rows, int rowsPerSegment = RowsPerSegment) =>
        rows.Chunk(table.IsSegmented ? rowsPerSegment : int.MaxValue)
            .DefaultIfEmpty([])
            .Select((segment, index) => new TableFile(TableFile.NameOf(table.Name, index), Deflate(Encode(table, index, segment))));

    private static MemoryStream Encode(ITable table, int index, IConfRow[] rows)
    {
        var plain = new MemoryStream();
        using var writer = new BinaryWriter(plain, Encoding.UTF8, leaveOpen: true);
        // Fills the leading word that TableHeader.Read skips; the flag, column count and row count
        // must follow in this order.
        writer.Write(0);
        WriteCell(writer, TableFile.FlagOf(table.Name, index));
        writer.Write((short)table.Columns.Count);
        writer.Write(rows.Length);
        foreach (var row in rows)
        {
            foreach (var column in table.Columns)
            {
                try
                {
                    WriteCell(writer, column.ValueIn(row));
                }
                catch (InvalidDataException error)
                {
                    // Only here are the row and column known, so the bare message from WriteCell
                    // gains its location.
                    throw new InvalidDataException($"{table.Name}, row {row.Key}, column {column.Name}: {error.Message}", error);
                }
            }
        }

        // Strictly less, because Inflation rejects a file as soon as it reaches the limit.
        return plain.Length < TableFile.SizeLimit ? plain : throw new InvalidDataException($"{table.Name}: too large for one file");
    }

    private static void WriteCell(BinaryWriter writer, object? cell)
    {
        // The runtime type alone decides the width, such as 4 bytes for an int and 8 for a long,
        // so it must match the row's Read method.
        switch (cell)
        {
            case int number:
                writer.Write(number);
                break;
            case long number:
                writer.Write(number);
                break;
            case float number:
                writer.Write(number);
                break;
            case bool flag:
                writer.Write(flag);
                break;
            case string text when text.Contains("\\n", StringComparison.Ordinal):
                throw new InvalidDataException("a backslash before \"n\" would be read as a line break; write a real one");
            case string text:
                var bytes = Encoding.UTF8.GetBytes(text);
                WriteCount(writer, bytes.Length, "bytes");
                writer.Write(bytes);
                break;
            case Array elements:
                WriteCount(writer, elements.Length, "elements");
                // Elements are written as cells of their own, so each text in an array carries its
                // own byte count.
                foreach (var element in elements) WriteCell(writer, element);

                break;
            default:
                throw new InvalidDataException("the cell is null");
        }
    }

    /// <summary>
    /// Counts are stored as a short: 32767 fits, while 32768 would wrap to a negative number that
    /// the reader refuses.
    /// </summary>
    private static void WriteCount(BinaryWriter writer, int count, string unit) =>
        writer.Write(count <= short.MaxValue ? (short)count : throw new InvalidDataException($"{count} {unit} are too many for a cell"));

    private static byte[] Deflate(MemoryStream plain)
    {
        using var stored = new MemoryStream();
        // Disposed before ToArray, since closing the compressor writes its last block; ToArray
        // still works on the stream this closes.
        using (var deflate = new DeflateStream(stored, CompressionLevel.Optimal))
        {
            plain.WriteTo(deflate);
        }

        return stored.ToArray();
    }
}
