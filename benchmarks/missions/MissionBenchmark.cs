using msg;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Rows;
using Tessaroon.Server;
using Tessaroon.Server.Tests;

namespace Tessaroon.Benchmarks;

/// <summary>The frames of the tarot's films, and what counting adds to a request on the server.</summary>
public sealed class MissionBenchmark : IBenchmark
{
    private const int FilmFrames = 200;

    public string Name => "missions";

    public IEnumerable<Figure> Run() => [.. Films(), Counting()];

    private static IEnumerable<Figure> Films()
    {
        using var host = new Host(new() { PackagedFolder = ContentFolders.Data });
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
            return Figure.Within($"99 of 100 frames of {name}", Timing.NinetyNinthOf(frames), 16);
        }
    }

    private static Figure Counting()
    {
        var folder = Directory.CreateTempSubdirectory("tessaroon-counting-");
        try
        {
            using var server = new LocalServer(new ServerOptions(folder.FullName) { Features = [new Chore()] });
            using var client = new RawClient(server.GamePort).LogIn("ada");
            var times = Timing.SideBySide([() => Ask(ConditionIds.Craft), () => Ask(Chore.Uncounted)], rounds: 301);
            var share = times[0].Milliseconds / times[1].Milliseconds - 1;
            return new("a request whose deed is counted", $"{times[0].Milliseconds:0.000} ms, {share:+0%;-0%}", "limit +10%", share <= 0.1);

            void Ask(int condition)
            {
                client.Send(new CSBoxMissionComplete { boxMissionType = condition });
                client.Until<SCBoxMissionComplete>();
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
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
