namespace Tessaroon.Rules;

/// <summary>The passive skill of a class. It does nothing at level 0, until a talent wakes it.</summary>
public static class ClassGifts
{
    // The values of ConfImpact.type.
    private const int LessDamage = 221, PassDefence = 222, EarlyCharge = 223, Healing = 224, SkillDamage = 225;

    public static Bonuses BonusesOf(IRowSource rows, int heroClass, int level)
    {
        var gift = rows.Get<ConfSkill>(rows.Get<ConfClass>(heroClass)?.passiveSkillId ?? 0);
        var impacts = (gift?.impactFriend ?? []).Select(rows.Get<ConfImpact>).OfType<ConfImpact>();
        return impacts.Aggregate(default(Bonuses), (sum, impact) => sum + BonusesOf(impact, level));
    }

    private static Bonuses BonusesOf(ConfImpact impact, int level)
    {
        var percent = impact.talentRate.Take(level).LastOrDefault();
        return impact.type switch
        {
            LessDamage => new() { LessDamage = percent },
            PassDefence => new() { PassDefence = percent },
            EarlyCharge => new() { EarlyCharge = percent },
            Healing => new() { Healing = percent },
            SkillDamage => new() { SkillDamage = percent },
            _ => default,
        };
    }
}
