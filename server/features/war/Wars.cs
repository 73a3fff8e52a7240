namespace Tessaroon.Server;

/// <summary>Finds the war of an alliance, and what a player is in it.</summary>
internal static class Wars
{
    public static WarClock WarClock(this Change change, long allianceId) => change.Shared<WarClock>($"{allianceId}");

    public static War WarHostedBy(this Change change, long allianceId) => change.Shared<War>($"{allianceId}");

    /// <summary>Null between wars.</summary>
    public static War? WarOf(this Change change, long allianceId) =>
        change.WarClock(allianceId).Host is > 0 and var host ? change.WarHostedBy(host) : null;

    /// <summary>The war of the player's alliance.</summary>
    public static War? War(this Player player) => player.Alliance() is { } alliance ? player.Change.WarOf(alliance.Id) : null;

    /// <summary>Null also for a spectator.</summary>
    public static WarMember? MemberIn(this Player player, War? war) =>
        player.Alliance() is { } alliance && war?.SideOf(alliance.Id).Member(player.Id) is { HasLeft: false } member ? member : null;
}
