namespace Tessaroon.Client;

/// <summary>Finds objects by name or path, active or not, and makes the dimmed backdrop of modal windows.</summary>
public static partial class SceneObjectUtil
{
    private const string ModalBlocker = nameof(ModalBlocker);

    private static readonly Colour Night = Colour.Parse("#1D1533");

    /// <summary>A name with a slash is a path below the root. Any other is searched depth first, from the root itself on.</summary>
    public static SceneObject? FindChild(SceneObject? root, string name)
    {
        if (name.Contains('/')) return root?.Find(name);
        return root?.Name == name ? root : root?.Search(name);
    }

    public static T? FindChildComponent<T>(SceneObject? root, string name) where T : class =>
        FindChild(root, name) is { } found ? PartOf<T>(found) : null;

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

    /// <summary>A component, or the transform, which every object has.</summary>
    internal static T? PartOf<T>(SceneObject target) where T : class => target.Get<T>() ?? target.Transform as T;
}
