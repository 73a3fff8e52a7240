/*
 * Adds child-order helpers and look-ups to UIView; a search by name asks the skin first and the
 * object tree second, so an entry in the skin wins over a child of the same name.
 */
namespace Tessaroon.Client;

public partial class UIView
{
    public static void SetChildIndex(SceneObject child, int index) => child.Transform.SiblingIndex = index;

    public static int GetChildIndex(SceneObject child) => child.Transform.SiblingIndex;

    public static void RemoveMouseClick(SceneObject target)
    {
        // A Button takes precedence: the onClick of a UIEventListener on the same object is left
        // as it is when there is a Button.
        if (target.Get<Button>() is { } button) button.ClearListeners();
        else target.Get<UIEventListener>()?.onClick = null;
    }

    /// <summary>By key in the skin, else by name or path below the start or the root.</summary>
    public SceneObject? FindChild(string name, SceneObject? start = null) =>
        skin?.GetSceneObject(name) ?? SceneObjectUtil.FindChild(start ?? root, name);

    public T? FindChildComponent<T>(string name, SceneObject? start = null) where T : class =>
        skin?.FindChildComponent<T>(name) ?? SceneObjectUtil.FindChildComponent<T>(start ?? root, name);

    /// <summary>
    /// Goes straight to the tree from the root, without asking the skin.
    /// </summary>
    public T? FindChildComponentByPath<T>(string path) where T : class => SceneObjectUtil.FindChildComponentByPath<T>(root, path);

    public T? FindComponent<T>() where T : class => root is null ? null : SceneObjectUtil.PartOf<T>(root);
}
