/*
 * Gives the card's row number, 0 without a hero, and leaves the class and element checks to
 * HeroCardRules.
 */
namespace Tessaroon.Client;

public abstract partial class HeroCard
{
    public int Sn => HeroData?.ConfContract.sn ?? 0;

    public bool isTalentClass(int specialAttackSn, HeroData data) => HeroCardRules.HasAllowedClass(specialAttackSn, data);

    public bool isElementColor(int specialAttackSn, HeroData? data) => HeroCardRules.HasAllowedElement(specialAttackSn, data);
}
