namespace Tessaroon.Client;

/// <summary>The tab on which the shop opens.</summary>
public enum OpenShopType
{
    Featured = 0,
    Gems = 1,
    Resources = 2,
    BattleItems = 3,
    Gems1 = 4,
    FirstPay = 5,
}
