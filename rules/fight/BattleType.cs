namespace Tessaroon.Rules;

/// <summary>The <c>battleType</c> of a fight and of its result.</summary>
public enum BattleType
{
    Stage = 1,
    Raid = 2,
    Titan = 3,
    War = 6,
}
