/*
 * Gives an inline view the same lookups by name, path and type, all passed on to shared helpers. A
 * search by name starts at the view's root unless another parent is given; a search by path always
 * starts at the root.
 */
namespace Tessaroon.Client;

public partial class UIInlineView
{
    public static void SetChildIndex(SceneObject obj, int index) => UIView.SetChildIndex(obj, index);

    public static int GetChildIndex(SceneObject obj) => UIView.GetChildIndex(obj);

    public SceneObject? FindChild(string objName, SceneObject? fromParent = null) =>
        SceneObjectUtil.FindChild(fromParent ?? m_ViewRoot, objName);

    public T? FindChildComponent<T>(string objName, SceneObject? fromParent = null) where T : class =>
        SceneObjectUtil.FindChildComponent<T>(fromParent ?? m_ViewRoot, objName);

    public T? FindChildComponentByPath<T>(string objPath) where T : class =>
        SceneObjectUtil.FindChildComponentByPath<T>(m_ViewRoot, objPath);

    public T? FindComponent<T>() where T : class => m_ViewRoot.Get<T>();
}
