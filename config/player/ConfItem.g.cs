// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Item, and through its static members the table itself.</summary>
public sealed class ConfItem : ConfTable<ConfItem, int>, IKeyedRow<ConfItem, int>
{
    public int sn;
    [TextKey] public string name = "";
    [Picture("item")] public string icon = "";
    [TextKey] public string tips = "";
    [TextKey] public string des = "";
    [TextKey] public string relicDes = "";
    [TextKey] public string effectDes = "";
    [Picture("item")] public string effectImage = "";
    [TextKey] public string increaseDes = "";
    public int star;
    public int type;
    public int stackNum;
    public int carryNum;
    [RefersTo(typeof(ConfSkill))] public int skill;
    public int useType;
    public int addNum;
    public int[] p1 = [];
    public int[] p2 = [];
    public int initialNum;
    public int order;
    public int autoUse;
    public int protectNum;

    public ConfItem()
    {
    }

    public ConfItem(
        int sn, string name, string icon, string tips, string des, string relicDes, string effectDes, string effectImage,
        string increaseDes, int star, int type, int stackNum, int carryNum, int skill, int useType, int addNum, int[] p1, int[] p2,
        int initialNum, int order, int autoUse, int protectNum)
    {
        this.sn = sn;
        this.name = name;
        this.icon = icon;
        this.tips = tips;
        this.des = des;
        this.relicDes = relicDes;
        this.effectDes = effectDes;
        this.effectImage = effectImage;
        this.increaseDes = increaseDes;
        this.star = star;
        this.type = type;
        this.stackNum = stackNum;
        this.carryNum = carryNum;
        this.skill = skill;
        this.useType = useType;
        this.addNum = addNum;
        this.p1 = p1;
        this.p2 = p2;
        this.initialNum = initialNum;
        this.order = order;
        this.autoUse = autoUse;
        this.protectNum = protectNum;
    }

    public static int ColumnCount => 22;

    public static int KeyOf(ConfItem row) => row.sn;

    public static ConfItem Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
