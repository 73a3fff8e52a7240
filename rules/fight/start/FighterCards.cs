namespace Tessaroon.Rules;

/// <summary>Makes the cards of heroes and monsters from records and rows. One whose row is missing has none.</summary>
public static class FighterCards
{
    private const int GuardClass = 1;

    /// <param name="boost">What the kind of fight adds, like the skill of a war.</param>
    public static FighterCard? OfHero(IRowSource rows, DBattleHero hero, Bonuses boost = default)
    {
        if (rows.Get<ConfContractHero>(hero.sn) is not { } row) return null;

        // The record is copied, so that nobody can change it during the fight.
        hero = MessageCodec.Read<DBattleHero>(MessageCodec.Write(hero));

        // Who has no troop, or one that does not suit him, takes the default one of his element.
        if (!TeamRules.CanCarry(row, rows.Get<ConfTroops>(hero.soldierSn)))
        {
            hero.soldierSn = row.relation;
            hero.soldierLevel = 1;
        }

        var bonuses = HeroFormula.OwnBonuses(rows, hero, row) + ArmyBonuses.Of(rows, hero) + boost;
        var stats = bonuses.Raise(HeroFormula.Plain(hero, row));
        return new(row.relation, stats.Attack, stats.Defence, Math.Max(1, stats.Health))
        {
            Sn = hero.sn,
            Position = hero.position,
            Looks = new(row.name, row.normalBody, row.normalIcon),
            Bonuses = bonuses,
            Against = Against(rows, row.relation),
            Skill = FightSkill.Of(rows, row.specialSkill, hero.skillLevel),
            Mana = Math.Max(1, hero.mana),
            IsGuard = row.heroClass == GuardClass,
            Record = hero,
        };
    }

    /// <summary>Another player's hero, who defends without a skill and with the health that is given, else with all.</summary>
    public static FighterCard? OfDefender(IRowSource rows, DMatchHero defender)
    {
        if (defender.hero is null || OfHero(rows, RecordOf(defender)) is not { } card) return null;
        return card with { Skill = null, StartHealth = defender.hpSpecified ? defender.hp : null };
    }

    public static FighterCard? OfMonster(IRowSource rows, int sn) => rows.Get<ConfMonster>(sn) is { } row
        ? new(row.relation, row.atk, row.defence, Math.Max(1, row.hp))
        {
            Sn = sn,
            Looks = new(row.name, row.model, row.icon, row.size, row.boss != 0),
            Against = Against(rows, row.relation),
        }
        : null;

    /// <summary>The record with which a hero goes into a fight, with his position, troop and artifact.</summary>
    public static DBattleHero RecordOf(DMatchHero placed)
    {
        var hero = placed.hero ?? new();
        return new()
        {
            heroId = hero.id,
            sn = hero.confId,
            position = placed.position,
            rank = hero.rank,
            level = hero.level,
            skillLevel = hero.skillLevel,
            atkInit = hero.atkInit,
            defInit = hero.defInit,
            hpInit = hero.hpInit,
            atkUp = hero.atkUp,
            defUp = hero.defUp,
            hpUp = hero.hpUp,
            mana = hero.mana,
            talentsList = [.. hero.talents],
            soldierSn = placed.troopSn,
            soldierLevel = placed.troopLevel,
            equipmentSn = placed.equipmentSn,
            equipmentLevel = placed.equipmentLevel,
            equipmentRank = placed.equipmentRank,
        };
    }

    private static int[] Against(IRowSource rows, int element) =>
        [.. (rows.Get<ConfRelation>(element)?.relationData ?? []).Select(percent => (int)percent)];
}
