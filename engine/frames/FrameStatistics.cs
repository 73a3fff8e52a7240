namespace Tessaroon.Engine;

/// <summary>What the frames of the last second or so cost in a window. Without one, all is 0.</summary>
public static class FrameStatistics
{
    private static readonly (float Milliseconds, float Interval)[] Recent = new (float, float)[60];
    private static int next, count;

    /// <summary>The mean time of the main thread from the start of a frame until it is handed to the driver to be shown.</summary>
    public static float Milliseconds => count == 0 ? 0 : Recent.Sum(frame => frame.Milliseconds) / count;

    public static float WorstMilliseconds => Recent.Max(frame => frame.Milliseconds);
    public static float FramesPerSecond => count == 0 ? 0 : count / Recent.Sum(frame => frame.Interval);

    /// <summary>Of the latest frame.</summary>
    public static int DrawCalls { get; private set; }

    /// <summary>For the window, once a frame.</summary>
    public static void Add(float milliseconds, int drawCalls)
    {
        Recent[next] = (milliseconds, Time.UnscaledDelta);
        (next, count, DrawCalls) = ((next + 1) % Recent.Length, Math.Min(count + 1, Recent.Length), drawCalls);
    }
}
