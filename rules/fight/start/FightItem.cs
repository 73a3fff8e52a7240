namespace Tessaroon.Rules;

/// <summary>Battle items of one kind that were taken into a fight.</summary>
public sealed record FightItem(int Sn, int Count, FightSkill Skill);
