namespace Tessaroon.Client;

/// <summary>The season pass: keeps the server's season and passes its answers on to the windows.</summary>
public sealed class BattlePassModel : Singleton<BattlePassModel>, ISessionState
{
    /// <summary>None before the player's first season.</summary>
    public BattlePassData? BattlePassData { get; private set; }

    public bool IsPayFlag => BattlePassData is { IsPaid: true };

    public bool IsOnSale => BattlePassData is { IsPaid: false, HasEnded: false };

    public int BATTLEPASS_FEATURE_OPEN_LEVEL => Gate(GameConstants.BATTLEPASS_FEATURE_OPEN_LEVEL);

    public int BATTLEPASS_ICON_APPEAR_LEVEL => Gate(GameConstants.BATTLEPASS_ICON_APPEAR_LEVEL);

    public int BATTLEPASS_ICON_APPEAR_BEFORE_SECS => GameConstants.BATTLEPASS_ICON_APPEAR_BEFORE_SECS.Value;

    private static NotificationManager Events => NotificationManager.Instance;

    public List<BattlepassQuestInfo> GetBattlepassQuestInfos(int type) => BattlePassData?.GetBattlepassQuestInfos(type) ?? [];

    public List<BattlepassLevelInfo> GetBattlepassLevelInfos() => BattlePassData?.GetBattlepassLevelInfos() ?? [];

    public void OnSCActivityBattlepassInit(SCActivityBattlepassInit message)
    {
        (BattlePassData ??= new()).SCActivityBattlepassInit(message);
        Events.Notify(ApplicationCMD.SCActivityBattlepassInit, message);
        Events.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
        Window_BattlePassOpenScript.QueueIfNew();
    }

    public void OnSCActivityBattlepassUpdate(SCActivityBattlepassUpdate message)
    {
        (BattlePassData ??= new()).SCActivityBattlepassUpdate(message);
        Events.Notify(ApplicationCMD.SCActivityBattlepassUpdate, message);
    }

    public void OnSCActivityBattlepassQuestUpdate(SCActivityBattlepassQuestUpdate message)
    {
        if (BattlePassData is null) return;
        BattlePassData.SCActivityBattlepassQuestUpdate(message);
        Events.Notify(ApplicationCMD.SCActivityBattlepassQuestUpdate, message);
    }

    public void OnSCActivityBattlepassGainQuestReward(SCActivityBattlepassGainQuestReward message)
    {
        if (message.ret == 0) Events.Notify(ApplicationCMD.SCActivityBattlepassGainQuestReward, message);
    }

    public void OnSCActivityBattlepassGainStoreExp(SCActivityBattlepassGainStoreExp message)
    {
        if (message.ret == 0) Events.Notify(ApplicationCMD.SCActivityBattlepassGainStoreExp, message);
    }

    public void OnSCActivityBattlepassBuyLevelExp(SCActivityBattlepassBuyLevelExp message)
    {
        if (message.ret == 0) Events.Notify(ApplicationCMD.SCActivityBattlepassBuyLevelExp, message);
    }

    public void OnSCActivityBattlepassGainLevelReward(SCActivityBattlepassGainLevelReward message)
    {
        if (message.ret != 0) return;
        RewardPopUp.Show(
            message.dropInfo, FromType.FROM_ALLIANCEWAR, () => Events.Notify(ApplicationCMD.SCActivityBattlepassGainLevelReward, message),
            GameText.Of("ui_battlepass_rewards_level_reward_title"), GameText.Of("ui_battlepass_rewards_level_reward_desc"));
    }

    public void OnSessionEnded() => BattlePassData = null;

    private static int Gate(Constant<int> level) =>
        ApplicationModel.Instance.GetSwitch(SwitchConstants.SHOW_BATTLEPASS) == "1" ? 0 : level.Value;
}
