namespace Tessaroon.Client;

/// <summary>Switches the signs that tell the elements apart without their colours. Only its OK tells the server.</summary>
[Window(WindowType.Window_ColorBlindness, "Window_GameSetting/Window_ColorBlindness", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ColorBlindnessScript : UIWindow
{
    /// <summary>The event after each tap on the switch.</summary>
    public const string Toggled = "ColorBlindnessToggled";

    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/GameButton_Select")] private readonly GameButton GameButton_Select = null!;
    [Child("content/GameButton_Select/Rect_MusicSwitch")] private readonly SceneObject Rect_MusicSwitch = null!;
    [Child("content/Rect_MatchItem_Nomarl")] private readonly SceneObject Rect_MatchItem_Nomarl = null!;
    [Child("content/Rect_MatchItem_Color")] private readonly SceneObject Rect_MatchItem_Color = null!;
    [Child("content/gameButton_OK")] private readonly GameButton GameButton_OK = null!;

    private static PlayerModel Player => PlayerModel.Instance;

    protected override void OnInit()
    {
        GameButton_Close.Clicked += OnCloseHandler;
        GameButton_OK.Clicked += OnOKHandler;
        GameButton_Select.Clicked += OnSelectHandler;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        ShowState();
    }

    private void OnSelectHandler()
    {
        Player.SetColorBlindness(!Player.ColorBlindnessSetting);
        NotificationManager.Instance.Notify(Toggled);
        ShowState();

        // The second half of a double tap would switch it back.
        Pointer.EndRun();
    }

    private void OnOKHandler()
    {
        SettingsReport.Instance.Tell(new() { colorblind = Player.ColorBlindnessSetting });
        OnCloseHandler();
    }

    private void OnCloseHandler() => WindowManager.HideWindow(Id, dispose: true);

    private void ShowState()
    {
        Rect_MusicSwitch.Active = Rect_MatchItem_Color.Active = Player.ColorBlindnessSetting;
        Rect_MatchItem_Nomarl.Active = !Player.ColorBlindnessSetting;
    }
}
