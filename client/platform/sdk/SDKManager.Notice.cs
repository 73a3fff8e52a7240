namespace Tessaroon.Client;

// A notice in force holds the login back. One that cannot be fetched or read does not.
public sealed partial class SDKManager
{
    private HttpCall? noticeCall;

    public void StartShowGameNotice()
    {
        Record(FlowStep.NoticeAsked);
        var address = GlobalConstants.GetNoticeUrl().Replace("{0}", CommonUtil.GetLanguageFromSDK());
        noticeCall?.Abort();
        noticeCall = Http.Send(this, StartRequests.ToService(address), NoticeCallBack);
    }

    private static void NoticeCallBack(HttpCall call)
    {
        if (call.State == HttpState.Aborted) return;
        var isShown = WindowManager.IsOpen(WindowType.Window_Notice);
        if (call.IsOk && NoticeInForce(call.Text) is { } notice)
        {
            if (isShown) Events.Notify(ApplicationCMD.GAME_NOTICE_TIME_CHANGE, notice);
            else WindowManager.ShowWindow(WindowType.Window_Notice, notice);
        }
        else
        {
            // Closing the window runs the road again, which then finds no notice.
            Events.Notify(isShown ? ApplicationCMD.GAME_NOTICE_CLOSE : ApplicationCMD.NO_GAME_NOTICE);
        }

        Record(call.State == HttpState.Finished ? FlowStep.NoticeAnswered : FlowStep.NoticeFailed);
    }

    private static WindowNoticeScript.Param? NoticeInForce(string text)
    {
        var body = Json.Parse(text);
        var now = TimeHelper.GetCurrentUTC();
        if (Json.Number(body, "createTime") is long start && Json.Number(body, "invalidTimer") is long end
            && Json.Text(body, "noticeContent") is { } content && Json.Text(body, "noticeUrl") is { } url)
        {
            return start <= now && now <= end ? new(end, content, url) : null;
        }

        EngineLog.Warning("The game notice cannot be read, and is passed over");
        return null;
    }
}
