namespace Tessaroon.Client;

/// <summary>Warns that a store will overflow. The cancel side uses the items anyway; the confirming side goes back.</summary>
[Window(WindowType.Window_BagUseItem2, "Window_BagUseItem/Window_BagUseItem2", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BagUseItem2Script : ConfirmationWindow<Window_BagUseItem2Script.Param>
{
    [Child("GameButton_Close")] private readonly GameButton close = null!;
    [Child("GameButton_Cancel")] private readonly GameButton cancel = null!;
    [Child("GameButton_Notarize")] private readonly GameButton notarize = null!;
    [Child("GameButton_Cancel/Text_Cancel")] private readonly Text cancelLabel = null!;
    [Child("GameButton_Notarize/Text_Notarize")] private readonly Text notarizeLabel = null!;

    protected override int? BackdropOrder => AboveWindows;

    internal static Param Warning(int resource, long lost, Action? useAnyway, Action? goBack) => new()
    {
        Title = GameText.Of("use_item_desc_error_title"),
        Info = GameText.Of("use_item_desc_error_002", NumHelper.ToNumberString(lost), GameText.Of(ConfGameResource.Get(resource)?.name)),
        Cancel = GameText.Of("use_item_btn_001"),
        CancelAc = useAnyway + Dismiss,
        Notarize = GameText.Of("UI_Window_TwiceNotarize_04"),
        NotarizeAc = goBack + Dismiss,
        CloseAc = goBack + Dismiss,
    };

    protected override void bindingData()
    {
        close.Clicked += Leave;
        notarize.Clicked += () => RunOrClose(Asked.NotarizeAc);
        cancel.Clicked += () =>
        {
            if (PayGuard.Passes()) RunOrClose(Asked.CancelAc);
        };
    }

    protected override void Leave() => RunOrClose(Asked.CloseAc);

    protected override void initUI()
    {
        cancelLabel.Value = Asked.Cancel ?? "";
        notarizeLabel.Value = Asked.Notarize ?? "";
        Say(Asked.Title, Asked.Info);
    }

    private static void Dismiss() => WindowManager.HideWindow(WindowType.Window_BagUseItem2);

    /// <summary>The texts are finished. A button without an action closes the window.</summary>
    public record struct Param(
        Action? CloseAc = null, string? Title = null, string? Info = null,
        string? Cancel = null, Action? CancelAc = null, string? Notarize = null, Action? NotarizeAc = null);
}
