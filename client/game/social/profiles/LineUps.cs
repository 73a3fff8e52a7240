namespace Tessaroon.Client;

/// <summary>Makes heroes of the team that the server has sent of another player.</summary>
public static class LineUps
{
    private const int Places = 5;

    /// <summary>Five places, null where nobody stands. A hero without a place or a row is left out.</summary>
    public static List<HeroData?> ByPosition(List<DMatchHero> team) =>
        [.. Enumerable.Range(1, Places).Select(position => HeroOf(team.FindLast(entry => entry.position == position)))];

    /// <summary>The power of a team, with the troops and artifacts that its player owns.</summary>
    public static int PowerOf(List<DMatchHero> team) =>
        ByPosition(team).Index().Sum(place => place.Item is { } hero ? PowerOf(hero, TroopAt(team, place.Index + 1)) : 0);

    /// <summary>A hero with troop and artifact. The default troop of an element adds nothing.</summary>
    public static int PowerOf(HeroData hero, int troopSn) =>
        hero.FightNum + (troopSn > TeamRules.LastDefaultTroop ? hero.carryTroop?.TeamPower ?? 0 : 0) + (hero.carryArtifact?.Power ?? 0);

    private static int TroopAt(List<DMatchHero> team, int position) => team.FindLast(entry => entry.position == position)!.troopSn;

    private static HeroData? HeroOf(DMatchHero? entry)
    {
        if (entry?.hero is not { } record) return null;

        var hero = new HeroData();
        hero.InitData(record, entry.troopSn, entry.troopLevel, entry.equipmentSn, entry.equipmentLevel, entry.equipmentRank, entry.hp);
        return hero.HasRow ? hero : null;
    }
}
