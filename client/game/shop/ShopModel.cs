namespace Tessaroon.Client;

/// <summary>What the shop offers, and what the player has bought.</summary>
public sealed class ShopModel : Singleton<ShopModel>
{
    public bool IsVipReceive => false;

    public void SCObtainVipDailyReward(SCObtainVipDailyReward message) { }

    public void CSObtainVipDailyReward() { }
}
