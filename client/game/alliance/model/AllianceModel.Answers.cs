using static Tessaroon.Client.AllianceError;

namespace Tessaroon.Client;

// An answer either raises an event for the window that waits, or tells the player why not.
public sealed partial class AllianceModel
{
    /// <summary>The code of a refusal that the server has put into words itself.</summary>
    private const int Explained = -1;

    // What each answer's codes mean, from 1 on.
    private static readonly AllianceError[]
        FoundingCodes = [CreateError1, TooLittleZest, CreateError2, CreateError4, CreateError3],
        SettingCodes = [Error6, Error6, Error1, Error7, CreateError2, CreateError4, CreateError3, CreateError5, CreateError6],
        AskingCodes = [CreateError1, Error4, Error5, Error1, Error2, Error3],
        LeavingCodes = [Error1, Error6, Error20],
        DismissalCodes = [Error12, Error6, Error1, Error7],
        RankCodes = [Error12, Error6, Error1, Error7, Error7, Error13],
        RecallCodes = [Error12, Error12, Error1, Error7, Error21, Error22, Error23],
        RequestCodes = [Error18, Error7, Error19, Error1, Error2];

    private static AllianceNotificationModel Notifications => AllianceNotificationModel.Instance;

    public void SCCreateLeague(SCCreateLeague answer)
    {
        if (!Granted(answer, answer.result, answer.errorCode, FoundingCodes)) return;

        Events.Notify(ApplicationCMD.ALLIANCE_CREARED, answer);
        Events.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
        DataCollectionManager.Instance.AllianceDataCollection();
    }

    public void SCLeagueChangeSetting(SCLeagueChangeSetting answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, SettingCodes)) Events.Notify(ApplicationCMD.ALLIANCE_CHANGE_SETTING, answer);
    }

    public void SCLeagueChangeLabel(SCLeagueChangeLabel answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, SettingCodes)) Events.Notify(ApplicationCMD.ALLIANCE_CHANGE_LABEL, answer);
    }

    public void SCLeagueSearch(SCLeagueSearch answer)
    {
        SearchAllianceInfoList = answer.leagueInfo.ConvertAll(AllianceInfo.From);
        Events.Notify(ApplicationCMD.ALLIANCE_SEARCH, answer);
    }

    public void SCGetLeagueInfo(SCGetLeagueInfo answer)
    {
        OtherAllianceData.Clear();
        OtherAllianceData.SetAllianceInfo(answer.leagueInfo);
        OtherAllianceData.SetAllianceMemberInfos(answer.members);
        Events.Notify(ApplicationCMD.GET_ALLIANCE_INFO, answer);
    }

    public void SCCanRequest(SCCanRequest answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, AskingCodes)) Events.Notify(ApplicationCMD.ALLIANCE_CAN_REQUEST, answer);
    }

    public void SCLeagueRequest(SCLeagueRequest answer)
    {
        if (!Granted(answer, answer.result, answer.errorCode, AskingCodes, otherwise: JoinError1)) return;

        askedLeagues.Add(leagueBeingAsked);
        Events.Notify(ApplicationCMD.ALLIANCE_REQUEST_COMPLETE, answer);
    }

    public void SCLeagueLeave(SCLeagueLeave answer)
    {
        if (!Granted(answer, answer.result, answer.errorCode, LeavingCodes)) return;

        Events.Notify(ApplicationCMD.ALLIANCE_LEAVE, answer);
        WindowManager.ShowWindow(WindowType.Window_AllianceCreated, answer);
    }

    public void SCLeagueKick(SCLeagueKick answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, DismissalCodes)) FinishInProfile(Error8);
    }

    public void SCLeagueChangeRank(SCLeagueChangeRank answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, RankCodes)) FinishInProfile(changeRankType);
    }

    public void SCLeagueDismiss(SCLeagueDismiss answer)
    {
        if (Granted(answer, answer.result, answer.errorCode, RecallCodes)) FinishInProfile(Error11);
    }

    public void SCLeagueRequestAccept(SCLeagueRequestAccept answer) => Granted(answer, answer.result, answer.errorCode, RequestCodes);

    public void SCLeagueRequestReject(SCLeagueRequestReject answer) => Granted(answer, answer.result, answer.errorCode, RequestCodes);

    /// <summary>A notice shows at once to a player who is looking at alliances or their room. Otherwise it waits for the city.</summary>
    public void SCLeagueNotice(SCLeagueNotice notice)
    {
        switch ((AllianceNoticeType)notice.type)
        {
            case AllianceNoticeType.BoardChanged:
                MarkNoticeUnread();
                return;
            case AllianceNoticeType.Joined:
                DataCollectionManager.Instance.AllianceDataCollection();
                Events.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
                Events.Notify(ApplicationCMD.ALLIANCE_JOIN_COMPLETE, notice);
                break;
            case AllianceNoticeType.Dismissed:
                Events.Notify(ApplicationCMD.ALLIANCE_LEAVE, notice);
                break;
        }

        int[] windows = [WindowType.Window_Alliance, WindowType.Window_AllianceCreated, WindowType.Window_AllianceInfo];
        var isLooking = windows.Any(WindowManager.IsOpen) || NewChatModel.Instance.IsReadingAlliance;
        if (isLooking) Notifications.ShowAllianceTwiceNotarize(notice);
        else MessageQueueManager.Instance.AddMessage(MessageQueueType.AllianceJoin, isCheck: true, notice);
    }

    private static bool Granted(msg_base answer, bool result, int code, AllianceError[] meanings, AllianceError? otherwise = null)
    {
        if (result) return true;

        Log.Info($"{answer.GetType().Name}  errorCode:{code}");
        if (code == Explained) return false;

        if ((code >= 1 && code <= meanings.Length ? meanings[code - 1] : otherwise) is { } error) Notifications.Explain(error);
        else TipManager.Instance.ShowErrorTip("refusal_not_now");
        return false;
    }

    private static void FinishInProfile(AllianceError tip)
    {
        Notifications.ShowErrorTip(tip);
        if (WindowManager.IsOpen(WindowType.WINDOW_PLAYERINFO)) WindowMemoryManager.HideWindow(WindowType.WINDOW_PLAYERINFO);
    }

    private void MarkNoticeUnread()
    {
        RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, 1);
        MyAllianceData.SetMemberRequestRedDot();
        Settings.Set(NewChatModel.NoticeBannerKey, 0);
        Settings.Set(NewChatModel.NoticePopUpKey, 0);
    }
}
