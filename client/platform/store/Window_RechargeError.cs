namespace Tessaroon.Client;

/// <summary>Says that a payment has not gone through, and offers help.</summary>
[Window(WindowType.Window_RechargeError, "Window_Shop/Window_RechargeError", Level = 2)]
public sealed class Window_RechargeError : UIWindow
{
    [Child("Image_Bg/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/GameButton_Claim")] private readonly GameButton GameButton_Claim = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Claim.Clicked += closeUIAndShowFaq;
    }

    private void closeUIAndShowFaq()
    {
        Close();
        SDKManager.Instance.ShowSingleFaq();
    }
}
