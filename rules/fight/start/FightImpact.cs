namespace Tessaroon.Rules;

/// <summary>One thing that a skill does at its level. See <see cref="ImpactTypes"/> and <see cref="SkillTargets"/>.</summary>
public sealed record FightImpact(int Type, int Rate, int Target, bool IsForFriends, int Turns = 0)
{
    public bool IsBlow => Type is ImpactTypes.Blow or ImpactTypes.HitAll or ImpactTypes.HitThree;

    public bool Heals => Type is ImpactTypes.HealOne or ImpactTypes.HealAll or ImpactTypes.HealOverTime;
}
