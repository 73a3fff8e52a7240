namespace Tessaroon.Client;

/// <summary>Covers the screen until the store has answered.</summary>
[Window(WindowType.Window_SdkPayLoading, "Window_PurchaseLoading/Window_SdkPayLoading", Level = 2)]
public sealed class Window_SdkPayLoadingScript : UIWindow;
