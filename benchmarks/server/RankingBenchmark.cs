/*
 * Times requests from one client to a server whose database holds 5,000 players. Populate logs in
 * one player on a first server, shuts it down and multiplies the stored rows by SQL; a second
 * server then opens the same folder, and the command from Crowd spreads medals and alliances.
 * After that the client logs in, and the local functions send a request and wait for its answer,
 * so a timing spans the whole round trip.
 */
using Microsoft.Data.Sqlite;
using msg;
using Tessaroon.Server;
using Tessaroon.Server.Tests;

namespace Tessaroon.Benchmarks;

/// <summary>From request to answer: all rankings, a profile and an opponent to raid, among 5,000 players in 250 alliances.</summary>
public sealed class RankingBenchmark : IBenchmark
{
    private const int Players = 5000, AllianceSize = 20, AllRankings = 4;

    public string Name => "rankings";

    public IEnumerable<Figure> Run()
    {
        using var folder = new DataFolder();
        // Both servers get these options and so know the crowd command, but it is given to the
        // second one, when the copies exist.
        var options = new ServerOptions(folder.Path) { Features = [new Crowd()], Dice = new(1) };
        Populate(options, Path.Combine(folder.Path, "server.db"));
        using var server = new LocalServer(options);
        // The pattern stores the reply in any case and matches when it is not "ok", so a failed
        // command stops the run with its own text.
        if (server.Command("crowd ada") is var reply and not "ok") throw new InvalidOperationException(reply);

        server.Command("put ada 1001 103");
        server.Command("put ada 1002 901");
        using var client = new RawClient(server.GamePort).LogIn("ada");
        // Taken before the medians, which repeat the same request; after them it would no longer
        // be the first.
        var first = Timing.Once(AskRankings);
        return
        [
            Figure.Within("all three rankings of 5,000 players", Timing.Median(AskRankings), Felt.Answer),
            Figure.Aside("the first request of the process", first.Milliseconds),
            Figure.Within("a profile with its place among 5,000", Timing.Median(AskProfile), Felt.Answer),
            Figure.Within("an opponent of equal strength among them", Timing.Median(AskOpponent), Felt.Answer),
        ];

        void AskRankings()
        {
            client.Send(new CSGainRanking { rankingType = AllRankings });
            client.Until<SCGainRanking>();
        }

        void AskOpponent()
        {
            client.Send(new CSPvpMatch { pvpBattleType = 1 });
            client.Until<SCPvpMatchResult>();
        }

        void AskProfile()
        {
            // The copies have the ids 2 to 5,000, so this is the last of them.
            client.Send(new CSGetPlayerInfo { humanId = Players });
            client.Until<SCGetPlayerInfo>();
        }
    }

    /// <summary>Copies one player with all that is stored of them, which is much quicker than 5,000 logins.</summary>
    private static void Populate(ServerOptions options, string file)
    {
        // The block ends the server before the file is opened directly. The gifts come before the
        // copying, so that what is stored of them is copied too.
        using (var server = new LocalServer(options))
        {
            using var ada = new RawClient(server.GamePort).LogIn("ada");
            server.Command("give ada experience 5000");
            server.Command("give ada zest 50");
        }

        // Without pooling, disposing the connection really closes the file, which the next server
        // opens and the folder's deletion removes.
        using var database = new SqliteConnection($"Data Source={file};Pooling=false");
        database.Open();
        using var copy = database.CreateCommand();
        // The recursion counts from 2 to 5,000 and makes 4,999 accounts, "copy2" to "copy5000".
        // The cross join then gives each of them all slices of owner 1, which has to be ada; "id >
        // 1" keeps ada's own slices from being inserted again. The second INSERT names no columns,
        // so it relies on their order in the table.
        copy.CommandText = $"""
            WITH RECURSIVE ids (id) AS (SELECT 2 UNION ALL SELECT id + 1 FROM ids WHERE id < {Players})
            INSERT INTO accounts (id, uid) SELECT id, 'copy' || id FROM ids;
            INSERT INTO slices SELECT id, name, json FROM accounts CROSS JOIN slices WHERE owner = 1 AND id > 1;
            """;
        copy.ExecuteNonQuery();
    }

    private sealed class Crowd : IFeature
    {
        public void Register(Registry on) => on.Command("crowd", "", "gives everybody medals, an alliance and a long past", (asker, _) =>
        {
            // With 5,000 players, chunks of 20 make 250 groups: the first of a group founds an
            // alliance, and the other 19 need its id to ask to join.
            foreach (var group in asker.Change.Everybody.Chunk(AllianceSize))
            {
                foreach (var profile in group.Select(player => player.Get<Profile>()))
                {
                    profile.Medals = asker.Dice.Next(2000);
                    profile.Created = 0;
                }

                group[0].FoundAlliance(new() { Name = $"Club {group[0].Id}" });
                foreach (var player in group.Skip(1)) player.AskToJoin(group[0].Alliance()!.Id, "");
            }
        });
    }
}
