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

    /// <summary>The <see cref="Calendar"/> day of the daily quests.</summary>
    public int Day { get; set; }

    /// <summary>By the quest's id.</summary>
    public Dictionary<int, int> Progress { get; set; } = [];

    public HashSet<int> ClaimedQuests { get; set; } = [];

    /// <summary>By level, the tracks whose reward has been claimed.</summary>
    public Dictionary<int, PassTracks> ClaimedLevels { get; set; } = [];

    /// <summary>The decorations that the player had when the season began. Their levels give something else instead.</summary>
    public HashSet<int> Keepsakes { get; set; } = [];

    internal int Level => Points / PointsOfALevel;

    /// <summary>The last level is reached, so points bring nothing more and no quest has any to claim.</summary>
    internal bool IsFull => Level >= Levels;

    public bool IsRunningAt(long now) => now >= Start && now < End;

    public bool CanClaim(PassQuest quest) =>
        !IsFull && Progress.GetValueOrDefault(quest.Id) >= quest.Target && !ClaimedQuests.Contains(quest.Id);

    /// <summary>Renews the daily quests if they are of an earlier day, and puts by the points of those that were done.</summary>
    public void TurnTo(int today)
    {
        if (Day == today) return;

        Day = today;
        foreach (var quest in PassQuest.All.Where(quest => quest.IsDaily))
        {
            StoredPoints += CanClaim(quest) ? quest.Points : 0;
            Progress.Remove(quest.Id);
            ClaimedQuests.Remove(quest.Id);
        }
    }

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
