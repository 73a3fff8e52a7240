/*
 * Looks up the configuration rows behind a hero's troop and artifact and adds them up into one
 * Bonuses value. Of joins the two halves, each found by a kind's serial number and then by a
 * growth key made of its buffUpID and the level. Artifacts also bring points and the skills
 * unlocked by rank, which OfSkill turns into one bonus each.
 */
using msg;

namespace Tessaroon.Rules;

/// <summary>What a troop and an artifact add to the hero who has them. A key without a row adds nothing.</summary>
public static class ArmyBonuses
{
    public static Bonuses Of(IRowSource rows, DBattleHero hero) =>
        OfTroop(rows, hero.soldierSn, hero.soldierLevel) + OfArtifact(rows, hero.equipmentSn, hero.equipmentLevel, hero.equipmentRank);

    /// <summary>
    /// Needs both the troop's row and the row of its level; if either is missing, the result is the
    /// empty default.
    /// </summary>
    public static Bonuses OfTroop(IRowSource rows, int sn, int level) =>
        rows.Get<ConfTroops>(sn) is { } kind && rows.Get<ConfBuffUp>(ArmyGrowth.Key(kind.buffUpID, level)) is { } row
            ? Common(row) with { Healing = row.buff4, Critical = row.buff5, Mana = row.buff6 }
            : default;

    /// <summary>Its points, the percents of its level, and the skills that its rank has woken.</summary>
    public static Bonuses OfArtifact(IRowSource rows, int sn, int level, int rank)
    {
        if (rows.Get<ConfArtifacts>(sn) is not { } kind) return default;
        // Artifacts order buff4 to buff6 as critical, mana, healing, but troops as healing,
        // critical, mana, so Common leaves these three out. A missing level row drops only these
        // percents; points and skills still count.
        var ofLevel = rows.Get<ConfBuffUp>(ArmyGrowth.Key(kind.buffUpID, level)) is { } row
            ? Common(row) with { Critical = row.buff4, Mana = row.buff5, Healing = row.buff6 }
            : default;
        // Rank 2 takes the first two skill ids, and rank 0 none. OfType drops ids without a row,
        // after Take, so a missing skill still uses up its place.
        return ArtifactStats.SkillIds(kind).Take(rank).Select(rows.Get<ConfArtifactSkill>).OfType<ConfArtifactSkill>()
            .Aggregate(ofLevel with { Points = ArtifactStats.Of(kind, level) }, (sum, skill) => sum + OfSkill(skill));
    }

    private static Bonuses Common(ConfBuffUp row) => new() { Percent = new(row.buff1, row.buff2, row.buff3), PassDefence = row.buff7 };

    private static Bonuses OfSkill(ConfArtifactSkill skill)
    {
        var percent = ArmyGrowth.PercentOf(skill);
        // The effect is the serial number's last three digits without the final one: 5123 gives
        // 123, then 12. A number with no arm below adds nothing.
        return (ArtifactEffect)(skill.sn % 1000 / 10) switch
        {
            ArtifactEffect.Attack => new() { Percent = new(Attack: percent) },
            ArtifactEffect.Defence => new() { Percent = new(Defence: percent) },
            ArtifactEffect.Health => new() { Percent = new(Health: percent) },
            ArtifactEffect.Critical => new() { Critical = percent },
            ArtifactEffect.Mana => new() { Mana = percent },
            ArtifactEffect.Healing => new() { Healing = percent },
            ArtifactEffect.SkillDamage => new() { SkillDamage = percent },
            ArtifactEffect.LessDamage => new() { LessDamage = percent },
            ArtifactEffect.PassDefence => new() { PassDefence = percent },
            ArtifactEffect.EarlyCharge => new() { EarlyCharge = percent },
            _ => default,
        };
    }
}
