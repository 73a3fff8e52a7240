namespace Tessaroon.Client;

// VIP. The server uses the same rules, which stand in VipTime.
public sealed partial class ShopModel
{
    public long VipMaxDays => GameConstants.VIP_MAX_TIME.Value;

    /// <summary>It ends soon.</summary>
    public bool IsVipInvalid => Vip.EndsWithin(GameConstants.VIP_INVALID_TIME.Value);

    /// <summary>It has ended a short while ago.</summary>
    public bool IsVipInvalided => Vip.EndedWithin(GameConstants.VIP_INVALIDED_TIME.Value);

    /// <summary>The reward of the present period can be taken.</summary>
    public bool IsVipReceive => Vip.HasReward(Player.LastVipRewardTime);

    private static VipTime Vip =>
        new(PlayerInfoModel.Instance.CurrentTimestamp, Player.VipExpireTime, GameConstants.VIP_GET_REWARD_TIME.Value);

    public int GetVipReceiveTime() => (int)Vip.SecondsToNextReward;

    public long GetVipRemainTime() => Vip.SecondsLeft;

    [Uncalled]
    public int GetVipRemainDay() => Vip.PeriodsLeft;

    public bool CanAddVipDays(int days) => Vip.CanAdd(days, VipMaxDays);

    public void CSObtainVipDailyReward() => Net.Send(new CSObtainVipDailyReward(), true);

    public void SCObtainVipDailyReward(SCObtainVipDailyReward message)
    {
        if (!message.result) return;
        Events.Notify(ApplicationCMD.RemoveRefreshTokenNotify);
        Events.Notify(ApplicationCMD.HARVEST_Gem, message);
    }

    private static void ConfirmVip(bool wasVip)
    {
        if (!Player.IsVip) return;
        SoundManager.Instance.PlaySound(ShopDialogs.BoughtSound);
        WindowManager.HideWindow(WindowType.Window_BuyVip);
        Window_TwiceNotarizeScript.Tell(
            GameText.Of("vip_function_tips_title_001"),
            GameText.Of(wasVip ? "buy_vip_success_desc_txt_2" : "buy_vip_success_desc_txt"));
    }
}
