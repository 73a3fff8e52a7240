namespace Tessaroon.Server;

/// <summary>
/// A player's way through the levels. Whoever starts a fight asks <see cref="LevelToFight"/>, takes its <c>energy</c> and sends
/// <see cref="DescribeFight"/>; whoever settles it calls <see cref="WinLevel"/>.
/// </summary>
public static class Campaign
{
    private static GameRows Rows => GameRows.Shipped;

    public static bool HasWon(this Player player, int levelId) => player.Get<CampaignProgress>().Won.Contains(levelId);

    /// <summary>Whether an area of the city is free of sleepwalkers.</summary>
    public static bool HasArea(this Player player, int area) =>
        area <= (player.Get<CampaignProgress>().KeptAreas ?? player.Get<City>().Hall.openArea) || player.HasWon(LevelIds.AreaFight(area));

    /// <summary>Changes nothing, and does not look at the energy.</summary>
    /// <exception cref="Refusal">The level is unknown or locked, or it is a lookout or an area that is won already.</exception>
    public static ConfLevelInfo LevelToFight(this Player player, int levelId)
    {
        var level = Rows.Get<ConfLevelInfo>(levelId);
        Refusal.Unless(level is not null && level.unlock.All(player.HasWon), CampaignRefusals.Locked);
        if (AreaOf(level) is { } area)
        {
            Refusal.Unless(area.sn <= player.Get<City>().Hall.openArea, CampaignRefusals.Locked);
            Refusal.Unless(!player.HasArea(area.sn), CampaignRefusals.AlreadyWon);
        }
        else if (level.type == LevelTypes.Lookout)
        {
            Refusal.Unless(player.Get<City>().Watchtower is not null, CampaignRefusals.NoWatchtower);
            Refusal.Unless(!player.HasWon(levelId), CampaignRefusals.AlreadyWon);
        }

        return level;
    }

    /// <summary>The waves of a level, and the amounts that a win would bring this player now.</summary>
    public static DStageLevelBattle DescribeFight(this Player player, ConfLevelInfo level)
    {
        var drop = Rows.Get<ConfNewDropTemplate>(DropFor(level, isFirst: !player.HasWon(level.sn))) ?? new();
        return new()
        {
            levelId = level.sn,
            foodReward = drop.food,
            ironReward = drop.iron,
            recruitReward = drop.trainee,
            diamondReward = drop.Gem,
            expReward = drop.exp,
            oreAmount = CountOf(drop, RewardTypes.Resource),
            itemAmount = CountOf(drop, RewardTypes.Item) + drop.dropGroupId.Count(group => DropIds.PercentOf(group) == 100),
            heroAmount = CountOf(drop, RewardTypes.Hero),
            troopAmount = CountOf(drop, RewardTypes.Troop),
            roundInfo = LevelWaves.Of(Rows.Get<ConfLevelData>(level.battleData)!),
        };
    }

    /// <summary>
    /// Keeps the win, pays the first win's rewards or those of any other, frees an area or adds a lookout, and tells
    /// <see cref="LevelWon"/>. Returns what <see cref="Rewards.GrantLoot"/> lists. The client learns of the passed level from the fight's
    /// result.
    /// </summary>
    public static List<DBonus> WinLevel(this Player player, int levelId)
    {
        var level = Rows.Get<ConfLevelInfo>(levelId) ?? throw new Refusal(CampaignRefusals.Locked);
        var isFirst = player.MarkWon(level);
        var source = isFirst ? RewardSource.FirstWin : RewardSource.Level;
        var rewards = DropFor(level, isFirst) is > 0 and var drop
            ? player.GrantLoot(Drops.Roll(drop, player.Dice), source)
            : [];
        player.Did(new LevelWon(levelId, isFirst));
        return rewards;
    }

    /// <summary>The win without its rewards and its deed. False if the level was won before.</summary>
    internal static bool MarkWon(this Player player, ConfLevelInfo level)
    {
        if (!player.Get<CampaignProgress>().Won.Add(level.sn)) return false;

        if (AreaOf(level) is not null) player.ReportAreas();
        else if (level.type == LevelTypes.Lookout) AddLookout(player);

        return true;
    }

    /// <summary>Gives every area that the City Hall has opened by now, without a fight.</summary>
    internal static void KeepOpenAreas(this Player player) => player.Get<CampaignProgress>().KeptAreas = player.Get<City>().Hall.openArea;

    internal static void ReportProgress(this Player player)
    {
        var progress = player.Get<CampaignProgress>();
        player.Push(new SCStageLevelInfoInit
        {
            stageLevels = [.. progress.Won.Select(level => new DStageLevel { levelId = level })], chapterBoxRewards = [.. progress.Boxes],
        });
    }

    private static int DropFor(ConfLevelInfo level, bool isFirst) => isFirst ? level.firstDropID : level.dropID;

    private static int CountOf(ConfNewDropTemplate drop, int type) =>
        drop.rewardCount.Where((_, index) => drop.rewardType[index] == type).Sum();

    private static ConfBuildingZombies? AreaOf(ConfLevelInfo level) =>
        Rows.Of<ConfBuildingZombies>().FirstOrDefault(area => area.levelId == level.sn);

    private static void AddLookout(Player player)
    {
        var city = player.Get<City>();
        city.SetLookouts(city.Lookouts + 1, player.Now);
        if (city.Watchtower is { } tower) player.Report(tower);
    }
}
