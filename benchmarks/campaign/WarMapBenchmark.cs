using System.Numerics;
using msg;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Rules;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>The map of a war with thirty camps on each side and four attacks in the air.</summary>
public sealed class WarMapBenchmark : WindowBenchmark
{
    private const int Level = 706, Flights = 4;

    public override string Name => "war";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var server = WholeGame.Enter(host, screen, Level);
        MadeUpAlliance.Lead();
        new MadeUpWar().Begin();
        var opening = screen.Time(
            () => JumpManager.Instance.EnterWarScreen(isMask: true, isBattle: false),
            until: () => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR) && !WholeGame.IsFading && !MainThread.IsBusy);
        yield return Figure.Within("the longest frame while the war's map is built, behind the black fade", Timing.LongestOf(opening), Felt.Standstill);
        yield return Frames.Uploading;

        host.StepSeconds(4);
        host.Settle();
        yield return Figure.AsQuick("a frame with 60 camps and four flights", Timing.Median(() => Step(host), rounds: 601), 0.32);

        var hand = new Hand(host);
        hand.Press(Display.Size / 2);
        var place = hand.Position;
        var frames = 0;
        var shown = screen.Time(null, until: () =>
        {
            KeepFlying();
            place = Drag(place);
            Input.QueueMove(0, place);
            return ++frames == 600;
        });
        yield return Figure.Within($"  dragged in the window ({Painter.Frame.Vertices.Count / 4} quads), 99 of 100", Timing.NinetyNinthOf(shown), Felt.Frame);
        hand.Release();

        var update = new SCLeagueWarUpdate { energy = 1 };
        var news = screen.Time(() => AllianceModel.Instance.SCLeagueWarUpdate(update), until: After(60));
        yield return Figure.Within("the longest frame of an update that draws all camps anew", Timing.LongestOf(news), Felt.Jerk);

        var camp = Stage.Find("Rect_Up")!.Search("Item2")!.Transform;
        hand.Tap(camp.LocalToScreen(default));
        var zoom = screen.Time(null, until: After(60));
        yield return Figure.Within("the longest frame of a zoom to a camp, which brings up the names", Timing.LongestOf(zoom), Felt.Jerk);
    }

    private static Func<bool> After(int count) => () => --count <= 0;

    private static void Step(Host host)
    {
        KeepFlying();
        host.Step();
    }

    /// <summary>To and fro, a few pixels a frame.</summary>
    private static Vector2 Drag(Vector2 from) => from + (Time.FrameCount / 60 % 2 == 0 ? new Vector2(2, -7) : new Vector2(-2, 7));

    private static void KeepFlying()
    {
        var flying = Stage.Find("Rect_Attack")!.Transform.Children.ToArray().Count(marker => marker.SceneObject.Active);
        if (flying >= Flights) return;
        var film = new SCAttackTargetMovie { attackerId = 3 + Time.FrameCount % 20, defenderId = MadeUpWar.FirstEnemy + Time.FrameCount % 23 };
        AllianceModel.Instance.SCAttackTargetMovie(film);
    }
}
