// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Family, and through its static members the table itself.</summary>
public sealed class ConfFamily : ConfTable<ConfFamily, int>, IKeyedRow<ConfFamily, int>
{
    public int sn;
    public string name = "";
    public string bonusDes2 = "";
    public string bonus1 = "";
    public string bonus2 = "";
    public int color;
    public string description = "";
    public string icon = "";
    public int passiveSkillId1;
    public int passiveSkillType;

    public ConfFamily()
    {
    }

    public ConfFamily(
        int sn, string name, string bonusDes2, string bonus1, string bonus2, int color, string description, string icon,
        int passiveSkillId1, int passiveSkillType)
    {
        this.sn = sn;
        this.name = name;
        this.bonusDes2 = bonusDes2;
        this.bonus1 = bonus1;
        this.bonus2 = bonus2;
        this.color = color;
        this.description = description;
        this.icon = icon;
        this.passiveSkillId1 = passiveSkillId1;
        this.passiveSkillType = passiveSkillType;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfFamily row) => row.sn;

    public static ConfFamily Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt());
}
