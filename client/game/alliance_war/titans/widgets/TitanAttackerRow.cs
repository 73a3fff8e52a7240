/*
 * Writes an attacker's place, counted from 1 although the index starts at 0, with the name, and
 * leaves the amount to each subclass through AmountOf.
 */
namespace Tessaroon.Client;

/// <summary>An attacker's line among the best three.</summary>
public abstract class TitanAttackerRow : Component
{
    [Child("Text_Name")] private readonly Text nameText = null!;
    [Child("Text_Damage")] private readonly Text damageText = null!;

    public void SetData(int index, AllianceTitanEvent attacker)
    {
        nameText.Value = $"{index + 1}. {ChatWords.Name(attacker.MemberName)}";
        damageText.Value = AmountOf(attacker);
    }

    protected abstract string AmountOf(AllianceTitanEvent attacker);
}
