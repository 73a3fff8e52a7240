namespace Tessaroon.Client;

/// <summary>Makes heroes of the team that the server has sent of another player.</summary>
public static class LineUps
{
    private const int Places = 5;

    /// <summary>Five places, null where nobody stands. A hero without a place or a row is left out.</summary>
    public static List<HeroData?> ByPosition(List<DMatchHero> team) =>
        [.. Enumerable.Range(1, Places).Select(position => HeroOf(team.FindLast(entry => entry.position == position)))];

    private static HeroData? HeroOf(DMatchHero? entry)
    {
        if (entry?.hero is not { } record) return null;

        var hero = new HeroData();
        hero.InitData(record, entry.troopSn, entry.troopLevel, entry.equipmentSn, entry.equipmentLevel, entry.equipmentRank, entry.hp);
        return hero.HasRow ? hero : null;
    }
}
