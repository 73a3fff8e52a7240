namespace Tessaroon.Server;

/// <summary>Makes the neighbours: ordinary players, but for an account into which nobody can log in.</summary>
internal static class Cast
{
    private const int FirstLevel = 11, Stock = 50_000;
    private const int FirstPortrait = Faces.First + 1, Portraits = 20, FirstBackground = 101, Backgrounds = 5;

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>Makes all of them unless they are there already, and gives the one who greets newcomers.</summary>
    public static Player Enter(Change change)
    {
        if (change.AllNeighbours() is [.., var known]) return known;

        foreach (var (index, circle) in Circle.All.Index())
        {
            List<Player> members = [.. circle.Names.Select((name, member) => Make(change, name, Circle.NumberOf(index, member)))];
            foreach (var (place, player) in members.Index())
            {
                Dress(player, (index * members.Count) + place);
            }

            if (circle.Settings is { } settings) Unite(change, settings, members);
        }

        var host = change.AllNeighbours()[^1];
        OpenChat(host);
        return host;
    }

    private static void OpenChat(Player host)
    {
        foreach (var room in ChatRoom.Public)
        {
            var locale = new Locale();
            locale.Choose(Rows.Get<ConfChatRoomLanguage>((int)room.Type)!.serverId[0]);
            room.Add(host, locale.Text("neighbour_first_line", []));
        }
    }

    /// <summary>Gives a neighbour the medals and the stock that he came with.</summary>
    public static void Refresh(Player neighbour)
    {
        var number = neighbour.Get<Neighbour>().Number;
        neighbour.AddMedals((2 * number * number) - neighbour.Get<Profile>().Medals);
        neighbour.Endow(ResourceIds.Bread, Stock);
        neighbour.Endow(ResourceIds.Iron, Stock);
    }

    private static Player Make(Change change, string name, int number)
    {
        var player = change.Player(change.World.Accounts.Open($"{Neighbours.Mark}{number}", Secret.New()));
        player.Get<Neighbour>().Number = number;

        var profile = player.Get<Profile>();
        profile.Name = $"{name}{Neighbours.Mark}";
        profile.Created = player.Now;
        profile.Level = FirstLevel + number;
        Refresh(player);

        player.Found(ElementIds.All.Select(element => HeroFor(element, number)));
        var places = player.Heroes().Select((hero, place) => new TeamPlace(place + 1, hero.Id));
        player.Get<TeamBook>().Saved.Add(new() { Id = 1, Places = [.. places] });
        return player;
    }

    /// <summary>One after the other, so that no two in an alliance look alike.</summary>
    private static void Dress(Player player, int order)
    {
        var profile = player.Get<Profile>();
        profile.Head = FirstPortrait + (order % Portraits);
        profile.AvatarInfo = AvatarParts.Pack(FirstBackground + (order % Backgrounds), AvatarParts.NoPin);
    }

    /// <summary>The hero with the most stars that fit the neighbour's strength, or the plainest where all have more.</summary>
    private static OwnedHero HeroFor(int element, int number)
    {
        var mostStars = 1 + ((number + (2 * element)) / 10);
        var heroes = Rows.Of<ConfContractHero>()
            .Where(row => row.relation == element && !HeroIds.IsForShow(row.sn)).OrderBy(row => row.star).ToList();
        var chosen = heroes.FindLast(row => row.star <= mostStars) ?? heroes[0];
        return OwnedHero.At(chosen.sn, 3 * number / 2);
    }

    private static void Unite(Change change, AllianceSettings settings, List<Player> members)
    {
        // In a world that is older than the neighbours, people may have taken the name.
        var isTaken = AllianceCheck.IsTaken(change, settings.Name);
        var leader = members[^1].Get<Profile>().Name.TrimEnd(Neighbours.Mark);
        var alliance = Alliances.Create(change, isTaken ? settings with { Name = $"{leader}'s" } : settings);
        alliance.CameWithWorld = true;
        foreach (var (place, player) in members.Index())
        {
            player.Get<Membership>().AllianceId = alliance.Id;
            alliance.Members.Add(new(player.Id, player.Now) { Rank = RankOf(members.Count - place) });
        }
    }

    /// <param name="fromTop">1 for the strongest member.</param>
    private static AllianceMemberType RankOf(int fromTop) => fromTop switch
    {
        1 => AllianceMemberType.Leader,
        2 => AllianceMemberType.CoLeader,
        _ => AllianceMemberType.Member,
    };
}
