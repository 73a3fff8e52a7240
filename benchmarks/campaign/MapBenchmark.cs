using System.Numerics;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>The largest world map: what it costs to open, to drag, and to zoom into a chapter.</summary>
public sealed class MapBenchmark : WindowBenchmark
{
    private const int Level = 4303;

    public override string Name => "campaign";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var server = WholeGame.Enter(host, screen, Level);
        var frames = screen.Time(
            () => JumpManager.Instance.EnterMapS3Screen(isMask: true, 0, isEffect: false),
            until: () => ScreenManager.IsOpen(ScreenType.SELECT_GATE_S3) && !WholeGame.IsFading && !MainThread.IsBusy);
        yield return Figure.Within("the longest frame while the third map is built, behind the black fade", Timing.LongestOf(frames), Felt.Standstill);
        yield return Frames.Uploading;

        var hand = new Hand(host);
        hand.Press(Display.Size / 2);
        var dragged = Timing.Median(() => hand.MoveTo(hand.Position + new Vector2(-1, 1)), rounds: 301);
        hand.Release();
        yield return Figure.AsQuick("a frame while it is dragged", dragged, 0.18);

        var map = (WorldMapScreen)ScreenManager.GetScreen(ScreenType.SELECT_GATE_S3)!;
        var chapter = WorldMapModel.Instance.GetChapterInfo(Level / 100)!;
        LongestFrame(host, () => map.EnterMapChapter(chapter, isEffect: true));
        LongestFrame(host, WindowManager.HideAllWindow);
        var zoom = LongestFrame(host, () => map.EnterMapChapter(chapter, isEffect: true));
        yield return Figure.Within("the longest frame of a second zoom into a chapter", zoom, Felt.Jerk);
    }

    private static Timing LongestFrame(Host host, Action start)
    {
        List<Timing> frames = [Timing.Once(start)];
        while (frames.Count < 60)
        {
            frames.Add(Timing.Once(() => host.Step()));
            Thread.Sleep(5);
        }

        host.Settle();
        return Timing.LongestOf(frames);
    }
}
