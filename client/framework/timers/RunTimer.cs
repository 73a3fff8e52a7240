namespace Tessaroon.Client;

/// <summary>Gives frames to what is no component. A method of an <see cref="IOwner"/> stops being called when that owner ends.</summary>
public sealed partial class RunTimer : Component
{
    private const int FramesBetweenClocks = 10;

    private readonly Listeners<Action> onUpdate = new();
    private readonly Listeners<Action> onClock = new();
    private readonly Listeners<Action> onLateUpdate = new();
    private readonly Listeners<Action> onFixedUpdate = new();

    public event Action OnUpdate { add => onUpdate.Add(value); remove => onUpdate.Remove(value); }
    public event Action OnLateUpdate { add => onLateUpdate.Add(value); remove => onLateUpdate.Remove(value); }
    public event Action OnFixedUpdate { add => onFixedUpdate.Add(value); remove => onFixedUpdate.Remove(value); }

    /// <summary>Stays reachable while the game ends, so that whoever is destroyed later can still unsubscribe.</summary>
    public static RunTimer Instance => Singleton<RunTimer>.Existing ?? Create();

    /// <summary>True in every tenth frame, in which countdowns are written anew.</summary>
    public static bool ClocksAreDue => Time.FrameCount % FramesBetweenClocks == 0;

    public static float NowTime => Time.Now;
    public static float DeltaTime => Time.Delta;

    /// <summary>Subscribes to <see cref="OnUpdate"/> for as long as the owner lives.</summary>
    public void AddUpdate(Action listener, IOwner owner) => onUpdate.Add(listener, owner);

    public void AddLateUpdate(Action listener, IOwner owner) => onLateUpdate.Add(listener, owner);

    /// <summary>For what writes countdowns anew: calls it whenever <see cref="ClocksAreDue"/>, for as long as the owner lives.</summary>
    public void AddClock(Action listener, IOwner owner) => onClock.Add(listener, owner);

    protected override void OnFrame()
    {
        onUpdate.RaiseInFrame();
        if (ClocksAreDue) onClock.RaiseInFrame();
    }

    protected override void OnLateFrame() => onLateUpdate.RaiseInFrame();

    protected override void OnFixedStep() => onFixedUpdate.RaiseInFrame();

    private static RunTimer Create()
    {
        var timer = Singleton<RunTimer>.Instance;
        return PersistentRootScript.Instance is { IsDestroyed: false } root ? root.SceneObject.Add(timer) : timer;
    }
}
