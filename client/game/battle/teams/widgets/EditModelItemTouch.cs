using static Tessaroon.Client.EditModelItemTouch.DragDirection;

namespace Tessaroon.Client;

/// <summary>Tells the editor how a place of the team is dragged: up and out, sideways, or not far yet.</summary>
public sealed class EditModelItemTouch : Component, IDownReceiver, IUpReceiver, IDragReceiver, IEndDragReceiver
{
    /// <summary>Left and right are mirrored: a drag to the right reads <see cref="Left"/>.</summary>
    public enum DragDirection { None, Up, UpLeft, Left, LeftDown, Down, DownRight, Right, RightUp }

    [NotCopied] public Action<PointerEvent>? OnPointDownEvent { get; set; }
    [NotCopied] public Action<PointerEvent>? OnPointUpEvent { get; set; }
    [NotCopied] public Action<PointerEvent>? OnDragEvent { get; set; }
    [NotCopied] public Action<PointerEvent>? OnStartDragUpOutItem { get; set; }
    [NotCopied] public Action<PointerEvent>? OnDragUpOutItem { get; set; }
    [NotCopied] public Action<PointerEvent>? OnStartDragHorizontal { get; set; }

    /// <summary>For a patch, like the two properties below: the game reads none of them.</summary>
    [NotCopied, Uncalled] public Action<PointerEvent>? OnEndDragUpOutItem { get; set; }
    [Uncalled] public bool isCurDragOut { get; set; }
    [Uncalled] public bool isUnidirectional { get; set; } = true;

    public DragDirection curDirection { get; private set; }

    public static DragDirection checkTouchDirection(PointerEvent pointer, Vector2 size)
    {
        var way = pointer.Position - pointer.PressPosition;
        return (Math.Abs(way.X) >= size.X / 2, Math.Abs(way.Y) >= size.Y / 2) switch
        {
            (true, true) when way.X > 0 => way.Y > 0 ? UpLeft : LeftDown,
            (true, true) => way.Y > 0 ? RightUp : DownRight,
            (true, false) => way.X > 0 ? Left : Right,
            (false, true) => way.Y > 0 ? Up : Down,
            _ => None,
        };
    }

    public void OnPointerDown(PointerEvent pointer) => EventHelper.Do(OnPointDownEvent, pointer);

    public void OnPointerUp(PointerEvent pointer)
    {
        curDirection = None;
        EventHelper.Do(OnPointUpEvent, pointer);
    }

    /// <summary>A drag that began on a button inside: press and release go to the button, and only this ends it here.</summary>
    public void OnEndDrag(PointerEvent pointer) => OnPointerUp(pointer);

    public void OnDrag(PointerEvent pointer)
    {
        var direction = checkTouchDirection(pointer, Transform.Size);
        if (curDirection == None && direction is Up or UpLeft or RightUp or Left or Right)
        {
            curDirection = direction;
            var isSideways = direction is Left or Right;
            EventHelper.Do(isSideways ? OnStartDragHorizontal : OnStartDragUpOutItem, pointer);
            if (isSideways) return;
        }

        if (curDirection == Up || direction is UpLeft or RightUp) EventHelper.Do(OnDragUpOutItem, pointer);
        else EventHelper.Do(curDirection is Left or Right ? OnStartDragHorizontal : OnDragEvent, pointer);
    }
}
