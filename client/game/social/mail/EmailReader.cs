namespace Tessaroon.Client;

/// <summary>What the two reading windows share: they show a letter, mark it as read, offer its links and delete it.</summary>
public abstract class EmailReader : UIWindow
{
    private const float LeastText = 160, HighestFrame = 1780;

    [Child("Image_Bg")] private readonly Transform frame = null!;
    [Child("Image_Bg/Top/Ribbon/Title")] private readonly Text titleText = null!;
    [Child("Image_Bg/Rect_Up/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("Image_Bg/Rect_Up/Text_Time")] private readonly Text timeText = null!;
    [Child("Image_Bg/Rect_Up/Text_SendBy")] private readonly Text sendByText = null!;
    [Child("Image_Bg/Rect_Info")] private readonly Transform textRoom = null!;
    [Child("Image_Bg/Rect_Info/ScrollView")] private readonly ScrollView textScroll = null!;
    [Child("Image_Bg/Rect_Info/ScrollView/Viewport/Content/Text_Info")] private readonly Text infoText = null!;
    [Child("Image_Bg/Rect_Button/GameButton_Delete")] private readonly GameButton deleteButton = null!;
    [Child("Image_Bg/Rect_Button/GameButton_Update")] private readonly GameButton updateButton = null!;

    /// <summary>The model's own record, so it shows what the server has answered since.</summary>
    protected EmailData Mail { get; private set; } = new();

    /// <summary>Opens the window that suits the letter.</summary>
    public static void Show(EmailData mail)
    {
        if (mail.Reward.Count > 0) WindowManager.ShowWindow(WindowType.Window_AwardEmail, new Window_AwardEmailScript.Param(mail));
        else WindowManager.ShowWindow(WindowType.Window_NormalEmail, new Window_NormalEmailScript.Param(mail));
    }

    [PopUp(MessageQueueType.PopupEmail)]
    private static void ShowUnread(EmailData mail)
    {
        // The player may have read it in the list while it waited. Then the next has its turn.
        if (mail.State == (int)MailState.Unread) Show(mail);
        else EmailModel.Instance.CheckEmailPopup();
    }

    /// <summary>"{0}" stands for the player's uid. Only web addresses are opened.</summary>
    public static void openUrl(string? url)
    {
        if (string.IsNullOrWhiteSpace(url)) return;

        var address = url.Trim().Replace("{0}", Uri.EscapeDataString(PlayerModel.Instance.Uid ?? ""));
        if (!Device.OpenLink(address)) TipManager.Instance.ShowErrorTip("mail_link_refused");
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += Close;
        deleteButton.Clicked += onHandleClickDelete;
        updateButton.Clicked += () => openUrl(Mail.UpdateUrl);
    }

    protected sealed override void OnData()
    {
        Mail = MailOf(Data) ?? new() { State = (int)MailState.Read };
        if (WindowManager.IsOpen(Id)) Fill();
    }

    protected sealed override void OnOpen()
    {
        base.OnOpen();
        Fill();
    }

    protected abstract EmailData? MailOf(object? data);

    /// <summary>Fills what only this window has.</summary>
    protected abstract void FillRest();

    protected void Offer(bool delete, bool update)
    {
        deleteButton.SceneObject.Active = delete;
        updateButton.SceneObject.Active = update;
    }

    private void ChangeState(MailState state) =>
        EmailModel.Instance.CSModifyMailStateMessage(Mail.MailType, Mail.MailId, (int)state);

    private void Fill()
    {
        if (Mail.State == (int)MailState.Unread) ChangeState(MailState.Read);

        titleText.Value = Mail.Title;
        timeText.Value = TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(Mail.CreateTime));
        sendByText.Value = Mail.SenderDesc;
        infoText.Value = Mail.Content;
        FillRest();

        // The window grows with its text, and a longer one scrolls.
        Layout.RebuildNow(frame);
        infoText.Transform.Height = infoText.PreferredHeight;
        var around = frame.Height - textRoom.Height;
        frame.Height = around + Math.Clamp(infoText.Transform.Height, LeastText, HighestFrame - around);
        textScroll.Content!.AnchoredPosition = default;
    }

    private void onHandleClickDelete()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.MAIL_DELETE)) return;

        ChangeState(MailState.Deleted);
        Close();
    }
}
