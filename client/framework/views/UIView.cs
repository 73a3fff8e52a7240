namespace Tessaroon.Client;

/// <summary>The base of everything shown from a template. Its <see cref="ChildAttribute"/> fields are filled before OnInit.</summary>
public partial class UIView : IView, IOwner
{
    private SceneObject? root;
    private Transform? parent;
    private ViewSkin? skin;
    private Lifetime? life;
    private object? data;
    private Vector2 localPosition;
    private Vector2 localScale = Vector2.One;

    public int Id { get; set; }

    /// <summary>The whole path of the template that was last asked for.</summary>
    public string? ResourceUrl { get; private set; }

    public bool IsInitialized { get; private set; }
    public bool IsDisposed { get; set; }
    public bool IsLoaded => root.IsAlive;

    /// <summary>What the view owns ends when it is disposed, or when its root is destroyed together with a parent.</summary>
    public bool IsDestroyed => IsDisposed || root is { IsDestroyed: true };

    public IOwner PresentLife => life ??= new(this);

    public Transform? Parent => root.IsAlive && !Backstage.Holds(root) ? root.Transform.Parent : null;

    /// <summary>Giving it an object that is already part of another view makes this view the code of that piece.</summary>
    public SceneObject? ViewRoot
    {
        get => root;
        set
        {
            root = value;
            if (value is not null) Adopt(value);
        }
    }

    public object? Data
    {
        get => data;
        set
        {
            data = value;
            if (value is not null && !Takes(value)) Gaps.Report($"{GetType().Name} does not take data of the type {value.GetType()}");
            if (IsInitialized && IsLoaded) RunHook(OnData);
        }
    }

    /// <summary>Writes the root's active flag, and reads whether its canvas is enabled: false for a view without a canvas.</summary>
    public bool IsActive
    {
        get => root?.Get<Canvas>() is { Enabled: true };
        set
        {
            if (!root.IsAlive || root.Active == value) return;
            root.Active = value;
            if (value) ObjectDictionary.PushWindow(Id);
        }
    }

    public Vector2 LocalPostion
    {
        get => root.IsAlive ? root.Transform.LocalPosition : localPosition;
        set
        {
            localPosition = value;
            if (root.IsAlive) root.Transform.LocalPosition = value;
        }
    }

    public Vector2 LocalScale
    {
        get => root.IsAlive ? root.Transform.Scale : localScale;
        set
        {
            localScale = value;
            if (root.IsAlive) root.Transform.Scale = value;
        }
    }

    /// <summary>Brings the view to the front, at once or when its template arrives. It stays under the first parent that it got.</summary>
    public virtual void Show(Transform? parent)
    {
        this.parent = parent;
        if (!root.IsAlive) return;
        if (Parent is null && parent.IsAlive)
        {
            root.Transform.SetParent(parent);
            root.Transform.LocalPosition = localPosition;
            root.Transform.Scale = localScale;
        }

        root.Transform.MoveLast();
        IsActive = true;
    }

    public virtual void Hide(bool dispose)
    {
        IsActive = false;
        if (dispose) Dispose();
    }

    public virtual void Hide() => Hide(WindowNavigator.AutoDiposeOnHide);

    /// <summary>Destroys the root and ends what the view owns. It can be loaded again.</summary>
    public void Dispose()
    {
        Guarded.Raise(OnDispose);
        CancelLoad();
        var old = root;
        root = null;
        parent = null;
        old?.DestroyNow();
        skin?.ClearData();
        skin = null;
        IsDisposed = true;
        life?.End();
        life = null;

        // A view that is loaded again within this frame would look alive to them.
        Tweens.Kill(this);
        DelayedCalls.Cancel(this);
    }

    /// <summary>Other data is reported as an error. A view with a nested type Param takes only that, unless it says otherwise.</summary>
    protected virtual bool Takes(object data) => GetType().GetNestedType("Param")?.IsInstanceOfType(data) ?? true;

    /// <summary>Once for each root, before it has a parent.</summary>
    protected virtual void OnInit()
    {
    }

    protected virtual void OnData()
    {
    }

    protected virtual void OnDispose()
    {
    }

    /// <summary>A piece that a window sets up asks for its icons in that window's name.</summary>
    private protected virtual void RunHook(Action hook) => hook.Raise();

    private void Adopt(SceneObject newRoot)
    {
        IsDisposed = false;
        if (newRoot.Transform.Parent is null) newRoot.Transform.SetParent(Backstage.Floor);
        if (newRoot.Transform.SizeDelta.X is > 0 and var width) localScale = new(Units.DesignWidth / width);
        skin = newRoot.Get<ViewSkin>();
        if (this is IWindow) newRoot.GetOrAdd<HitTester>();
        IsActive = true;
        newRoot.Bind(this);
        RunHook(OnInit);
        IsInitialized = true;
        if (parent is not null) Show(parent);
        if (data is not null && IsLoaded) RunHook(OnData);
    }
}
