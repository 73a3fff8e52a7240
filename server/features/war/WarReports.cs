namespace Tessaroon.Server;

/// <summary>Describes wars to the clients of those whom they concern.</summary>
internal static class WarReports
{
    /// <summary>The people of both alliances, also spectators.</summary>
    public static IEnumerable<Player> Audience(Change change, War war) =>
        war.Sides.Select(side => change.FindAlliance(side.AllianceId)).OfType<Alliance>().SelectMany(alliance => People(change, alliance));

    public static SCLeagueWarInit Init(Player player)
    {
        var state = StateFor(player, withMembers: true);
        state.logs = player.War()?.Hits.ConvertAll(Describe) ?? [];
        return state;
    }

    /// <param name="withMembers">Else only the points of both sides come along.</param>
    public static SCLeagueWarUpdate Update(Player player, bool withMembers = false, bool clearLogs = false)
    {
        var state = StateFor(player, withMembers);
        return new()
        {
            joinWar = state.joinWar,
            warChestAmount = state.warChestAmount,
            warChestComplete = state.warChestComplete,
            joinPoint = state.joinPoint,
            warStatus = state.warStatus,
            nextTime = state.nextTime,
            warInfoChange = true,
            warInfos = state.warInfos,
            spectator = state.spectator,
            energy = state.energy,
            nextCoverTime = state.nextCoverTime,
            skillId = state.skillId,
            heroRecordChange = true,
            heroRecord = state.heroRecord,
            winStatus = state.winStatus,
            battleUID = state.battleUID,
            clearLogs = clearLogs,
        };
    }

    /// <summary>After a change between wars.</summary>
    public static void TellAll(Change change, Alliance alliance)
    {
        foreach (var player in People(change, alliance)) player.Push(Update(player, withMembers: true));
    }

    public static DWarLog Describe(WarHit hit) =>
        new() { attackerId = hit.Attacker, defenderId = hit.Defender, point = hit.Points, createTime = hit.Time };

    public static DWarGrid Describe(Change change, War war, WarMember member, bool withTeam, bool hasRisen = false)
    {
        var player = change.Player(member.PlayerId);
        var alliance = player.Alliance();
        var isHere = war.Sides.Exists(side => side.AllianceId == alliance?.Id && side.Members.Contains(member));
        var seat = isHere ? alliance?.Member(player.Id) : null;
        return new DWarGrid
        {
            humanId = player.Id,
            rank = (int)(seat?.Rank ?? AllianceMemberType.Member),
            joinTime = seat?.Joined ?? 0,
            online = player.IsOnline,
            leaveLeague = seat is null,
            heroChange = withTeam,
            heros = withTeam ? member.Team.ConvertAll(hero => new DWarGridHero { hero = hero.Describe(), hp = hero.Health }) : [],
            currentPoint = member.PointsLeft,
            bonusPoint = 0,
            energy = war.AttacksLeft(member),
            status = (int)member.Status,
            targetId = member.Rival,
            resurgenceTime = member.Status == WarMemberStatus.Asleep ? member.Until : 0,
            resurgenceMovie = hasRisen,
        }.Showing(player);
    }

    private static IEnumerable<Player> People(Change change, Alliance alliance) =>
        change.MembersOf(alliance).Where(member => !member.IsNeighbour());

    private static SCLeagueWarInit StateFor(Player player, bool withMembers)
    {
        var part = player.Get<WarPart>();
        var allianceId = player.Get<Membership>().AllianceId;
        var clock = player.Change.WarClock(allianceId);
        var war = player.War();
        var chest = Math.Min(part.ChestPoints, WarPart.FullChest);
        var self = player.MemberIn(war);
        var ends = war?.Ends ?? clock.Ends;
        return new()
        {
            joinWar = part.JoinsWars,
            warChestAmount = chest,
            warChestComplete = part.IsChestFull,
            joinPoint = chest,
            warStatus = (int)(war?.Stage ?? clock.Stage),
            nextTime = ends == long.MaxValue ? 0 : ends,
            warInfos = war?.Sides.ConvertAll(side => Describe(player.Change, war, side, withMembers)) ?? [],
            spectator = war is not null && self is null,
            energy = self is null ? 0 : war!.AttacksLeft(self),
            nextCoverTime = war is { IsBattle: true } ? war.MoreAttacksAt : 0,
            skillId = war?.Skill ?? 0,
            heroRecord = [.. self?.SpentHeroes ?? []],
            winStatus = (int)(war is { Stage: AllianceWarStage.BattleEnd } ? war.OutcomeFor(allianceId) : WarOutcome.Open),
            battleUID = war?.Uid ?? "",
        };
    }

    private static DLeagueWarInfo Describe(Change change, War war, WarSide side, bool withMembers) => new()
    {
        leagueId = side.AllianceId,
        name = side.Name,
        banner = side.Sign,
        bannerBackgroud = side.Cloth,
        warPoint = side.Points,
        gridChange = withMembers,
        grids = withMembers ? side.Members.ConvertAll(member => Describe(change, war, member, withTeam: true)) : [],
    };
}
