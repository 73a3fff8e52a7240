namespace Tessaroon.Client;

/// <summary>The profile behind the portrait: who the player is and what they have done, and then the pages of the settings.</summary>
[Window(WindowType.Window_SetNameAndHead, "Window_SetNameAndHead/Window_SetNameAndHead")]
[PlacedButton(MainPlace.Portrait)]
public sealed class Window_SetNameAndHeadScript : SettingsWindow
{
    private const string Records = "Rect_Info/ScrollRect/Viewport/Content";

    [Child(TabRow + "/Toggle_Support")] private readonly SceneObject supportTab = null!;
    [Child("Rect_Setting/GameButton_Logout")] private readonly GameButton logOut = null!;
    [Child("Rect_About/GameButton_GoWeb")] private readonly GameButton site = null!;
    [Child("Rect_Info/Rect_LevelInfo")] private readonly ExperienceView experience = null!;
    [Child("Rect_Info/Rect_Head/Rect_NowHead")] private readonly PortraitView portrait = null!;
    [Child("Rect_Info/Rect_Head/GameButton_Change")] private readonly GameButton change = null!;
    [Child("Rect_Info/Image_NameBg/GameButton_EditName")] private readonly GameButton editName = null!;
    [Child("Rect_Info/Image_NameBg/Text_Name")] private readonly Text playerName = null!;
    [Child(Records)] private readonly SceneObject[] records = null!;
    [Child(Records + "/*/Text_Name")] private readonly Text[] recordNames = null!;
    [Child(Records + "/*/Image/Text_Info")] private readonly Text[] recordValues = null!;

    /// <summary>The page of the account service on which head picture and name are changed.</summary>
    internal static void OpenAccountPage()
    {
        if (GameConstants.RENAME_TURN_TO_WEB_HTTP.Value is { Length: > 0 } address) Sdk.OpenSdkLink(address);
    }

    protected override void OnInit()
    {
        base.OnInit();
        logOut.Clicked += AccountActions.AskToLogOut;
        site.Clicked += () => Sdk.OpenSdkLink(GameConstants.TESSAROON_WEB_ADDRESS_NAME.Value);
        editName.Clicked += OpenAccountPage;
        change.Clicked += OpenDrawer;
        portrait.Get<GameButton>()!.Clicked += OpenDrawer;
    }

    protected override void OnData() => Window_SetNameScript.SelctAvatarUrl = Player.ImageId;

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.CHANGE_PLAYER_INFO, refreshUI);
        Listen(ApplicationCMD.SCHumanUpdate, refreshUI);
    }

    protected override void OnClose()
    {
        base.OnClose();
        WindowManager.HideWindow(WindowType.Window_SetHead);
    }

    protected override void initUI()
    {
        base.initUI();
        supportTab.Active = !ApplicationModel.Instance.SUPPORT_CLOSE;
        refreshUI();
        initNum();
    }

    private void OpenDrawer() => WindowManager.ShowWindow(
        WindowType.Window_SetHead, new Window_SetHeadScript.Param(portrait.TryOn, portrait.ShowOwn));

    private void refreshUI()
    {
        playerName.Value = CommonUtil.AsPlayerName(Player.Name);
        experience.Show();
        portrait.ShowOwn();
    }

    private void initNum()
    {
        foreach (var (index, line) in records.Index())
        {
            var row = ConfHumanAttribute.Get(index + 1);
            var value = row is null ? null : ProfileRecords.ValueOf(row);
            line.Active = value is not null;
            if (value is null) continue;

            recordNames[index].SetI18N(row!.attribute);
            recordValues[index].Value = value;
        }
    }
}
