namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of a result that the server does not take.</summary>
public enum FightRefusal
{
    /// <summary>The token is of no fight of this player.</summary>
    Unknown = 1,

    /// <summary>Playing the events gives another result. What the fight has cost comes back.</summary>
    NotTrue = 2,

    /// <summary>What was fought over is gone: the war has ended, or the titan is not up any more.</summary>
    TooLate = 3,

    /// <summary>As <see cref="NotTrue"/>, but not for the first time that day: the fight counts as left, and nothing comes back.</summary>
    NotTrueAgain = 4,

    /// <summary>The player is no longer in the alliance for which they attacked. Nothing comes back.</summary>
    NoMember = 5,

    /// <summary>The result has come so late that the fight counted as left by then. Nothing comes back.</summary>
    Overdue = 6,
}
