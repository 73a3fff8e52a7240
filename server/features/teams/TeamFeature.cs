namespace Tessaroon.Server;

/// <summary>The first team, the teams at login, saving them, and what they keep busy.</summary>
internal sealed class TeamFeature : IFeature
{
    public void Register(Registry on)
    {
        on.NewPlayer(Found);
        on.Human((player, human) => human.defendTeamId = player.Get<TeamBook>().Defence);
        on.Login(LoginStage.Army, PushTeams);
        on.Grow(LoginStage.Rest, Grow);
        on.Request<CSSaveTeam>(Save, refused: _ => new SCSaveTeam { result = false });
        on.HeroDuty(HeroDuties.Team, player => player.Get<TeamBook>().NormalPlaces().Select(place => place.Hero));
        on.GearInUse((player, type, id) => player.Get<TeamBook>().NormalPlaces().Any(place => place.GearOf(type) == id));
        on.Deed<HeroesLeft>((player, left) => Mend(player, place => left.Ids.Contains(place.Hero) ? null : place));
        on.Deed<UsedUp>((player, gone) =>
            Mend(player, place => gone.Ids.Contains(place.GearOf(gone.Type)) ? place.Without(gone.Type) : place));
    }

    /// <summary>A new player's first three heroes. A player who is older than teams may have lost one of them.</summary>
    private static void Found(Player player)
    {
        var places = Affordable(player, player.Heroes().Take(Roster.StartRows.Count));
        player.Get<TeamBook>().Saved.Add(new() { Id = 1, Places = places });
    }

    private static void PushTeams(Player player)
    {
        // Some were saved when any troop followed any hero.
        var teams = player.Get<TeamBook>().Saved;
        teams.ForEach(team => Mend(team, place => TeamCheck.SuitsTroop(player, place) ? place : place.Without(RewardTypes.Troop)));
        player.ReportTeams(teams);
        player.ReportLastTeams();
    }

    private static void Save(Player player, CSSaveTeam request)
    {
        var book = player.Get<TeamBook>();
        Refusal.Unless(request.teams.DistinctBy(team => team.teamType).Count() == request.teams.Count);
        request.teams.ForEach(record => player.SaveTeam(Team.Of(record)));
        if (request.defendTeam != 0)
        {
            Refusal.Unless(book.IsNormal(request.defendTeam), TeamRefusals.Unknown);
            book.Defence = request.defendTeam;
            player.Update.defendTeamId = request.defendTeam;
        }

        // Nobody escapes a raid by having no defenders.
        Refusal.Unless(player.DefenceTeam().Places.Count > 0, TeamRefusals.Empty);
        player.Push(new SCSaveTeam { result = true });
    }

    private static void Grow(Player player)
    {
        var book = player.Get<TeamBook>();
        if (book.IsGrown) return;
        book.IsGrown = true;
        var team = new Team { Id = 1, Name = player.Team(1).Name };
        foreach (var place in Affordable(player, player.Heroes().OrderByDescending(hero => hero.Power)))
        {
            team.Places.Add(Equipped(player, place, team.Places));
        }

        var potions = GameRows.Shipped.Of<ConfItem>().Where(item => TeamRules.IsBattleItem(item) && player.ItemCount(item.sn) > 0);
        team.Items.AddRange(potions.Select(item => item.sn).Take(TeamRules.ItemPlaces));
        player.SaveTeam(team);
    }

    private static List<TeamPlace> Affordable(Player player, IEnumerable<OwnedHero> candidates)
    {
        List<TeamPlace> places = [];
        var room = TeamCheck.CostLimit(player);
        foreach (var hero in candidates.Where(hero => hero.TeamCost <= room).Take(TeamRules.Positions))
        {
            places.Add(new(places.Count + 1, hero.Id));
            room -= hero.TeamCost;
        }

        return places;
    }

    private static TeamPlace Equipped(Player player, TeamPlace place, List<TeamPlace> others)
    {
        var rows = GameRows.Shipped;
        var hero = player.Hero(place.Hero).Row;
        var troop = player.Get<Troops>().All.Find(gear =>
            TeamRules.CanCarry(hero, rows.Get<ConfTroops>(gear.Sn)) && !others.Exists(other => other.Troop == gear.Id));
        var artifact = player.Get<Artifacts>().All.Find(gear =>
            TeamRules.CanCarry(hero, rows.Get<ConfArtifacts>(gear.Sn)) && !others.Exists(other => other.Artifact == gear.Id));
        return place with { Troop = troop?.Id ?? 0, Artifact = artifact?.Id ?? 0 };
    }

    private static void Mend(Player player, Func<TeamPlace, TeamPlace?> mend)
    {
        foreach (var team in player.Get<TeamBook>().Saved.FindAll(team => Mend(team, mend))) player.ReportTeams([team]);
    }

    /// <param name="mend">Gives the place as it is to be, or null if it is to be empty.</param>
    /// <returns>Whether that has changed the team.</returns>
    private static bool Mend(Team team, Func<TeamPlace, TeamPlace?> mend)
    {
        List<TeamPlace> mended = [.. team.Places.Select(mend).OfType<TeamPlace>()];
        if (mended.SequenceEqual(team.Places)) return false;
        team.Places = mended;
        return true;
    }
}
