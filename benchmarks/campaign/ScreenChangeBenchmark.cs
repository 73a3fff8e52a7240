using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>The first changes of screen after a start, as the player sees them: how long all is black, and whether anything comes late.</summary>
public sealed class ScreenChangeBenchmark : WindowBenchmark
{
    private const int Level = 310, Fought = 305, Moment = 60;

    public override string Name => "screens";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var server = WholeGame.Enter(host, screen, Level);
        screen.Time(count: Moment);
        var jumps = JumpManager.Instance;
        List<Figure> figures =
        [
            .. Watch("from the city to the map", () => jumps.EnterMapScreen(isMask: true, 0, isEffect: false), ScreenType.SELECT_GATE),
            .. Watch("from the map to the city", () => jumps.EnterHomeScreen(isMask: true, isHideAllWindow: true), ScreenType.HOME_SCREEN),
        ];
        Fight("from the team to the fight");
        figures.AddRange(Watch(
            "from the result to the chapter", () => WindowManager.HideWindow(WindowType.Window_BattleResult), ScreenType.SELECT_GATE));
        Fight("from the team to a later fight");
        figures.AddRange(Watch(
            "from the result to the city", () => jumps.EnterHomeScreen(isMask: true, isHideAllWindow: true), ScreenType.HOME_SCREEN));
        return figures;

        void Fight(string way)
        {
            var button = FightBenchmark.OpenEditor(screen, Fought);
            figures.AddRange(Watch(way, () => WholeGame.Tap(button), ScreenType.BATTLE_SCREEN));
            Screen_Battle.Director!.End();
            screen.Time(null, until: () => WindowManager.IsOpen(WindowType.Window_BattleResult));
            screen.Time(count: Moment);
        }

        IEnumerable<Figure> Watch(string way, Action go, int goal)
        {
            var seen = new Recording(screen, go, until: () => ScreenManager.IsOpen(goal) && !WholeGame.IsFading && !MainThread.IsBusy);
            screen.Time(count: Moment);
            yield return Figure.Within($"black {way}", new(seen.BlankMilliseconds, 0), Felt.Standstill);
            yield return new("  frames after it in which a picture was missing", $"{seen.Unfinished}", "none", seen.Unfinished == 0);
        }
    }
}
