namespace Tessaroon.Client;

/// <summary>A countdown in whole milliseconds that reports at a fixed interval and at the end of each cycle.</summary>
public sealed class TimerClock(string id, int delay)
{
    private int roundTotalTime;
    private int roundPassedTime;
    private int currentDelay;
    private int passedTime;

    // A frame lasts 16.67 ms: without the part that is left over, every clock would run four percent slow.
    private float uncounted;

    /// <summary>Gets the part of the cycle that is left.</summary>
    public event Action<float>? OnUpdate;

    /// <summary>Raised once: afterwards the clock forgets the listeners of both events.</summary>
    public event Action? OnComplete;

    public string ID => id;
    public bool IsRunning { get; private set; }

    /// <summary>The cycles to run; 0 or less for no end.</summary>
    public int TotalCount { get; private set; }

    public int CompleteCount { get; private set; }
    public int LeftTime => roundTotalTime - roundPassedTime;
    public float Progress => roundTotalTime > 0 ? (float)LeftTime / roundTotalTime : 0;
    [Uncalled] public string LeftTimeString => TimeUtil.formatTime(Math.Max(LeftTime, 0), reserveSecond: true, reserveMS: false);

    internal IOwner? Owner { get; set; }

    /// <param name="startSeconds">What is left of the first cycle.</param>
    /// <param name="totalSeconds">A whole cycle; 0 or less makes it as long as the first.</param>
    public void Start(float startSeconds, float totalSeconds = -1, int repeatCount = 1)
    {
        if (IsRunning) Stop();
        TotalCount = repeatCount;
        CompleteCount = 0;
        var cycle = totalSeconds > 0 ? totalSeconds : startSeconds;
        roundTotalTime = (int)(cycle * 1000);
        roundPassedTime = (int)((cycle - startSeconds) * 1000);
        currentDelay = Math.Min(delay, roundTotalTime);
        IsRunning = roundTotalTime >= 1;
        if (!IsRunning) FixUpdate();
    }

    public void Stop(bool isComFun = false)
    {
        IsRunning = false;
        roundPassedTime = 0;
        passedTime = 0;
        CompleteCount = 0;
        if (isComFun) Complete();
    }

    [Uncalled]
    public void Pause() => IsRunning = false;

    [Uncalled]
    public void Resume() => IsRunning = true;

    public void Update()
    {
        if (!IsRunning) return;
        uncounted += Time.Delta * 1000;
        var elapsed = (int)uncounted;
        uncounted -= elapsed;
        roundPassedTime += elapsed;
        passedTime += elapsed;
        if (passedTime < currentDelay) return;

        passedTime -= currentDelay;
        currentDelay = Math.Max(Math.Min(currentDelay, LeftTime), 0);
        if (LeftTime <= 0)
        {
            if (++CompleteCount == TotalCount) Stop();
            else roundPassedTime -= roundTotalTime;
            Complete();
        }
        FixUpdate();
    }

    public void FixUpdate() => EventHelper.Do(OnUpdate, Progress);

    private void Complete()
    {
        if (OnComplete is not { } listeners) return;

        // Before the call, because a listener may start the clock again and listen to it anew.
        OnComplete = null;
        OnUpdate = null;
        EventHelper.Do(listeners);
    }
}
