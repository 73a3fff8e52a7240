namespace Tessaroon.Rules;

/// <summary>Skills that nobody casts: the gift of a class, and the skill of a war. They act from the first moment of a fight.</summary>
public static class PassiveSkills
{
    /// <summary>What the heroes who attack in a war with this <c>skillId</c> have on top. One without a row adds nothing.</summary>
    public static Bonuses OfWar(IRowSource rows, int skill) =>
        (FightSkill.Of(rows, skill, level: 1)?.Impacts ?? []).Aggregate(default(Bonuses), (sum, impact) => sum + Of(impact.Type, impact.Rate));

    internal static Bonuses Of(int impactType, int percent) => impactType switch
    {
        ImpactTypes.LessDamage => new() { LessDamage = percent },
        ImpactTypes.PassDefence => new() { PassDefence = percent },
        ImpactTypes.EarlyCharge => new() { EarlyCharge = percent },
        ImpactTypes.MoreHealing => new() { Healing = percent },
        ImpactTypes.MoreSkillDamage => new() { SkillDamage = percent },
        ImpactTypes.MoreAttack => new() { Percent = new(Attack: percent) },
        ImpactTypes.MoreHealth => new() { Percent = new(Health: percent) },
        _ => default,
    };
}
