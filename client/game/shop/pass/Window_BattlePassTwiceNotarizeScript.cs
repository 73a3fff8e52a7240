namespace Tessaroon.Client;

/// <summary>Offers the points that the server has put by.</summary>
[Window(WindowType.Window_BattlePassTwiceNotarize, "Window_TwiceNotarize/Window_BattlePassTwiceNotarize", Level = 2)]
public sealed class Window_BattlePassTwiceNotarizeScript : ConfirmationWindow<Window_BattlePassTwiceNotarizeScript.Param>
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg2/Points/Text")] private readonly Text Text_Num = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Notarize.Clicked += () =>
        {
            if (IsOpen) CloseAndRun(Asked.OnNotarize);
        };
    }

    protected override void initUI()
    {
        Say(Asked.TitleText, Asked.DecsText);
        Text_Num.Value = $"+{Asked.Exp}";
    }

    /// <summary>Finished texts.</summary>
    public record struct Param(string? TitleText, string? DecsText, int Exp, Action? OnNotarize = null);
}
