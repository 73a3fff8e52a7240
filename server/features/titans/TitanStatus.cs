namespace Tessaroon.Server;

/// <summary>The <c>status</c> of a <see cref="DLeagueBoss"/>.</summary>
internal enum TitanStatus
{
    /// <summary>Also before the first titan.</summary>
    Up = 1,

    TuckedIn = 2,

    GotAway = 3,
}
