namespace Tessaroon.Rules;

/// <summary>The <c>eventType</c> of a reported input.</summary>
public enum FightInputType
{
    Swap = 1,
    Tap = 2,
    Skill = 3,
    Item = 4,
    Target = 5,
}
