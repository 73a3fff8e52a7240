using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Keys, mouse and touches of this frame. The primary button counts as a touch, and the first touch as that button.</summary>
public static partial class Input
{
    private const float PinchPerNotch = 1.1f;

    private static readonly Switches<Key> Keys = new();
    private static readonly Switches<PointerButton> Buttons = new();
    private static readonly List<Touch> TouchList = [];
    private static readonly List<KeyStroke> Strokes = [];
    private static readonly List<RawInput> Due = [];

    /// <summary>The touch that stands for the primary button.</summary>
    private static int? leader;

    /// <summary>Where the mouse or the first finger is or last was. Inside a pointer event: at that event.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>In the order in which they began, with those that ended in this frame.</summary>
    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(TouchList);

    public static int TouchCount => TouchList.Count;

    /// <summary>When off, a finger that comes down beside another is never heard of.</summary>
    public static bool MultiTouch { get; set; } = true;

    /// <summary>Notches that the wheel turned in this frame.</summary>
    public static Vector2 Wheel { get; private set; }

    /// <summary>The factor by which two fingers spread in this frame, or the wheel turned where nothing scrolls; else 1.</summary>
    public static float Pinch { get; private set; } = 1;

    public static Vector2 PinchCentre { get; private set; }

    /// <summary>Escape went down in this frame and the focused widget had no use for it.</summary>
    public static bool BackPressed { get; private set; }

    /// <summary>The back key has been answered: those who ask later in this frame do not see it.</summary>
    public static void TakeBack() => BackPressed = false;

    public static KeyModifiers Modifiers { get; private set; }

    public static bool IsHeld(Key key) => Keys.Held.Contains(key);

    public static bool WasPressed(Key key) => Keys.Pressed.Contains(key);

    /// <summary>With exactly these modifiers at that moment, even if they are up again by now.</summary>
    public static bool WasPressed(Key key, KeyModifiers modifiers) => Strokes.Contains(new(key, modifiers));

    public static bool WasReleased(Key key) => Keys.Released.Contains(key);

    public static bool IsHeld(PointerButton button) => Buttons.Held.Contains(button);

    public static bool WasPressed(PointerButton button) => Buttons.Pressed.Contains(button);

    public static bool WasReleased(PointerButton button) => Buttons.Released.Contains(button);

    internal static void Update()
    {
        NextFrame();

        // What a receiver queues belongs to the next frame.
        Due.AddRange(Queued);
        Queued.Clear();
        foreach (var raw in Due) Take(raw);
        Due.Clear();
        MeasurePinch();
    }

    internal static void Reset()
    {
        Queued.Clear();
        TouchList.Clear();
        Keys.Held.Clear();
        Buttons.Held.Clear();
        NextFrame();
        leader = null;
        PointerPosition = default;
        Modifiers = default;
        MultiTouch = true;
        Pointer.Reset();
        Focus.Reset();
    }

    private static void NextFrame()
    {
        Keys.NextFrame();
        Buttons.NextFrame();
        Strokes.Clear();
        Wheel = default;
        Pinch = 1;
        BackPressed = false;
        TouchList.RemoveAll(static touch => touch.Ended);
        foreach (ref var touch in CollectionsMarshal.AsSpan(TouchList)) touch = touch with { Delta = default, Began = false };
    }

    private static void Take(in RawInput raw)
    {
        switch (raw.Kind)
        {
            case RawInputKind.PointerDown: Press(raw.Id, raw.Button, raw.Position); break;
            case RawInputKind.PointerMove: Move(raw.Id, raw.Position); break;
            case RawInputKind.PointerUp: Release(raw.Id, raw.Button, raw.Position); break;
            case RawInputKind.Wheel: Turn(raw.Position, raw.Notches); break;
            case RawInputKind.KeyDown: Strike(raw.Stroke); break;
            case RawInputKind.KeyUp: Lift(raw.Stroke); break;
            case RawInputKind.Typed: Focus.Type(raw.Text); break;
            case RawInputKind.Composing: Focus.Compose(raw.Text, raw.Caret); break;
            case RawInputKind.LetGo: LetGo(); break;
        }
    }

    private static void Press(int id, PointerButton button, Vector2 position)
    {
        // A second down without an up: the device has lost one.
        EndPress(id, button, cancelled: true);
        if (button == PointerButton.Primary && !MultiTouch && TouchList.Exists(static touch => !touch.Ended)) return;

        if (id == MouseId) Move(id, position);
        if (button == PointerButton.Primary)
        {
            TouchList.Add(new(id, position, default, Began: true, Ended: false));
            leader ??= id;
            if (leader == id) PointerPosition = position;
        }

        Buttons.Press(button);
        Pointer.Press(id, button, position);
    }

    private static void Move(int id, Vector2 position)
    {
        if (leader == id || (leader is null && id == MouseId)) PointerPosition = position;
        if (IndexOfTouch(id) is >= 0 and var index)
        {
            var touch = TouchList[index];
            TouchList[index] = touch with { Position = position, Delta = touch.Delta + position - touch.Position };
        }

        Pointer.Move(id, position);
    }

    private static void Release(int id, PointerButton button, Vector2 position)
    {
        Move(id, position);
        EndPress(id, button, cancelled: false);
    }

    private static void EndPress(int id, PointerButton button, bool cancelled)
    {
        if (button == PointerButton.Primary && IndexOfTouch(id) is >= 0 and var index)
            TouchList[index] = TouchList[index] with { Ended = true };
        if (button == PointerButton.Primary && leader == id) leader = null;
        if (button != PointerButton.Primary || leader is null) Buttons.Release(button);
        Pointer.Release(id, button, cancelled);
    }

    private static void Turn(Vector2 position, Vector2 notches)
    {
        Move(MouseId, position);
        Wheel += notches;
        if (Pointer.Scroll(position, notches)) return;
        Pinch *= MathF.Pow(PinchPerNotch, notches.Y);
        PinchCentre = position;
    }

    private static void Strike(KeyStroke stroke)
    {
        Modifiers = stroke.Modifiers;
        Keys.Press(stroke.Key);
        Strokes.Add(stroke);
        if (!Focus.Strike(stroke) && stroke is { Key: Key.Escape, IsRepeat: false }) BackPressed = true;
    }

    private static void Lift(KeyStroke stroke)
    {
        Modifiers = stroke.Modifiers;
        Keys.Release(stroke.Key);
    }

    private static void LetGo()
    {
        foreach (var key in Keys.Held.ToArray()) Lift(new(key));
        foreach (var touch in TouchList.ToArray()) EndPress(touch.Id, PointerButton.Primary, cancelled: true);
        foreach (var button in Buttons.Held.ToArray()) EndPress(MouseId, button, cancelled: true);
        Pointer.LeaveWithMouse();
    }

    private static void MeasurePinch()
    {
        if (Touches is not [{ Began: false } first, { Began: false } second, ..]) return;
        var before = Vector2.Distance(first.Position - first.Delta, second.Position - second.Delta);
        var now = Vector2.Distance(first.Position, second.Position);
        if (before < 1 || now < 1) return;
        Pinch *= now / before;
        PinchCentre = (first.Position + second.Position) / 2;
    }

    private static int IndexOfTouch(int id)
    {
        for (var i = 0; i < TouchList.Count; i++)
            if (TouchList[i].Id == id && !TouchList[i].Ended) return i;
        return -1;
    }
}
