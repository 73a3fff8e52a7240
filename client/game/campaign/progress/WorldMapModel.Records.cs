/*
 * Turns the chapter and level tables into linked records: maps hold chapter ids, chapters hold
 * level ids, and the three dictionaries resolve those ids. InitConfig runs on construction and
 * again on each table reload until Dispose unsubscribes. Records are replaced then, so code
 * elsewhere does better to keep an id than a record.
 */
namespace Tessaroon.Client;

// The maps, chapters and levels, as the tables have them.
public sealed partial class WorldMapModel
{
    public const int MapCount = 3;

    private readonly Dictionary<int, WorldMapData> m_WorldMapDataDict = [];
    private readonly Dictionary<int, ChapterInfo> m_ChapterInfoDict = [];
    private readonly Dictionary<int, LevelInfo> m_LevelInfoDict = [];

    public WorldMapModel()
    {
        InitConfig();
        ConfFact.Reloaded += InitConfig;
    }

    /// <summary>Builds the records anew. The progress stays, since it names levels by their ids.</summary>
    public void InitConfig()
    {
        m_WorldMapDataDict.Clear();
        m_ChapterInfoDict.Clear();
        m_LevelInfoDict.Clear();
        // Maps come before chapters and chapters before levels, because each setter looks up its
        // parent and silently skips the link when there is none.
        for (var map = 1; map <= MapCount; map++) AddWorldMapData(map);
        foreach (var row in ConfChapterList.array)
        {
            // The count is read before the chapter joins its map, so a map already holding two
            // chapters gives the next one Index 3. Without a map the sum is null and becomes 0.
            var chapter = new ChapterInfo { MapId = row.isFormal, Index = GetWorldMapData(row.isFormal)?.ChapterIds.Count + 1 ?? 0 };
            chapter.SetChapterInfo(row);
            SetChapterInfo(chapter);
        }

        foreach (var row in ConfLevelInfo.array)
        {
            var level = new LevelInfo { MapId = row.isFormal, ChapterId = row.chapter };
            level.SetLevelInfo(row);
            SetLevelInfo(level);
        }
    }

    public void AddWorldMapData(int mapId) => SetWorldMapData(GetWorldMapData(mapId) ?? new() { Id = mapId });

    public void SetWorldMapData(WorldMapData data) => m_WorldMapDataDict[data.Id] = data;

    public WorldMapData? GetWorldMapData(int mapId) => m_WorldMapDataDict.GetValueOrDefault(mapId);

    public void SetChapterInfo(ChapterInfo chapter)
    {
        m_ChapterInfoDict[chapter.Id] = chapter;
        GetWorldMapData(chapter.MapId)?.SetChapterInfo(chapter);
    }

    public ChapterInfo? GetChapterInfo(int chapterId) => m_ChapterInfoDict.GetValueOrDefault(chapterId);

    public void SetLevelInfo(LevelInfo level)
    {
        m_LevelInfoDict[level.Id] = level;
        GetChapterInfo(level.ChapterId)?.SetLevelInfo(level);
    }

    public LevelInfo? GetLevelInfo(int levelId) => m_LevelInfoDict.GetValueOrDefault(levelId);

    public List<ChapterInfo> ChaptersOf(int mapId) =>
        [.. (GetWorldMapData(mapId)?.ChapterIds ?? []).Select(GetChapterInfo).OfType<ChapterInfo>()];

    public void Dispose() => ConfFact.Reloaded -= InitConfig;
}
