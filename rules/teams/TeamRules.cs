namespace Tessaroon.Rules;

/// <summary>What a team may hold. The editor offers only that, and the server takes nothing else.</summary>
public static class TeamRules
{
    public const int Positions = 5, ItemPlaces = 3, FreeTeams = 5;

    /// <summary>Troop ids up to this one stand for the default troop of the hero's element.</summary>
    public const int LastDefaultTroop = 5;

    public static int CostLimit(IRowSource rows, int playerLevel) => rows.Get<ConfHuman>(playerLevel)?.teamCost ?? 0;

    public static bool CanCarry(ConfContractHero hero, ConfArtifacts? artifact) =>
        artifact is { use: not 0 } && artifact.relation == hero.relation && artifact.star <= hero.star;

    /// <summary>The default troop of his element suits every hero.</summary>
    public static bool CanCarry(ConfContractHero hero, ConfTroops? troop) => CanCarry(hero.relation, hero.star, troop);

    /// <summary>The same for a hero of whom only element and stars are known.</summary>
    public static bool CanCarry(int element, int stars, ConfTroops? troop) =>
        troop is not null && troop.relation == element && troop.star <= stars;

    public static bool IsBattleItem(ConfItem? item) => item is { carryNum: > 0, skill: > 0 };
}
