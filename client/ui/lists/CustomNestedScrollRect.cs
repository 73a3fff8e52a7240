namespace Tessaroon.Client;

/// <summary>A scroll view that hands a drag across its own direction to another one, which need not lie around it.</summary>
public sealed class CustomNestedScrollRect : ScrollView
{
    private ScrollView? receiver;

    public enum Direction
    {
        Horizontal,
        Vertical,
    }

    public CustomNestedScrollRect? m_Parent { get; private set; }
    public Direction m_Direction => Horizontal ? Direction.Horizontal : Direction.Vertical;
    public Direction m_BeginDragDirection { get; private set; }

    public void SetParentScrollRect(CustomNestedScrollRect? parentScroll) => m_Parent = parentScroll ?? m_Parent;

    public override bool WantsDrag(PointerEvent pointer) => m_Parent.IsAlive || base.WantsDrag(pointer);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        m_BeginDragDirection = pointer.DragAxis == Axis.Horizontal ? Direction.Horizontal : Direction.Vertical;
        receiver = m_BeginDragDirection == m_Direction ? null : m_Parent;
        if (!HandsOver(PointerEventKind.BeginDrag, pointer)) base.OnBeginDrag(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (!HandsOver(PointerEventKind.Drag, pointer)) base.OnDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!HandsOver(PointerEventKind.EndDrag, pointer)) base.OnEndDrag(pointer);
    }

    public override void OnScroll(PointerEvent pointer)
    {
        if (!HandsOver(PointerEventKind.Scroll, pointer)) base.OnScroll(pointer);
    }

    protected override void OnAwake() => m_Parent ??= Transform.Parent?.SceneObject.GetAbove<CustomNestedScrollRect>();

    private bool HandsOver(PointerEventKind kind, PointerEvent pointer) =>
        receiver.IsAlive && Pointer.Send(receiver.SceneObject, kind, pointer);
}
