namespace Tessaroon.Client;

/// <summary>Keeps the buildings, their builders and the areas of the city as the server has them.</summary>
public sealed partial class SCBuildingHandler : MessageHandler
{
    private static HomeModel Home => HomeModel.Instance;
    private static BuildQueueModel Builders => BuildQueueModel.Instance;

    public static void OnSCBuyBuildingSuccess(int buildingId) => WorkHasStarted();

    public static void SCUpgradeBuildingResultSucceed(int buildingId) => WorkHasStarted();

    [Receives]
    public void OnSCBuildingInfoStart(SCBuildingInfoStart message)
    {
        Home.serverPushState = HomeModel.eServerPushState.Start;
        Home.InitConfig();
    }

    [Receives]
    public void OnSCBuildingInfoEnd(SCBuildingInfoEnd message) => Home.serverPushState = HomeModel.eServerPushState.End;

    [Receives]
    public void OnSCCommonBuilding(SCCommonBuilding message) => Home.SetBuilding(message.building!);

    [Receives]
    public void OnSCBuildingResource(SCBuildingResource message)
    {
        var id = Home.SetBuilding(message.building!).buildingId;
        Home.SetResourceBuilding(id, message.collect);
        Home.SetBuildingAppoint(id, message.heroId);
    }

    [Receives]
    public void OnSCBuildingWatchTower(SCBuildingWatchTower message)
    {
        Home.SetBuilding(message.building!);
        WatchtowerModel.Instance.SCBuildingWatchTower(message);
    }

    /// <summary>The reason of a refusal comes as a tip of its own, here and in the next.</summary>
    [Receives]
    public void OnSCBuyBuildingResult(SCBuyBuildingResult message)
    {
        if (message.success) OnSCBuyBuildingSuccess(message.buildingId);
        NoteActivity();
    }

    [Receives]
    public void OnSCUpgradeBuildingResult(SCUpgradeBuildingResult message)
    {
        if (message.success) SCUpgradeBuildingResultSucceed(message.buildingId);
        NoteActivity();
    }

    [Receives]
    public void OnSCBuildingQueue(SCBuildingQueue message) => message.workers.ForEach(Builders.SetQueue);

    [Receives]
    public void OnSCBuildingWorker(SCBuildingWorker message) => Builders.SetQueue(message.workers!);

    [Receives]
    public void OnSCRemoveBuildingWorker(SCRemoveBuildingWorker message) => message.ids.ForEach(Builders.RemoveQueue);

    /// <summary>Only ends the wait: the building and its builder come in messages of their own.</summary>
    [Receives]
    public void OnSCCompleteBuildingWorker(SCCompleteBuildingWorker message) => Home.FinishGuard.Release();

    [Receives]
    public void OnSCBuildingCurrencyChanged(SCBuildingCurrencyChanged message) => Home.SCBuildingCurrencyChanged(message);

    [Receives]
    public void OnSCBuildingRelocate(SCBuildingRelocate message)
    {
        Home.SCBuildingRelocate(message);
        NoteActivity();
    }

    [Receives]
    public void OnSCBackupBuildingInit(SCBackupBuildingInit message) => Home.SCBackupBuildingInit(message);

    [Receives]
    public void OnSCBackupBuildingUpdate(SCBackupBuildingUpdate message) => Home.SCBackupBuildingUpdate(message);

    [Receives]
    public void OnSCConvertBuildingResult(SCConvertBuildingResult message) => Home.SCConvertBuildingResult(message);

    [Receives]
    public void OnSCUnlockBlockInfo(SCUnlockBlockInfo message) => HomeGridMonsterModel.Instance.ParseUnLockBlock(message);

    [Receives]
    public void OnSCAppointHero(SCAppointHero message)
    {
        if (Granted(message.result)) NotificationManager.Instance.Notify(ApplicationCMD.OnSCAppointHero);
        else Log.Error($"OnSCAppointHero{message.errorCode}");
    }

    [Receives]
    public void OnSCRelieveHero(SCRelieveHero message)
    {
        if (Granted(message.result)) NotificationManager.Instance.Notify(ApplicationCMD.OnSCRelieveHero);
        else Log.Error($"OnSCRelieveHero{message.errorCode}");
    }

    private static void WorkHasStarted()
    {
        SoundManager.Instance.PlaySound(CitySounds.WorkStarts);
        WindowManager.HideWindow(WindowType.Window_ConstrustList);
        WindowManager.HideWindow(WindowType.Window_BuildingUpGrade);
    }

    private static void NoteActivity() => MainUIModel.Instance.SetCheckMapEffect();
}
