namespace Tessaroon.Client;

/// <summary>Keeps the particles and figures below it just in front of an element, or just behind it.</summary>
public sealed class RenderQueueModifier : Component
{
    public Graphic? m_target;
    public RenderType m_type;

    private List<Graphic> renderers = [];
    private int? lastOrder;

    public enum RenderType
    {
        FRONT = 0,
        BACK = 1,
    }

    public void DoInit()
    {
        renderers = SceneObject.Renderers();
        lastOrder = null;
    }

    protected override void OnStart() => DoInit();

    protected override void OnFixedStep()
    {
        if (!m_target.IsAlive) return;
        var order = SortingOrder.Of(m_target.SceneObject) + (m_type == RenderType.FRONT ? 1 : -1);
        if (order == lastOrder) return;
        lastOrder = order;
        foreach (var graphic in renderers) graphic.Order = order;
    }
}
