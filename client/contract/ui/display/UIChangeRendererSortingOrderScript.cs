namespace Tessaroon.Client;

/// <summary>Shifts the canvases below it from the orders that they had at <see cref="Init"/>. Shifts do not add up.</summary>
public class UIChangeRendererSortingOrderScript : Component
{
    private (Canvas Canvas, int Order)[] canvases = [];

    public static void AddOrder(SceneObject target, int order) => target.GetOrAdd<UIChangeRendererSortingOrderScript>().AddOrder(order);

    public virtual void Init() =>
        canvases = [.. SceneObject.GetAllBelow<Canvas>(inactiveToo: true).Select(canvas => (canvas, canvas.Order))];

    public virtual void AddOrder(int order)
    {
        foreach (var (canvas, first) in canvases) UIHelper.SetCanvasOrderInLayer(canvas, first + order);
    }
}
