// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuestReward, and through its static members the table itself.</summary>
public sealed class ConfGuestReward : ConfTable<ConfGuestReward, int>, IKeyedRow<ConfGuestReward, int>
{
    public int sn;
    public int level;
    public int drop;

    public ConfGuestReward()
    {
    }

    public ConfGuestReward(
        int sn, int level, int drop)
    {
        this.sn = sn;
        this.level = level;
        this.drop = drop;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfGuestReward row) => row.sn;

    public static ConfGuestReward Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
