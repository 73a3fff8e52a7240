namespace Tessaroon.Server.Tests;

/// <summary>A server on which Ada leads the Early Birds, and the steps that tests of alliances share.</summary>
public abstract class AllianceTest : ServerTest
{
    protected const long Birds = 1;
    protected const int Granted = 0, Leader = 1, CoLeader = 2, Elder = 3, Member = 4;

    protected AllianceTest()
    {
        Ada = Grown("ada");
        Assert.Equal(Granted, Code(Ada, TestServer.Founding("Early Birds")));
    }

    protected static CSLeagueRequest Asking(long alliance = Birds) => new() { leagueId = alliance, content = "Hello" };

    protected static CSLeagueChangeRank Ranking(RawClient member, int rank) =>
        new() { leagueId = Birds, humanId = member.Human.id, rank = rank };

    /// <summary>Sends a request and gives the code of its answer.</summary>
    protected static int Code(RawClient player, msg_base request) => CodeIn(player.Ask(request), request);

    protected static int CodeIn(List<msg_base> answers, msg_base request)
    {
        var answer = answers.Single(message => message._msgid() == request._msgid() + 1);
        var code = (int)answer.GetType().GetProperty("errorCode")!.GetValue(answer)!;
        Assert.Equal(code == Granted, answer.GetType().GetProperty("result")!.GetValue(answer));
        return code;
    }

    protected static List<DLeagueUpdateInfo> Updates(RawClient player) =>
        [.. player.Drain().OfType<SCLeagueUpdate>().Select(push => push.updateInfo!)];

    protected static SCGetLeagueInfo Look(RawClient player, long alliance = Birds) =>
        player.Ask<SCGetLeagueInfo>(new CSGetLeagueInfo { leagueId = alliance });

    /// <summary>A player who is old enough for an alliance and can pay for two.</summary>
    protected RawClient Grown(string name)
    {
        var player = Server.LogIn(name);
        Server.Command($"give {name} experience 5000", $"give {name} zest 80");
        player.Drain();
        return player;
    }

    protected RawClient Joined(string name, int rank = Member)
    {
        var player = Grown(name);
        Assert.Equal(Granted, Code(player, Asking()));
        for (var next = Elder; next >= rank; next--) Assert.Equal(Granted, Code(Ada, Ranking(player, next)));
        return player;
    }

    protected void CloseTheDoor() => Assert.Equal(Granted, Code(Ada, new CSLeagueChangeSetting { leagueId = Birds, needRequest = true }));
}
