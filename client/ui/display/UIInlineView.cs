namespace Tessaroon.Client;

/// <summary>The code of a part of a window, such as one of its pages. The window calls its hooks.</summary>
public class UIInlineView(SceneObject root, int windowId = 0)
{
    public int WindowId { get; } = windowId;
    public object? Data { get; private set; }

    protected SceneObject m_ViewRoot { get; } = root;

    public static void SetChildIndex(SceneObject obj, int index) => UIView.SetChildIndex(obj, index);

    public static int GetChildIndex(SceneObject obj) => UIView.GetChildIndex(obj);

    public virtual void OnInit() { }

    public virtual void OnData(object? data) => Data = data;

    public virtual void OnOpen() { }

    public virtual void OnUpdateView() { }

    public virtual void OnClose() { }

    public SceneObject? FindChild(string objName, SceneObject? fromParent = null) =>
        SceneObjectUtil.FindChild(fromParent ?? m_ViewRoot, objName);

    public T? FindChildComponent<T>(string objName, SceneObject? fromParent = null) where T : class =>
        SceneObjectUtil.FindChildComponent<T>(fromParent ?? m_ViewRoot, objName);

    public T? FindChildComponentByPath<T>(string objPath) where T : class =>
        SceneObjectUtil.FindChildComponentByPath<T>(m_ViewRoot, objPath);

    public T? FindComponent<T>() where T : class => m_ViewRoot.Get<T>();
}
