namespace Tessaroon.Client;

// Tarot, chapter missions, sign-in, and the activities that the game's own server never starts.
public sealed partial class SCActivityHandler
{
    private static ActivityModel Activities => ActivityModel.Instance;

    [Receives]
    public void OnSCCalendarGiftInit(SCCalendarGiftInit message) =>
        Activities.OnSCCalendarGiftInit(message.sn, message.activityType, message.endTime, message.grids);

    [Receives]
    public void OnSCCalendarGiftUpdate(SCCalendarGiftUpdate message) => Activities.OnSCCalendarGiftUpdate(message.grids);

    [Receives]
    public void OnSCActivityClose(SCActivityClose message) => Activities.OnSCActivityClose(message.sn);

    [Receives]
    public void OnSCCommonActivityInfo(SCCommonActivityInfo message) => Activities.commonActivityInfo = message;

    [Receives]
    public void OnSCActivityTarotInit(SCActivityTarotInit message) => Activities.SCActivityTarotInit(message);

    [Receives]
    public void OnSCActivityTarotUpdate(SCActivityTarotUpdate message) => Activities.SCActivityTarotUpdate(message);

    [Receives]
    public void OnSCActivityTarotSelectPool(SCActivityTarotSelectPool message)
    {
        if (!Succeeded("SCActivityTarotSelectPool", message.ret)) return;
        Activities.OpenTarot();
        Activities.ClearSelectRewardList();
    }

    [Receives]
    public void OnSCActivityTarotStart(SCActivityTarotStart message)
    {
        if (Succeeded("SCActivityTarotStart", message.ret)) NotificationManager.Instance.Notify(ApplicationCMD.TarotShuffle);
    }

    [Receives]
    public void OnSCActivityTarotOpen(SCActivityTarotOpen message)
    {
        Activities.KeyGuard.Release();
        if (!Succeeded("OnSCActivityTarotOpen", message.ret)) return;
        Activities.openPos = message.pos;
        NotificationManager.Instance.Notify(ApplicationCMD.TarotOpen, message.dropInfo);

        // Who has left the table before the answer still sees the reward.
        if (!WindowManager.IsOpen(WindowType.Window_TarotDrawCard)) Window_TarotDrawCard.ShowLate(message.dropInfo);
    }

    [Receives]
    public void OnSCSyncChapterInfo(SCSyncChapterInfo message) => ChapterMissionModel.Instance.ChapterInfo = message;

    [Receives]
    public void OnSCNewPlayerGiftInfoMessage(SCNewPlayerGiftInfoMessage message) => SignInModel.Instance.Take(message);

    [Receives]
    public void OnSCNewPlayerGiftGainMessage(SCNewPlayerGiftGainMessage message)
    {
        if (Succeeded("SCNewPlayerGiftGainMessage", message.ret)) RewardPopUp.Show(message.dropInfo, FromType.FROM_SevenDaily);
    }

    /// <summary>The server says why in a tip of its own.</summary>
    private static bool Succeeded(string answer, int ret)
    {
        if (ret != 0) Log.Warn($"{answer} Error Code={ret}");
        return ret == 0;
    }
}
