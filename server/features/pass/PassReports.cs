namespace Tessaroon.Server;

/// <summary>A season as the client is told of it.</summary>
internal static class PassReports
{
    /// <summary>The whole season, with its quests and levels.</summary>
    public static SCActivityBattlepassInit Introduce(Season season)
    {
        var plan = new DActivityBattlepassConf
        {
            battlepassSn = 1,
            tempConf = new() { name = ShopKeys.SeasonName, subname = "", icon = "" },
            questConfs = [.. PassQuest.All.Select(Describe)],
            levelConfs = [.. Enumerable.Range(1, Season.Levels).Select(level => Describe(season, level))],
        };
        return new()
        {
            sn = season.Number,
            startTime = season.Start,
            endTime = season.End,
            giftSn = ShopIds.SeasonPass,
            battlepass = StateOf(season),
            battlepassConf = plan,
        };
    }

    /// <summary>All that changes within a season.</summary>
    public static SCActivityBattlepassUpdate Update(Season season) => new() { battlepass = StateOf(season) };

    private static DActivityBattlepass StateOf(Season season) => new()
    {
        payFlag = season.IsPaid ? 1 : 0,
        level = season.Level,
        exp = season.Points % Season.PointsOfALevel,
        storeExp = season.IsFull ? 0 : season.StoredPoints,
        rewardInfo =
            [.. season.ClaimedLevels.Select(each => new DActivityBattlepassRewardInfo { level = each.Key, flag = (int)each.Value })],
        questInfo = [.. PassQuest.All.Select(quest => Describe(season, quest))],
    };

    private static DActivityBattlepassQuestInfo Describe(Season season, PassQuest quest) => new()
    {
        questSn = quest.Id,
        process = season.Progress.GetValueOrDefault(quest.Id),
        flag = season.IsFull || season.ClaimedQuests.Contains(quest.Id) ? 1 : 0,
    };

    private static DActivityBattlepassQuestConf Describe(PassQuest quest) => new()
    {
        sn = quest.Id,
        icon = quest.Icon,
        name = quest.NameKey,
        description = quest.DescriptionKey,
        type = (int)(quest.IsDaily ? PassQuestType.Daily : PassQuestType.Main),
        objectiveType = quest.Condition,
        objectiveParam1 = "",
        objectiveParam2 = "",
        objectiveValue = quest.Target,
        rewardExpCount = quest.Points,
    };

    private static DActivityBattlepassLevelConf Describe(Season season, int level)
    {
        const int every = PassRewards.MilestoneEvery;
        var free = PassRewards.Free(level);
        var paid = PassRewards.Paid(level, season.Keepsakes);
        var shines = level % every == 0 ? 1 : 0;
        return new()
        {
            level = level,
            reqExp = Season.PointsOfALevel,
            reqGemsPerExp = Season.GemsPerPoint,
            reviewLevel = (level + every - 1) / every * every,
            freePassRewardType = free.Type,
            freePassRewardId = free.Id,
            freePassRewardCount = free.Count,
            freePassUIFlag = shines,
            battlePassRewardType = paid.Type,
            battlePassRewardId = paid.Id,
            battlePassRewardCount = paid.Count,
            battlePassUIFlag = shines,
        };
    }
}
