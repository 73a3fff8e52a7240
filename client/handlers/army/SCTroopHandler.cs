namespace Tessaroon.Client;

/// <summary>Keeps the troops as the server has them, and starts the film of a level-up.</summary>
public sealed class SCTroopHandler : MessageHandler
{
    private static TroopModel Troops => TroopModel.Instance;

    [Receives]
    public void OnSCTroopInit(SCTroopInit message)
    {
        Load(Troops, message.troops, troop => troop.id, TroopData.From);
        SCItemHandler.RecountBag();
    }

    [Receives]
    public void OnSCTroopUpdate(SCTroopUpdate message)
    {
        Change(Troops, message.add, message.del, message.mod, troop => troop.id, TroopData.From);
        SCItemHandler.RecountBag();
    }

    /// <summary>It comes ahead of the update, so the model still has the troop as it was.</summary>
    [Receives]
    public void OnSCTroopUpgrade(SCTroopUpgrade message)
    {
        if (!Granted(message.result) || message.upgradeTroop is not { } record) return;
        var grown = TroopData.From(record);
        var result = new Window_TroopLevelUpResultScript.Param(Troops.GetDataByKey(grown.ID) ?? grown, grown);
        var film = new Window_TroopAnimationScript.Param(
            grown, Window_TroopLevelUpScript.ReturnTroopDatas,
            CallBack: () => WindowManager.ShowWindow(WindowType.Window_TroopLevelUpResult, result));
        WindowManager.LeaveWindow(
            WindowType.Window_TroopLevelUp, () => WindowManager.ShowWindow(WindowType.Window_TroopAnimation, film));
    }

    /// <summary>The lock itself comes as an update; only a refusal is news.</summary>
    [Receives]
    public void OnSCTroopLock(SCTroopLock message) => Granted(message.result);
}
