namespace Tessaroon.Client;

/// <summary>A window that does nothing but cover, for whoever registers it.</summary>
public sealed class Window_BlackBg : UIWindow;
