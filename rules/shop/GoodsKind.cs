namespace Tessaroon.Rules;

/// <summary>The <c>typeId</c> of a row of <see cref="ConfShop"/>.</summary>
public enum GoodsKind
{
    Bread = 1,
    Iron = 2,
    Energy = 3,
    RaidFlags = 4,
    HeroPlaces = 5,
    Team = 6,
    BattleItem = 8,
}
