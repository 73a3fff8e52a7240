namespace Tessaroon.Rules;

/// <summary>What an <c>SCLeagueNotice</c> tells a player.</summary>
public enum AllianceNoticeType
{
    /// <summary>With the alliance's name.</summary>
    Joined = 1,

    /// <summary>With the names of the alliance and of the officer.</summary>
    Dismissed = 2,

    /// <summary>With the name of the new leader.</summary>
    Recalled = 3,
    BoardChanged = 4,
    WarWarning = 5,
}
