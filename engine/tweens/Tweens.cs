namespace Tessaroon.Engine;

/// <summary>Starts, steps and ends all tweens.</summary>
public static class Tweens
{
    private static readonly List<Tween> Running = [];

    /// <summary>How many tweens and sequences play.</summary>
    public static int Count => Running.Count(tween => !IsOver(tween));

    public static ValueTween<float> Value(IOwner owner, float from, float to, float seconds, Action<float> write) =>
        new(owner, () => from, write, to, seconds, float.Lerp);

    public static ValueTween<Vector2> Value(IOwner owner, Vector2 from, Vector2 to, float seconds, Action<Vector2> write) =>
        new(owner, () => from, write, to, seconds, Vector2.Lerp);

    public static ValueTween<Colour> Value(IOwner owner, Colour from, Colour to, float seconds, Action<Colour> write) =>
        new(owner, () => from, write, to, seconds, Colour.Lerp);

    /// <summary>Counts in whole numbers, which stay exact where a float would not.</summary>
    public static ValueTween<long> Counter(IOwner owner, long from, long to, float seconds, Action<long> write) =>
        new(owner, () => from, write, to, seconds, static (a, b, share) => a + (long)(((double)b - a) * share));

    /// <summary>Kills the tweens of an owner; for an object, also those of its transform and its components.</summary>
    public static void Kill(IOwner owner)
    {
        foreach (var tween in Running) tween.KillOf(owner);
    }

    internal static void Enlist(Tween tween)
    {
        if (tween.IsListed) return;
        tween.IsListed = true;
        Running.Add(tween);
    }

    internal static void Update()
    {
        // What a callback starts here begins with the next frame.
        for (int i = 0, count = Running.Count; i < count; i++)
            if (Running[i] is { IsPlaying: true, Parent: null } tween) tween.Advance();

        Running.RemoveAll(static tween =>
        {
            tween.IsListed = !IsOver(tween);
            return !tween.IsListed;
        });
    }

    internal static void Clear()
    {
        foreach (var tween in Running) tween.Kill();
        Running.Clear();
    }

    private static bool IsOver(Tween tween) => tween.IsFinished || tween.IsKilled || tween.Parent is not null;
}
