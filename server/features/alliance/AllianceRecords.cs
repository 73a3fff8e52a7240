namespace Tessaroon.Server;

/// <summary>Alliances, members and requests as the protocol has them.</summary>
public static class AllianceRecords
{
    public static DLeagueInfo Of(Player reader, Alliance alliance, bool forMember)
    {
        var change = reader.Change;
        var settings = alliance.Settings;
        return new()
        {
            leagueId = alliance.Id,
            name = settings.Name,
            description = NeighbourWords.For(reader, settings.Description),
            leagueNotice = forMember ? NeighbourWords.For(reader, settings.Notice) : "",
            banner = settings.Sign,
            bannerBackgroud = settings.Cloth,
            needRequest = settings.NeedsRequest,
            requiredTrophies = settings.NeededMedals,
            language = settings.Language,
            labels = [.. settings.Labels],
            warOpen = settings.GoesToWar,
            createTime = alliance.Founded,
            memberAmount = alliance.Members.Count,
            leaderName = change.Player(alliance.Leader().PlayerId).Get<Profile>().Name,
            totalMedals = change.MedalsOf(alliance),
            titanScore = alliance.TitanScore,
            warScore = alliance.WarScore,
        };
    }

    public static DLeagueMember Of(Change change, AllianceMember member)
    {
        var player = change.Player(member.PlayerId);
        return new DLeagueMember
        {
            humanId = player.Id,
            rank = (int)member.Rank,
            joinTime = member.Joined,
        }.Showing(player);
    }

    public static DLeagueRequest Of(Change change, JoinRequest request)
    {
        var player = change.Player(request.PlayerId);
        var profile = player.Get<Profile>();
        return new()
        {
            humanId = player.Id,
            requestTime = request.Time,
            requestContent = request.Words,
            name = profile.Name,
            imageId = player.FaceAddress(),
            level = profile.Level,
            medals = profile.Medals,
            avatarInfo = profile.AvatarInfo,
        };
    }

    public static List<DLeagueMember> Members(Change change, Alliance alliance) =>
        alliance.Members.ConvertAll(member => Of(change, member));

    /// <summary>Empty for a member whose rank does not answer them.</summary>
    public static List<DLeagueRequest> RequestsFor(Player member, Alliance alliance) =>
        alliance.Member(member.Id)!.May(AllianceJurisdiction.Invite) ? alliance.Requests.ConvertAll(each => Of(member.Change, each)) : [];
}
