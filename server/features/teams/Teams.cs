namespace Tessaroon.Server;

/// <summary>A player's teams: reading, saving and buying them, and describing one for a fight or to another player.</summary>
public static class Teams
{
    /// <summary>The team that defends in a war. Its heroes and gear are not kept busy; what goes away leaves it.</summary>
    public const int WarDefence = (int)TeamType.AllianceBattleDefTeam;

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>Empty if it was never saved. To change it, hand it to <see cref="SaveTeam"/>.</summary>
    /// <exception cref="Refusal">The player has no team of that id.</exception>
    public static Team Team(this Player player, int teamId)
    {
        var book = player.Get<TeamBook>();
        Refusal.Unless(book.IsNormal(teamId) || teamId == WarDefence, TeamRefusals.Unknown);
        return book.Saved.Find(team => team.Id == teamId) ?? new() { Id = teamId };
    }

    /// <summary>The team that raiders meet and that other players are shown.</summary>
    public static Team DefenceTeam(this Player player) => player.Team(player.Get<TeamBook>().Defence);

    /// <exception cref="Refusal">The team breaks a rule of <see cref="TeamCheck"/>, or the player has no team of its id.</exception>
    public static void SaveTeam(this Player player, Team team)
    {
        TeamCheck.RefuseIfUnsound(player, team);
        var saved = player.Get<TeamBook>().Saved;
        saved.Remove(player.Team(team.Id));
        saved.Add(team);
        player.ReportTeams([team]);
        player.Did(new TeamSaved(team.Id));
    }

    /// <summary>Adds the team of the next row of <see cref="ConfAddTeam"/> and returns that row, whose price the caller takes.</summary>
    /// <exception cref="Refusal">All are bought.</exception>
    public static ConfAddTeam AddTeam(this Player player)
    {
        var book = player.Get<TeamBook>();
        var row = Rows.Get<ConfAddTeam>(book.Bought + 1) ?? throw new Refusal(TeamRefusals.AllBought);
        book.Bought = row.sn;
        player.ReportTeams([]);
        return row;
    }

    /// <summary>The heroes with their troops and artifacts as others see and meet them, by position.</summary>
    public static List<DMatchHero> LineUp(this Player player, Team team) =>
        [.. team.Places.OrderBy(place => place.Position).Select(place => Describe(player, place))];

    /// <summary>The sum that the editor shows: heroes, owned troops and artifacts.</summary>
    public static int PowerOf(this Player player, Team team) =>
        team.Places.Sum(place => player.Hero(place.Hero).Power + TroopPower(player, place) + ArtifactPower(player, place));

    /// <summary>The <c>battleTeam</c> of a start message. The team is remembered as the one to offer for the next such fight.</summary>
    /// <exception cref="Refusal">It is no normal team of the player, is empty, or has grown too costly.</exception>
    public static DBattleTeam TeamForFight(this Player player, int teamId, BattleType type)
    {
        var book = player.Get<TeamBook>();
        Refusal.Unless(book.IsNormal(teamId), TeamRefusals.Unknown);
        if (book.LastUsed.GetValueOrDefault(type, 1) != teamId)
        {
            book.LastUsed[type] = teamId;
            player.ReportLastTeams();
        }

        return player.TeamForFight(player.Team(teamId));
    }

    /// <summary>As the other, for a team that need not be saved.</summary>
    public static DBattleTeam TeamForFight(this Player player, Team team)
    {
        Refusal.Unless(team.Places.Count > 0, TeamRefusals.Empty);
        TeamCheck.RefuseIfUnsound(player, team);
        var items =
            from sn in team.Items
            let count = Math.Min(player.ItemCount(sn), Rows.Get<ConfItem>(sn)!.carryNum)
            where count > 0
            select new DItemInfo { sn = sn, count = count };
        return new() { battleHero = player.LineUp(team).ConvertAll(FighterCards.RecordOf), battleItem = [.. items] };
    }

    internal static void ReportTeams(this Player player, IEnumerable<Team> teams) => player.Push(new SCTeamUpdate
    {
        teams = [.. teams.Select(team => team.Describe())],
        buyTeams = [.. Enumerable.Range(TeamRules.FreeTeams + 1, player.Get<TeamBook>().Bought)],
    });

    internal static void ReportLastTeams(this Player player)
    {
        var last = player.Get<TeamBook>().LastUsed;
        player.Push(new SCLastbattleTeam
        {
            lastStageBattleTeam = last.GetValueOrDefault(BattleType.Stage, 1),
            lastPvpBattleTeam = last.GetValueOrDefault(BattleType.Raid, 1),
            lastBossBattleTeam = last.GetValueOrDefault(BattleType.Titan, 1),
        });
    }

    private static DMatchHero Describe(Player player, TeamPlace place)
    {
        var hero = player.Hero(place.Hero);
        var troop = TroopAt(player, place) ?? Troops.DefaultOf(hero.Row.relation);
        var record = new DMatchHero { hero = hero.Describe(), position = place.Position, troopSn = troop.Sn, troopLevel = troop.Level };
        if (player.Get<Artifacts>().Find(place.Artifact) is { } artifact)
        {
            record.equipmentSn = artifact.Sn;
            record.equipmentLevel = artifact.Level;
            record.equipmentRank = artifact.Rank;
        }

        return record;
    }

    /// <summary>
    /// Null for the default troop. Somebody who has not logged in for long may have a team from the time when any troop followed any hero.
    /// </summary>
    private static Gear? TroopAt(Player player, TeamPlace place) =>
        TeamCheck.SuitsTroop(player, place) ? player.Get<Troops>().Find(place.Troop) : null;

    private static int TroopPower(Player player, TeamPlace place) =>
        TroopAt(player, place) is { } troop && Rows.Get<ConfTroops>(troop.Sn) is { } kind
            ? ArmyGrowth.TroopPower(kind.star, troop.Level)
            : 0;

    private static int ArtifactPower(Player player, TeamPlace place) =>
        player.Get<Artifacts>().Find(place.Artifact) is { } artifact && Rows.Get<ConfArtifacts>(artifact.Sn) is { } kind
            ? ArtifactStats.Power(kind, artifact.Level, artifact.Rank)
            : 0;
}
