namespace Tessaroon.Client;

/// <summary>A window without an id or a body, which a patch may take over.</summary>
public sealed class Window_ChapterLevelScript : UIWindow;
