// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TriggerGuide, and through its static members the table itself.</summary>
public sealed class ConfTriggerGuide : ConfTable<ConfTriggerGuide, int>, IKeyedRow<ConfTriggerGuide, int>
{
    public int sn;
    public int Type;
    public int levelId;
    public int chapterId;
    public int cityLevel;
    public int wave;
    public int aliveHeroNum;
    public int guideId;

    public ConfTriggerGuide()
    {
    }

    public ConfTriggerGuide(
        int sn, int Type, int levelId, int chapterId, int cityLevel, int wave, int aliveHeroNum, int guideId)
    {
        this.sn = sn;
        this.Type = Type;
        this.levelId = levelId;
        this.chapterId = chapterId;
        this.cityLevel = cityLevel;
        this.wave = wave;
        this.aliveHeroNum = aliveHeroNum;
        this.guideId = guideId;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfTriggerGuide row) => row.sn;

    public static ConfTriggerGuide Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
