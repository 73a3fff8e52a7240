namespace Tessaroon.Server;

/// <summary>Finds alliances, and what a player is in theirs.</summary>
public static class Alliances
{
    /// <summary>Null for a player who has none.</summary>
    public static Alliance? Alliance(this Player player) =>
        player.Get<Membership>().AllianceId is > 0 and var id ? Stored(player.Change, id) : null;

    /// <summary>Null for an id that none has, or has no longer.</summary>
    public static Alliance? FindAlliance(this Change change, long id) => IndexOf(change).Ids.Contains(id) ? Stored(change, id) : null;

    /// <summary>The oldest first.</summary>
    public static IEnumerable<Alliance> AllAlliances(this Change change) => IndexOf(change).Ids.Select(id => Stored(change, id));

    public static List<Player> MembersOf(this Change change, Alliance alliance) =>
        alliance.Members.ConvertAll(member => change.Player(member.PlayerId));

    public static long MedalsOf(this Change change, Alliance alliance) =>
        change.MembersOf(alliance).Sum(member => (long)member.Get<Profile>().Medals);

    /// <summary>The player's alliance and their place in it.</summary>
    /// <exception cref="Refusal">With that code: they have none, or their rank lacks the right.</exception>
    internal static (Alliance Alliance, AllianceMember Seat) Acting(this Player player, AllianceJurisdiction right, Enum code)
    {
        var alliance = player.Alliance() ?? throw new Refusal(code);
        var seat = alliance.Member(player.Id)!;
        Refusal.Unless(seat.May(right), code);
        return (alliance, seat);
    }

    internal static Alliance Create(Change change, AllianceSettings settings)
    {
        var index = IndexOf(change);
        var alliance = Stored(change, ++index.LastId);
        alliance.Id = index.LastId;
        alliance.Founded = change.Now;
        alliance.Settings = settings;
        index.Ids.Add(alliance.Id);
        return alliance;
    }

    /// <summary>Its name is free again. Its id is never given to another, so nobody inherits its chat.</summary>
    internal static void End(Change change, Alliance alliance) => IndexOf(change).Ids.Remove(alliance.Id);

    private static Index IndexOf(Change change) => change.Shared<Index>("all");

    private static Alliance Stored(Change change, long id) => change.Shared<Alliance>($"{id}");

    internal sealed class Index
    {
        public long LastId { get; set; }

        public List<long> Ids { get; set; } = [];
    }
}
