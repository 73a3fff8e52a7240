// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChapterTask, and through its static members the table itself.</summary>
public sealed class ConfChapterTask : ConfTable<ConfChapterTask, int>, IKeyedRow<ConfChapterTask, int>
{
    public int sn;
    public int version;
    public int chapter;
    public int order;
    [Picture("missionicon")] public string icon = "";
    [TextKey] public string description = "";
    public int taskType;
    public int objectiveType;
    public int[] objectiveParam1 = [];
    public int[] objectiveParam2 = [];
    public int[] objectiveParam3 = [];
    public int objectiveValue;
    [RefersTo(typeof(ConfNewDropTemplate))] public int dropId;
    public int turnToType;
    public int[] turnTo = [];
    public int triggerGuide;

    public ConfChapterTask()
    {
    }

    public ConfChapterTask(
        int sn, int version, int chapter, int order, string icon, string description, int taskType, int objectiveType,
        int[] objectiveParam1, int[] objectiveParam2, int[] objectiveParam3, int objectiveValue, int dropId, int turnToType, int[] turnTo,
        int triggerGuide)
    {
        this.sn = sn;
        this.version = version;
        this.chapter = chapter;
        this.order = order;
        this.icon = icon;
        this.description = description;
        this.taskType = taskType;
        this.objectiveType = objectiveType;
        this.objectiveParam1 = objectiveParam1;
        this.objectiveParam2 = objectiveParam2;
        this.objectiveParam3 = objectiveParam3;
        this.objectiveValue = objectiveValue;
        this.dropId = dropId;
        this.turnToType = turnToType;
        this.turnTo = turnTo;
        this.triggerGuide = triggerGuide;
    }

    public static int ColumnCount => 16;

    public static int KeyOf(ConfChapterTask row) => row.sn;

    public static ConfChapterTask Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt());
}
