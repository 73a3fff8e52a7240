// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MythicTitanRank, and through its static members the table itself.</summary>
public sealed class ConfMythicTitanRank : ConfTable<ConfMythicTitanRank, int>, IKeyedRow<ConfMythicTitanRank, int>
{
    public int sn;
    public int type;
    public int rate;
    public int rankMax;
    public int rankMin;
    public string rankAlliance = "";
    public string name = "";
    public string boxImage = "";
    public string[] tipsTitle = [];
    public string tipsDesc1 = "";
    public string tipsDesc2 = "";
    public string tipsDesc3 = "";
    public int[] rewardId = [];
    public int rewardShownum;

    public ConfMythicTitanRank()
    {
    }

    public ConfMythicTitanRank(
        int sn, int type, int rate, int rankMax, int rankMin, string rankAlliance, string name, string boxImage, string[] tipsTitle,
        string tipsDesc1, string tipsDesc2, string tipsDesc3, int[] rewardId, int rewardShownum)
    {
        this.sn = sn;
        this.type = type;
        this.rate = rate;
        this.rankMax = rankMax;
        this.rankMin = rankMin;
        this.rankAlliance = rankAlliance;
        this.name = name;
        this.boxImage = boxImage;
        this.tipsTitle = tipsTitle;
        this.tipsDesc1 = tipsDesc1;
        this.tipsDesc2 = tipsDesc2;
        this.tipsDesc3 = tipsDesc3;
        this.rewardId = rewardId;
        this.rewardShownum = rewardShownum;
    }

    public static int ColumnCount => 14;

    public static int KeyOf(ConfMythicTitanRank row) => row.sn;

    public static ConfMythicTitanRank Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadStringArray(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadIntArray(), rs.ReadInt());
}
