// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Troops, and through its static members the table itself.</summary>
public sealed class ConfTroops : ConfTable<ConfTroops, int>, IKeyedRow<ConfTroops, int>
{
    public int sn;
    public string version = "";
    [TextKey] public string name = "";
    [Picture("troopsicon")] public string card = "";
    public float cardScale;
    public string team = "";
    [Picture("herotypeicon")] public string typeIcon = "";
    [Picture("herotypeicon")] public string bagTypeIcon = "";
    public int display;
    public int star;
    public int level;
    public int maxLevel;
    [RefersTo(typeof(ConfRelation))] public int relation;
    [RefersTo(typeof(ConfBuffUp), "buffUpID")] public int buffUpID;
    public int buff1;
    public int buff2;
    public int buff3;
    public int buff4;
    public int buff5;
    public int buff6;

    public ConfTroops()
    {
    }

    public ConfTroops(
        int sn, string version, string name, string card, float cardScale, string team, string typeIcon, string bagTypeIcon, int display,
        int star, int level, int maxLevel, int relation, int buffUpID, int buff1, int buff2, int buff3, int buff4, int buff5, int buff6)
    {
        this.sn = sn;
        this.version = version;
        this.name = name;
        this.card = card;
        this.cardScale = cardScale;
        this.team = team;
        this.typeIcon = typeIcon;
        this.bagTypeIcon = bagTypeIcon;
        this.display = display;
        this.star = star;
        this.level = level;
        this.maxLevel = maxLevel;
        this.relation = relation;
        this.buffUpID = buffUpID;
        this.buff1 = buff1;
        this.buff2 = buff2;
        this.buff3 = buff3;
        this.buff4 = buff4;
        this.buff5 = buff5;
        this.buff6 = buff6;
    }

    public static int ColumnCount => 20;

    public static int KeyOf(ConfTroops row) => row.sn;

    public static ConfTroops Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
