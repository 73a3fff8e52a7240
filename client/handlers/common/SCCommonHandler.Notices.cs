namespace Tessaroon.Client;

public sealed partial class SCCommonHandler
{
    [Receives]
    public void OnSCNeedPushBattleMsg(SCNeedPushBattleMsg message)
    {
        if (ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN) return;
        NetConnectManager.Instance.LogInfo(nameof(OnSCNeedPushBattleMsg));
        BattleServerModel.Instance.SendBattleDataLocal(message.battleTokenSpecified ? message.battleToken : "-1");
    }

    [Receives]
    public void OnSCGameFunctionClosedMsg(SCGameFunctionClosedMsg message)
    {
        LostRequests.Instance.OnFunctionClosed();
        Window_TwiceNotarizeScript.Tell(GameText.Of("Function_close_title"), GameText.Of("Function_close_text_tips"));
    }

    [Receives]
    public void OnSCGetTopPalyer(SCGetTopPalyer message)
    {
        if (!ApplicationModel.Instance.Login_Broadcast_Close) Events.Notify(ApplicationCMD.LoginBroadcast, message);
    }

    [Receives]
    public void OnSCClearBossReward(SCClearBossReward message) => Log.Info("OnSCClearBossReward=======");

    // The rest is received so that a patch can give it work. Kicks and reconnects that matter come as account messages.
    [Receives]
    public void OnSCBonusInfo(SCBonusInfo message) { }

    [Receives]
    public void OnSCKick(SCKick message) { }

    [Receives]
    public void OnSCReconnectResult(SCReconnectResult message) { }

    [Receives]
    public void OnSCGameError(SCGameError message) { }
}
