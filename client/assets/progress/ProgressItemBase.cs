namespace Tessaroon.Client;

/// <summary>One step of a loading sequence, with a status and a progress from 0 to 1.</summary>
public abstract class ProgressItemBase
{
    public const float ProgressMaxValue = 1;

    private bool autoDispose;

    public float Progress { get; protected set; }
    public ProgressItemStatus Status { get; set; }
    public Action<ProgressItemBase>? OnProgressChange { get; set; }
    public Action<ProgressItemBase>? OnStatusChange { get; set; }

    protected bool IsRunning => Status == ProgressItemStatus.Run;

    /// <param name="autoDispose">It disposes itself when it has finished or is stopped.</param>
    public void Start(bool autoDispose = true)
    {
        this.autoDispose = autoDispose;
        setStatus(ProgressItemStatus.Run);
        start();
        if (IsRunning) RunTimer.Instance.OnUpdate += work;
    }

    public void Stop()
    {
        setStatus(ProgressItemStatus.Stop);
        stop();
    }

    public void Dispose()
    {
        if (Status is ProgressItemStatus.Init or ProgressItemStatus.Run) Stop();
        setStatus(ProgressItemStatus.Dispose);
        dispose();
    }

    protected abstract void start();

    /// <summary>In every frame while it runs.</summary>
    protected virtual void work() { }

    protected virtual void stop() { }

    /// <summary>May run more than once.</summary>
    protected virtual void dispose() { }

    protected virtual void setProgress(float value)
    {
        if (Report(value) && Progress >= ProgressMaxValue) setStatus(ProgressItemStatus.Finished);
    }

    /// <summary>Tells the listeners of a new progress, and answers whether it is one.</summary>
    protected bool Report(float value)
    {
        value = Math.Min(value, ProgressMaxValue);
        if (!IsRunning || value == Progress) return false;
        Progress = value;
        EventHelper.Do(OnProgressChange, this);
        return true;
    }

    protected void setStatus(ProgressItemStatus status)
    {
        if (Status >= status) return;
        Status = status;
        if (!IsRunning) RunTimer.Instance.OnUpdate -= work;
        EventHelper.Do(OnStatusChange, this);
        if (autoDispose && Status is ProgressItemStatus.Finished or ProgressItemStatus.Stop) Dispose();
    }
}
