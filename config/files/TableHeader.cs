namespace Tessaroon.Config;

/// <summary>What a table file says about itself before its rows.</summary>
internal readonly record struct TableHeader(string Flag, short ColumnCount, int RowCount)
{
    public static TableHeader Read(ReadStream rs)
    {
        // The format leaves the first word to the writer.
        rs.ReadInt();
        return new TableHeader(rs.ReadString(), rs.ReadShort(), rs.ReadInt());
    }

    public void Expect(string flag, int columnCount)
    {
        if (Flag != flag) throw new InvalidDataException($"invalid file flag{Flag}");

        if (ColumnCount != columnCount)
        {
            throw new InvalidDataException(FormattableString.Invariant($"col cnt invalid{ColumnCount} : {columnCount}"));
        }
    }
}
