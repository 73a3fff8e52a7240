// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideSpecialFunc, and through its static members the table itself.</summary>
public sealed class ConfGuideSpecialFunc : ConfTable<ConfGuideSpecialFunc, int>, IKeyedRow<ConfGuideSpecialFunc, int>
{
    public int sn;
    public string func = "";
    public int[] objectiveParam1 = [];
    public int[] objectiveParam2 = [];
    public int[] objectiveParam3 = [];
    public int triggerGuide;

    public ConfGuideSpecialFunc()
    {
    }

    public ConfGuideSpecialFunc(
        int sn, string func, int[] objectiveParam1, int[] objectiveParam2, int[] objectiveParam3, int triggerGuide)
    {
        this.sn = sn;
        this.func = func;
        this.objectiveParam1 = objectiveParam1;
        this.objectiveParam2 = objectiveParam2;
        this.objectiveParam3 = objectiveParam3;
        this.triggerGuide = triggerGuide;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfGuideSpecialFunc row) => row.sn;

    public static ConfGuideSpecialFunc Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt());
}
