namespace Tessaroon.Server;

/// <summary>What the tarot offers in one week. Hero, artifact and element change from week to week; the numbers stay.</summary>
internal static class TarotPools
{
    public const int DaysOfARound = 7;

    private const int Great = 1, GreatWeight = 5, GoodWeight = 15, PlainWeight = 25;

    private static readonly int[] Heroes = [HeroIds.Brunna, HeroIds.Tarko, HeroIds.Mirel, HeroIds.Vesna];

    private static readonly int[] Artifacts =
    [
        ArtifactIds.EmberHammer, ArtifactIds.ClockworkHeart, ArtifactIds.Acorn, ArtifactIds.TideHorn, ArtifactIds.SleeperMask,
        ArtifactIds.AlarmBell,
    ];

    /// <summary>The gems for the first key, and how many more for each further one.</summary>
    public static IReadOnlyList<int> KeyPrices { get; } = [5, 10, 15];

    public static List<DActivityTarotRewardPoolConf> Of(int round)
    {
        var oneOfFive = (round % 5) + 1;
        return
        [
            Pool(
                Great, GreatWeight, new(RewardTypes.Hero, Heroes[round % Heroes.Length]),
                new(RewardTypes.Artifact, Artifacts[round % Artifacts.Length]), Reward.Resource(ResourceIds.Gems, 100),
                Reward.Item(ItemIds.SleepyDart, 5)),
            Pool(
                2, GoodWeight, Reward.Resource(ResourceIds.Gems, 20), Reward.Item(ItemIds.Coffee, 2),
                Reward.Item(ItemIds.Rune(oneOfFive), 3), Reward.Item(ItemIds.Handbook(oneOfFive), 3),
                new(RewardTypes.Troop, TroopIds.Of(oneOfFive, 2))),
            Pool(
                3, PlainWeight, Reward.Item(ItemIds.ExpressTicket, 2), new(RewardTypes.Artifact, ArtifactIds.OldBoot),
                new(RewardTypes.Artifact, ArtifactIds.Umbrella), Reward.Resource(ResourceIds.Bread, 1000),
                Reward.Resource(ResourceIds.Iron, 1000)),
        ];
    }

    /// <summary>A player takes as many from a group as its number says.</summary>
    private static DActivityTarotRewardPoolConf Pool(int group, int weight, params Reward[] rewards)
    {
        var pool = new DActivityTarotRewardPoolConf { group = group, selectCount = group };
        pool.items.AddRange(rewards.Select((reward, index) => new DActivityTarotRewardPoolItemConf
        {
            sn = (group * 100) + index + 1,
            bonusType = reward.Type,
            bonusSn = reward.Id,
            bonusAmount = reward.Count,
            blink = group == Great ? 1 : 0,
            weight = weight,
        }));
        return pool;
    }
}
