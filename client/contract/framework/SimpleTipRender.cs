namespace Tessaroon.Client;

/// <summary>The kind of window that start-up names for tips.</summary>
public class SimpleTipRender : UIWindow;
