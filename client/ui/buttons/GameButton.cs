namespace Tessaroon.Client;

/// <summary>The button of every window: it gives way under the finger, sounds, greys out, and lets the tutorial listen in.</summary>
public sealed partial class GameButton : Button
{
    private static readonly int[] ClickSoundNames = [SoundType.MUSIC_Click, SoundType.MUSIC_Collect];

    private readonly List<Action<object>> listeners = [];
    private PressScale scale;
    private bool wasPressed;

    /// <summary>0 is the ordinary click, 1 that of claiming and confirming.</summary>
    public int PlaySoundNameIndex { get; set => field = value is 0 or 1 ? value : field; }

    /// <summary>Says where clicks go. <see cref="SetButtonEnable"/> changes the look as well.</summary>
    public bool IsButtonEnable { get; set; } = true;

    public bool IsPlayAnim { get; set; } = true;

    /// <summary>The step of the tutorial that the next click answers.</summary>
    public int TriggerGuideID { get; set; }

    /// <summary>The next click reaches only the tutorial.</summary>
    public bool IsBanFunction { get; set; }

    public event Action? OnButtonPointerDown;

    /// <summary>A click while the button is greyed out, for saying why.</summary>
    public event Action? onUnEnableClick;

    /// <summary>Heard once, after the ordinary listeners.</summary>
    public event Action? onGuideClick;

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            IsButtonEnable = value;
            base.Interactable = value;
            if (IsRunning || value) ShowGrey();
        }
    }

    private bool Sinks => Face is not null && Sink != 0;

    public void SetButtonEnable(bool enable) => Interactable = enable;

    public void SetMusicIndex(int index) => PlaySoundNameIndex = index;

    public void ResetButton() => scale.Reset(this);

    public override void Click()
    {
        if (IsRunning) ExecuteClickEvent();
    }

    public void ExecuteClickEvent()
    {
        if (!IsButtonEnable)
        {
            EventHelper.Do(onUnEnableClick);
            return;
        }

        SoundManager.Instance.PlaySound(ClickSoundNames[PlaySoundNameIndex]);
        if (!IsBanFunction)
        {
            // A page or a row that changes at once does so with all its pictures.
            BlackTransitionsManager.AwaitPictures();
            RaiseClicked();
            for (var i = 0; i < listeners.Count; i++) EventHelper.Do(listeners[i], this);
        }

        EventHelper.Do(onGuideClick);
        onGuideClick = null;
        TriggerGuideID = 0;
        IsBanFunction = false;
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        wasPressed = true;
        if (IsButtonEnable && IsPlayAnim) base.OnPointerDown(pointer);
        if (IsPressed && !Sinks) scale.Strike();
        EventHelper.Do(OnButtonPointerDown);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (TargetGraphic is { } target && PointerHits.At(pointer.Position, untouchableToo: true).Contains(target.SceneObject))
            base.OnPointerClick(pointer);
    }

    protected override void OnAwake() => TargetGraphic ??= SceneObject.GetBelow<Graphic>(inactiveToo: true);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (!Interactable) ShowGrey();
    }

    // SetButtonEnable also colours the picture, so a state that is right already is not set again: a card may have greyed its own picture.
    protected override void OnStart()
    {
        if (IsButtonEnable != Interactable) SetButtonEnable(IsButtonEnable);
    }

    protected override void OnFrame() => scale.Step(this, IsPressed && !Sinks);

    protected override void OnDisable()
    {
        base.OnDisable();
        ResetButton();
    }

    private void ShowGrey()
    {
        if (SceneObject is null) return;
        var look = Interactable ? Material.Normal : Material.Grey;
        if (DisabledSprite is null) SceneObject.Get<Image>()?.Material = look;
        foreach (var image in Face?.SceneObject.GetAllBelow<Image>(inactiveToo: true) ?? []) image.Material = look;
    }
}
