namespace Tessaroon.Server;

/// <summary>All players in the order of their medals, as one change sees them. Ties go to the lower id, also among alliances.</summary>
internal sealed class Standings
{
    private readonly Change change;
    private readonly Dictionary<long, Profile> profiles;
    private readonly List<long> order;

    public Standings(Change change)
    {
        this.change = change;
        profiles = change.Survey<Profile>();
        order = [.. profiles.OrderByDescending(each => each.Value.Medals).ThenBy(each => each.Key).Select(each => each.Key)];
    }

    /// <summary>Counted from 1.</summary>
    public int PlaceOf(Player player) => order.IndexOf(player.Id) + 1;

    /// <summary>The rows of these places, as far as there are such.</summary>
    public List<DHumanRankingInfo> Between(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Where(place => place >= 1 && place <= order.Count).Select(At)];

    public DHumanRankingInfo At(int place)
    {
        var id = order[place - 1];
        var profile = profiles[id];
        var row = new DHumanRankingInfo
        {
            id = id,
            name = profile.Name,
            level = profile.Level,
            icon = change.FaceAddress(profile.Head),
            avatarInfo = profile.AvatarInfo,
            score = profile.Medals,
            ranking = place,
        };
        if (change.Player(id).Alliance() is { } alliance)
        {
            row.leagueId = alliance.Id;
            row.leagueName = alliance.Settings.Name;
        }

        return row;
    }

    /// <summary>Every alliance, the best first.</summary>
    public List<DLeagueRankingInfo> Alliances() =>
    [
        .. change.AllAlliances().OrderByDescending(ScoreOf).ThenBy(each => each.Id).Select((alliance, index) => new DLeagueRankingInfo
        {
            id = alliance.Id,
            name = alliance.Settings.Name,
            leader = profiles[alliance.Leader().PlayerId].Name,
            banner = alliance.Settings.Sign,
            bannerBackgroud = alliance.Settings.Cloth,
            score = int.CreateSaturating(ScoreOf(alliance)),
            ranking = index + 1,
        }),
    ];

    private long ScoreOf(Alliance alliance) =>
        alliance.Members.Sum(member => (long)profiles[member.PlayerId].Medals) + alliance.TitanScore + alliance.WarScore;
}
