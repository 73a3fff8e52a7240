namespace Tessaroon.Client;

/// <summary>The War tab of the alliance's window.</summary>
[Placeholder]
public sealed class AllianceWarsScript(SceneObject root, int windowId) : UIInlineView(root, windowId);
