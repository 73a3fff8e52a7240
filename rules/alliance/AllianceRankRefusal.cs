namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of <c>SCLeagueChangeRank</c>.</summary>
public enum AllianceRankRefusal
{
    NoMember = 1,
    NotYours = 2,
    Gone = 3,
    NoRight = 4,

    /// <summary>To the player the same as <see cref="NoRight"/>, which is what this server says.</summary>
    NoRightToThisRank = 5,
    NoPlace = 6,
}
