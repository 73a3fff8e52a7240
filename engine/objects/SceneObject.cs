namespace Tessaroon.Engine;

/// <summary>A named node of the scene tree with one <see cref="Engine.Transform"/> and any number of components.</summary>
public sealed partial class SceneObject : IOwner
{
    /// <summary>The objects whose callbacks are due. A switch inside a callback works on top of the one that runs.</summary>
    [ThreadStatic]
    private static List<SceneObject>? switching;

    /// <summary>Replaced, never changed, so that a walk over it survives callbacks that add and remove.</summary>
    private Component[] components = [];
    private bool leaving;

    /// <summary>Makes an active object at the top of the stage, or as the last child of a parent.</summary>
    public SceneObject(string name, Transform? parent = null) : this(name, offStage: parent is not null)
    {
        if (parent is null) return;
        Layer = parent.SceneObject.Layer;
        Transform.SetParent(parent);
    }

    private SceneObject(string name, bool offStage)
    {
        Name = name;
        Transform = new Transform(this);
        IsOffStage = offStage;
        if (offStage) return;
        Stage.AddRoot(Transform);
        ActiveInHierarchy = true;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public Transform Transform { get; }
    public bool IsDestroyed { get; private set; }
    public bool ActiveInHierarchy { get; private set; }
    public ReadOnlySpan<Component> Components => components;

    /// <summary>The names from the top of its tree down to this object, joined by slashes.</summary>
    public string Path => Transform.Parent is { } parent ? $"{parent.SceneObject.Path}/{Name}" : Name;

    /// <summary>The object's own flag. Switching it runs the wake-up, enable and disable steps below it inside the call.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value || IsDestroyed) return;
            field = value;
            RefreshActivity();
            Transform.Parent?.SceneObject.Notify(Steps.OnChildrenChanged);
        }
    } = true;

    /// <summary>The first graphic among the components, kept at hand because every frame asks every object for it.</summary>
    internal Graphic? Graphic { get; private set; }

    /// <summary>Whether a component changes how the objects below are drawn or hit.</summary>
    internal bool HasDrawScope { get; private set; }

    /// <summary>The top of a tree that is not on the stage, such as a loaded template. Nothing in such a tree ever runs.</summary>
    internal bool IsOffStage { get; set; }

    /// <summary>Starts a tree that stays asleep until it is given a parent, or none, with <see cref="Transform.SetParent"/>.</summary>
    public static SceneObject OffStage(string name) => new(name, offStage: true);

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>
    /// Adds a component whose public members are already set, and fills its <see cref="ChildAttribute"/> fields. On an active object it
    /// wakes inside this call.
    /// </summary>
    public T Add<T>(T component) where T : Component
    {
        Attach(component);
        this.Bind(component);
        component.Refresh();
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Removes the object and all below it before this frame is drawn.</summary>
    public void Destroy() => Stage.DestroyLater(DestroyNow);

    public void DestroyNow()
    {
        if (leaving) return;
        Leave();
        Transform.Unlink();
        MarkDestroyed();
    }

    public override string ToString() => Path;

    /// <summary>For a tree off the stage that is still growing: the children of the component may be yet to come.</summary>
    internal void Attach(Component component)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        if (component.SceneObject is not null) throw new InvalidOperationException($"{component} cannot be added a second time");
        component.Attach(this);
        SetComponents([.. components, component]);
    }

    internal void Forget(Component component) => SetComponents(Array.FindAll(components, other => other != component));

    internal void Notify(Steps step)
    {
        foreach (var component in components)
            if (component.Has(step) && component.IsRunning) component.Run(step);
    }

    /// <summary>All flags of the subtree are settled before the first callback, so a waking parent finds its children active.</summary>
    internal void RefreshActivity()
    {
        if (ActiveInHierarchy == ShouldBeActive()) return;
        var changed = switching ??= [];
        var first = changed.Count;
        SettleActivity(changed);
        var end = changed.Count;
        for (var i = first; i < end; i++)
        {
            foreach (var component in changed[i].components)
                component.Refresh();
        }
        changed.RemoveRange(first, changed.Count - first);
    }

    private bool ShouldBeActive() => Active && !leaving && (Transform.Parent?.SceneObject.ActiveInHierarchy ?? !IsOffStage);

    private void SettleActivity(List<SceneObject> changed)
    {
        if (ActiveInHierarchy == ShouldBeActive()) return;
        ActiveInHierarchy = !ActiveInHierarchy;
        if (components.Length > 0) changed.Add(this);
        foreach (var child in Transform.Children) child.SceneObject.SettleActivity(changed);
    }

    private void SetComponents(Component[] value)
    {
        components = value;
        Graphic = Get<Graphic>();
        HasDrawScope = Get<IDrawScope>() is not null;
    }

    /// <summary>Runs the last steps while the tree is still whole, so that they can reach parents and children.</summary>
    private void Leave()
    {
        if (leaving) return;
        leaving = true;
        RefreshActivity();
        foreach (var component in components) component.Leave();
        foreach (var child in Transform.Children.ToArray())
            if (child.Parent == Transform) child.SceneObject.Leave();
    }

    private void MarkDestroyed()
    {
        leaving = IsDestroyed = true;
        foreach (var component in components) component.MarkDestroyed();
        foreach (var child in Transform.Children) child.SceneObject.MarkDestroyed();
        SetComponents([]);
        Transform.DropChildren();
    }
}
