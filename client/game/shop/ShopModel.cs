namespace Tessaroon.Client;

/// <summary>What the shop offers, and what the player has bought.</summary>
public sealed class ShopModel : Singleton<ShopModel>
{
    [Placeholder] public bool IsVipReceive => false;

    [Placeholder] public void SCObtainVipDailyReward(SCObtainVipDailyReward message) { }

    [Placeholder] public void CSObtainVipDailyReward() { }
}
