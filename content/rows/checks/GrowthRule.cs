/*
 * Turns each hero, troop and artifact into a stream of Needs, one for each row that its growth
 * will ask for, and reports those whose key finds no row. The keys come from the same kind of
 * helpers throughout: HeroIds, TroopIds and ArtifactIds.
 */
namespace Tessaroon.Rows;

/// <summary>Every level and rank that a hero, troop or artifact can reach has the row whose key readers compose for it.</summary>
internal sealed class GrowthRule : IRowRule
{
    public IEnumerable<RowProblem> Check(GameRows rows) =>
        from need in rows.Of<ConfContractHero>().SelectMany(Needs)
            .Concat(rows.Of<ConfTroops>().SelectMany(Needs))
            .Concat(rows.Of<ConfArtifacts>().SelectMany(Needs))
        where rows.Get(need.Table, need.Key) is null
        select RowProblem.NoRow(need.Row, need.Column, need.Table, need.Key);

    private static IEnumerable<Need> Needs(ConfContractHero hero)
    {
        yield return new(hero, nameof(hero.relation), typeof(ConfTroops), hero.relation);
        // Ranks count from 1 and pair up with their level caps. Zip ends with the shorter side, so
        // maxTitle 3 with caps [10, 20] checks ranks 1 and 2 only.
        foreach (var (rank, cap) in Enumerable.Range(1, hero.maxTitle).Zip(hero.titleLv))
        {
            for (var level = 1; level <= cap; level++)
            {
                yield return new(hero, nameof(hero.titleLv), typeof(ConfHeroUpLevel), HeroIds.Level(hero.star, rank, level));
            }

            // The last rank has nothing to rise to. For the others, the key of the ascent includes
            // the cap, the level at which the rank ends.
            if (rank < hero.maxTitle)
            {
                yield return new(hero, nameof(hero.maxTitle), typeof(ConfHeroUpgrade), HeroIds.Ascent(hero.relation, hero.star, rank, cap));
            }
        }
    }

    private static IEnumerable<Need> Needs(ConfTroops troop)
    {
        for (var level = 1; level <= troop.maxLevel; level++)
        {
            yield return new(troop, nameof(troop.maxLevel), typeof(ConfTroopsUpLevel), TroopIds.Level(troop.star, level));
            // The bonus row depends on the troop's own buffUpID, while the level row above is
            // shared by troops with the same star.
            yield return new(troop, nameof(troop.buffUpID), typeof(ConfBuffUp), TroopIds.Bonus(troop.buffUpID, level));
        }
    }

    private static IEnumerable<Need> Needs(ConfArtifacts artifact)
    {
        for (var level = 1; level <= artifact.maxLevel; level++)
        {
            yield return new(artifact, nameof(artifact.maxLevel), typeof(ConfArtifactsUpLevel), ArtifactIds.Step(artifact.star, level));
            yield return new(artifact, nameof(artifact.buffUpID), typeof(ConfBuffUp), TroopIds.Bonus(artifact.buffUpID, level));
        }

        // Ranks are counted apart from levels, and a maxEvolve of 0 asks for no rows.
        for (var rank = 1; rank <= artifact.maxEvolve; rank++)
        {
            yield return new(artifact, nameof(artifact.maxEvolve), typeof(ConfArtifactsEvolve), ArtifactIds.Step(artifact.star, rank));
        }
    }

    /// <summary>
    /// Row and Column say where to put the blame, Table and Key what was looked for.
    /// </summary>
    private sealed record Need(IConfRow Row, string Column, Type Table, int Key);
}
