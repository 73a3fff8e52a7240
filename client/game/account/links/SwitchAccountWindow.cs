namespace Tessaroon.Client;

/// <summary>Offers two providers through which the player enters another city. A guest is warned first.</summary>
public abstract class SwitchAccountWindow(string secondButton, int secondProvider) : UIWindow
{
    private const int AboveWindows = 24;

    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("bg")] private readonly GameButton GameButton_Bg = null!;
    [Child("GameButton_FB")] private readonly GameButton GameButton_Fb = null!;
    [Child("Text_Info")] private readonly Text message = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Bg.Clicked += Close;
        GameButton_Fb.Clicked += () => SwitchTo(SDKConstants.TAG_FACEBOOK);
        ViewRoot!.Find<GameButton>(secondButton)!.Clicked += () => SwitchTo(secondProvider);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        WindowNavigator.AddCanvas(AboveWindows);
        message.SetI18N(AccountActions.IsGuest ? "switch_account_guest" : "switch_account_text");
    }

    protected override void OnClose()
    {
        base.OnClose();
        WindowNavigator.RemoveCanvas();
    }

    private void SwitchTo(int provider)
    {
        SDKManager.Instance.SwitchThirdUser(provider);
        Close();
    }
}
