namespace Tessaroon.Client;

/// <summary>The orders of hero grids. Each grid says first who comes before all others, such as the heroes in teams.</summary>
public static class HeroOrders
{
    private static readonly StringComparer ByAlphabet = StringComparer.InvariantCulture;

    public static IOrderedEnumerable<HeroData> ThenBy(this IOrderedEnumerable<HeroData> heroes, HeroListSortType order) => order switch
    {
        HeroListSortType.Element => heroes.ThenBy(Element).ThenByDescending(Power).ThenBy(Name, ByAlphabet),
        HeroListSortType.Name => heroes.ThenBy(Name, ByAlphabet).ThenByDescending(Power),
        HeroListSortType.Class => heroes.ThenBy(hero => hero.ConfContract.heroClass).ThenByDescending(Power),
        _ => heroes.ThenByDescending(Power).ThenBy(Element).ThenBy(Name, ByAlphabet),
    };

    private static int Power(HeroData hero) => hero.FightNum;

    private static int Element(HeroData hero) => hero.ConfContract.relation;

    private static string Name(HeroData hero) => hero.Name;
}
