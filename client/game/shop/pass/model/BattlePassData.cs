namespace Tessaroon.Client;

/// <summary>The player's season as the server has described it.</summary>
public sealed class BattlePassData
{
    /// <summary>The pack that opens the paid track.</summary>
    public int giftSn;

    public int Sn, Id, PayFlag, Level, Exp, StoreExp;

    /// <summary>Server time in milliseconds.</summary>
    public long StartTime, EndTime;

    public BattlepassTemplate BattlepassTemplate = new();

    private readonly Dictionary<int, BattlepassQuestInfo> m_BattlepassQuestInfoDict = [];
    private readonly Dictionary<int, BattlepassLevelInfo> m_BattlepassLevelInfoDict = [];

    /// <summary>Ascending.</summary>
    public List<int> ReviewLevels { get; private set; } = [];

    public BattlepassLevelInfo? LastBattlepassLevelInfo { get; private set; }

    public bool IsPaid => PayFlag == 1;

    public bool HasBegun => Now >= StartTime;

    public bool HasEnded => Now >= EndTime;

    public long SecondsLeft => EndTime / 1000 - PlayerInfoModel.Instance.CurrentTimestamp;

    public BattlepassLevelInfo NextLevel => GetBattlepassLevelInfo(Level + 1);

    public int MissingExp => Math.Max(0, NextLevel.ReqExp - Exp);

    public int NextLevelPrice => ShopPrices.PassLevel(MissingExp, NextLevel.ReqGemsPerExp);

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    private static int PlayerLevel => PlayerModel.Instance.Level;

    public List<BattlepassQuestInfo> GetBattlepassQuestInfos(int type) =>
        [.. m_BattlepassQuestInfoDict.Values.Where(quest => quest.IsConfigured && quest.Type == type).OrderBy(quest => quest.Sn)];

    public List<BattlepassLevelInfo> GetBattlepassLevelInfos() =>
        [.. m_BattlepassLevelInfoDict.Values.Where(level => level.Level > 0).OrderBy(level => level.Level)];

    /// <summary>An empty record for a level that does not exist.</summary>
    public BattlepassLevelInfo GetBattlepassLevelInfo(int level) => m_BattlepassLevelInfoDict.GetValueOrDefault(level) ?? new();

    /// <summary>The index of the first review level at or above this level, or 0 if there is none.</summary>
    public int GetReviewLevelsIndex(int level)
    {
        for (var index = 0; index < ReviewLevels.Count; index++)
            if (ReviewLevels[index] >= level) return index;
        return 0;
    }

    public int GetQuestRedPoint() => HasBegun && !HasEnded && PlayerLevel >= BattlePassModel.Instance.BATTLEPASS_FEATURE_OPEN_LEVEL
        ? m_BattlepassQuestInfoDict.Values.Count(quest => quest.CanClaim)
        : 0;

    /// <summary>Rewards can be claimed after the end too.</summary>
    public int GetLevelRewardRedPoint() => HasBegun && PlayerLevel >= BattlePassModel.Instance.BATTLEPASS_ICON_APPEAR_LEVEL
        ? m_BattlepassLevelInfoDict.Values.Count(level => level.Level > 0 && level.Level <= Level && level.HasReward(IsPaid))
        : 0;

    public void UpdateRedPoint()
    {
        var quests = GetQuestRedPoint();
        var rewards = GetLevelRewardRedPoint();
        RedDotManager.Instance.SetPoint(RedDotType.BattlePass_Challengs, quests);
        RedDotManager.Instance.SetPoint(RedDotType.BattlePass_Rewards, rewards);
        RedDotManager.Instance.SetPoint(RedDotType.BattlePass, quests + rewards);
    }

    public void SCActivityBattlepassInit(SCActivityBattlepassInit message)
    {
        Reset();
        Sn = message.sn;
        StartTime = message.startTime;
        EndTime = message.endTime;
        giftSn = message.giftSn;
        SetBattlePassInfo(message.battlepass);
        if (message.battlepassConf is { } conf)
        {
            Id = conf.battlepassSn;
            BattlepassTemplate.SetBattlepassTemplate(conf.tempConf);
            conf.questConfs.ForEach(SetBattlepassQuestInfo);
            conf.levelConfs.ForEach(SetBattlepassLevelInfo);
            ReviewLevels = [.. conf.levelConfs.Select(level => level.reviewLevel).Distinct().Order()];
        }

        UpdateRedPoint();
    }

    public void SCActivityBattlepassUpdate(SCActivityBattlepassUpdate message)
    {
        SetBattlePassInfo(message.battlepass);
        message.add.ForEach(SetBattlepassQuestInfo);
        message.mod.ForEach(SetBattlepassQuestInfo);
        message.del.ForEach(sn => m_BattlepassQuestInfoDict.Remove(sn));
        message.questConfs.ForEach(SetBattlepassQuestInfo);
        UpdateRedPoint();
    }

    public void SCActivityBattlepassQuestUpdate(SCActivityBattlepassQuestUpdate message)
    {
        RecordOf(m_BattlepassQuestInfoDict, message.questSn).SetBattlepassQuestInfo(message);
        UpdateRedPoint();
    }

    public void Reset()
    {
        Sn = Id = PayFlag = Level = Exp = StoreExp = 0;
        StartTime = EndTime = 0;
        BattlepassTemplate = new();
        m_BattlepassQuestInfoDict.Clear();
        m_BattlepassLevelInfoDict.Clear();
        ReviewLevels = [];
    }

    public void SetBattlePassInfo(DActivityBattlepass? state)
    {
        if (state is null) return;
        if (state.payFlagSpecified) PayFlag = state.payFlag;
        if (state.levelSpecified) Level = state.level;
        if (state.expSpecified) Exp = state.exp;
        if (state.storeExpSpecified) StoreExp = state.storeExp;
        state.rewardInfo.ForEach(SetBattlepassLevelInfo);
        state.questInfo.ForEach(SetBattlepassQuestInfo);
    }

    public void SetBattlepassQuestInfo(DActivityBattlepassQuestConf conf) =>
        RecordOf(m_BattlepassQuestInfoDict, conf.sn).SetBattlepassQuestInfo(conf);

    public void SetBattlepassQuestInfo(DActivityBattlepassQuestInfo state) =>
        RecordOf(m_BattlepassQuestInfoDict, state.questSn).SetBattlepassQuestInfo(state);

    public void SetBattlepassLevelInfo(DActivityBattlepassLevelConf conf)
    {
        LastBattlepassLevelInfo = RecordOf(m_BattlepassLevelInfoDict, conf.level);
        LastBattlepassLevelInfo.SetBattlepassLevelInfo(conf);
    }

    public void SetBattlepassLevelInfo(DActivityBattlepassRewardInfo state) =>
        RecordOf(m_BattlepassLevelInfoDict, state.level).SetBattlepassLevelInfo(state);

    private static T RecordOf<T>(Dictionary<int, T> records, int key) where T : new() =>
        records.TryGetValue(key, out var known) ? known : records[key] = new();
}
