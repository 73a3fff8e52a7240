namespace Tessaroon.Client;

/// <summary>One of the best attackers of a finished hunt.</summary>
public sealed class AllianceTitanDamageItemScript3 : Component
{
    [Child("Text_Value")] private readonly Text Text_Value = null!;
    [Child("Damage")] private readonly Text damage = null!;

    public void SetData(int index, MemberDamageInfo attacker)
    {
        Text_Value.Value = $"{index + 1}. {ChatWords.Name(attacker.MemberName)}";
        damage.Value = NumHelper.ToNumberString(attacker.Damage);
    }
}
