using System.Globalization;

namespace Tessaroon.Client;

/// <summary>The named countdown clocks. An id of <see cref="ClockType"/> and its decimal text name the same clock.</summary>
public static class TimerManager
{
    private static State Now => Singleton<State>.Instance;

    /// <summary>The clock of that key, made if need be, and started anew if <paramref name="startSeconds"/> is above 0.</summary>
    /// <param name="delay">Milliseconds between two reports; only a new clock takes it.</param>
    /// <param name="owner">The clock is removed when it ends.</param>
    public static TimerClock Add(
        string key, float startSeconds, float totalSeconds = -1, int repeatCount = 1, int delay = 1000, IOwner? owner = null)
    {
        var clock = Get(key) ?? (Now.Clocks[key] = new(key, delay));
        if (startSeconds > 0 || owner is not null) clock.Owner = owner?.PresentLife;
        if (startSeconds > 0) clock.Start(startSeconds, totalSeconds, repeatCount);
        return clock;
    }

    /// <inheritdoc cref="Add(string, float, float, int, int, IOwner?)"/>
    public static TimerClock Add(
        int id, float startSeconds, float totalSeconds = -1, int repeatCount = 1, int delay = 1000, IOwner? owner = null) =>
        Add(KeyOf(id), startSeconds, totalSeconds, repeatCount, delay, owner);

    public static TimerClock? Get(string key) =>
        Now.Clocks.GetValueOrDefault(key) is { Owner: not { IsDestroyed: true } } clock ? clock : null;

    [Uncalled]
    public static TimerClock? Get(int id) => Get(KeyOf(id));

    public static void Remove(string key)
    {
        if (Now.Clocks.Remove(key, out var clock)) clock.Stop();
    }

    public static void Remove(int id) => Remove(KeyOf(id));

    [Uncalled]
    public static void Reset() => Now.Clocks.Clear();

    public static void Update()
    {
        // Listeners add and remove clocks, so a copy is walked.
        var clocks = Now.Clocks;
        var walked = Now.Walked;
        foreach (var (_, clock) in clocks) walked.Add(clock);
        foreach (var clock in walked)
        {
            if (clocks.GetValueOrDefault(clock.ID) != clock) continue;
            if (clock.Owner is { IsDestroyed: true }) Remove(clock.ID);
            else clock.Update();
        }
        walked.Clear();
    }

    private static string KeyOf(int id) => id.ToString(CultureInfo.InvariantCulture);

    private sealed class State
    {
        public OrderedDictionary<string, TimerClock> Clocks { get; } = [];
        public List<TimerClock> Walked { get; } = [];
    }
}
