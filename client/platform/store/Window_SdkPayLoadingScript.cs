namespace Tessaroon.Client;

/// <summary>Covers the screen until the store has answered.</summary>
[Window(WindowType.Window_SdkPayLoading)]
public sealed class Window_SdkPayLoadingScript : UIWindow;
