namespace Tessaroon.Rules;

/// <summary>The passive skill of a class. It does nothing at level 0, until a talent wakes it.</summary>
public static class ClassGifts
{
    public static Bonuses BonusesOf(IRowSource rows, int heroClass, int level)
    {
        var gift = rows.Get<ConfSkill>(rows.Get<ConfClass>(heroClass)?.passiveSkillId ?? 0);
        var impacts = (gift?.impactFriend ?? []).Select(rows.Get<ConfImpact>).OfType<ConfImpact>();
        return impacts.Aggregate(
            default(Bonuses), (sum, impact) => sum + PassiveSkills.Of(impact.type, impact.talentRate.Take(level).LastOrDefault()));
    }
}
