namespace Tessaroon.Client;

// Raids, their logs and their box. Each refusal comes with a tip of the server that says why.
public sealed partial class SCBattleHandler
{
    [Receives]
    public void OnSCPvpMatch(SCPvpMatch message)
    {
        if (!message.result) RaidsModel.Instance.GiveUp();
    }

    [Receives]
    public void OnSCPvpRematch(SCPvpRematch message)
    {
        if (!message.result) RaidsModel.Instance.GiveUp();
    }

    [Receives]
    public void OnSCPvpMatchResult(SCPvpMatchResult message) => RaidsModel.Instance.SCPvpMatchResult(message);

    [Receives]
    public void OnSCPvpBattle(SCPvpBattle message)
    {
        BattleServerModel.Instance.OnStartAnswered();
        RaidsModel.Instance.SCPvpBattle(message);
    }

    /// <summary>A raid is paid back as any other is begun, so the server never sends this.</summary>
    [Receives]
    public void OnSCPvpRebattle(SCPvpRebattle message) { }

    [Receives]
    public void OnSCBattleLogInit(SCBattleLogInit message) => BattleLogModel.Instance.OnSCBattleLogInit(message);

    [Receives]
    public void OnSCBattleLogUpdate(SCBattleLogUpdate message) => BattleLogModel.Instance.OnSCBattleLogUpdate(message);

    [Receives]
    public void OnSCGetBattleLog(SCGetBattleLog message) => BattleLogModel.Instance.OnSCGetBattleLog(message);

    [Receives]
    public void OnSCPvpBattleBoxUpdate(SCPvpBattleBoxUpdate message) => PvpBoxModel.Instance.SCPvpBattleBoxUpdate(message);

    [Receives]
    public void OnSCOpenPvpBattleBox(SCOpenPvpBattleBox message)
    {
        if (!message.result) return;
        var rewards = new Window_ChapterBoxGetRewardScript.Param(FromType.FROM_PVP_BOX, DDropInfo: message.dropInfo);
        WindowManager.ShowWindow(WindowType.Window_ChapterBoxGetReward, rewards);
    }
}
