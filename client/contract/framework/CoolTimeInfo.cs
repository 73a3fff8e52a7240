namespace Tessaroon.Client;

/// <summary>One cool-down of <see cref="CoolTimeManager"/>.</summary>
public sealed class CoolTimeInfo
{
    public int ID { get; set; }
    public string TimeType { get; set; } = "";

    /// <summary>Gets the seconds that are left, on every fixed step.</summary>
    public Action<float>? OnTime { get; set; }

    public Action? OnComplete { get; set; }
    public float CoolTime { get; set; }
    public bool IgnoreTimeScale { get; set; }
    public bool IsLoop { get; set; }

    /// <summary>The number of the running period, from 1.</summary>
    public int LoopTimes { get; set; }

    public float StartTimeMark { get; set; }

    /// <summary>When this owner ends, the cool-down ends too, and its callback is not called.</summary>
    public IOwner? Owner { get; set; }

    internal bool IsListed { get; set; }
    internal float Clock => IgnoreTimeScale ? RunTimer.UnscaledTime : RunTimer.NowTime;
    internal float Remaining => CoolTime * LoopTimes - (Clock - StartTimeMark);

    public void SetID(int id) => ID = id;

    public void SetLoopTimes(int loopTimes) => LoopTimes = loopTimes;

    public void SetStartTimeMark(float startTimeMark) => StartTimeMark = startTimeMark;
}
