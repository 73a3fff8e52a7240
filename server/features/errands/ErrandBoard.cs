namespace Tessaroon.Server;

/// <summary>A player's errands, and the level that says how many and how hard they are.</summary>
internal sealed class ErrandBoard
{
    private const int MostDraws = 20;

    public int Level { get; set; } = 1;

    public int Exp { get; set; }

    /// <summary>The <see cref="Calendar"/> day on which the list was last filled up.</summary>
    public int Day { get; set; }

    public long LastId { get; set; }

    public List<Errand> Errands { get; set; } = [];

    private static GameRows Rows => GameRows.Shipped;

    private ConfTaskRefresh Row => Rows.Get<ConfTaskRefresh>(Level)!;

    /// <summary>How many errands a day brings. The client shows no more at a time.</summary>
    private int DailyCount => Row.higherTask + Row.lowerTask;

    public Errand Find(long id) => Errands.Find(errand => errand.Id == id) ?? throw new Refusal(GrowthRefusals.ErrandGone);

    /// <summary>Puts a day's new errands in the place of the open ones. Those that were sent take no room from them.</summary>
    public void FillUp(Random dice) => Deal(Errands.Count(errand => !errand.IsOpen) + DailyCount, dice);

    /// <summary>Puts others in the place of the open errands only, and draws again if the player would see the same ones.</summary>
    public void Swap(Random dice)
    {
        var before = ShownOpenRows();
        var lastId = LastId;
        for (var draw = 0; draw < MostDraws && before.SetEquals(ShownOpenRows()); draw++)
        {
            LastId = lastId;
            Deal(Errands.Count, dice);
        }
    }

    public void Learn(int exp)
    {
        var top = Rows.Of<ConfTaskRefresh>().Max(row => row.sn);
        var gain = LevelGain.Of(Level, Exp + exp, top, level => Rows.Get<ConfTaskRefresh>(level)!.exp);
        Level = gain.Level;
        Exp = gain.Exp;
    }

    private static int Draw(int[] values, int[] weights, Random dice)
    {
        var tickets = values.Zip(weights, Enumerable.Repeat).SelectMany(each => each).ToList();
        return tickets[dice.Next(tickets.Count)];
    }

    private HashSet<int> ShownOpenRows() => [.. Errands.Take(DailyCount).Where(errand => errand.IsOpen).Select(errand => errand.RowSn)];

    private void Deal(int count, Random dice)
    {
        Errands.RemoveAll(errand => errand.IsOpen);

        // The kinds take turns, so that a list has something of everything.
        for (var turn = dice.Next(Rows.Of<ConfDispatchTask>().Count); Errands.Count < count; turn++)
        {
            var isHigher = Errands.Count >= count - Row.higherTask;
            var difficulty = isHigher ? Draw(Row.higherLevel, Row.higherWeight, dice) : Draw(Row.lowerLevel, Row.lowerWeight, dice);
            var kinds = Rows.Of<ConfDispatchTask>().Where(row => row.level == difficulty).ToList();
            var kind = kinds[turn % kinds.Count];
            Errands.Add(new() { Id = ++LastId, RowSn = kind.sn, Reward = Drops.Roll(kind.rewardDrop, dice)[0] });
        }
    }
}
