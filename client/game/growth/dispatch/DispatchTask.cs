using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Client;

/// <summary>One errand: what it asks for, what it brings, and who is out on it until when.</summary>
public sealed class DispatchTask(ConfDispatchTask config)
{
    /// <summary>How far it had come when its end was set. It does not move on with the clock; <see cref="CanFetch"/> does.</summary>
    public enum State
    {
        None = 0,
        CanDispatch = 1,
        Doing = 2,
        CanGetReward = 3,
    }

    public ConfDispatchTask conf => config;
    public int Sn => conf.sn;
    public int Level => conf.level;
    public string Title => conf.name;
    public int Duration => conf.time;
    public int HeroPosCount => conf.heronum;
    public string DurationString => TimeHelper.ToTimeText4(Duration);

    public long TaskGUID { get; init; }
    public TaskReward Reward { get; set; }
    public List<long> Heroes { get; init; } = [];
    public List<Condition> conditions { get; } = [];
    public State TaskState { get; set; }

    /// <summary>In Unix seconds; 0 until the heroes leave.</summary>
    public long EndTime
    {
        get;
        set
        {
            field = value;
            var away = IsEnd ? State.CanGetReward : State.Doing;
            TaskState = value == 0 ? State.CanDispatch : away;
        }
    }

    public long LastTime => Math.Max(EndTime - PlayerInfoModel.Instance.CurrentTimestamp, 0);
    public bool IsEnd => LastTime == 0;
    public string LastTimeString => IsEnd ? GameText.Of("completed_txt") : TimeHelper.ToTimeText4(int.CreateSaturating(LastTime));

    /// <summary>Null, and logged, for an errand without a row.</summary>
    public static DispatchTask? From(DErrand record)
    {
        if (ConfDispatchTask.Get(record.sn) is not { } row)
        {
            Log.Error($"Errand {record.id} has no row {record.sn}");
            return null;
        }

        var task = new DispatchTask(row)
        {
            TaskGUID = record.id,
            Heroes = [.. record.heroes],
            Reward = record.reward is { } reward ? new(reward.type, reward.amountType, int.CreateSaturating(reward.amount)) : default,

            // Rounded up, or the button to collect would come before the server lets it.
            EndTime = (record.endTime + 999) / 1000,
        };
        task.InitCondition(record.conditionTypes, record.conditionValues);
        return task;
    }

    public bool CanDispatch() => TaskState == State.CanDispatch;

    public bool CanFetch() => IsEnd && !CanDispatch();

    public void InitCondition(IEnumerable<int> taskType, IEnumerable<int> value)
    {
        foreach (var (type, wanted) in taskType.Zip(value))
        {
            if (Condition.Get(type, wanted) is { } condition) conditions.Add(condition);
            else Log.Error($"Errand {Sn} has a condition of the unknown type {type}");
        }
    }

    /// <param name="type">1 a resource, 2 an item, 3 experience in errands.</param>
    public readonly record struct TaskReward(int type, int itemId, int Count)
    {
        public const int Resource = 1, Item = 2, Experience = 3;
    }
}
