namespace Tessaroon.Client;

/// <summary>Covers the screen while the server makes an order, for three seconds at most.</summary>
[Window(WindowType.Window_PurchaseLoading, "Window_PurchaseLoading/Window_PurchaseLoading", Level = 2)]
public sealed class Window_PurchaseLoadingScript : UIWindow
{
    private const float MostSeconds = 3;

    protected override void OnOpen()
    {
        base.OnOpen();
        SetTimeout(Close, MostSeconds);
    }
}
