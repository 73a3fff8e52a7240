// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Class, and through its static members the table itself.</summary>
public sealed class ConfClass : ConfTable<ConfClass, int>, IKeyedRow<ConfClass, int>
{
    public int sn;
    [TextKey] public string name = "";
    public string color = "";
    [TextKey] public string description = "";
    [Picture("talent")] public string icon = "";
    [RefersTo(typeof(ConfItem))] public int classItemId;
    [RefersTo(typeof(ConfSkill))] public int passiveSkillId;

    public ConfClass()
    {
    }

    public ConfClass(
        int sn, string name, string color, string description, string icon, int classItemId, int passiveSkillId)
    {
        this.sn = sn;
        this.name = name;
        this.color = color;
        this.description = description;
        this.icon = icon;
        this.classItemId = classItemId;
        this.passiveSkillId = passiveSkillId;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfClass row) => row.sn;

    public static ConfClass Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
