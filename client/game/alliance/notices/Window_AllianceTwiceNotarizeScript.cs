using static Tessaroon.Client.OpenAllianceTwiceNotarizeType;

namespace Tessaroon.Client;

/// <summary>The alliance's news and questions.</summary>
[Window(WindowType.Window_AllianceTwiceNotarize, "Window_Alliance/Window_AllianceTwiceNotarize", Level = 3, Modal = true, TapCloses = true)]
public sealed class Window_AllianceTwiceNotarizeScript : ConfirmationWindow<Window_AllianceTwiceNotarizeScript.Param>
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("GameButton_Blue")] private readonly GameButton GameButton_Blue = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_OK = null!;

    protected override int? BackdropOrder => AboveRaisedWindows;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Cancel.Clicked += () => RunOrClose(Asked.CancelAc);
        GameButton_OK.Clicked += () => RunOrClose(Asked.OK);
        OnYes(GameButton_Notarize, () => CloseAndRun(Asked.NotarizeAc));
        OnYes(GameButton_Blue, () => CloseAndRun(Asked.BlueAc));
    }

    protected override void initUI()
    {
        Offer(GameButton_Cancel, Asked.OpenType != OneOK, Asked.CancelID);
        Offer(GameButton_Notarize, Asked.OpenType == TwoButton, Asked.NotarizeID);
        Offer(GameButton_Blue, Asked.OpenType == TwoButton_Blue, Asked.BlueID);
        Offer(GameButton_OK, Asked.OpenType == OneOK, Asked.OKID);
        Say(Asked.TitleID, Asked.InfoID);
    }

    private static void Offer(GameButton button, bool isShown, string? labelKey)
    {
        button.SceneObject.Active = isShown;
        if (isShown) button.SceneObject.GetBelow<Text>(inactiveToo: true)!.Value = GameText.Of(labelKey);
    }

    /// <summary>Title and message are finished texts, the labels are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, Action? NotarizeAc = null, Action? CancelAc = null, Action? BlueAc = null,
        Action? OK = null, string? NotarizeID = null, string? CancelID = null, string? OKID = null, string? BlueID = null,
        OpenAllianceTwiceNotarizeType OpenType = default);
}
