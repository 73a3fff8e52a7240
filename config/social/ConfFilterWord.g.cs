// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table FilterWord, and through its static members the table itself.</summary>
public sealed class ConfFilterWord : ConfTable<ConfFilterWord, int>, IKeyedRow<ConfFilterWord, int>
{
    public int sn;
    public string word = "";

    public ConfFilterWord()
    {
    }

    public ConfFilterWord(
        int sn, string word)
    {
        this.sn = sn;
        this.word = word;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfFilterWord row) => row.sn;

    public static ConfFilterWord Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString());
}
