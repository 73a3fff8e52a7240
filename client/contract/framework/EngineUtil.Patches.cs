using System.Collections;
using System.Text.RegularExpressions;

namespace Tessaroon.Client;

public static partial class EngineUtil
{
    public static SceneObject? CreateObject(SceneObject? template, Transform? parent, bool updateLayer = true) =>
        CreateObject(template, parent, updateLayer, default, Vector2.One, 0);

    /// <summary>The copy takes its own placement from that of the parent.</summary>
    public static SceneObject? CreateObjectWithoutUniform(SceneObject? template, Transform parent, bool updateLayer = true) =>
        CreateObject(template, parent, updateLayer, parent.LocalPosition, parent.Scale, WorldRotation(parent));

    public static T? CreateObject<T>(string path, Transform? parent, bool updateLayer = true) where T : Component =>
        Demand<T>(CreateObject(path, parent, updateLayer), "path", path);

    public static T? CreateObject<T>(SceneObject? template, Transform? parent, bool updateLayer = true) where T : Component =>
        Demand<T>(CreateObject(template, parent, updateLayer), "name", template?.Name);

    /// <summary>For filling a list anew: the child at the index if there is one, else a new last child. Either way it is active.</summary>
    public static T? CreateItemByIndex<T>(Transform parent, int index, SceneObject template) where T : Component
    {
        var item = SceneObjectUtil.GetChildAtIndex(parent, index) ?? CreateObject(template, parent);
        item?.Active = true;
        return item?.Get<T>();
    }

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

    public static int GetChildCount(Transform parent, bool includeInactive = false) =>
        includeInactive ? parent.ChildCount : parent.Children.ToArray().Count(child => child.SceneObject.Active);

    /// <param name="pattern">A regular expression that matches somewhere in the name.</param>
    public static Transform? FindChild(Transform root, string pattern, bool recursive = true) =>
        FindChild(root, name => Regex.IsMatch(name, pattern), recursive);

    public static Transform? FindChildIndexOfName(Transform root, string text, bool recursive = true) =>
        FindChild(root, name => name.Contains(text, StringComparison.Ordinal), recursive);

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

    public static void DelayFrameCall(int frames, Component? owner, Action<object[]>? action, params object[] arguments) =>
        DelayFrameCall(frames, owner, () => action?.Invoke(arguments));

    public static void EndOfFrameCall(Action? callback) => SetFrameOut(1, callback);

    public static void StopRoutine(Routine? routine) => routine?.Stop();

    private static T? Demand<T>(SceneObject? copy, string namedBy, string? name) where T : Component
    {
        if (copy is null) return null;
        if (copy.Get<T>() is { } component) return component;
        copy.Destroy();
        EngineLog.Error($"Missing Component '{typeof(T).Name}', {namedBy} = {name}");
        return null;
    }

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
