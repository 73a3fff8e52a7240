// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TimesBuff, and through its static members the table itself.</summary>
public sealed class ConfTimesBuff : ConfTable<ConfTimesBuff, int>, IKeyedRow<ConfTimesBuff, int>
{
    public int sn;
    public int attackTimes;
    public int attackBonus;
    public int manaBonus;

    public ConfTimesBuff()
    {
    }

    public ConfTimesBuff(
        int sn, int attackTimes, int attackBonus, int manaBonus)
    {
        this.sn = sn;
        this.attackTimes = attackTimes;
        this.attackBonus = attackBonus;
        this.manaBonus = manaBonus;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfTimesBuff row) => row.sn;

    public static ConfTimesBuff Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
