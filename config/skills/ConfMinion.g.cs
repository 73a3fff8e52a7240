// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Minion, and through its static members the table itself.</summary>
public sealed class ConfMinion : ConfTable<ConfMinion, int>, IKeyedRow<ConfMinion, int>
{
    public int sn;
    public string icon = "";
    public int inherit;
    public int atk;
    public int hp;
    public int specialSkill;
    public int skillID;
    public int per1Turn;
    public int turnNum;
    public int turnSkill;

    public ConfMinion()
    {
    }

    public ConfMinion(
        int sn, string icon, int inherit, int atk, int hp, int specialSkill, int skillID, int per1Turn, int turnNum, int turnSkill)
    {
        this.sn = sn;
        this.icon = icon;
        this.inherit = inherit;
        this.atk = atk;
        this.hp = hp;
        this.specialSkill = specialSkill;
        this.skillID = skillID;
        this.per1Turn = per1Turn;
        this.turnNum = turnNum;
        this.turnSkill = turnSkill;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfMinion row) => row.sn;

    public static ConfMinion Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt());
}
