namespace Tessaroon.Rules;

/// <summary>The <c>rankingType</c> of a <see cref="CSGainRanking"/>, and of its answer, that is no <see cref="RankType"/>.</summary>
public static class RankRequest
{
    public const int AllTypes = 4;
}
