namespace Tessaroon.Client;

/// <summary>The code of a part of a window, such as one of its pages. The window calls its hooks.</summary>
public partial class UIInlineView(SceneObject root, int windowId = 0)
{
    public int WindowId { get; } = windowId;
    public object? Data { get; private set; }

    protected SceneObject m_ViewRoot { get; } = root;

    public virtual void OnInit() { }

    public virtual void OnData(object? data) => Data = data;

    public virtual void OnOpen() { }

    public virtual void OnUpdateView() { }

    public virtual void OnClose() { }
}
