namespace Tessaroon.Client;

/// <summary>The notice board: every member reads it, and who may change the settings writes it.</summary>
[Window(WindowType.Window_AllianceNotice, "Window_Alliance/Window_AllianceNotice", Level = 2)]
public sealed class Window_AllianceNoticeScript : AllianceSideWindow
{
    [Child("Image_Help")] private readonly GameButton GameButton_Help = null!;
    [Child("Info/Image/IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Info/Text")] private readonly Text Text_Name = null!;
    [Child("Rect_Content/Rect_Redact")] private readonly SceneObject Rect_Redact = null!;
    [Child("Rect_Content/Rect_Redact/GameButton_Save")] private readonly GameButton GameButton_Save = null!;
    [Child("Rect_Content/Rect_Desc")] private readonly SceneObject Rect_Desc = null!;
    [Child("Rect_Content/Rect_Desc/Scroll View")] private readonly ScrollView ScrollRect_Desc = null!;
    [Child("Rect_Content/Rect_Desc/Scroll View/Viewport/Content/Text")] private readonly Text Text_Message = null!;
    [Child("Rect_Content/Rect_Desc/Image_Redact")] private readonly GameButton GameButton_Redact = null!;
    [Child("Rect_Content/Rect_Desc/GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("Rect_Content/Rect_Desc/Image_UpTriangle")] private readonly GameButton GameButton_UpTriangle = null!;
    [Child("Rect_Content/Rect_Desc/Image_DownTriangle")] private readonly GameButton GameButton_DownTriangle = null!;

    private CountedField message = null!;

    protected override bool IsForMembers => true;

    private static bool MayWrite => Model.IsHaveJurisdiction(AllianceJurisdiction.AllianceSetting);

    /// <summary>Says who reads the notice and who writes it.</summary>
    public static void ShowHelp(GameButton button) =>
        SignTip.Show(button.Transform, "alliance_featured_tips_title_001", "alliance_featured_tips_desc_001");

    protected override void OnInit()
    {
        base.OnInit();
        message = new(Rect_Redact);
        GameButton_Help.Clicked += () => ShowHelp(GameButton_Help);
        GameButton_OK.Clicked += GoBack;
        GameButton_Redact.Clicked += Edit;
        GameButton_Save.Clicked += Save;
        GameButton_UpTriangle.Clicked += () => ScrollRect_Desc.VerticalPosition = 1;
        GameButton_DownTriangle.Clicked += () => ScrollRect_Desc.VerticalPosition = 0;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_UPDATE, UpdateView);
        Listen(ApplicationCMD.ALLIANCE_CHANGE_SETTING, OnSaved);
        SetEditing(false);
        UpdateView();
    }

    protected override void OnClose()
    {
        base.OnClose();
        Settings.Set(NewChatModel.NoticePopUpKey, 1);
        RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, 0);
        Model.MyAllianceData.SetMemberRequestRedDot();
    }

    // What is being typed stays, whoever comes online meanwhile.
    private void UpdateView()
    {
        var alliance = Model.MyAllianceInfo;
        banner.Show(alliance.IconBgId, alliance.IconId);
        Text_Name.Value = ChatWords.Name(alliance.Name);
        Text_Message.Value = alliance.IsNewNotice ? AllianceWords.Notice(alliance.LeagueNotice) : GameText.Of("alliance_board_empty");
        GameButton_Redact.SceneObject.Active = MayWrite;
        GameButton_OK.SceneObject.Active = !MayWrite;
        if (!MayWrite) SetEditing(false);

        var overflows = Text_Message.PreferredHeight > ScrollRect_Desc.Transform.Height;
        GameButton_UpTriangle.SceneObject.Active = overflows;
        GameButton_DownTriangle.SceneObject.Active = overflows;
    }

    private void SetEditing(bool isEditing)
    {
        Rect_Redact.Active = isEditing;
        Rect_Desc.Active = !isEditing;
    }

    private void Edit()
    {
        SetEditing(true);
        message.Show(Model.MyAllianceInfo.LeagueNotice, Model.AllianceMessageMaxLength);
        message.TakeFocus();
    }

    private void Save() => (AllianceChoices.Of(Model.MyAllianceInfo) with { Notice = message.Value }).Save();

    // The editor stays until the server has agreed, so a refused text is not lost.
    private void OnSaved()
    {
        SetEditing(false);
        if (!Model.MyAllianceInfo.IsNewNotice) GoBack();
    }
}
