namespace Tessaroon.Rules;

/// <summary>The <c>status</c> of a <see cref="DLeagueBoss"/>.</summary>
public enum TitanStatus
{
    /// <summary>Also while the first titan is awaited.</summary>
    Up = 1,

    TuckedIn = 2,

    GotAway = 3,
}
