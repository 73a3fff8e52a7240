// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table VIP, and through its static members the table itself.</summary>
public sealed class ConfVIP : ConfTable<ConfVIP, int>, IKeyedRow<ConfVIP, int>
{
    [RefersTo(typeof(ConfRechargePackage))] public int sn;
    public int days;
    public int totalDiamond;
    [Picture("shop")] public string diamondIcon = "";
    [TextKey] public string desc1 = "";
    [TextKey] public string desc2 = "";
    [Picture("token", "shop", "item")] public string[] image = [];
    [TextKey] public string[] rewardDesc = [];
    [TextKey] public string petName = "";
    public string petBody = "";
    [Picture("shop")] public string staticImage = "";
    public int duration;

    public ConfVIP()
    {
    }

    public ConfVIP(
        int sn, int days, int totalDiamond, string diamondIcon, string desc1, string desc2, string[] image, string[] rewardDesc,
        string petName, string petBody, string staticImage, int duration)
    {
        this.sn = sn;
        this.days = days;
        this.totalDiamond = totalDiamond;
        this.diamondIcon = diamondIcon;
        this.desc1 = desc1;
        this.desc2 = desc2;
        this.image = image;
        this.rewardDesc = rewardDesc;
        this.petName = petName;
        this.petBody = petBody;
        this.staticImage = staticImage;
        this.duration = duration;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfVIP row) => row.sn;

    public static ConfVIP Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(),
        rs.ReadStringArray(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt());
}
