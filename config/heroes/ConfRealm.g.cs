// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Realm, and through its static members the table itself.</summary>
public sealed class ConfRealm : ConfTable<ConfRealm, int>, IKeyedRow<ConfRealm, int>
{
    public int sn;
    public string name = "";
    public string bonus = "";
    public string icon = "";
    public int active;
    public int activeSkill;

    public ConfRealm()
    {
    }

    public ConfRealm(
        int sn, string name, string bonus, string icon, int active, int activeSkill)
    {
        this.sn = sn;
        this.name = name;
        this.bonus = bonus;
        this.icon = icon;
        this.active = active;
        this.activeSkill = activeSkill;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfRealm row) => row.sn;

    public static ConfRealm Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
