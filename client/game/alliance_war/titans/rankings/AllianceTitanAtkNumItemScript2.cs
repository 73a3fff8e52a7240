namespace Tessaroon.Client;

/// <summary>A member with the number of his attacks.</summary>
public sealed class AllianceTitanAtkNumItemScript2 : TitanRankingRow
{
    protected override string AmountOf(AllianceTitanEvent attacker) => $"x{attacker.AttackNum}";
}
