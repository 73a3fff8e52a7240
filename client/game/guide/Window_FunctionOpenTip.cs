namespace Tessaroon.Client;

/// <summary>Says what a feature is waiting for, with one button that may lead there.</summary>
[Window(WindowType.Window_FunctionOpenTip, "Window_TwiceNotarize/Window_FunctionOpenTip", Level = 11)]
public sealed class Window_FunctionOpenTip : ConfirmationWindow<Window_FunctionOpenTip.Param>
{
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;
    [Child("GameButton_Confirm/Text")] private readonly Text buttonText = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Icon")] private readonly Image typeIcon = null!;

    /// <summary>For lookouts and raids: its button leads to the plot of the Watchtower.</summary>
    public static void AskForWatchtower(string titleKey, string infoKey) => WindowManager.ShowWindow(
        WindowType.Window_FunctionOpenTip,
        new Param(titleKey, infoKey, "insufficient_gems_panel_btn_001", IconType.MainUI, "Ui_main_face_btn_raid",
            () => JumpManager.Instance.Jump(eJumpType.HomeGrid, PlotIds.Watchtower, false)));

    public void onHandleClickGo()
    {
        if (IsOpen) CloseAndRun(Asked.action);
    }

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Confirm.Clicked += onHandleClickGo;
    }

    protected override void initUI()
    {
        Say(GameText.Of(Asked.TitleID), GameText.Of(Asked.InfoID));
        buttonText.Value = GameText.Of(string.IsNullOrEmpty(Asked.BtnID) ? "UI_Window_HeroLevelUpResult_04" : Asked.BtnID);
        typeIcon.Sprite = Asked.IconType == IconType.None ? null : AssetManager.Instance.LoadSpriteItem(Asked.IconType, Asked.Icon);
        typeIcon.Sprite ??= AssetManager.Instance.LoadSpriteItem("icons", "Lock");
    }

    /// <summary>The texts are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, string? BtnID = null, IconType IconType = default, string? Icon = null,
        Action? action = null);
}
