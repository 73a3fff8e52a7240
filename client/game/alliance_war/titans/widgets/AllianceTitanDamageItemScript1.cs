namespace Tessaroon.Client;

/// <summary>One of those who have done the most damage.</summary>
public sealed class AllianceTitanDamageItemScript1 : TitanAttackerRow
{
    protected override string AmountOf(AllianceTitanEvent attacker) => NumHelper.ToNumberString(attacker.Damage);
}
