namespace Tessaroon.Client;

/// <summary>Keeps the errands as the server has them. The reason of a refusal comes as a tip; the list is then asked for anew.</summary>
public sealed class SCErrandHandler : MessageHandler
{
    private static DispatchModel Errands => DispatchModel.Instance;

    [Receives]
    public void OnSCErrandList(SCErrandList message) => Errands.Load(message);

    [Receives]
    public void OnSCSendErrand(SCSendErrand message)
    {
        if (message is { result: true, errand: { } errand }) Errands.Replace(errand);
        else Errands.RequestDispatchInfo();
    }

    [Receives]
    public void OnSCCollectErrand(SCCollectErrand message)
    {
        if (!message.result)
        {
            Errands.RequestDispatchInfo();
            return;
        }

        var promised = Errands.TaskList.Find(task => task.TaskGUID == message.id)?.Reward.Count;
        if (message.dropInfo.Sum(arrived => arrived.amount) < promised) TipManager.Instance.ShowErrorTip("errand_no_room");
        var hasRisen = message.level > Errands.Level;
        Errands.Level = message.level;
        Errands.Exp = message.exp;
        Errands.OnSCTakeDispatchReward(message.id);
        if (hasRisen) WindowManager.ShowWindow(WindowType.Window_HeroDispatchLevelUP);
    }

    [Receives]
    public void OnSCRenewErrands(SCRenewErrands message)
    {
        Errands.RenewalGuard.Release();
        if (!message.result) Errands.RequestDispatchInfo();
    }
}
