using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>An object's place in the tree and its rectangle. Whatever is written can be read back in any other form at once.</summary>
public sealed partial class Transform : IOwner
{
    private List<Transform>? children;

    internal Transform(SceneObject owner) => SceneObject = owner;

    public SceneObject SceneObject { get; }
    public Transform? Parent { get; private set; }
    public bool IsDestroyed => SceneObject.IsDestroyed;
    public int ChildCount => children?.Count ?? 0;

    /// <summary>A view of the live list: take <c>ToArray()</c> before adding, moving or destroying children.</summary>
    public ReadOnlySpan<Transform> Children => CollectionsMarshal.AsSpan(children);

    /// <summary>The place among the siblings; later ones are drawn on top. Values out of range mean first or last.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings) return;
            var index = Math.Clamp(value, 0, siblings.Count - 1);
            if (siblings[index] == this) return;
            siblings.Remove(this);
            siblings.Insert(index, this);
            Parent?.SceneObject.Notify(Steps.OnChildrenChanged);
        }
    }

    private List<Transform>? Siblings => Parent?.children ?? (SceneObject.IsOffStage || IsDestroyed ? null : Stage.RootList);

    public void MoveFirst() => SiblingIndex = 0;

    public void MoveLast() => SiblingIndex = int.MaxValue;

    /// <summary>Whether this is the other one or stands somewhere below it.</summary>
    public bool IsWithin(Transform other) => this == other || (Parent?.IsWithin(other) ?? false);

    /// <summary>Makes this the last child of a parent, or with null a root of the stage.</summary>
    /// <param name="keepWorld">Keeps the place on the screen instead of the local values.</param>
    public void SetParent(Transform? parent, bool keepWorld = false)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed || parent is { IsDestroyed: true }, this);
        if (parent == Parent && !SceneObject.IsOffStage) return;
        if (parent is not null && parent.IsWithin(this)) throw new InvalidOperationException($"{this} cannot go below itself");

        var placement = keepWorld ? Matrix : default;
        var oldSize = size;
        Unlink();
        SceneObject.IsOffStage = false;
        Parent = parent;
        if (parent is null) Stage.AddRoot(this);
        else (parent.children ??= []).Add(this);
        Reshape();
        if (keepWorld) Restore(placement, oldSize);

        SceneObject.Notify(Steps.OnParentChanged);
        SceneObject.RefreshActivity();
        parent?.SceneObject.Notify(Steps.OnChildrenChanged);
    }

    public override string ToString() => SceneObject.Path;

    internal void Unlink()
    {
        // From the back, because lists are mostly emptied from there and new objects are the likeliest to move.
        if (Siblings is { } siblings && siblings.LastIndexOf(this) is >= 0 and var index) siblings.RemoveAt(index);
        var old = Parent;
        Parent = null;
        old?.SceneObject.Notify(Steps.OnChildrenChanged);
    }

    internal void DropChildren() => children = null;
}
