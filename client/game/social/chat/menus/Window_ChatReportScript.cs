namespace Tessaroon.Client;

/// <summary>Reports a line for one of four reasons, and blocks its sender. Its data is the line.</summary>
[Window(WindowType.Window_ChatReport, "Window_Chat/Window_ChatReport", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ChatReportScript : UIWindow
{
    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("content/gameButton_Report")] private readonly GameButton GameButton_Report = null!;
    [Child("content/info_btn")] private readonly GameButton GameButton_Info = null!;
    [Child("content/name")] private readonly Text nameText = null!;
    [Child("content/Image/msg")] private readonly Text msgText = null!;
    [Child("content/warning")] private readonly SceneObject warnText = null!;
    [Child("content/tip1")] private readonly SceneObject blockHint = null!;
    [Child("content/reasons")] private readonly Toggle[] reasons = null!;

    private DZChatMessageInfo? mItemData;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Cancel.Clicked += Close;
        GameButton_Report.Clicked += OnReport;
        GameButton_Info.Clicked += OnReportInfo;
        foreach (var reason in reasons) reason.Changed += _ => UpdateReportStatus();
    }

    protected override void OnData() => mItemData = Data as DZChatMessageInfo;

    protected override void OnOpen()
    {
        base.OnOpen();
        nameText.Value = GameText.Of("chat_report_wrote", ChatWords.Name(mItemData?.uidInfo?.name));
        msgText.Value = ChatWords.Shown(mItemData?.content);
        foreach (var reason in reasons) reason.IsOn = false;
        UpdateReportStatus();
    }

    private void UpdateReportStatus()
    {
        var hasReason = reasons.Any(reason => reason.IsOn);
        GameButton_Report.SetButtonEnable(hasReason);
        warnText.Active = !hasReason;
        blockHint.Active = hasReason;
    }

    private int GetReportIndex() => Math.Max(Array.FindIndex(reasons, reason => reason.IsOn), 0) + 1;

    private void OnReport()
    {
        if (mItemData is { uidInfo: { } sender } line)
        {
            Net.Send(new CSReportChat { targetId = (long)sender.uid, reportType = GetReportIndex(), chatContent = line.content }, false);
            ChatNetManager.Instance.RequestModifyBlackList((int)BlockListChange.Block, sender.uid);
        }

        Close();
    }

    private void OnReportInfo() => RewardDetails.ShowWords(
        "report_user_panel_desc_001", "report_user_panel_tips_000", GameButton_Info.Transform.WorldPosition - new Vector2(0, 0.3f));
}
