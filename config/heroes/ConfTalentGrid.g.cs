// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TalentGrid, and through its static members the table itself.</summary>
public sealed class ConfTalentGrid : ConfTable<ConfTalentGrid, int>, IKeyedRow<ConfTalentGrid, int>
{
    public int sn;
    public int talentGridId;
    public int row;
    public int column;
    [RefersTo(typeof(ConfTalentGrid))] public int requirePosId1;
    [RefersTo(typeof(ConfTalentGrid))] public int requirePosId2;
    public int oppositeId;
    [RefersTo(typeof(ConfTalent))] public int relatedTalentId;
    public int reqAscention;
    public int reqLevel;
    public int reqSpeicalSkillLevel;
    [RefersTo(typeof(ConfItem))] public int reqItemId;
    public int reqItemCount;
    public int reqResId1;
    public int reqResCount1;
    public int reqResId2;
    public int reqResCount2;
    public int qorb;

    public ConfTalentGrid()
    {
    }

    public ConfTalentGrid(
        int sn, int talentGridId, int row, int column, int requirePosId1, int requirePosId2, int oppositeId, int relatedTalentId,
        int reqAscention, int reqLevel, int reqSpeicalSkillLevel, int reqItemId, int reqItemCount, int reqResId1, int reqResCount1,
        int reqResId2, int reqResCount2, int qorb)
    {
        this.sn = sn;
        this.talentGridId = talentGridId;
        this.row = row;
        this.column = column;
        this.requirePosId1 = requirePosId1;
        this.requirePosId2 = requirePosId2;
        this.oppositeId = oppositeId;
        this.relatedTalentId = relatedTalentId;
        this.reqAscention = reqAscention;
        this.reqLevel = reqLevel;
        this.reqSpeicalSkillLevel = reqSpeicalSkillLevel;
        this.reqItemId = reqItemId;
        this.reqItemCount = reqItemCount;
        this.reqResId1 = reqResId1;
        this.reqResCount1 = reqResCount1;
        this.reqResId2 = reqResId2;
        this.reqResCount2 = reqResCount2;
        this.qorb = qorb;
    }

    public static int ColumnCount => 18;

    public static int KeyOf(ConfTalentGrid row) => row.sn;

    public static ConfTalentGrid Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
