/*
 * Starts the server as a separate process on a fresh data folder, reads its ports from the first
 * line it prints and logs each player in twice, over a game and a chat connection. Once the
 * connections are drained, it compares the peak working set of that process with the limit. The
 * finally block kills the server and waits for its end before the data folder is deleted, because
 * the using variables are disposed after it.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using msg;
using Tessaroon.Server;
using Tessaroon.Server.Tests;

namespace Tessaroon.Benchmarks;

/// <summary>What a server of its own process needs for 500 players who have logged in to game and chat and then do nothing.</summary>
public sealed class IdleClientsBenchmark : IBenchmark
{
    private const int Players = 500;
    private const int LimitInMegabytes = 200;

    public string Name => "idle-clients";

    public IEnumerable<Figure> Run()
    {
        using var folder = new DataFolder();
        string[] arguments = [typeof(LocalServer).Assembly.Location, "--port", "0", "--chat", "0", "--web", "0", "--data", folder.Path];
        using var server = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        var clients = new List<RawClient>();
        try
        {
            // Ports go by position: the first number in the line is for the game, the second for
            // the chat.
            var ports = Regex.Matches(server.StandardOutput.ReadLine()!, @"\d+")
                .Select(port => int.Parse(port.Value, CultureInfo.InvariantCulture)).ToArray();
            for (var number = 0; number < Players; number++)
            {
                var game = new RawClient(ports[0]).LogIn($"player{number}");
                var chat = new RawClient(ports[1], isChat: true);
                // The chat login needs the token and id that the game login brought back, so the
                // order is fixed.
                chat.Send(new CSZChatLogin { token = game.Token, humanId = game.Human.id });
                clients.AddRange(game, chat);
            }

            clients.ForEach(client => client.Drain());
            // Process keeps the memory figures it has read; without Refresh the peak could be an
            // old one.
            server.Refresh();
            // Integer division drops the fraction, so 200.9 MB counts as 200 and is within the
            // limit.
            var megabytes = server.PeakWorkingSet64 / 1_000_000;
            var what = $"server with {Players} idle players in game and chat, peak resident";
            return [new Figure(what, $"{megabytes} MB", $"limit {LimitInMegabytes} MB", megabytes <= LimitInMegabytes)];
        }
        finally
        {
            clients.ForEach(client => client.Dispose());
            server.Kill();
            server.WaitForExit();
        }
    }
}
