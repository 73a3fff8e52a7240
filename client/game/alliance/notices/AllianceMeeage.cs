namespace Tessaroon.Client;

/// <summary>The alliance's notice in one line, which can be folded away. It keeps itself current; a tap opens the board.</summary>
public sealed class AllianceMeeage : Component
{
    [Child("Rect_Content")] private readonly GameButton GameButton_Content = null!;
    [Child("Rect_Content/Text_Desc")] private readonly Text Text_Desc = null!;
    [Child("Rect_Content/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Open")] private readonly GameButton GameButton_Open = null!;

    protected override void OnAwake()
    {
        GameButton_Content.Clicked += () => WindowManager.ShowWindow(WindowType.Window_AllianceNotice);
        GameButton_Close.Clicked += () => Fold(true);
        GameButton_Open.Clicked += () => Fold(false);
        NotificationManager.Instance.Add(ApplicationCMD.ALLIANCE_UPDATE, SetData);
    }

    protected override void OnEnable() => SetData();

    private void Fold(bool isFolded)
    {
        Settings.Set(NewChatModel.NoticeBannerKey, isFolded ? 1 : 0);
        SetData();
    }

    private void SetData()
    {
        var alliance = AllianceModel.Instance.MyAllianceInfo;
        var isFolded = Settings.GetInt(NewChatModel.NoticeBannerKey) == 1;
        GameButton_Content.SceneObject.Active = alliance.IsNewNotice && !isFolded;
        GameButton_Open.SceneObject.Active = alliance.IsNewNotice && isFolded;
        Text_Desc.Value = AllianceWords.Notice(alliance.LeagueNotice).Replace(ChatText.LineBreak, " ");
    }
}
