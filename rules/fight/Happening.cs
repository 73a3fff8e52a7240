namespace Tessaroon.Rules;

/// <summary>What a fight answers an input with. Each holds the values of its moment, so a screen can show them one by one.</summary>
public abstract record Happening
{
    public sealed record Swapped(int From, int To) : Happening;

    /// <param name="Step">1 for the player's own line, more for those of a chain.</param>
    public sealed record Cleared(int Step, Clearing Clearing) : Happening;

    /// <summary>No move was left, and the board is dealt anew.</summary>
    public sealed record Dealt(Tile[] Tiles) : Happening;

    public sealed record Charged(Fighter Hero, int Charge) : Happening;

    public sealed record SkillCast(Fighter Hero, ConfSkill Skill) : Happening;

    public sealed record ItemSpent(int Item, Fighter Hero, int Left) : Happening;

    /// <param name="Damage">What the blow was worth, whatever a shield or the end of the target's health took off it.</param>
    /// <param name="Shielded">The part of the damage that a shield has caught.</param>
    /// <param name="ElementPercent">Above 100 if the striker's element beats the target's.</param>
    public sealed record Struck(
        Fighter Striker, Fighter Target, int Damage, int Shielded, int Health, int ElementPercent, bool IsCritical) : Happening;

    public sealed record Burnt(Fighter Target, int Damage, int Health) : Happening;

    /// <summary>Also tells that a sleeping hero stood up.</summary>
    public sealed record Healed(Fighter Hero, int Amount, int Health) : Happening;

    /// <param name="Impacts">The types of all lasting effects that the fighter has now.</param>
    public sealed record Affected(Fighter Fighter, int[] Impacts) : Happening;

    /// <param name="Count">The moves until the foe strikes.</param>
    public sealed record CountSet(Fighter Foe, int Count) : Happening;

    /// <summary>The heroes' part of a move is over.</summary>
    public sealed record FoesTurn : Happening;

    public sealed record WanderedOff(Fighter Foe) : Happening;

    public sealed record WaveBegan(int Number, IReadOnlyList<Fighter> Foes) : Happening;
}
