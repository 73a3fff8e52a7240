using System.Diagnostics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>What a player sees while something happens, frame by frame: for how long there is nothing to see, and what comes late.</summary>
internal sealed class Recording
{
    private const int Width = 36, Height = 64, MostFrames = 1000;

    /// <summary>Of 255. The last trace of a fade is no picture yet.</summary>
    private const int LeastContrast = 5;

    private const float BlankShare = 0.8f;

    private readonly List<(double At, bool IsBlank, bool IsWhole)> frames = [];

    /// <param name="first">Done at the start of the first frame.</param>
    public Recording(GameScreen screen, Action first, Func<bool> until)
    {
        var clock = Stopwatch.StartNew();
        MainThread.Post(Host.Current, first);
        screen.Run(() =>
        {
            // A look at the frame draws it once more, which no player waits for.
            clock.Stop();
            var isBlank = IsBlank(screen.Thumbnail(Width, Height));
            clock.Start();
            frames.Add((clock.Elapsed.TotalMilliseconds, isBlank, Atlas.HasShownAll));
            if (frames.Count == MostFrames) throw new TimeoutException($"Still waiting after {MostFrames} frames");
            return until();
        });
    }

    /// <summary>The time from the first frame of one colour, such as black, to the next picture.</summary>
    public double BlankMilliseconds => frames.Zip(frames.Skip(1)).Where(pair => pair.First.IsBlank).Sum(pair => pair.Second.At - pair.First.At);

    /// <summary>How many frames of the new picture were shown before all of it was there.</summary>
    public int Unfinished => frames.SkipWhile(frame => !frame.IsBlank).Count(frame => frame is { IsBlank: false, IsWhole: false });

    /// <summary>Nearly all has one colour. A tip may lie over it.</summary>
    private static bool IsBlank(byte[] rgba)
    {
        var alike = rgba.Chunk(4).Count(pixel => pixel.Zip(rgba).All(pair => Math.Abs(pair.First - pair.Second) < LeastContrast));
        return alike > BlankShare * Width * Height;
    }
}
