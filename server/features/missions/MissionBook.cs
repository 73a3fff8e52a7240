namespace Tessaroon.Server;

/// <summary>All that a player has counted and claimed. It is one slice, so that a counted deed reads and writes only one.</summary>
internal sealed class MissionBook
{
    /// <summary>By condition, since the city was founded.</summary>
    public Dictionary<int, int> Totals { get; set; } = [];

    public int Day { get; set; }

    /// <summary>By condition, on <see cref="Day"/>; it stops at the highest target of a daily mission.</summary>
    public Dictionary<int, int> Today { get; set; } = [];

    public HashSet<int> ClaimedToday { get; set; } = [];

    /// <summary>By group, for those whose missions come one after the other.</summary>
    public Dictionary<int, int> ClaimedInRow { get; set; } = [];

    /// <summary>The missions and their progress as the client has them.</summary>
    public Dictionary<int, int> Told { get; set; } = [];

    public int Chapter { get; set; } = 1;

    /// <summary>The best progress of each task of the chapter, so that a hero who leaves undoes nothing.</summary>
    public Dictionary<int, int> Reached { get; set; } = [];

    public HashSet<int> ClaimedTasks { get; set; } = [];

    /// <summary>The last chapter's reward is claimed.</summary>
    public bool IsStoryOver { get; set; }

    /// <summary>Turns to today first: a builder may finish after midnight, before the player is back to be told of the new day.</summary>
    public static MissionBook Of(Player player)
    {
        var book = player.Get<MissionBook>();
        if (book.Day < player.Today())
        {
            book.Day = player.Today();
            book.Today.Clear();
            book.ClaimedToday.Clear();
        }

        return book;
    }

    public void Count(int condition, int amount) =>
        Totals[condition] = int.CreateSaturating((long)Totals.GetValueOrDefault(condition) + amount);

    public void BeginChapter(int chapter)
    {
        Chapter = chapter;
        Reached.Clear();
        ClaimedTasks.Clear();
    }
}
