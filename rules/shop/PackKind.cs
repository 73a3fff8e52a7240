namespace Tessaroon.Rules;

/// <summary>The <c>type</c> of a pack that is sold for money.</summary>
public enum PackKind
{
    Gems = 1,
    Vip = 2,
    NewcomerSale = 3,
    Sale = 4,
    EventSale = 6,
    CustomGift = 8,
    SeasonPass = 9,
}
