namespace Tessaroon.Client;

/// <summary>An empty window that only covers what is behind it. A patch may register it.</summary>
public sealed class Window_BlackBg : UIWindow;
