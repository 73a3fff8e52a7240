// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TournamentRank, and through its static members the table itself.</summary>
public sealed class ConfTournamentRank : ConfTable<ConfTournamentRank, int>, IKeyedRow<ConfTournamentRank, int>
{
    public int sn;
    public int rate;
    public string name = "";
    public string icon = "";
    public string[] tipsTitle = [];
    public string tipsDesc1 = "";
    public string tipsDesc2 = "";
    public string tipsDesc3 = "";
    public int[] tipsNum = [];
    public int[] rewardId = [];
    public int rewardShownum;
    public string boxImage = "";
    public int boxEffect;

    public ConfTournamentRank()
    {
    }

    public ConfTournamentRank(
        int sn, int rate, string name, string icon, string[] tipsTitle, string tipsDesc1, string tipsDesc2, string tipsDesc3,
        int[] tipsNum, int[] rewardId, int rewardShownum, string boxImage, int boxEffect)
    {
        this.sn = sn;
        this.rate = rate;
        this.name = name;
        this.icon = icon;
        this.tipsTitle = tipsTitle;
        this.tipsDesc1 = tipsDesc1;
        this.tipsDesc2 = tipsDesc2;
        this.tipsDesc3 = tipsDesc3;
        this.tipsNum = tipsNum;
        this.rewardId = rewardId;
        this.rewardShownum = rewardShownum;
        this.boxImage = boxImage;
        this.boxEffect = boxEffect;
    }

    public static int ColumnCount => 13;

    public static int KeyOf(ConfTournamentRank row) => row.sn;

    public static ConfTournamentRank Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
