namespace Tessaroon.Screen;

/// <summary>Keeps frames to a rate. It counts from when each was due, so sleeping too long once does not slow the whole.</summary>
public sealed class FrameLimiter
{
    private double lastDue;

    /// <summary>Seconds until the next frame; 0 means that it starts now and is counted.</summary>
    /// <param name="rate">Frames a second, 0 or less for no limit. It may change from call to call.</param>
    public double Remaining(double now, int rate)
    {
        var period = rate > 0 ? 1.0 / rate : 0;
        var due = lastDue + period;
        if (now < due) return due - now;

        // After a stall the lost frames stay lost: a burst to catch up would only be a second stutter.
        lastDue = Math.Max(due, now - period / 2);
        return 0;
    }
}
