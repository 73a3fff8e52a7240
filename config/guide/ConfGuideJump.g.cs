// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideJump, and through its static members the table itself.</summary>
public sealed class ConfGuideJump : ConfTable<ConfGuideJump, int>, IKeyedRow<ConfGuideJump, int>
{
    public int sn;
    public int jumpType;
    public int moveType;
    public int[] jumpPos = [];
    public int jumpGridId;
    public int jumpBuilding;
    public int jumpChapter;
    public int turnToDungeonId;
    public string turnToUiType = "";
    public float sceneScale;

    public ConfGuideJump()
    {
    }

    public ConfGuideJump(
        int sn, int jumpType, int moveType, int[] jumpPos, int jumpGridId, int jumpBuilding, int jumpChapter, int turnToDungeonId,
        string turnToUiType, float sceneScale)
    {
        this.sn = sn;
        this.jumpType = jumpType;
        this.moveType = moveType;
        this.jumpPos = jumpPos;
        this.jumpGridId = jumpGridId;
        this.jumpBuilding = jumpBuilding;
        this.jumpChapter = jumpChapter;
        this.turnToDungeonId = turnToDungeonId;
        this.turnToUiType = turnToUiType;
        this.sceneScale = sceneScale;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfGuideJump row) => row.sn;

    public static ConfGuideJump Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadString(), rs.ReadFloat());
}
