namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueRequest</c> and <c>SCCanRequest</c>.</summary>
public enum AllianceJoiningRefusal
{
    HasAlliance = 1,
    AskedAlready = 2,
    TooManyRequests = 3,
    Gone = 4,
    Full = 5,
    TooFewMedals = 6,

    /// <summary>The words that come with the request are too long.</summary>
    BadWords = 7,
}
