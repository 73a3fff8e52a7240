namespace Tessaroon.Config;

/// <summary>The column <c>type</c> of <see cref="ConfImpact"/>. Unless the name says otherwise, <c>rate</c> is in percent.</summary>
public static class ImpactTypes
{
    public const int Burn = 2;
    public const int Blow = 201;
    public const int HitAll = 202;
    public const int HitThree = 203;
    public const int HealOne = 204;
    public const int HealAll = 205;
    public const int Shield = 206;
    public const int AttackDown = 207;
    public const int DefenceDown = 208;
    public const int MissTurns = 209;
    public const int Charge = 210;
    public const int TakeBlows = 211;
    public const int LieDownBelow = 212;
    public const int EndTroubles = 213;
    public const int StandUp = 214;

    /// <summary>Its rate is for all turns together.</summary>
    public const int HealOverTime = 215;

    // Those of skills that nobody casts. The first five are the class gifts.
    public const int LessDamage = 221;
    public const int PassDefence = 222;
    public const int EarlyCharge = 223;
    public const int MoreHealing = 224;
    public const int MoreSkillDamage = 225;
    public const int MoreAttack = 231;
    public const int MoreHealth = 232;

    public static int ClassGift(int heroClass) => 220 + heroClass;
}
