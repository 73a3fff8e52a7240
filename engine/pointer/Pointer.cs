namespace Tessaroon.Engine;

/// <summary>Brings what fingers and mouse do to the nearest receiver on or above the object that they hit.</summary>
public static class Pointer
{
    private const int UsualDragThreshold = 10;
    private const float DoubleClickSeconds = 0.4f, DoubleClickReach = 30;

    /// <summary>Who goes on for so long means what they see by now.</summary>
    private const float LongestUnanswered = 1;

    private static readonly object Nobody = new();
    private static readonly List<Press> Presses = [];

    /// <summary>Null while it is in use, since a filter may itself ask what is hit.</summary>
    private static List<SceneObject>? spareHits = [];

    private static PointerEvent mouse = new();
    private static Hover mouseHover = new();
    private static (PointerEvent Press, float Time)? latest;

    /// <summary>Pixels that a press must travel to become a drag.</summary>
    public static int DragThreshold { get; set; } = UsualDragThreshold;

    /// <summary>The press that began last, and may be long over.</summary>
    public static PointerEvent? Latest => latest?.Press;

    /// <summary>When a press last ended that did not count, because its run was meant for something else.</summary>
    public static float IgnoredAt { get; internal set; } = float.NegativeInfinity;

    /// <summary>
    /// For what a click has done once and for all, or what means something else now: no further click of the quick run under way counts.
    /// </summary>
    public static void EndRun()
    {
        if (latest is var (press, _)) press.Aim = Nobody;
    }

    /// <summary>For something new on the screen: a click that follows at once was meant for what lay there before, also after a longer pause.</summary>
    public static void ProlongRun()
    {
        if (latest is not var (press, _)) return;
        latest = (press, Time.Attentive);
        press.UnansweredSince = null;
    }

    /// <summary>The topmost object that catches the pointer at a point of the screen.</summary>
    public static SceneObject? ObjectAt(Vector2 point)
    {
        var hits = spareHits ?? [];
        spareHits = null;
        HitTest.All(point, hits);
        var top = hits.Count > 0 ? hits[0] : null;
        hits.Clear();
        spareHits = hits;
        return top;
    }

    /// <summary>Hands an event to the receivers on exactly this object.</summary>
    /// <returns>Whether it has any.</returns>
    public static bool Send(SceneObject? target, PointerEventKind kind, PointerEvent pointer) => kind switch
    {
        PointerEventKind.Down => Receivers.Tell(target, pointer, static (IDownReceiver to, PointerEvent e) => to.OnPointerDown(e)),
        PointerEventKind.Up => Receivers.Tell(target, pointer, static (IUpReceiver to, PointerEvent e) => to.OnPointerUp(e)),
        PointerEventKind.Click => Receivers.Tell(target, pointer, static (IClickReceiver to, PointerEvent e) => to.OnPointerClick(e)),
        PointerEventKind.Enter => Receivers.Tell(target, pointer, static (IEnterReceiver to, PointerEvent e) => to.OnPointerEnter(e)),
        PointerEventKind.Exit => Receivers.Tell(target, pointer, static (IExitReceiver to, PointerEvent e) => to.OnPointerExit(e)),
        PointerEventKind.BeginDrag => Receivers.Tell(target, pointer, static (IBeginDragReceiver to, PointerEvent e) => to.OnBeginDrag(e)),
        PointerEventKind.Drag => Receivers.Tell(target, pointer, static (IDragReceiver to, PointerEvent e) => to.OnDrag(e)),
        PointerEventKind.EndDrag => Receivers.Tell(target, pointer, static (IEndDragReceiver to, PointerEvent e) => to.OnEndDrag(e)),
        PointerEventKind.Scroll => Receivers.Tell(target, pointer, static (IScrollReceiver to, PointerEvent e) => to.OnScroll(e)),
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    /// <summary>Hands an event to the first object, from this one upwards, that receives its kind.</summary>
    /// <returns>That object, if there is one.</returns>
    public static SceneObject? SendToNearest(SceneObject? from, PointerEventKind kind, PointerEvent pointer)
    {
        while (from is not null && !Send(from, kind, pointer)) from = from.Transform.Parent?.SceneObject;
        return from;
    }

    internal static void Press(int id, PointerButton button, Vector2 position)
    {
        var pointer = new PointerEvent { Id = id, Button = button, Position = position, PressPosition = position };
        var previous = latest is var (before, time) && before.Button == button && Time.Attentive - time < DoubleClickSeconds
            && !(Time.Attentive - before.UnansweredSince >= LongestUnanswered)
            && Vector2.Distance(before.Position, position) < DoubleClickReach ? before : null;
        pointer.ClickCount += previous?.ClickCount ?? 0;
        latest = (pointer, Time.Attentive);

        var press = new Press(pointer);
        Presses.Add(press);
        press.Begin(previous);
    }

    internal static void Move(int id, Vector2 position)
    {
        if (id == Input.MouseId) MoveMouse(position);
        foreach (var press in Presses)
        {
            if (press.Event.Id == id && press.Event.Position != position)
                press.Move(position, id == Input.MouseId ? mouse.Hit : ObjectAt(position));
        }
    }

    internal static void Release(int id, PointerButton button, bool cancelled)
    {
        if (Presses.Find(each => each.Event.Id == id && each.Event.Button == button) is not { } press) return;
        Presses.Remove(press);
        press.End(cancelled);
        if (id == Input.MouseId) MoveMouse(mouse.Position);
    }

    internal static bool Scroll(Vector2 position, Vector2 notches) =>
        SendToNearest(mouse.Hit, PointerEventKind.Scroll, new() { Position = position, Hit = mouse.Hit, Wheel = notches }) is not null;

    internal static void LeaveWithMouse() => mouseHover.MoveTo(null, mouse);

    internal static void Reset()
    {
        Presses.Clear();
        mouse = new();
        mouseHover = new();
        latest = null;
        IgnoredAt = float.NegativeInfinity;
        DragThreshold = UsualDragThreshold;
    }

    private static void MoveMouse(Vector2 position)
    {
        mouse.Delta = position - mouse.Position;
        mouse.Position = position;
        mouse.Hit = ObjectAt(position);
        mouseHover.MoveTo(mouse.Hit, mouse);
    }
}
