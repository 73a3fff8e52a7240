namespace Tessaroon.Rules;

/// <summary>The <c>status</c> of a member on the war map.</summary>
public enum WarMemberStatus
{
    Free = 0,

    /// <summary>Somebody has chosen the member and picks a team.</summary>
    Locked = 1,
    Fought = 2,

    /// <summary>The whole team is beaten, and will get up again.</summary>
    Asleep = 3,
}
