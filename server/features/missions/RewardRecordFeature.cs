namespace Tessaroon.Server;

/// <summary>Remembers the latest rewards and where they came from.</summary>
internal sealed class RewardRecordFeature : IFeature
{
    private const int MostRecords = 30;

    public void Register(Registry on)
    {
        on.Deed<Rewarded>((player, deed) =>
        {
            // Each minus at a workshop brings one, and thirty would push out all that was earned.
            if (deed.Source == RewardSource.Refund) return;

            var records = player.Get<Ledger>().Records;
            records.Add(new(deed.Source, player.Now, [.. deed.Rewards]));
            records.KeepLatest(MostRecords);
        });
        on.Request<CSRewardRecord>((player, _) =>
        {
            player.Push(new SCRewardRecord { DRewardRecord = [.. Enumerable.Reverse(player.Get<Ledger>().Records).Select(Describe)] });
        });
    }

    private static DRewardRecord Describe(Entry entry)
    {
        return new DRewardRecord
        {
            rewardType = (int)HeadingOf(entry.Source),
            rewardTime = entry.Time,
            rewards = [.. entry.Rewards.SelectMany(OneByOne).Select(reward => reward.Describe())],
        };
    }

    /// <summary>The list shows no count on heroes, troops and artifacts, so each of them has a cell.</summary>
    private static IEnumerable<Reward> OneByOne(Reward reward) =>
        reward.Type is RewardTypes.Hero or RewardTypes.Troop or RewardTypes.Artifact
            ? Enumerable.Repeat(reward with { Count = 1 }, reward.Count)
            : [reward];

    /// <summary>What has no heading of its own is a present.</summary>
    private static RewardHeading HeadingOf(RewardSource source) => source switch
    {
        RewardSource.Titan => RewardHeading.Titan,
        RewardSource.War => RewardHeading.War,
        RewardSource.Level or RewardSource.FirstWin or RewardSource.ChapterBox => RewardHeading.Campaign,
        RewardSource.Mission => RewardHeading.Mission,
        RewardSource.SignIn => RewardHeading.SignIn,
        RewardSource.Shop or RewardSource.Pass => RewardHeading.Shop,
        RewardSource.Workshop or RewardSource.Farewell or RewardSource.TalentReset => RewardHeading.City,
        RewardSource.Tarot => RewardHeading.Tarot,
        RewardSource.Errand => RewardHeading.Errand,
        RewardSource.Raid => RewardHeading.Raid,
        _ => RewardHeading.Present,
    };

    private sealed record Entry(RewardSource Source, long Time, List<Reward> Rewards);

    private sealed class Ledger
    {
        public List<Entry> Records { get; set; } = [];
    }
}
