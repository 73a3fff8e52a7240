namespace Tessaroon.Rules;

/// <summary>What a fighter brings along; nothing of it changes in the fight. The stats have their bonuses in them.</summary>
public sealed record FighterCard(int Element, int Attack, int Defence, int Health)
{
    /// <summary>The row of the hero or monster.</summary>
    public int Sn { get; init; }

    /// <summary>In a team, from 1; for a monster its place in the wave.</summary>
    public int Position { get; init; }

    /// <summary>Null for full health.</summary>
    public int? StartHealth { get; init; }

    public FighterLooks Looks { get; init; } = new();

    public Bonuses Bonuses { get; init; }

    /// <summary>The percentages of a blow against the elements 1 to 5.</summary>
    public IReadOnlyList<int> Against { get; init; } = [];

    public FightSkill? Skill { get; init; }

    /// <summary>The charge that the skill needs.</summary>
    public int Mana { get; init; }

    /// <summary>A Guard is struck twice as often.</summary>
    public bool IsGuard { get; init; }

    /// <summary>The moves until a sleepwalker wanders off by itself; with 0 it stays.</summary>
    public int Stay { get; init; }

    /// <summary>Null for a monster.</summary>
    public DBattleHero? Record { get; init; }

    public int PercentAgainst(FighterCard target) => (uint)(target.Element - 1) < Against.Count ? Against[target.Element - 1] : 100;
}
