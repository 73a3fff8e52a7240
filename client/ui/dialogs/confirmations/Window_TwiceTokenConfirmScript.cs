namespace Tessaroon.Client;

/// <summary>The plain question whether to spend gems.</summary>
[Window(WindowType.Window_TwiceTokenConfirm)]
public sealed class Window_TwiceTokenConfirmScript : GemPriceWindow<Window_TwiceTokenConfirmScript.Param>
{
    protected override void initUI() =>
        Offer(TextOf("spend_gems_title"), TextOf("spend_gems_desc"), Asked.NeedGemNum, Asked.Action_Close, Asked.Action_Confirm);

    /// <summary>The price and what the two answers do.</summary>
    public record struct Param(Action? Action_Close = null, Action? Action_Confirm = null, int NeedGemNum = 0);
}
