namespace Tessaroon.Client;

/// <summary>The kind of window that start-up names for alerts.</summary>
public class SimpleAlertRender : UIWindow;
