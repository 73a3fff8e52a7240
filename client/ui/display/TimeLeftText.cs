namespace Tessaroon.Client;

/// <summary>Writes a countdown into the text on its object, and only when what it shows changes.</summary>
public sealed class TimeLeftText : Component
{
    private long shown = -1;

    /// <param name="frame">Puts words around the time.</param>
    public void Show(long seconds, Func<string, string>? frame = null)
    {
        seconds = Math.Max(seconds, 0);
        var step = seconds switch
        {
            >= TimeSpan.SecondsPerDay => TimeSpan.SecondsPerHour,
            >= TimeSpan.SecondsPerHour => TimeSpan.SecondsPerMinute,
            _ => 1,
        };
        if (seconds - seconds % step == shown) return;
        shown = seconds - seconds % step;
        var time = TimeHelper.ToTimeText9(seconds).TrimEnd();
        Get<Text>()!.Value = frame?.Invoke(time) ?? time;
    }

    /// <summary>Words in place of the time.</summary>
    public void Say(string words)
    {
        shown = -1;
        Get<Text>()!.Value = words;
    }

    // The language may have changed since.
    protected override void OnEnable() => shown = -1;
}
