namespace Tessaroon.Client;

// What the windows ask of the server. Nothing is altered here: the update push brings the outcome.
public sealed partial class AllianceModel
{
    /// <summary>The tip for the change of rank that is on its way.</summary>
    private AllianceError changeRankType;

    /// <summary>Where the player has asked to join since the login. The server knows best which requests are still open.</summary>
    private readonly HashSet<long> askedLeagues = [];

    private long leagueBeingAsked;

    public void CSCreateLeague(
        string name, string desc, int bannerBackgroud, int banner, bool needRequest, int requiredTrophies, int language,
        List<int> labels) =>
        Ask(new CSCreateLeague
        {
            name = name,
            description = desc,
            banner = banner,
            needRequest = needRequest,
            requiredTrophies = requiredTrophies,
            language = language,
            bannerBackgroud = bannerBackgroud,
            labels = labels,
        });

    /// <summary>Sends only what differs from the alliance as it is.</summary>
    public void CSLeagueChangeSetting(
        string name, string desc, int bannerBackgroud, int banner, bool needRequest, int requiredTrophies, int language,
        string leagueNotice, bool battleOpen)
    {
        var now = MyAllianceInfo;
        var request = new CSLeagueChangeSetting { leagueId = now.Id };
        if (name != now.Name) request.name = name;
        if (desc != now.Desc) request.description = desc;
        if (banner != now.IconId) request.banner = banner;
        if (needRequest != (now.Type == AllianceType.InviteOnly)) request.needRequest = needRequest;
        if (requiredTrophies != now.RequiredTrophies) request.requiredTrophies = requiredTrophies;
        if (language != now.LanguageId) request.language = language;
        if (bannerBackgroud != now.IconBgId) request.bannerBackgroud = bannerBackgroud;
        if (leagueNotice != now.LeagueNotice) request.leagueNotice = leagueNotice;
        if (battleOpen != now.IsWar) request.battleOpen = battleOpen;
        Ask(request);
    }

    public void CSLeagueChangeLabel(List<int> labels) => Ask(new CSLeagueChangeLabel { leagueId = MyAllianceInfo.Id, labels = labels });

    public void CSLeagueSearch(string name) => Ask(new CSLeagueSearch { name = name });

    public void CSGetLeagueInfo(long leagueId) => Ask(new CSGetLeagueInfo { leagueId = leagueId });

    public void CSCanRequest(long leagueId) => Ask(new CSCanRequest { leagueId = leagueId });

    public void CSLeagueRequest(long leagueId, string content)
    {
        Log.Info($"CSLeagueRequest leagueId: {leagueId}");
        leagueBeingAsked = leagueId;
        Ask(new CSLeagueRequest { leagueId = leagueId, content = content });
    }

    public void CSLeagueLeave(long leagueId)
    {
        Log.Info($"CSLeagueLeave leagueId: {leagueId}");
        Ask(new CSLeagueLeave { leagueId = leagueId });
    }

    public void CSLeagueKick(long humanId, long leagueId) => Ask(new CSLeagueKick { humanId = humanId, leagueId = leagueId });

    /// <param name="type">The tip to show if it succeeds.</param>
    public void CSLeagueChangeRank(long humanId, AllianceMemberType rank, long leagueId, AllianceError type)
    {
        changeRankType = type;
        Ask(new CSLeagueChangeRank { humanId = humanId, rank = (int)rank, leagueId = leagueId });
    }

    /// <summary>Recalls the leader and takes their place.</summary>
    public void CSLeagueDismiss(long leagueId, long leaderId) => Ask(new CSLeagueDismiss { leagueId = leagueId, leaderId = leaderId });

    public void CSLeagueRequestAccept(long humanId, long leagueId) =>
        Ask(new CSLeagueRequestAccept { humanId = humanId, leagueId = leagueId });

    public void CSLeagueRequestReject(long humanId, long leagueId) =>
        Ask(new CSLeagueRequestReject { humanId = humanId, leagueId = leagueId });

    public bool HasAsked(long leagueId) => askedLeagues.Contains(leagueId);

    private static void Ask(msg_base request) => Net.Send(request, isWait: true);
}
