namespace Tessaroon.Rules.HeroDispatch;

/// <summary>What a <see cref="Condition"/> asks of a hero.</summary>
public enum DispatchConditionType
{
    Relation = 1,
    Class = 2,
    Star = 3,
    Rank = 4,
    EvolutionLevel = 5,
}
