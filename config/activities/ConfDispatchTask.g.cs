// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DispatchTask, and through its static members the table itself.</summary>
public sealed class ConfDispatchTask : ConfTable<ConfDispatchTask, int>, IKeyedRow<ConfDispatchTask, int>
{
    public int sn;
    [TextKey] public string name = "";
    public int level;
    public int time;
    public int heronum;
    public int conditionsNum_01;
    public int conditions_01;
    public int conditionsNum_02;
    public int conditions_02;
    public int conditionsNum_03;
    public int conditions_03;
    public int rewardDrop;
    public int[] power = [];
    public int[] exp = [];
    public string[] showrank = [];
    public string version = "";

    public ConfDispatchTask()
    {
    }

    public ConfDispatchTask(
        int sn, string name, int level, int time, int heronum, int conditionsNum_01, int conditions_01, int conditionsNum_02,
        int conditions_02, int conditionsNum_03, int conditions_03, int rewardDrop, int[] power, int[] exp, string[] showrank,
        string version)
    {
        this.sn = sn;
        this.name = name;
        this.level = level;
        this.time = time;
        this.heronum = heronum;
        this.conditionsNum_01 = conditionsNum_01;
        this.conditions_01 = conditions_01;
        this.conditionsNum_02 = conditionsNum_02;
        this.conditions_02 = conditions_02;
        this.conditionsNum_03 = conditionsNum_03;
        this.conditions_03 = conditions_03;
        this.rewardDrop = rewardDrop;
        this.power = power;
        this.exp = exp;
        this.showrank = showrank;
        this.version = version;
    }

    public static int ColumnCount => 16;

    public static int KeyOf(ConfDispatchTask row) => row.sn;

    public static ConfDispatchTask Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadStringArray(), rs.ReadString());
}
