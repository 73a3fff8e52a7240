using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Server;

/// <summary>One errand of a player's list. It needs no timer: it is done when its time has passed, whoever is watching.</summary>
internal sealed class Errand
{
    public long Id { get; set; }

    public int RowSn { get; set; }

    /// <summary>Drawn when the errand is listed, so that the player sees what he will get.</summary>
    public Reward Reward { get; set; }

    public List<long> Heroes { get; set; } = [];

    /// <summary>0 until the heroes leave.</summary>
    public long End { get; set; }

    /// <summary>What their power earned when they left.</summary>
    public int Exp { get; set; }

    internal bool IsOpen => End == 0;

    internal ConfDispatchTask Row => GameRows.Shipped.Get<ConfDispatchTask>(RowSn) ?? new() { sn = RowSn };

    public DErrand Describe()
    {
        var record = new DErrand { id = Id, sn = RowSn, reward = Reward.Describe(), endTime = End, heroes = [.. Heroes] };
        foreach (var condition in Condition.AllOf(Row))
        {
            record.conditionTypes.Add((int)condition.Type);
            record.conditionValues.Add(condition.value);
        }

        return record;
    }
}
