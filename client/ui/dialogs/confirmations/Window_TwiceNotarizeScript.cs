namespace Tessaroon.Client;

/// <summary>The general confirmation. A button with an action leaves the closing to it: one that spends something closes first.</summary>
[Window(WindowType.Window_TwiceNotarize, "Window_TwiceNotarize/Window_TwiceNotarize", Level = 3)]
[Window(WindowType.Window_TwiceNotarizeNoModal, "Window_TwiceNotarize/Window_TwiceNotarize", Level = 2, Modal = true)]
public sealed class Window_TwiceNotarizeScript : ConfirmationWindow<Window_TwiceNotarizeScript.Param>
{
    private const float Side = 220;

    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButtonBlue_Cancel")] private readonly GameButton GameButtonBlue_Cancel = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Cancel/Text_Cancel")] private readonly Text Text_Cancel = null!;
    [Child("GameButtonBlue_Cancel/Text_Cancel")] private readonly Text Text_CancelBlue = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text Text_Notarize = null!;
    [Child("GameButton_OK/Text_OK")] private readonly Text Text_OK = null!;

    protected override int? BackdropOrder => AboveWindows;

    /// <summary>Finished texts above one button.</summary>
    /// <param name="ok">Closes the window; without it the button does.</param>
    public static void Tell(string title, string message, Action? ok = null, string okKey = "UI_Window_HeroLevelUpResult_04") =>
        WindowManager.ShowWindow(
            WindowType.Window_TwiceNotarize, new Param(title, message, OK: ok, OKID: okKey, OpenType: OpenTwiceNotarizeType.OneOK));

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Leave;
        GameButton_Cancel.Clicked += () =>
        {
            if (Asked.CancelAc is null || PayGuard.Passes()) RunOrClose(Asked.CancelAc);
        };
        GameButtonBlue_Cancel.Clicked += () => RunOrClose(Asked.CancelAc);
        OnYes(GameButton_Notarize, () => EventHelper.Do(Asked.NotarizeAc));
        GameButton_OK.Clicked += () => RunOrClose(Asked.OK);
    }

    protected override void Leave() => RunOrClose(Asked.CloseAc);

    protected override void initUI()
    {
        var swapped = Asked.OpenType == OpenTwiceNotarizeType.TwoButton_Ok_Cancel;
        GameButton_Cancel.SceneObject.Active = swapped || Asked.OpenType == OpenTwiceNotarizeType.TwoButtonNormal;
        GameButtonBlue_Cancel.SceneObject.Active = Asked.OpenType == OpenTwiceNotarizeType.TwoButtonNormal_Blue;
        GameButton_Notarize.SceneObject.Active = GameButton_Cancel.SceneObject.Active || GameButtonBlue_Cancel.SceneObject.Active;
        GameButton_OK.SceneObject.Active = Asked.OpenType == OpenTwiceNotarizeType.OneOK;
        MoveTo(GameButton_Cancel, swapped ? Side : -Side);
        MoveTo(GameButton_Notarize, swapped ? -Side : Side);

        // A cancel with an action of its own gives something up.
        ButtonColour.Set(GameButton_Cancel, Asked.CancelAc is null ? "Blue" : "Red");

        Text_Notarize.Value = GameText.Of(Asked.NotarizeID);
        Text_Cancel.Value = Text_CancelBlue.Value = GameText.Of(Asked.CancelID);
        Text_OK.Value = GameText.Of(Asked.OKID);
        Say(Asked.TitleID, Asked.InfoID);
    }

    /// <summary>Title and message are finished texts, the labels are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null,
        Action? NotarizeAc = null, Action? CancelAc = null, Action? OK = null, Action? CloseAc = null,
        string? NotarizeID = null, string? CancelID = null, string? OKID = null, OpenTwiceNotarizeType OpenType = default);
}
