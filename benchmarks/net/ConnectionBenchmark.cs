/*
 * Measures two things on one logged-in connection: how long frames get when 5000 pushed messages
 * wait at once, and how fast small requests are answered. Run starts the host before the server,
 * which needs its data folder, then logs in and steps frames until the handler reports that it is
 * ready. The burst is handled by host steps, while the requests pump the client directly and run
 * no frames.
 */
using System.Diagnostics;
using msg;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Server;

namespace Tessaroon.Benchmarks;

/// <summary>The client's game connection against the local server, over loopback.</summary>
public sealed class ConnectionBenchmark : IBenchmark
{
    private const int Requests = 20_000, InFlight = 16, Burst = 5000;

    public string Name => "connection";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        using var server = new LocalServer(new(host.DataFolder) { Features = [new Bursts()] });
        Shell.Boot();
        Connections.SetUp();
        GlobalConstants.ChatPort = server.ChatPort;
        NetConnectManager.Instance.SetAccountLoginData("ada", "", LocalServer.Host, server.GamePort);
        NetConnectManager.Instance.ConnectServer();
        host.StepUntil(() => SCCommonHandler.IsSCInit);
        Log.ShowLog = false;
        return [MeasureBurst(host, server), .. MeasureRequests(NetManager.Instance.TcpClient)];
    }

    // No frame runs while it arrives, so all of it waits at once, and its handler runs for the first time.
    private static Figure MeasureBurst(Host host, LocalServer server)
    {
        var handled = 0;
        MessageTrace.Instance.Added += entry => handled += entry.Id == MsgDef.SCHumanUpdate ? 1 : 0;
        if (MsgHandler.ParseMessage(MsgDef.SCHumanUpdate, []) is null) MsgHandler.Reg(MsgDef.SCHumanUpdate, _ => { });
        server.Command("burst ada");
        Thread.Sleep(1000);
        // Ends when all 5000 messages are counted, or after 5000 frames, so that a lost message
        // cannot keep it running for ever.
        var frames = new List<Timing>();
        while (handled < Burst && frames.Count < Burst) frames.Add(Timing.Once(() => host.Step()));
        var longest = Timing.LongestOf(frames);
        var figure = Figure.Within($"longest of the {frames.Count} frames for {handled:N0} messages", longest, Felt.Jerk);
        // Quick frames alone do not pass: exactly 5000 messages must have been counted too.
        return figure with { Met = figure.Met is true && handled == Burst };
    }

    private static IEnumerable<Figure> MeasureRequests(TcpClient client)
    {
        var request = new CSHandshake();
        var sentAt = new Queue<long>();
        var trips = new List<double>();
        // Replies are matched to requests by order alone: each one takes the oldest time in the
        // queue.
        MsgHandler.Reg(MsgDef.SCHandshake, _ => trips.Add(Stopwatch.GetElapsedTime(sentAt.Dequeue()).TotalMilliseconds));
        // A first second to warm up. Its trips are cleared by the next call, but requests still in
        // flight stay in sentAt, so their late replies find their own times.
        Ask(seconds: 1);
        var elapsed = Ask(seconds: 2);
        // Scales the time to 20,000 replies: 40,000 replies in 2 s give 2 * 1000 * 20,000 / 40,000
        // = 1000 ms.
        var milliseconds = elapsed * 1000 * Requests / trips.Count;
        trips.Sort();
        return
        [
            Figure.Within($"{Requests:N0} requests, {InFlight} in flight", new(milliseconds, 0), 1000),
            Figure.Within("their round trip, median", new(trips[trips.Count / 2], 0), 1),
        ];

        double Ask(int seconds)
        {
            trips.Clear();
            var watch = Stopwatch.StartNew();
            while (watch.Elapsed.TotalSeconds < seconds)
            {
                while (sentAt.Count < InFlight)
                {
                    sentAt.Enqueue(Stopwatch.GetTimestamp());
                    client.SendData(request);
                }

                client.DealMessage();
                Thread.Yield();
            }

            return watch.Elapsed.TotalSeconds;
        }
    }

    private sealed class Bursts : IFeature
    {
        public void Register(Registry on) => on.Command("burst", "", "sends many updates", (player, _) =>
        {
            for (var i = 0; i < Burst; i++) player.Push(new SCHumanUpdate { human = new DHuman { diamond = i } });
        });
    }
}
