namespace Tessaroon.Config;

/// <summary>What a row of <see cref="ConfArtifactSkill"/> raises. Its key is 62000 + effect × 10 + rank.</summary>
public enum ArtifactEffect
{
    None = 0,
    Attack = 1,
    Defence = 2,
    Health = 3,
    Critical = 4,
    Mana = 5,
    Healing = 6,
    SkillDamage = 7,
    LessDamage = 8,
    PassDefence = 9,
    EarlyCharge = 10,
}
