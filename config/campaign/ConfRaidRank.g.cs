// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RaidRank, and through its static members the table itself.</summary>
public sealed class ConfRaidRank : ConfTable<ConfRaidRank, int>, IKeyedRow<ConfRaidRank, int>
{
    public int sn;
    public int nameCount;
    public string nameCountKey = "";
    public string name = "";
    [TextKey] public string nameColor = "";
    public string nameColor1 = "";
    public string nameColor2 = "";
    [Picture("raids")] public string icon = "";
    public string bg = "";
    public int min;
    [RefersTo(typeof(ConfNewDropTemplate))] public int rewardId;
    public int battlefield;
    [Picture("mainui")] public string boxImage = "";
    public int boxEffect;

    public ConfRaidRank()
    {
    }

    public ConfRaidRank(
        int sn, int nameCount, string nameCountKey, string name, string nameColor, string nameColor1, string nameColor2, string icon,
        string bg, int min, int rewardId, int battlefield, string boxImage, int boxEffect)
    {
        this.sn = sn;
        this.nameCount = nameCount;
        this.nameCountKey = nameCountKey;
        this.name = name;
        this.nameColor = nameColor;
        this.nameColor1 = nameColor1;
        this.nameColor2 = nameColor2;
        this.icon = icon;
        this.bg = bg;
        this.min = min;
        this.rewardId = rewardId;
        this.battlefield = battlefield;
        this.boxImage = boxImage;
        this.boxEffect = boxEffect;
    }

    public static int ColumnCount => 14;

    public static int KeyOf(ConfRaidRank row) => row.sn;

    public static ConfRaidRank Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
