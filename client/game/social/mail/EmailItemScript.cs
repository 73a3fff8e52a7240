namespace Tessaroon.Client;

/// <summary>A letter in the list. A tap opens it.</summary>
public sealed class EmailItemScript : Component
{
    public const string Template = "Window_Email/EmailItem";

    private const int ShownSigns = 45, DaysWorthTelling = 30;

    [Child("Text_Title")] public readonly Text Text_Title = null!;

    [Child("Rect_New")] private readonly SceneObject Rect_New = null!;
    [Child("Image_Award")] private readonly Image Image_Award = null!;
    [Child("Image_OpenIcon")] private readonly SceneObject Image_OpenIcon = null!;
    [Child("Image_CloseIcon")] private readonly SceneObject Image_CloseIcon = null!;
    [Child("StarTip")] private readonly Image StarTip = null!;
    [Child("Text_Time")] private readonly Text Text_Time = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;
    [Child("Text_SendBy")] private readonly Text Text_SendBy = null!;

    private EmailData? mail;

    [Uncalled]
    public static EmailItemScript GetEmailItem(SceneObject parent) => CellTemplates.Add<EmailItemScript>(Template, parent);

    public void InitUI(EmailData shown)
    {
        mail = shown;
        var isUnread = shown.State == (int)MailState.Unread;
        var hasPresents = shown.Reward.Count > 0;
        Rect_New.Active = isUnread;
        Image_OpenIcon.Active = shown.State == (int)MailState.Read && !hasPresents;
        Image_CloseIcon.Active = isUnread && !hasPresents;
        Image_Award.SceneObject.Active = hasPresents;
        Image_Award.Material = shown.IsGetReward ? Material.Grey : Material.Normal;
        StarTip.SceneObject.Active = shown.IsSpecialEmail;
        StarTip.Material = isUnread ? Material.Normal : Material.Grey;

        Text_Title.Value = shown.Title;
        Text_Info.Value = CommonUtil.StringTruncat(shown.Content, ShownSigns, "...").ReplaceLineEndings(" ");
        Text_SendBy.Value = shown.SenderDesc;
        Text_Time.Value = TimeHelper.AllSecs(shown.InvalidTimer) < DaysWorthTelling * TimeSpan.SecondsPerDay
            ? GameText.Of("mail_main_panel_desc_002", TimeHelper.GetDateText5(TimeHelper.JavaLongTimeToDateTime(shown.InvalidTimer)))
            : "";
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () =>
    {
        if (mail is not null) EmailReader.Show(mail);
    };
}
