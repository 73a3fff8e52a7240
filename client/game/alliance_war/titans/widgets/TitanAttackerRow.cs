namespace Tessaroon.Client;

/// <summary>An attacker's line among the best three.</summary>
public abstract class TitanAttackerRow : Component
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Damage")] private readonly Text Text_Damage = null!;

    public void SetData(int index, AllianceTitanEvent attacker)
    {
        Text_Name.Value = $"{index + 1}. {ChatWords.Name(attacker.MemberName)}";
        Text_Damage.Value = AmountOf(attacker);
    }

    protected abstract string AmountOf(AllianceTitanEvent attacker);
}
