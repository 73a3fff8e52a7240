// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table webAuthority, and through its static members the table itself.</summary>
public sealed class ConfwebAuthority : ConfTable<ConfwebAuthority, int>, IKeyedRow<ConfwebAuthority, int>
{
    public int sn;
    public int bitmaskId;
    public string key = "";

    public ConfwebAuthority()
    {
    }

    public ConfwebAuthority(
        int sn, int bitmaskId, string key)
    {
        this.sn = sn;
        this.bitmaskId = bitmaskId;
        this.key = key;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfwebAuthority row) => row.sn;

    public static ConfwebAuthority Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString());
}
