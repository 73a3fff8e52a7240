/*
 * Compares logins to a server whose clock is 30 days ahead, with and without batches left in forge
 * and camp. Return makes a folder, lets Leave prepare it on one server, and times the start of a
 * second server on that folder together with the login. Run reports the difference of the two
 * medians, so that the usual cost of start and login drops out.
 */
using msg;
using Tessaroon.Config;
using Tessaroon.Server;
using Tessaroon.Server.Tests;

namespace Tessaroon.Benchmarks;

/// <summary>How much later a player logs in after 30 days if forge and camp were left with 200 units each.</summary>
public sealed class WorkshopReturnBenchmark : IBenchmark
{
    private const int Units = 200, Rounds = 9, Forge = 4, Camp = 5, Maud = 3;

    public string Name => "workshop-return";

    public IEnumerable<Figure> Run()
    {
        // ToList runs the rounds once; without it each median would run them all again. Idle and
        // busy take turns, so a machine that slows down affects both.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Idle: Return(atWork: false), Busy: Return(atWork: true))).ToList();
        var idle = Timing.MedianOf(rounds.Select(round => round.Idle)).Milliseconds;
        var busy = Timing.MedianOf(rounds.Select(round => round.Busy)).Milliseconds;
        // Medians of 300 ms idle and 340 ms busy would give 40 ms here.
        return
        [
            Figure.Within($"login after 30 days, more with two batches of {Units}", new(busy - idle, 0), Felt.Answer),
            Figure.Aside("server start and login without batches", idle),
        ];
    }

    /// <summary>The server is off meanwhile, so all the work falls due at its start.</summary>
    private static Timing Return(bool atWork)
    {
        using var folder = new DataFolder();
        Leave(new(folder.Path), atWork);
        LocalServer? server = null;
        // The server is kept in an outer variable so that its shutdown is not timed. The client is
        // disposed inside the timing.
        var timing = Timing.Once(() =>
        {
            server = new(new ServerOptions(folder.Path) { Clock = new MonthLater() });
            using var player = new RawClient(server.GamePort).LogIn("ada");
            var made = player.InitialData.OfType<SCBuildingCraft>().Single().itemCnt
                + player.InitialData.OfType<SCBuildingTrain>().Single().bonusInfo.Count;
            // Proves that the work was done at the login: 200 items and 200 trained make 400, and
            // without batches it must be 0. Any other count throws, so no time is reported for
            // work that did not happen.
            if (made != (atWork ? 2 * Units : 0)) throw new InvalidOperationException($"{made} units were made");
        });
        server!.Dispose();
        return timing;
    }

    private static void Leave(ServerOptions options, bool atWork)
    {
        using var server = new LocalServer(options);
        using var player = new RawClient(server.GamePort).LogIn("ada");
        // Both kinds of round get the same buildings, goods and hero, so they differ in the two
        // orders alone.
        string[] commands =
        [
            "put ada 1008 501", "put ada 1010 801", "learn ada", "give ada iron 9000", "give ada bread 9000", "give ada people 400",
            $"item ada {ItemIds.Timber(1)} {Units}", $"item ada {ItemIds.Cloth(1)} {Units}",
        ];
        Array.ForEach(commands, command => server.Command(command));
        player.Send(new CSAppointHero { buildingId = Camp, heroId = Maud });
        if (atWork)
        {
            player.Send(new CSCraftBuildItem { buildingId = Forge, craftSn = 1, count = Units });
            player.Send(new CSTrainTrainHero { buildingId = Camp, trainSn = 1, count = Units });
        }

        player.Drain();
    }

    /// <summary>
    /// Shifts the date only; timestamps and timers of the base class run on as usual.
    /// </summary>
    private sealed class MonthLater : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => base.GetUtcNow().AddDays(30);
    }
}
