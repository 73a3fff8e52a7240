namespace Tessaroon.Client;

/// <summary>Hands what the server says of timed activities to their models.</summary>
public sealed partial class SCActivityHandler : MessageHandler
{
    private static BattlePassModel Pass => BattlePassModel.Instance;

    [Receives]
    public void OnSCActivityBattlepassInit(SCActivityBattlepassInit message) => Pass.OnSCActivityBattlepassInit(message);

    [Receives]
    public void OnSCActivityBattlepassUpdate(SCActivityBattlepassUpdate message) => Pass.OnSCActivityBattlepassUpdate(message);

    [Receives]
    public void OnSCActivityBattlepassQuestUpdate(SCActivityBattlepassQuestUpdate message) =>
        Pass.OnSCActivityBattlepassQuestUpdate(message);

    [Receives]
    public void OnSCActivityBattlepassGainQuestReward(SCActivityBattlepassGainQuestReward message)
    {
        if (Granted(message.ret == 0)) Pass.OnSCActivityBattlepassGainQuestReward(message);
    }

    [Receives]
    public void OnSCActivityBattlepassGainStoreExp(SCActivityBattlepassGainStoreExp message)
    {
        if (Granted(message.ret == 0)) Pass.OnSCActivityBattlepassGainStoreExp(message);
    }

    [Receives]
    public void OnSCActivityBattlepassGainLevelReward(SCActivityBattlepassGainLevelReward message)
    {
        if (Granted(message.ret == 0)) Pass.OnSCActivityBattlepassGainLevelReward(message);
    }

    [Receives]
    public void OnSCActivityBattlepassBuyLevelExp(SCActivityBattlepassBuyLevelExp message)
    {
        ShopModel.Instance.PurchaseGuard.Release();
        if (Granted(message.ret == 0)) Pass.OnSCActivityBattlepassBuyLevelExp(message);
    }
}
