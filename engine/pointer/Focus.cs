namespace Tessaroon.Engine;

/// <summary>The object that keys and typed text go to. A press gives it to the nearest <see cref="ISelectReceiver"/>, or none.</summary>
public static class Focus
{
    private static SceneObject? current;

    /// <summary>An object that is switched off loses the focus without being told.</summary>
    public static SceneObject? Current => current is { ActiveInHierarchy: true } ? current : current = null;

    /// <summary>Whether typing would reach anybody, so that the device knows when to offer an input method.</summary>
    public static bool WantsText => Current?.Get<ITextReceiver>() is Component { IsRunning: true };

    /// <summary>The old one hears deselect, then the new one select, both inside this call.</summary>
    public static void Set(SceneObject? target)
    {
        var old = Current;
        if (old == target) return;
        current = null;
        Receivers.Tell(old, 0, static (IDeselectReceiver receiver, int _) => receiver.OnDeselect());

        // Whoever was deselected may have passed the focus on; the later wish holds.
        if (current is not null) return;
        current = target;
        Receivers.Tell(target, 0, static (ISelectReceiver receiver, int _) => receiver.OnSelect());
    }

    public static void Clear() => Set(null);

    internal static void FollowPress(SceneObject? hit)
    {
        var target = Receivers.Nearest<ISelectReceiver>(hit);
        Set(target?.Get<Selectable>() is { IsUsable: false } ? null : target);
    }

    /// <returns>Whether the focused object used the key.</returns>
    internal static bool Strike(KeyStroke stroke)
    {
        if (Receivers.Ask(Current, stroke, static (IKeyReceiver receiver, KeyStroke key) => receiver.OnKey(key))) return true;
        var direction = stroke.Key switch
        {
            Key.Left => -Vector2.UnitX,
            Key.Right => Vector2.UnitX,
            Key.Up => Vector2.UnitY,
            Key.Down => -Vector2.UnitY,
            _ => Vector2.Zero,
        };
        var mover = direction == Vector2.Zero ? null : Receivers.Nearest<IMoveReceiver>(Current);
        return Receivers.Tell(mover, direction, static (IMoveReceiver to, Vector2 way) => to.OnMove(way));
    }

    internal static void Type(string text) => Receivers.Tell(Current, text, static (ITextReceiver to, string typed) => to.OnTyped(typed));

    internal static void Compose(string text, int caret) =>
        Receivers.Tell(Current, text, (ITextReceiver to, string draft) => to.OnComposing(draft, caret));

    internal static void Reset() => current = null;
}
