namespace Tessaroon.Client;

/// <summary>Finds objects by name or path, active or not, and makes the dimmed backdrop of modal windows.</summary>
public static class SceneObjectUtil
{
    private const string ModalBlocker = nameof(ModalBlocker);

    private static readonly Colour Night = Colour.Parse("#1D1533");

    /// <summary>A name with a slash is a path below the root. Any other is searched depth first, from the root itself on.</summary>
    public static SceneObject? FindChild(SceneObject? root, string name) =>
        name.Contains('/') ? root?.Find(name) : root?.Name == name ? root : root?.Search(name);

    public static Transform? FindChild(Transform parent, string name) => FindChild(parent.SceneObject, name)?.Transform;

    public static T? FindChildComponent<T>(SceneObject? root, string name) where T : class =>
        FindChild(root, name) is { } found ? PartOf<T>(found) : null;

    public static T? FindChildComponentByPath<T>(SceneObject? parent, string path) where T : class =>
        parent?.Find(path) is { } found ? PartOf<T>(found) : null;

    /// <summary>A parent that has one already keeps it, with its colour and its action.</summary>
    public static Image AddModalBlocker(Transform? parent, Action? onClick, float alpha)
    {
        if (FindChildComponent<Image>(parent?.SceneObject, ModalBlocker) is { } present) return present;
        var blocker = new SceneObject(ModalBlocker, parent);
        var insets = SafeArea.Insets;
        blocker.Transform.Stretch(new(0, -insets.Top, 0, -insets.Bottom));
        UIEventListener.Get(blocker).onClick = _ => onClick?.Invoke();
        return blocker.Add(new Image { Colour = Night.WithAlpha(alpha) });
    }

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
        foreach (var graphic in target.GetAllBelow<Graphic>(inactiveToo: true))
        {
            graphic.Material = default;
            (graphic as Image)?.Sprite = null;
            (graphic as ParticleEmitter)?.Sprite = null;
        }

        target.DestroyNow();
        EngineUtil.ReleaseResource(release, collect: false);
    }

    public static SceneObject? GetChildAtIndex(Transform parent, int index) =>
        index >= 0 && index < parent.ChildCount ? parent.Children[index].SceneObject : null;

    public static bool CheckIsNotNull(SceneObject? target, Action? action = null)
    {
        if (target.IsAlive) action?.Invoke();
        else Log.Error($"{target?.Name ?? "An object"} is null");
        return target.IsAlive;
    }

    /// <summary>A component, or the transform, which every object has.</summary>
    internal static T? PartOf<T>(SceneObject target) where T : class => target.Get<T>() ?? target.Transform as T;
}
