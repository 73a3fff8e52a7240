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
            records.RemoveRange(0, Math.Max(0, records.Count - MostRecords));
        });
        on.Request<CSRewardRecord>((player, _) =>
        {
            var answer = new SCRewardRecord();
            answer.DRewardRecord.AddRange(Enumerable.Reverse(player.Get<Ledger>().Records).Select(Describe));
            player.Push(answer);
        });
    }

    private static DRewardRecord Describe(Entry entry)
    {
        var record = new DRewardRecord { rewardType = HeadingOf(entry.Source), rewardTime = entry.Time };
        record.rewards.AddRange(entry.Rewards.Select(reward => reward.Describe()));
        return record;
    }

    /// <summary>The client has thirteen headings; what has none of its own is a present.</summary>
    private static int HeadingOf(RewardSource source) => source switch
    {
        RewardSource.Titan => 1,
        RewardSource.War => 2,
        RewardSource.Level or RewardSource.ChapterBox => 3,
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
