namespace Tessaroon.Client;

/// <summary>A confirmation whose cancel button is optional. Confirming leaves the closing to its action.</summary>
[Window(WindowType.Window_TwiceNotarize2, "Window_TwiceNotarize2/Window_TwiceNotarize2", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TwiceNotarize2Script : ConfirmationWindow<Window_TwiceNotarize2Script.Param>
{
    private const float Side = 214;

    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Cancel/Text_Cancel")] private readonly Text Text_Cancel = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text Text_Notarize = null!;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Cancel.Clicked += () => RunOrClose(Asked.CancelAc);
        OnYes(GameButton_Notarize, () => EventHelper.Do(Asked.NotarizeAc));
    }

    protected override void initUI()
    {
        Text_Notarize.Value = GameText.Of(Asked.NotarizeID);
        Text_Cancel.Value = GameText.Of(Asked.CancelID);
        GameButton_Cancel.SceneObject.Active = Asked.IsCancelEnable;
        MoveTo(GameButton_Notarize, Asked.IsCancelEnable ? Side : 0);
        Say(GameText.Of(Asked.TitleID), GameText.Of(Asked.InfoID));
    }

    /// <summary>All four texts are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, Action? NotarizeAc = null, Action? CancelAc = null,
        string? NotarizeID = null, string? CancelID = null, bool IsCancelEnable = false);
}
