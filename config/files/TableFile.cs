namespace Tessaroon.Config;

/// <summary>One stored table file: its name and its compressed bytes.</summary>
public sealed record TableFile(string Name, byte[] Bytes)
{
    public const string Folder = "exceldata";
    public const string Extension = ".bytes";

    /// <summary>Names the packaged files with their sums, like the list that a client keeps of its downloads.</summary>
    public const string ListName = "filelist.xml";

    /// <summary>Every file inflates to less than this, so a few hostile kilobytes cannot claim gigabytes.</summary>
    internal const int SizeLimit = 32 * 1024 * 1024;

    /// <summary>Reads the rows of a file of any table, which the file's flag names.</summary>
    /// <exception cref="InvalidDataException">The file is damaged or belongs to no table.</exception>
    public static (ITable Table, List<IConfRow> Rows) Read(Stream stored)
    {
        var rs = new ReadStream(Inflation.Whole(stored));
        var header = TableHeader.Read(rs);
        var stem = header.Flag.TrimEnd("0123456789".ToCharArray());
        var table = ConfFact.Tables.FirstOrDefault(each => each.Name == (each.IsSegmented ? stem : header.Flag))
            ?? throw new InvalidDataException($"invalid file flag{header.Flag}");
        header.Expect(header.Flag, table.Columns.Count);
        var rows = new List<IConfRow>();
        while (rows.Count < header.RowCount) rows.Add(table.ReadRow(rs));

        return (table, rows);
    }

    /// <summary>Whether the error is one that a damaged or unreadable file causes.</summary>
    public static bool IsFileError(Exception error) => error is InvalidDataException or IOException or UnauthorizedAccessException;

    internal static string FlagOf(string tableName, int index) => index < 1 ? tableName : $"{tableName}{index}";

    internal static string NameOf(string tableName, int index) => FlagOf(tableName, index) + Extension;
}
