namespace Tessaroon.Client;

/// <summary>The question whether to spend gems, in the opener's own words.</summary>
[Window(
    WindowType.Window_TwiceTokenConfirm1, "Window_TwiceTokenConfirm/Window_TwiceTokenConfirm1", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TwiceTokenConfirm1Script : GemPriceWindow<Window_TwiceTokenConfirm1Script.Param>
{
    protected override void initUI() => Offer(Asked.TitleText, Asked.DescText, Asked.NeedGemNum, Asked.Action_Close, Asked.Action_Confirm);

    /// <summary>Title and description are finished texts.</summary>
    public record struct Param(
        string? TitleText = null, string? DescText = null, Action? Action_Close = null, Action? Action_Confirm = null, int NeedGemNum = 0);
}
