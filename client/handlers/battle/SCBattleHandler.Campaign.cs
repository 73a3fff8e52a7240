namespace Tessaroon.Client;

/// <summary>Takes the server's messages about levels and their fights.</summary>
public sealed partial class SCBattleHandler : MessageHandler
{
    [Receives]
    public void OnSCStageLevelInfoInit(SCStageLevelInfoInit message)
    {
        WorldMapModel.Instance.SCStageLevelInfoInit(message);

        // After a new login a map may be open already.
        NotificationManager.Instance.Notify(ApplicationCMD.ChapterLevel_RefreshBox);
    }

    /// <summary>A refusal comes with a tip of the server that says why, as does that of a sweep.</summary>
    [Receives]
    public void OnSCObtainChapterBoxReward(SCObtainChapterBoxReward message) => WorldMapModel.Instance.SCObtainChapterBoxReward(message);

    [Receives]
    public void OnSCSweepStageLevel(SCSweepStageLevel message)
    {
        WindowManager.HideWindow(WindowType.Window_UseLootTickets);
        if (!message.result) return;
        var rewards = new Window_ChapterBoxGetRewardScript.Param(FromType.FROM_STAGE_LEVEL, DDropInfo: message.dropInfo);
        WindowManager.ShowWindow(
            WindowType.Window_ChapterBoxGetReward, rewards, windowLevel: Window_UseLootTicketsScript.AboveLevelWindow);
    }
}
