namespace Tessaroon.Rules;

/// <summary>What the player says when asked to rate the game: the <c>rateRecord</c> of that question and its answer.</summary>
public enum RatingAnswer
{
    /// <summary>The question is still open.</summary>
    None = 0,
    Rated = 1,
    Declined = 2,
    Closed = 3,
}
