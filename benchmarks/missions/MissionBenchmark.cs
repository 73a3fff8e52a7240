using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;
using Tessaroon.Rows;
using Tessaroon.Server.Tests;
using Tessaroon.Server;
using msg;

namespace Tessaroon.Benchmarks;

/// <summary>The frames of the tarot's films, and what counting adds to a request on the server.</summary>
public sealed class MissionBenchmark : IBenchmark
{
    private const int FilmFrames = 200;

    /// <summary>The steps stay below the energy that the daily mission asks for.</summary>
    private const int Days = 8, StepsOfADay = 40;

    public string Name => "missions";

    public IEnumerable<Figure> Run() => [.. Films(), .. Counting()];

    private static IEnumerable<Figure> Films()
    {
        using var host = new Host();
        Shell.Boot();
        new MadeUpPlayer().LogIn();
        TarotScenes.Deal(ActivityModel.TarotState.Select);
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_TarotDrawCard, null);
        host.Settle();
        TarotScenes.Deal(ActivityModel.TarotState.Start);
        yield return Film("the tarot's shuffle", ApplicationCMD.TarotShuffle);
        TarotScenes.Deal(ActivityModel.TarotState.Start, 0, 0, 0, 0, 201);
        ActivityModel.Instance.openPos = 5;
        yield return Film("the tarot's light and turn", ApplicationCMD.TarotOpen);

        Figure Film(string name, string start)
        {
            NotificationManager.Instance.Notify(start);
            var frames = Enumerable.Range(0, FilmFrames).Select(_ => Timing.Once(() => host.Step())).ToList();
            return Figure.Within($"99 of 100 frames of {name}", Timing.NinetyNinthOf(frames), Felt.Frame);
        }
    }

    private static Figure[] Counting()
    {
        using var folder = new DataFolder();
        using var server = new LocalServer(new ServerOptions(folder.Path) { Features = [new Chore()] });
        using var client = new RawClient(server.GamePort).LogIn("ada");
        var times = Timing.SideBySide([() => Ask(ConditionIds.Craft), () => Ask(Chore.Uncounted)], rounds: 301);
        List<Timing> moving = [], plain = [];
        for (var day = 0; day < Days; day++)
        {
            server.Command("skip 1d");
            Ask(Chore.Uncounted);
            for (var step = 0; step < StepsOfADay; step++)
            {
                moving.Add(Timing.Once(() => Ask(ConditionIds.SpendEnergy)));
                plain.Add(Timing.Once(() => Ask(Chore.Uncounted)));
            }
        }

        return
        [
            Surcharge("a request whose deed is counted", times[0], times[1]),
            Surcharge("a request that moves a daily mission on", Timing.MedianOf(moving), Timing.MedianOf(plain)),
        ];

        void Ask(int condition)
        {
            client.Send(new CSBoxMissionComplete { boxMissionType = condition });
            client.Until<SCBoxMissionComplete>();
        }
    }

    private static Figure Surcharge(string name, Timing counted, Timing plain)
    {
        var share = counted.Milliseconds / plain.Milliseconds - 1;
        return new(name, $"{counted.Milliseconds:0.000} ms, {share:+0%;-0%}", "limit +25%", share <= 0.25);
    }

    /// <summary>A small request that gives an item, on a message that no feature of the server answers.</summary>
    private sealed class Chore : IFeature
    {
        public const int Uncounted = 0;

        public void Register(Registry on) => on.Request<CSBoxMissionComplete>((player, request) =>
        {
            player.GiveItem(ItemIds.SmallSip, 1);
            player.Did(new Counted(request.boxMissionType, 1));
            player.Push(new SCBoxMissionComplete { result = true });
        });
    }
}
