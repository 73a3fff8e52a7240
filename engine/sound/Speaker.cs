namespace Tessaroon.Engine;

/// <summary>Everything that sounds right now: the list that a sound device plays.</summary>
public static class Speaker
{
    /// <summary>Beyond this the oldest effect gives way; loops never do.</summary>
    public const int MostAtOnce = 32;

    private static readonly List<Playback> Current = [];

    public static IReadOnlyList<Playback> Playing
    {
        get
        {
            Sweep();
            return Current;
        }
    }

    public static Playback Play(IOwner owner, SoundClip clip, float volume = 1, bool loop = false)
    {
        Sweep();
        if (Current.Count >= MostAtOnce) Current.Find(playback => !playback.Loop)?.Stop();
        var playback = new Playback(owner, clip) { Volume = volume, Loop = loop };
        Current.Add(playback);
        return playback;
    }

    private static void Sweep() => Current.RemoveAll(static playback => playback.IsOver);
}
