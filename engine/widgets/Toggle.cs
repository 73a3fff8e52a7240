namespace Tessaroon.Engine;

/// <summary>A switch, check box or tab: on or off, alone or as one of a <see cref="ToggleGroup"/>.</summary>
public class Toggle : Selectable, IClickReceiver
{
    private bool isOn;

    /// <summary>On every real change, by tap or from code. In a group, the one that goes off is first.</summary>
    public event Action<bool>? Changed;

    /// <summary>After <see cref="Changed"/> when it goes on, as a tab does that is to open its page.</summary>
    public event Action? Chosen;

    public bool IsOn { get => isOn; set => Set(value, tell: true); }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field = value;
            if (IsRunning) JoinGroup();
        }
    }

    /// <summary>When off only code flips it, as when a button on the same object must ask the server first.</summary>
    public bool FlipsOnTap { get; set; } = true;

    /// <summary>Active only while the toggle is on.</summary>
    public SceneObject? OnObject { get; set; }

    /// <summary>Active only while the toggle is off.</summary>
    public SceneObject? OffObject { get; set; }

    /// <summary>Changes it, and its group, without raising an event.</summary>
    public void SetSilently(bool on) => Set(on, tell: false);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!IsUsable || !FlipsOnTap) return;

        // The page of a tab comes with all its pictures.
        if (Group is not null) Atlas.AwaitAll();
        IsOn = !IsOn;

        // The second half of a double tap would switch it back.
        if (Group is null) Pointer.EndRun();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowObjects();
        JoinGroup();
    }

    protected override void OnStart()
    {
        if (Group is { IsRunning: true, AllowsNone: false, Current: null }) IsOn = true;
    }

    private void JoinGroup()
    {
        if (!isOn || Group is null) return;
        if (Group.Current is { } other && other != this) IsOn = false;
        else Group.Current = this;
    }

    private void Set(bool on, bool tell)
    {
        if (on == isOn) return;
        if (!on && IsRunning && Group is { IsRunning: true, AllowsNone: false } && Group.Current == this) return;

        var before = Group?.Current;
        isOn = on;
        ShowObjects();
        if (on && Group is not null)
        {
            Group.Current = this;
            before?.Set(false, tell);
        }

        // A listener of the other one may have changed this again, and then that has been told.
        if (tell && isOn == on) Changed.Raise(on);
        if (tell && isOn && on) Chosen.Raise();
    }

    private void ShowObjects()
    {
        OnObject?.Active = isOn;
        OffObject?.Active = !isOn;
    }
}
