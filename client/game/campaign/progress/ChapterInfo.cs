using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A chapter of the campaign. It keeps no progress: its states are asked of <see cref="WorldMapModel"/> each time.</summary>
public sealed class ChapterInfo
{
    private const DateTimeStyles AsUtc = DateTimeStyles.AssumeUniversal;

    public int MapId;
    public int Id;

    /// <summary>Its place on its map, from 1; 0 for a chapter of no map.</summary>
    public int Index;

    private readonly List<int> m_NomalLevelIds = [];
    private readonly Dictionary<int, int> m_NomalLevelInfoDict = [];
    private readonly Dictionary<int, int> m_HardLevelInfoDict = [];

    public ConfChapterList ConfChapterList { get; private set; } = new();
    public List<int> HardLevelIds { get; } = [];

    public string Name => GameText.Of(ConfChapterList.chapterName);
    public string NumName => GameText.Of(ConfChapterList.chapterNumber);
    public int CurCoin => CoinsWon(GetNomalLevelInfoList().Concat(GetHardLevelInfoList()));
    public int MaxCoin => ConfChapterList.coinNum;
    public float MapScale => ConfChapterList.mapScale;

    /// <summary>The offset of the map that brings the chapter to the middle.</summary>
    public Vector2 Pos => new(-ConfChapterList.mapPosX, -ConfChapterList.mapPosY);

    /// <summary>The offset of the map when it is zoomed into the chapter.</summary>
    public Vector2 ScalePos => MapScale * new Vector2(-ConfChapterList.iconPosX, -ConfChapterList.iconPosY);

    public ChapterState ChapterState
    {
        get
        {
            if (OpenTime > 0) return ChapterState.NotOpen;
            if (IsPassLevel(m_NomalLevelIds.LastOrDefault())) return ChapterState.Pass;
            return ConfChapterList.unlock == 0 || IsPassLevel(ConfChapterList.unlock) ? ChapterState.Unlock : ChapterState.Lock;
        }
    }

    public ChapterBoxState ChapterBoxState
    {
        get
        {
            if (IsReceiveChapterBox(Id)) return ChapterBoxState.Receive;
            var key = ConfChapterList.chapterBoxUnlock;
            return key != 0 && IsPassLevel(key) ? ChapterBoxState.Unlock : ChapterBoxState.Lock;
        }
    }

    /// <summary>Seconds until the chapter opens; 0 or less once it has. A date that cannot be read holds nobody back.</summary>
    public int OpenTime
    {
        get
        {
            if (string.IsNullOrEmpty(ConfChapterList.chapterOpen) || IsOpenedForTesting) return 0;
            return DateTimeOffset.TryParse(ConfChapterList.chapterOpen, CultureInfo.InvariantCulture, AsUtc, out var opening)
                ? int.CreateSaturating(Math.Round(opening.ToUnixTimeMilliseconds() / 1000.0) - PlayerInfoModel.Instance.CurrentTimestamp)
                : 0;
        }
    }

    /// <summary>The last level that waits to be won, else the last of all.</summary>
    public LevelInfo? CurLevelInfo =>
        GetNomalLevelInfoList().FindLast(level => level.LevelState == LevelState.Unlock) ?? GetLastLevelInfo();

    // The key is made anew each time, since the record outlives a change of the account.
    private static bool IsOpenedForTesting =>
        GameConfigManager.Instance.TestPattern && Settings.GetInt($"WorldMapUnlock{PlayerModel.Instance.ID}") != 0;

    public void SetChapterInfo(ConfChapterList row)
    {
        ConfChapterList = row;
        Id = row.sn;
    }

    public void SetLevelInfo(LevelInfo level)
    {
        var isHard = level.LevelMode == LevelMode.Hard;
        var (ids, byStage) = isHard ? (HardLevelIds, m_HardLevelInfoDict) : (m_NomalLevelIds, m_NomalLevelInfoDict);
        if (!ids.Contains(level.Id)) ids.Add(level.Id);
        byStage[level.Index] = level.Id;
    }

    public bool IsPassLevel(int levelId) => WorldMapModel.Instance.IsPassLevel(levelId);

    public bool IsReceiveChapterBox(int chapterId) => WorldMapModel.Instance.IsReceiveChapterBox(chapterId);

    public LevelInfo? GetLevelInfo(int levelId) => WorldMapModel.Instance.GetLevelInfo(levelId);

    public List<LevelInfo> GetNomalLevelInfoList() => LevelsOf(m_NomalLevelIds);

    public List<LevelInfo> GetHardLevelInfoList() => LevelsOf(HardLevelIds);

    /// <summary>The coins of one stage, over both modes: those won, and all.</summary>
    public void GetLevelCoinNum(int index, out int curNum, out int maxNum)
    {
        GetLavelInfos(index, out var normal, out var hard);
        var levels = LevelsOf([normal, hard]);
        curNum = CoinsWon(levels);
        maxNum = levels.Sum(level => level.Coin);
    }

    public void GetLavelInfos(int index, out int nomalLevelId, out int hardLevelId)
    {
        nomalLevelId = m_NomalLevelInfoDict.GetValueOrDefault(index);
        hardLevelId = m_HardLevelInfoDict.GetValueOrDefault(index);
    }

    public LevelInfo? GetFristLevelInfo() => GetLevelInfo(m_NomalLevelIds.FirstOrDefault());

    public LevelInfo? GetLastLevelInfo() => GetLevelInfo(m_NomalLevelIds.LastOrDefault());

    [Uncalled]
    public bool IsLastLevel(int index) => GetLastLevelInfo()?.Index == index;

    private static int CoinsWon(IEnumerable<LevelInfo> levels) =>
        levels.Where(level => level.LevelState == LevelState.Pass).Sum(level => level.Coin);

    private List<LevelInfo> LevelsOf(List<int> ids) => [.. ids.Select(GetLevelInfo).OfType<LevelInfo>()];
}
