using System.Collections;
using System.Text.RegularExpressions;

namespace Tessaroon.Client;

/// <summary>Small operations on the stage that many features share.</summary>
public static partial class EngineUtil
{
    /// <summary>The children vanish at once and are destroyed at the end of the frame.</summary>
    public static void ClearChildren(Transform parent, SceneObject? exclude = null)
    {
        foreach (var child in parent.Children.ToArray().Reverse())
        {
            if (child.SceneObject == exclude) continue;
            child.SceneObject.Active = false;
            child.SceneObject.Destroy();
        }
    }

    public static void ClearChildrenImmediate(Transform parent)
    {
        foreach (var child in parent.Children.ToArray()) child.SceneObject.DestroyNow();
    }

    /// <summary>The parent is empty on return; its children are destroyed at the end of the frame.</summary>
    public static void DestoryAllChild(Transform? parent)
    {
        if (parent is null) return;
        foreach (var child in parent.Children.ToArray())
        {
            child.SceneObject.Destroy();
            child.SetParent(null);
        }
    }

    public static void ActiveChildren(Transform parent, bool active, int startIndex = 0, ICollection<SceneObject>? exclude = null)
    {
        foreach (var child in parent.Children.ToArray().Skip(startIndex).Reverse())
            if (exclude?.Contains(child.SceneObject) != true) child.SceneObject.Active = active;
    }

    public static int GetChildCount(Transform parent, bool includeInactive = false) =>
        includeInactive ? parent.ChildCount : parent.Children.ToArray().Count(child => child.SceneObject.Active);

    /// <param name="pattern">A regular expression that matches somewhere in the name.</param>
    public static Transform? FindChild(Transform root, string pattern, bool recursive = true) =>
        FindChild(root, name => Regex.IsMatch(name, pattern), recursive);

    public static Transform? FindChildIndexOfName(Transform root, string text, bool recursive = true) =>
        FindChild(root, name => name.Contains(text, StringComparison.Ordinal), recursive);

    public static T TouchComponent<T>(SceneObject target) where T : Component, new() => target.GetOrAdd<T>();

    public static void RemoveComponent<T>(SceneObject target) where T : Component => target.Get<T>()?.Destroy();

    /// <param name="unload">Needs no doing: the loader itself releases what has not been used for some seconds.</param>
    public static void ReleaseResource(bool unload, bool collect)
    {
        if (collect) GC.Collect();
    }

    /// <summary>The same with a frame before each step, for the caller to start.</summary>
    public static IEnumerator StartReleaseResource(bool unload, bool collect)
    {
        if (unload) yield return Wait.NextFrame;
        ReleaseResource(unload, collect: false);
        if (collect) yield return Wait.NextFrame;
        ReleaseResource(unload: false, collect);
    }

    public static Vector2 GetInputPos() => Input.Touches is [var first, ..] ? first.Position : Input.PointerPosition;

    /// <summary>The interface has one camera. An empty name or tag fits any.</summary>
    public static SceneObject? GetCamera(string? name, string? tag) =>
        Stage.Find(GlobalConstants.UICameraName) is { } camera
        && (string.IsNullOrEmpty(name) || camera.Name == name) && (string.IsNullOrEmpty(tag) || camera.Tag == tag) ? camera : null;

    /// <summary>A loaded texture is a sprite over its whole area already.</summary>
    public static Sprite? Texture2DToSprite(Sprite? texture) => texture;

    /// <summary>The turn of an object on the screen, without its place and size.</summary>
    public static Matrix4x4 GetTransformMatrix(Transform transform) =>
        Matrix4x4.CreateRotationZ(float.DegreesToRadians(WorldRotation(transform)));

    public static string GetPlatform() => "Android";

    public static void ScaleSkillTipParticle(SceneObject target, Vector2 scale)
    {
        foreach (var child in target.Transform.Children) child.Scale = scale;
    }

    /// <summary>Particles follow the scale of their object by themselves.</summary>
    public static void ScaleParticleSystem(SceneObject target, float scale)
    {
    }

    public static bool CheckEquimentCount() => true;

    private static float WorldRotation(Transform? transform) =>
        transform is null ? 0 : transform.Rotation + WorldRotation(transform.Parent);

    /// <summary>All children are tried before the first grandchild.</summary>
    private static Transform? FindChild(Transform root, Predicate<string> matches, bool recursive)
    {
        foreach (var child in root.Children)
            if (matches(child.SceneObject.Name)) return child;
        foreach (var child in recursive ? root.Children : [])
            if (FindChild(child, matches, recursive) is { } found) return found;
        return null;
    }
}
