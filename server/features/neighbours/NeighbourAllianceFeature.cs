namespace Tessaroon.Server;

/// <summary>
/// How neighbours live with people in alliances: they take in who asks, greet newcomers and make room for them at the top, and they keep a
/// small alliance company.
/// </summary>
internal sealed class NeighbourAllianceFeature : IFeature
{
    private const long Second = 1000, Minute = 60 * Second, Day = TimeSpan.MillisecondsPerDay;
    private const long AnswerAfter = 10 * Second, GreetAfter = 5 * Second, PromoteAfter = Day, KnockAfter = Minute, KnockEvery = 5 * Minute;

    private static readonly string[]
        RequestKeys = ["neighbour_request", "neighbour_request_2", "neighbour_request_3", "neighbour_request_4", "neighbour_request_5"],
        GreetingKeys = ["neighbour_greeting", "neighbour_greeting_2", "neighbour_greeting_3", "neighbour_greeting_4"];

    /// <summary>With so many members an alliance is company enough.</summary>
    private const int Company = 8;

    public void Register(Registry on)
    {
        on.Deed<AllianceAsked>((player, asked) => player.SetTimer(new Answer(asked.AllianceId), player.Now + AnswerAfter));
        on.Timer<Answer>((player, answer, _) => TakeIn(player, answer.AllianceId));
        on.Deed<AllianceJoined>(Arrive);
        on.Timer<Greeting>((player, greeting, _) => Greet(player, greeting.AllianceId));
        on.Timer<Promotion>((player, promotion, _) => Promote(player, promotion.AllianceId));
        on.Deed<AllianceLeft>(Leave);
        on.Deed<CameOnline>((player, _) => player.SetTimer(new Knock(), player.Now + KnockAfter));
        on.Timer<Knock>((player, _, _) => Visit(player));
    }

    /// <summary>The neighbour who leads the player's alliance. Null if a person does, or if that is not the player's alliance.</summary>
    private static Player? HostOf(Player player, long allianceId) =>
        player.Alliance() is { } alliance && alliance.Id == allianceId ? LeadingNeighbour(player.Change, alliance) : null;

    private static Player? LeadingNeighbour(Change change, Alliance alliance) =>
        change.Player(alliance.Leader().PlayerId) is var leader && leader.IsNeighbour() ? leader : null;

    private static void TakeIn(Player player, long allianceId)
    {
        if (player.Change.FindAlliance(allianceId) is { } alliance && LeadingNeighbour(player.Change, alliance) is { } leader
            && alliance.HasRoom() && alliance.Requests.Exists(request => request.PlayerId == player.Id))
        {
            leader.AcceptRequest(player.Id);
        }
    }

    private static void Arrive(Player player, AllianceJoined joined)
    {
        if (player.IsNeighbour()) return;

        player.SetTimer(new Knock(), player.Now + KnockAfter);
        if (HostOf(player, joined.AllianceId) is null) return;

        player.SetTimer(new Greeting(joined.AllianceId), player.Now + GreetAfter);
        player.SetTimer(new Promotion(joined.AllianceId), player.Now + PromoteAfter);
    }

    private static void Greet(Player player, long allianceId)
    {
        if (HostOf(player, allianceId) is not { } leader) return;

        var greeting = GreetingKeys[(leader.Get<Neighbour>().Number + player.Id) % GreetingKeys.Length];
        leader.SayToAlliance(player.Get<Locale>().Text(greeting, []));
    }

    /// <summary>Step by step, as ranks are given. From there a person may recall the neighbour, who is never awake.</summary>
    private static void Promote(Player player, long allianceId)
    {
        if (HostOf(player, allianceId) is not { } leader || !player.Alliance()!.HasPlaceFor(AllianceMemberType.CoLeader)) return;

        for (var rank = player.Alliance()!.Member(player.Id)!.Rank - 1; rank >= AllianceMemberType.CoLeader; rank--)
        {
            leader.ChangeRank(player.Id, rank);
        }
    }

    private static void Leave(Player player, AllianceLeft left)
    {
        if (left.WasDismissed && player.IsNeighbour()) player.Get<Neighbour>().Asked.Add(left.AllianceId);
    }

    /// <summary>The weakest neighbour who is free asks the player's small alliance, once. An open one he joins at once.</summary>
    private static void Visit(Player player)
    {
        if (!player.IsOnline || player.Alliance() is not { } alliance) return;

        // Whoever is no leader yet may become one before the next time.
        player.SetTimer(new Knock(), player.Now + KnockEvery);
        if (alliance.Leader().PlayerId != player.Id || alliance.Members.Count + alliance.Requests.Count >= Company) return;

        var guest = player.Change.AllNeighbours()
            .FirstOrDefault(each => each.Alliance() is null && !each.Get<Neighbour>().Asked.Contains(alliance.Id));
        if (guest is null) return;

        guest.Get<Neighbour>().Asked.Add(alliance.Id);
        guest.AskToJoin(alliance.Id, player.Get<Locale>().Text(RequestKeys[guest.Id % RequestKeys.Length], []));
    }

    private sealed record Answer(long AllianceId);

    private sealed record Greeting(long AllianceId);

    private sealed record Promotion(long AllianceId);

    private sealed record Knock;
}
