// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BoxTask, and through its static members the table itself.</summary>
public sealed class ConfBoxTask : ConfTable<ConfBoxTask, int>, IKeyedRow<ConfBoxTask, int>
{
    public int sn;
    public int group;
    public int time;
    public int rate;
    public int addRate;
    public string boxBgBar = "";
    public string boxUiName = "";
    public string icon = "";
    public int rare;
    public int taskType;
    public int taskPara1;
    public int[] taskPara2 = [];
    public int[] taskPara3 = [];
    public int targetNum;
    public string boxTitle = "";
    public string rewardsTitle = "";
    public int[] rewardsList = [];
    public int[] rewardsList2 = [];
    public int[] dropID = [];
    public int skipCost;

    public ConfBoxTask()
    {
    }

    public ConfBoxTask(
        int sn, int group, int time, int rate, int addRate, string boxBgBar, string boxUiName, string icon, int rare, int taskType,
        int taskPara1, int[] taskPara2, int[] taskPara3, int targetNum, string boxTitle, string rewardsTitle, int[] rewardsList,
        int[] rewardsList2, int[] dropID, int skipCost)
    {
        this.sn = sn;
        this.group = group;
        this.time = time;
        this.rate = rate;
        this.addRate = addRate;
        this.boxBgBar = boxBgBar;
        this.boxUiName = boxUiName;
        this.icon = icon;
        this.rare = rare;
        this.taskType = taskType;
        this.taskPara1 = taskPara1;
        this.taskPara2 = taskPara2;
        this.taskPara3 = taskPara3;
        this.targetNum = targetNum;
        this.boxTitle = boxTitle;
        this.rewardsTitle = rewardsTitle;
        this.rewardsList = rewardsList;
        this.rewardsList2 = rewardsList2;
        this.dropID = dropID;
        this.skipCost = skipCost;
    }

    public static int ColumnCount => 20;

    public static int KeyOf(ConfBoxTask row) => row.sn;

    public static ConfBoxTask Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt());
}
