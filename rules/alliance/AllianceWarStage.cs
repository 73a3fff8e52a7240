namespace Tessaroon.Rules;

/// <summary>The server's <c>warStatus</c>. Any other value counts as <see cref="None"/>.</summary>
public enum AllianceWarStage
{
    None = 0,
    MatchBefore = 1,
    Matching = 2,

    /// <summary>Both sides are known, and everybody can still change the defence team.</summary>
    BattleBefore = 3,
    BattleBegan = 4,
    BattleEnd = 5,
    Close = 91,
    Upinopen = 92,
    MatchingFailure = 93,
}
