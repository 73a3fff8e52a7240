// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Task, and through its static members the table itself.</summary>
public sealed class ConfTask : ConfTable<ConfTask, int>, IKeyedRow<ConfTask, int>
{
    public int sn;
    public int taskGroup;
    public int taskGroupSort;
    public int unlock;
    public int isFixed;
    [Picture("missionicon")] public string taskGroupIcon = "";
    [Picture("missionicon")] public string iconBg = "";
    [TextKey] public string taskName = "";
    [TextKey] public string taskTitle = "";
    [TextKey] public string taskDesc = "";
    public int taskConditon;
    public int taskPara1;
    public int[] taskPara2 = [];
    public int[] taskPara3 = [];
    public int targetNum;
    public string goToUI = "";
    [RefersTo(typeof(ConfNewDropTemplate))] public int dropID;
    public int display;

    public ConfTask()
    {
    }

    public ConfTask(
        int sn, int taskGroup, int taskGroupSort, int unlock, int isFixed, string taskGroupIcon, string iconBg, string taskName,
        string taskTitle, string taskDesc, int taskConditon, int taskPara1, int[] taskPara2, int[] taskPara3, int targetNum, string goToUI,
        int dropID, int display)
    {
        this.sn = sn;
        this.taskGroup = taskGroup;
        this.taskGroupSort = taskGroupSort;
        this.unlock = unlock;
        this.isFixed = isFixed;
        this.taskGroupIcon = taskGroupIcon;
        this.iconBg = iconBg;
        this.taskName = taskName;
        this.taskTitle = taskTitle;
        this.taskDesc = taskDesc;
        this.taskConditon = taskConditon;
        this.taskPara1 = taskPara1;
        this.taskPara2 = taskPara2;
        this.taskPara3 = taskPara3;
        this.targetNum = targetNum;
        this.goToUI = goToUI;
        this.dropID = dropID;
        this.display = display;
    }

    public static int ColumnCount => 18;

    public static int KeyOf(ConfTask row) => row.sn;

    public static ConfTask Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt());
}
