namespace Tessaroon.Client;

/// <summary>A member with the damage he has done.</summary>
public sealed class AllianceTitanDamageItemScript2 : TitanRankingRow
{
    protected override string AmountOf(AllianceTitanEvent attacker) => NumHelper.ToNumberString(attacker.Damage);
}
