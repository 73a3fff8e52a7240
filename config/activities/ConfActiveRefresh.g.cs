// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ActiveRefresh, and through its static members the table itself.</summary>
public sealed class ConfActiveRefresh : ConfTable<ConfActiveRefresh, int>, IKeyedRow<ConfActiveRefresh, int>
{
    public int sn;
    public int activeMainType;
    public int activeType;
    public int rarityLevel;
    public int difficultType;
    public int monthShowSn;
    public string startTime = "";
    public string endTime = "";
    public int coordinateID;
    public int normalActiveId;
    public int hardActiveId;
    public int legendaryActiveId;
    public int monthRewardGroupId;
    public string version = "";

    public ConfActiveRefresh()
    {
    }

    public ConfActiveRefresh(
        int sn, int activeMainType, int activeType, int rarityLevel, int difficultType, int monthShowSn, string startTime, string endTime,
        int coordinateID, int normalActiveId, int hardActiveId, int legendaryActiveId, int monthRewardGroupId, string version)
    {
        this.sn = sn;
        this.activeMainType = activeMainType;
        this.activeType = activeType;
        this.rarityLevel = rarityLevel;
        this.difficultType = difficultType;
        this.monthShowSn = monthShowSn;
        this.startTime = startTime;
        this.endTime = endTime;
        this.coordinateID = coordinateID;
        this.normalActiveId = normalActiveId;
        this.hardActiveId = hardActiveId;
        this.legendaryActiveId = legendaryActiveId;
        this.monthRewardGroupId = monthRewardGroupId;
        this.version = version;
    }

    public static int ColumnCount => 14;

    public static int KeyOf(ConfActiveRefresh row) => row.sn;

    public static ConfActiveRefresh Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString());
}
