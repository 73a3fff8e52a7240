using System.Diagnostics;

namespace Tessaroon.Engine;

/// <summary>Steps a host without a window, at sixty frames a second of its own clock.</summary>
public static class HostStepping
{
    public static void StepFrames(this Host host, int count)
    {
        for (var i = 0; i < count; i++) host.Step();
    }

    public static void StepSeconds(this Host host, float seconds) => host.StepFrames((int)MathF.Ceiling(seconds * 60 - 0.001f));

    /// <summary>For what other threads deliver: steps, giving them time between frames, until it is there.</summary>
    /// <exception cref="TimeoutException">It has not come after the given seconds on the wall clock.</exception>
    public static void StepUntil(this Host host, Func<bool> condition, float patience = 30)
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (watch.Elapsed.TotalSeconds > patience)
                throw new TimeoutException($"Still waiting after {patience} s, in frame {Time.FrameCount}");
            Thread.Sleep(1);
            host.Step();
        }
    }

    /// <summary>Steps until all background work, such as pictures, texts and loads, has arrived and been drawn.</summary>
    public static void Settle(this Host host)
    {
        host.Step();
        host.StepUntil(() => !MainThread.IsBusy);
    }
}
