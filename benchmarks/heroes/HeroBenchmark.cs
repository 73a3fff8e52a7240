using msg;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The hero list with 500 heroes: opened, and scrolled from end to end.</summary>
public sealed class HeroBenchmark : IBenchmark
{
    private const int Heroes = 500, List = WindowType.WINDOW_HEROLIST, FramesEachWay = 220, Step = 150;

    public string Name => "heroes";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpHeroes.Load(Heroes);

        // Cards with a team's flag have more to show.
        var team = new DTeam { teamType = 1, teamName = "" };
        team.items.AddRange(Enumerable.Range(1, 5).Select(place => new DTeamItem { positionId = place, heroId = place }));
        EditTeamNewModel.Instance.SCTeamUpdate(new() { teams = [team] });
        Openings.LongestFrame(host, List);
        yield return Figure.Within($"the longest frame of a later opening with {Heroes} heroes", Openings.Later(host, List), Felt.Frame);

        WindowManager.Navigator.ShowWindowNow(List, null);
        host.Settle();
        var grid = ((UIWindow)WindowManager.GetWindow(List)!).ViewRoot!.GetBelow<ScrollViewLoop>()!;

        // The first pass waits for the pictures of all cards, and the others fill the pools. Frames without a pause would outrun them.
        Scroll(waits: true);
        for (var pass = 0; pass < 2; pass++) Scroll();
        var all = Timing.Once(() => Scroll());
        var measured =
            $"{all.Milliseconds / (2 * FramesEachWay):0.000} ms a frame, {all.AllocatedBytes} bytes in {2 * FramesEachWay} frames";
        yield return new("the list scrolls down and up again", measured, "no allocation", all.AllocatedBytes == 0);

        void Scroll(bool waits = false)
        {
            for (var frame = 0; frame < 2 * FramesEachWay; frame++)
            {
                grid.Shift(new(0, frame < FramesEachWay ? Step : -Step));
                if (waits) host.Settle();
                else host.Step();
            }
        }
    }
}
