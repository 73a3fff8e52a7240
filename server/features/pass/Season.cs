namespace Tessaroon.Server;

/// <summary>A player's own season of the pass. Before the first one its number is 0.</summary>
internal sealed class Season
{
    public const int Days = 28, Levels = 30, PointsOfALevel = 60;
    public const float GemsPerPoint = 0.5f;

    public int Number { get; set; }

    public long Start { get; set; }

    public long End { get; set; }

    public bool IsPaid { get; set; }

    /// <summary>All points of the season, not only those of the current level.</summary>
    public int Points { get; set; }

    /// <summary>Points of daily quests that were done and not claimed on their day.</summary>
    public int StoredPoints { get; set; }

    /// <summary>By the quest's id.</summary>
    public Dictionary<int, int> Progress { get; set; } = [];

    public HashSet<int> ClaimedQuests { get; set; } = [];

    /// <summary>By level, the tracks whose reward has been claimed.</summary>
    public Dictionary<int, PassTracks> ClaimedLevels { get; set; } = [];

    /// <summary>The decorations that the player had when the season began. Their levels give something else instead.</summary>
    public HashSet<int> Keepsakes { get; set; } = [];

    internal int Level => Points / PointsOfALevel;

    public bool IsRunningAt(long now) => now >= Start && now < End;

    public bool CanClaim(PassQuest quest) => Progress.GetValueOrDefault(quest.Id) >= quest.Target && !ClaimedQuests.Contains(quest.Id);

    public void AddPoints(int points) => Points = Math.Min(Points + points, Levels * PointsOfALevel);

    /// <summary>Marks all that a reached level still holds for this player as claimed, and lists it.</summary>
    public List<Reward> Claim(int level)
    {
        List<Reward> rewards = [];
        var claimed = ClaimedLevels.GetValueOrDefault(level);
        if (!claimed.HasFlag(PassTracks.Free)) rewards.Add(PassRewards.Free(level));

        if (IsPaid && !claimed.HasFlag(PassTracks.Paid)) rewards.Add(PassRewards.Paid(level, Keepsakes));

        ClaimedLevels[level] = IsPaid ? PassTracks.Free | PassTracks.Paid : PassTracks.Free;
        return rewards;
    }
}
