/*
 * Helpers to find, make and destroy scene objects. Lookups give null when there is nothing to
 * find, and the checks on IsAlive accept null as well as a destroyed object.
 */
namespace Tessaroon.Client;

public static partial class SceneObjectUtil
{
    public static Transform? FindChild(Transform parent, string name) => FindChild(parent.SceneObject, name)?.Transform;

    public static T? FindChildComponentByPath<T>(SceneObject? parent, string path) where T : class =>
        parent?.Find(path) is { } found ? PartOf<T>(found) : null;

    public static T AddUi<T>(Transform? parent, float x, float y, float width, float height) where T : Component, new()
    {
        var made = new SceneObject(typeof(T).Name, parent);
        made.Transform.LocalPosition = new(x, y);
        made.Transform.Size = new(width, height);
        return made.Add<T>();
    }

    public static void CopyTransform(SceneObject source, SceneObject target) => target.Transform.CopyFrom(source.Transform);

    /// <param name="release">Also frees the assets that nothing uses any more.</param>
    public static void DestroyObject(SceneObject? target, bool release = false)
    {
        if (!target.IsAlive) return;
        // Inactive graphics are included, so that none of the destroyed ones still refers to a
        // material or sprite.
        foreach (var graphic in target.GetAllBelow<Graphic>(inactiveToo: true))
        {
            graphic.Material = default;
            (graphic as Image)?.Sprite = null;
            (graphic as ParticleEmitter)?.Sprite = null;
        }

        target.DestroyNow();
        // Does no work at present, whatever release is: EngineUtil leaves unloading to the loader,
        // and collect is false.
        EngineUtil.ReleaseResource(release, collect: false);
    }

    /// <summary>
    /// An index outside the children gives null, which CreateItemByIndex takes as the sign to make
    /// a new child.
    /// </summary>
    public static SceneObject? GetChildAtIndex(Transform parent, int index) =>
        index >= 0 && index < parent.ChildCount ? parent.Children[index].SceneObject : null;

    public static bool CheckIsNotNull(SceneObject? target, Action? action = null)
    {
        if (target.IsAlive) action?.Invoke();
        else Log.Error($"{target?.Name ?? "An object"} is null");
        // Asked again, since the action may have destroyed the target; the result is then false.
        return target.IsAlive;
    }
}
