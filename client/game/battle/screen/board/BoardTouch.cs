namespace Tessaroon.Client;

/// <summary>Turns the pointer on the board into taps on cells and drags from a cell to its neighbour.</summary>
public sealed class BoardTouch : Component, IDownReceiver, IDragReceiver, IUpReceiver
{
    private const float DragShare = 0.3f;

    /// <summary>The latest press: whatever other fingers do meanwhile is no move.</summary>
    private (PointerEvent Press, int Cell)? held;
    private Vector2 pressedAt;

    public event Action<int>? Pressed;

    public event Action<int>? Tapped;

    public event Action<int, int>? Dragged;

    public bool IsHeld => held is not null;

    private float CellSize => Transform.Width / Cells.Columns;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary) return;
        pressedAt = Transform.ScreenToLocal(pointer.Position);
        var column = Math.Clamp((int)((pressedAt.X - Transform.Rect.Min.X) / CellSize), 0, Cells.Columns - 1);
        var row = Math.Clamp((int)((Transform.Rect.Max.Y - pressedAt.Y) / CellSize), 0, Cells.Rows - 1);
        var cell = column + (row * Cells.Columns);
        held = (pointer, cell);
        Pressed?.Invoke(cell);
    }

    public void OnDrag(PointerEvent pointer)
    {
        var way = Transform.ScreenToLocal(pointer.Position) - pressedAt;
        if (held is not var (press, from) || press != pointer || way.Length() < DragShare * CellSize) return;
        held = null;
        var to = from + (Math.Abs(way.X) > Math.Abs(way.Y) ? Math.Sign(way.X) : -Math.Sign(way.Y) * Cells.Columns);
        if (Cells.AreNeighbours(from, to)) Dragged?.Invoke(from, to);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // A flick can be over before any frame has seen it move.
        OnDrag(pointer);
        if (held is not var (press, cell) || press != pointer) return;
        held = null;
        if (!pointer.IsCancelled) Tapped?.Invoke(cell);
    }

    /// <summary>A hidden board never hears the release.</summary>
    protected override void OnDisable() => held = null;
}
