using System.Collections;

namespace Tessaroon.Engine;

/// <summary>A behaviour or a look on a <see cref="SceneObject"/>. It overrides the steps that it needs.</summary>
public abstract class Component : IOwner
{
    private Steps steps;
    private Steps failedSteps;

    public SceneObject SceneObject { get; private set; } = null!;
    public Transform Transform { get; private set; } = null!;
    public string Name => SceneObject.Name;
    public bool IsDestroyed { get; private set; }

    /// <summary>
    /// Enabled, and on an object that is active in the hierarchy: between <see cref="OnEnable"/> and <see cref="OnDisable"/>.
    /// </summary>
    public bool IsRunning { get; private set; }

    public bool Enabled
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    internal bool IsAwake { get; private set; }
    internal bool HasStarted { get; set; }

    /// <summary>Counts up whenever all routines end, which is all that ending them takes.</summary>
    internal int RoutineEpoch { get; private set; }

    /// <summary>Counts up with each enabling, so that a step list can tell its stale entries.</summary>
    internal int RunEpoch { get; private set; }

    private bool IsLeaving { get; set; }

    public T? Get<T>() where T : class => SceneObject.Get<T>();

    /// <summary>Runs the routine up to its first wait inside this call. It ends when this component stops running.</summary>
    /// <returns>Null, with a line in the log, when the object is not active.</returns>
    public Routine? StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopAllRoutines() => RoutineEpoch++;

    /// <summary>Calls after some seconds of game time, and then again and again if asked. Only cancelling or destruction ends it.</summary>
    public DelayedCall CallLater(float seconds, Action action, float repeatEvery = 0) =>
        DelayedCalls.Add(this, seconds, action, repeatEvery);

    /// <summary>Cancels the delayed calls of the given method, or all of them.</summary>
    public void CancelCalls(Action? action = null) => DelayedCalls.Cancel(this, action);

    /// <summary>Removes the component before this frame is drawn.</summary>
    public void Destroy() => Stage.DestroyLater(DestroyNow);

    public void DestroyNow()
    {
        if (IsLeaving) return;
        Leave();
        SceneObject.Forget(this);
        IsDestroyed = true;
    }

    public override string ToString() => $"{GetType().Name} on {SceneObject?.Path}";

    /// <summary>Once, when the object is first active in the hierarchy, even if this component is not enabled.</summary>
    protected virtual void OnAwake() { }

    protected virtual void OnEnable() { }

    /// <summary>Once, before the first of the repeating steps.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    protected virtual void OnLateFrame() { }

    protected virtual void OnDisable() { }

    /// <summary>Only after <see cref="OnAwake"/> has run.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>While running: the size of the rectangle has changed.</summary>
    protected virtual void OnResized() { }

    /// <summary>While running: a child came, went, moved among its siblings, was switched on or off, or changed its size.</summary>
    protected virtual void OnChildrenChanged() { }

    /// <summary>While running: this object has another parent.</summary>
    protected virtual void OnParentChanged() { }

    internal void Attach(SceneObject owner)
    {
        SceneObject = owner;
        Transform = owner.Transform;
        steps = StepTable.Of(GetType());
    }

    internal bool Has(Steps step) => (steps & step) != 0;

    /// <summary>Brings the component in line with its flags. Any callback may change them again, so each is read anew.</summary>
    internal void Refresh()
    {
        if (SceneObject is null) return;
        if (!IsAwake && !IsLeaving && SceneObject.ActiveInHierarchy)
        {
            IsAwake = true;
            Run(Steps.OnAwake);
        }

        var runs = Enabled && !IsLeaving && SceneObject.ActiveInHierarchy;
        if (!SceneObject.ActiveInHierarchy || (IsRunning && !runs)) StopAllRoutines();
        if (runs == IsRunning) return;
        IsRunning = runs;
        if (runs)
        {
            RunEpoch++;
            Stage.Enlist(this);
        }
        Run(runs ? Steps.OnEnable : Steps.OnDisable);
    }

    internal void Leave()
    {
        if (IsLeaving) return;
        IsLeaving = true;
        Refresh();
        StopAllRoutines();
        if (IsAwake) Run(Steps.OnDestroy);
    }

    internal void MarkDestroyed() => IsDestroyed = true;

    internal void Run(Steps step)
    {
        if (!Has(step)) return;
        try
        {
            switch (step)
            {
                case Steps.OnAwake: OnAwake(); break;
                case Steps.OnEnable: OnEnable(); break;
                case Steps.OnStart: OnStart(); break;
                case Steps.OnFixedStep: OnFixedStep(); break;
                case Steps.OnFrame: OnFrame(); break;
                case Steps.OnLateFrame: OnLateFrame(); break;
                case Steps.OnDisable: OnDisable(); break;
                case Steps.OnDestroy: OnDestroy(); break;
                case Steps.OnResized: OnResized(); break;
                case Steps.OnChildrenChanged: OnChildrenChanged(); break;
                case Steps.OnParentChanged: OnParentChanged(); break;
            }
        }
        catch (Exception exception)
        {
            // A step that fails sixty times a second would bury everything else in the log.
            if ((failedSteps & step) == 0) EngineLog.Exception($"{step} of {this}", exception);
            failedSteps |= step;
        }
    }
}
