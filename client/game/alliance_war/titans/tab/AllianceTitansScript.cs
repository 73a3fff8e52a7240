namespace Tessaroon.Client;

/// <summary>The Titan tab of the alliance's window.</summary>
[Placeholder]
public sealed class AllianceTitansScript(SceneObject root, int windowId) : UIInlineView(root, windowId);
