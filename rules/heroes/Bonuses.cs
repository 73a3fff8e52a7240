namespace Tessaroon.Rules;

/// <summary>All that troops, artifacts, talents and class gifts do for a hero; add them with +. Plain numbers are percents.</summary>
public readonly record struct Bonuses
{
    /// <summary>Added before the percentages.</summary>
    public Stats Points { get; init; }

    public Stats Percent { get; init; }

    /// <summary>Added after the percentages, so that a talent gives exactly what its text says.</summary>
    public Stats TalentPoints { get; init; }

    /// <summary>The chance of a blow that is half as strong again.</summary>
    public int Critical { get; init; }

    /// <summary>On the charge that tokens give.</summary>
    public int Mana { get; init; }

    public int Healing { get; init; }

    public int SkillDamage { get; init; }

    public int LessDamage { get; init; }

    /// <summary>The share of the target's defence that does not count.</summary>
    public int PassDefence { get; init; }

    /// <summary>The share of the charge with which a fight begins.</summary>
    public int EarlyCharge { get; init; }

    public static Bonuses operator +(Bonuses a, Bonuses b) => new()
    {
        Points = a.Points + b.Points,
        Percent = a.Percent + b.Percent,
        TalentPoints = a.TalentPoints + b.TalentPoints,
        Critical = a.Critical + b.Critical,
        Mana = a.Mana + b.Mana,
        Healing = a.Healing + b.Healing,
        SkillDamage = a.SkillDamage + b.SkillDamage,
        LessDamage = a.LessDamage + b.LessDamage,
        PassDefence = a.PassDefence + b.PassDefence,
        EarlyCharge = a.EarlyCharge + b.EarlyCharge,
    };

    public Stats Raise(Stats plain) => plain + Points + (plain + Points).Share(Percent) + TalentPoints;
}
