namespace Tessaroon.Client;

/// <summary>The warning before a step that cannot be taken back. Every answer closes it.</summary>
[Window(WindowType.Window_RedTwiceNotarize, "Window_TwiceNotarize/Window_RedTwiceNotarize", Level = 3)]
public sealed class Window_RedTwiceNotarizeScript : ConfirmationWindow<Window_RedTwiceNotarizeScript.Param>
{
    private const int HeroAtWarCode = 11;
    private const float RefusalHeight = 400;

    [Child("GameButton_No")] private readonly GameButton GameButton_No = null!;
    [Child("GameButton_Yes")] private readonly GameButton GameButton_Yes = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_No/Text_No")] private readonly Text Text_No = null!;
    [Child("GameButton_Yes/Text_Yes")] private readonly Text Text_Yes = null!;

    /// <summary>Title and question are finished texts, the labels are keys.</summary>
    public static void Ask(
        string title, string question, Action yes,
        string yesKey = "block_player_panel_btn_002", string noKey = "block_player_panel_btn_001") => WindowManager.ShowWindow(
        WindowType.Window_RedTwiceNotarize,
        new Param(title, question, yes, YesID: GameText.Of(yesKey), NoID: GameText.Of(noKey)));

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Leave;
        GameButton_No.Clicked += Leave;
        OnYes(GameButton_Yes, () =>
            CloseAndRun(Asked.InfoID == GameText.Of("alliance_war_chosen_war_hero_txt") ? RefuseHeroAtWar : Asked.YesAc));
    }

    protected override void Leave() => CloseAndRun(Asked.NoAc);

    protected override void initUI()
    {
        Text_Yes.Value = Asked.YesID ?? "";
        Text_No.Value = Asked.NoID ?? "";
        Say(Asked.TitleID, Asked.InfoID);
    }

    private static void RefuseHeroAtWar()
    {
        Log.Error(HeroAtWarCode);
        TipManager.Instance.ShowErrorTip("alliance_war_can_not_despiot_test", RefusalHeight);
    }

    /// <summary>All four are finished texts.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, Action? YesAc = null, Action? NoAc = null,
        string? YesID = null, string? NoID = null);
}
