namespace Tessaroon.Client;

/// <summary>One of those who have attacked the most often.</summary>
public sealed class AllianceTitanAtkNumItemScript : TitanAttackerRow
{
    protected override string AmountOf(AllianceTitanEvent attacker) => $"x{attacker.AttackNum}";
}
