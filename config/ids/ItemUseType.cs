namespace Tessaroon.Config;

/// <summary>What <see cref="ConfItem.useType"/> says about an item that is used from the bag.</summary>
public enum ItemUseType
{
    Energy = 3,
    RaidFlags = 4,
    TitanHorns = 5,
    FoodPack = 8,
    IronPack = 9,
    Relic = 10,
    FoodTime = 17,
    IronTime = 18,
    TowerKeys = 19,
}
