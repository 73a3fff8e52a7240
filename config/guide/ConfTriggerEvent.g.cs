// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TriggerEvent, and through its static members the table itself.</summary>
public sealed class ConfTriggerEvent : ConfTable<ConfTriggerEvent, int>, IKeyedRow<ConfTriggerEvent, int>
{
    public int sn;
    public int type;
    public int param1;
    public int param2;
    public int[] conditionType = [];
    public int[] condition1 = [];
    public int[] condition2 = [];
    public int jumpId;

    public ConfTriggerEvent()
    {
    }

    public ConfTriggerEvent(
        int sn, int type, int param1, int param2, int[] conditionType, int[] condition1, int[] condition2, int jumpId)
    {
        this.sn = sn;
        this.type = type;
        this.param1 = param1;
        this.param2 = param2;
        this.conditionType = conditionType;
        this.condition1 = condition1;
        this.condition2 = condition2;
        this.jumpId = jumpId;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfTriggerEvent row) => row.sn;

    public static ConfTriggerEvent Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt());
}
