namespace Tessaroon.Server;

/// <summary>Remembers the latest rewards and where they came from.</summary>
internal sealed class RewardRecordFeature : IFeature
{
    private const int MostRecords = 30;

    public void Register(Registry on)
    {
        on.Deed<Rewarded>((player, deed) =>
        {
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
            rewardType = HeadingOf(entry.Source), rewardTime = entry.Time, rewards = [.. entry.Rewards.Select(reward => reward.Describe())],
        };
    }

    /// <summary>The client has thirteen headings; what has none of its own is a present.</summary>
    private static int HeadingOf(RewardSource source) => source switch
    {
        RewardSource.Titan => 1,
        RewardSource.War => 2,
        RewardSource.Level or RewardSource.FirstWin or RewardSource.ChapterBox => 3,
        RewardSource.Mission => 4,
        RewardSource.SignIn => 5,
        RewardSource.Shop or RewardSource.Pass => 6,
        RewardSource.Workshop or RewardSource.Farewell => 8,
        RewardSource.Tarot => 9,
        RewardSource.Errand => 11,
        RewardSource.Raid => 12,
        _ => 7,
    };

    private sealed record Entry(RewardSource Source, long Time, List<Reward> Rewards);

    private sealed class Ledger
    {
        public List<Entry> Records { get; set; } = [];
    }
}
