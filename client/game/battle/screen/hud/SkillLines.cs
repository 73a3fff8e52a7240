namespace Tessaroon.Client;

/// <summary>Says in a line or two what a skill does in this fight.</summary>
internal static class SkillLines
{
    public static string Of(FightSkill skill, FighterCard? caster = null) => string.Join(" ", skill.Row.impactEnemy
        .Concat(skill.Row.impactFriend)
        .Select(sn => ConfImpact.Get(sn))
        .OfType<ConfImpact>()
        .Zip(skill.Impacts, (row, impact) => FightKit.Words(row.impactDes, Amount(impact, caster?.Attack ?? 0))));

    // For effects that last, the texts name the sum over all turns, and for burning its points.
    private static int Amount(FightImpact impact, int attack) => impact.Type switch
    {
        ImpactTypes.Burn => attack * impact.Rate / 100 * impact.Turns,
        ImpactTypes.HealOverTime => impact.Rate * impact.Turns,
        _ => impact.Rate,
    };
}
