/*
 * Clears or switches the children of a transform, finds or adds a component, and reads the input
 * position.
 */
namespace Tessaroon.Client;

/// <summary>Small operations on the stage that many features share.</summary>
public static partial class EngineUtil
{
    public static void ClearChildrenImmediate(Transform parent)
    {
        // Walks a copy, since destroying a child changes the list.
        foreach (var child in parent.Children.ToArray()) child.SceneObject.DestroyNow();
    }

    public static void ActiveChildren(Transform parent, bool active, int startIndex = 0, ICollection<SceneObject>? exclude = null)
    {
        // Goes from the last child back to startIndex: with five children and 2, it visits 4, 3,
        // 2.
        foreach (var child in parent.Children.ToArray().Skip(startIndex).Reverse())
            if (exclude?.Contains(child.SceneObject) != true) child.SceneObject.Active = active;
    }

    public static T TouchComponent<T>(SceneObject target) where T : Component, new() => target.GetOrAdd<T>();

    public static Vector2 GetInputPos() => Input.Touches is [var first, ..] ? first.Position : Input.PointerPosition;
}
