namespace Tessaroon.Engine;

/// <summary>What all widgets share: they can be locked, take the focus, and show that they are pressed.</summary>
public class Selectable : Component, IDownReceiver, IUpReceiver, IEnterReceiver, IExitReceiver, ISelectReceiver, IDeselectReceiver
{
    private PointerEvent? press;
    private bool hasSlidOff, hasPaled;
    private Sprite? swappedIn;
    private (Transform Content, float By)? sunk;

    public virtual bool Interactable
    {
        get;
        set
        {
            field = value;
            if (IsRunning) ShowState();
        }
    } = true;

    /// <summary>When off, sprites and content stay as they are whatever happens.</summary>
    public bool ShowsState { get; set; } = true;

    /// <summary>The graphic that stands for the widget; without one, that of its own object.</summary>
    public Graphic? TargetGraphic { get => field ?? SceneObject?.Graphic; set; }

    /// <summary>What the target image goes back to. It follows the image, so setting that image's sprite is enough.</summary>
    public Sprite? NormalSprite { get; set; }

    public Sprite? PressedSprite { get; set; }
    public Sprite? DisabledSprite { get; set; }

    /// <summary>What stands on the face, and goes down with it by <see cref="Sink"/>.</summary>
    public Transform? Face { get; set; }

    public float Sink { get; set; } = 8;

    /// <summary>While the widget is locked, the texts on its <see cref="Face"/> have this colour in place of their style's.</summary>
    public Colour? LockedTextColour { get; set; }

    /// <summary>Running and interactable.</summary>
    public bool IsUsable => IsRunning && Interactable;

    /// <summary>Held down by a pointer that is still on it, or that drags it.</summary>
    public bool IsPressed => IsUsable && press is not null && (!hasSlidOff || press.IsDragging);

    public bool HasFocus => IsRunning && Focus.Current == SceneObject;

    public void TakeFocus()
    {
        if (IsUsable) Focus.Set(SceneObject);
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary || !IsUsable) return;
        press = pointer;
        hasSlidOff = false;

        // Whoever has not pressed anything for a while would see a bare button until it is decoded again.
        PressedSprite?.PrepareNow();
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Id != press?.Id || pointer.Button != PointerButton.Primary) return;
        press = null;
        ShowState();
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => Slide(pointer, off: false);

    public virtual void OnPointerExit(PointerEvent pointer) => Slide(pointer, off: true);

    public virtual void OnSelect() { }

    public virtual void OnDeselect() { }

    protected override void OnEnable() => ShowState();

    protected override void OnDisable()
    {
        press = null;
        ShowState();
        if (Focus.Current == SceneObject) Focus.Clear();
    }

    private void Slide(PointerEvent pointer, bool off)
    {
        if (pointer.Id != press?.Id) return;
        hasSlidOff = off;
        ShowState();
    }

    private void ShowState()
    {
        var isDown = ShowsState && IsPressed;
        var locked = ShowsState && !Interactable ? DisabledSprite : null;
        if (TargetGraphic is Image image) Swap(image, isDown ? PressedSprite : locked);
        if (Interactable == hasPaled) Pale(!Interactable);
        if (isDown == sunk is not null) return;
        if (sunk is var (content, by)) content.AnchoredPosition += new Vector2(0, by);
        sunk = isDown && Face is not null ? (Face, Sink) : null;
        if (sunk is not null) sunk.Value.Content.AnchoredPosition -= new Vector2(0, Sink);
    }

    private void Pale(bool locked)
    {
        hasPaled = locked;
        if (LockedTextColour is not { } pale || Face is null || !ShowsState) return;
        foreach (var text in Face.SceneObject.GetAllBelow<Text>(inactiveToo: true)) text.Colour = locked ? pale : text.Style.Colour;
    }

    private void Swap(Image image, Sprite? special)
    {
        var showsSpecial = image.Sprite is { } shown && (shown == swappedIn || shown == DisabledSprite || shown == PressedSprite);
        if (!showsSpecial && image.Sprite is not null) NormalSprite = image.Sprite;
        image.Sprite = special ?? NormalSprite ?? (swappedIn is null ? image.Sprite : null);
        swappedIn = special;
    }
}
