using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tessaroon.Client;

// An answer either raises an event for the window that waits, or tells the player why not.
public sealed partial class AllianceModel
{
    private static AllianceNotificationModel Notifications => AllianceNotificationModel.Instance;

    public void SCCreateLeague(SCCreateLeague answer)
    {
        if (!answer.result)
        {
            LogAndExplain((AllianceFoundingRefusal)answer.errorCode);
            return;
        }

        Events.Notify(ApplicationCMD.ALLIANCE_CREARED, answer);
        Events.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
        DataCollectionManager.Instance.AllianceDataCollection();
    }

    public void SCLeagueChangeSetting(SCLeagueChangeSetting answer)
    {
        if (answer.result) Events.Notify(ApplicationCMD.ALLIANCE_CHANGE_SETTING, answer);
        else LogAndExplain((AllianceSettingRefusal)answer.errorCode);
    }

    public void SCLeagueChangeLabel(SCLeagueChangeLabel answer)
    {
        if (answer.result) Events.Notify(ApplicationCMD.ALLIANCE_CHANGE_LABEL, answer);
        else LogAndExplain((AllianceSettingRefusal)answer.errorCode);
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
        if (answer.result) Events.Notify(ApplicationCMD.ALLIANCE_CAN_REQUEST, answer);
        else LogAndExplain((AllianceJoiningRefusal)answer.errorCode);
    }

    public void SCLeagueRequest(SCLeagueRequest answer)
    {
        if (!answer.result)
        {
            LogAndExplain((AllianceJoiningRefusal)answer.errorCode, otherwise: AllianceError.JoinError1);
            return;
        }

        askedLeagues.Add(leagueBeingAsked);
        Events.Notify(ApplicationCMD.ALLIANCE_REQUEST_COMPLETE, answer);
    }

    public void SCLeagueLeave(SCLeagueLeave answer)
    {
        if (!answer.result)
        {
            LogAndExplain((AllianceLeavingRefusal)answer.errorCode);
            return;
        }

        Events.Notify(ApplicationCMD.ALLIANCE_LEAVE, answer);
        WindowManager.ShowWindow(WindowType.Window_AllianceCreated, answer);
    }

    public void SCLeagueKick(SCLeagueKick answer)
    {
        if (answer.result) FinishInProfile(AllianceError.Error8);
        else Explain((AllianceDismissalRefusal)answer.errorCode);
    }

    public void SCLeagueChangeRank(SCLeagueChangeRank answer)
    {
        if (answer.result) FinishInProfile(changeRankType);
        else Explain((AllianceRankRefusal)answer.errorCode);
    }

    public void SCLeagueDismiss(SCLeagueDismiss answer)
    {
        if (answer.result) FinishInProfile(AllianceError.Error11);
        else Explain((AllianceRecallRefusal)answer.errorCode);
    }

    public void SCLeagueRequestAccept(SCLeagueRequestAccept answer)
    {
        if (!answer.result) Explain((AllianceRequestRefusal)answer.errorCode);
    }

    public void SCLeagueRequestReject(SCLeagueRequestReject answer)
    {
        if (!answer.result) Explain((AllianceRequestRefusal)answer.errorCode);
    }

    /// <summary>A notice shows at once to a player who is looking at alliances or their room. Otherwise it waits for the city.</summary>
    public void SCLeagueNotice(SCLeagueNotice notice)
    {
        switch ((AllianceNoticeType)notice.type)
        {
            case AllianceNoticeType.BoardChanged:
                MarkNoticeUnread();
                return;
            case AllianceNoticeType.Joined:
                NewChatModel.RenewNotice();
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

    private static void LogAndExplain(Enum refusal, AllianceError? otherwise = null, [CallerMemberName] string answer = "")
    {
        Log.Info($"{answer}  errorCode:{refusal:D}");
        Explain(refusal, otherwise);
    }

    private static void Explain(Enum refusal, AllianceError? otherwise = null)
    {
        if (Convert.ToInt32(refusal, CultureInfo.InvariantCulture) == (int)AnswerCode.Explained) return;

        if ((AllianceRefusals.ErrorOf(refusal) ?? otherwise) is { } error) Notifications.Explain(error);
        else TipManager.Instance.ShowErrorTip("refusal_not_now");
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
        NewChatModel.RenewNotice();
    }
}
