namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueRequestAccept</c> and <c>SCLeagueRequestReject</c>.</summary>
public enum AllianceRequestRefusal
{
    /// <summary>Whoever asked has joined another. This server withdraws their requests then, and says <see cref="NoRequest"/>.</summary>
    HasAlliance = 1,
    NoRight = 2,
    NoRequest = 3,
    Gone = 4,
    Full = 5,
}
