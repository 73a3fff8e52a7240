// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AbtestGroups, and through its static members the table itself.</summary>
public sealed class ConfAbtestGroups : ConfTable<ConfAbtestGroups, int>, IKeyedRow<ConfAbtestGroups, int>
{
    public int sn;
    public string groupName = "";
    public int groupVersion;
    public string beginTime = "";
    public string endTime = "";
    public string groupKey = "";
    public int triggerType;

    public ConfAbtestGroups()
    {
    }

    public ConfAbtestGroups(
        int sn, string groupName, int groupVersion, string beginTime, string endTime, string groupKey, int triggerType)
    {
        this.sn = sn;
        this.groupName = groupName;
        this.groupVersion = groupVersion;
        this.beginTime = beginTime;
        this.endTime = endTime;
        this.groupKey = groupKey;
        this.triggerType = triggerType;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfAbtestGroups row) => row.sn;

    public static ConfAbtestGroups Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt());
}
