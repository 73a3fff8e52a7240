/*
 * Extends the canvas shift to graphics: Init records their starting orders and AddOrder sets each
 * to its start plus the shift, so Init has to run first.
 */
namespace Tessaroon.Client;

/// <summary>Shifts particles and figures along with the canvases.</summary>
public sealed class ChangeRendererSortingOrderScript : UIChangeRendererSortingOrderScript
{
    private (Graphic Graphic, int Order)[] renderers = [];

    public static new void AddOrder(SceneObject target, int order) => target.GetOrAdd<ChangeRendererSortingOrderScript>().AddOrder(order);

    public override void Init()
    {
        base.Init();
        // A SortingOrderScript wins over the graphic's own order; without either the start is 0.
        renderers = [.. SceneObject.Renderers(inactiveToo: true)
            .Select(each => (each, each.Get<SortingOrderScript>()?.SortingOrder ?? each.Order ?? 0))];
    }

    public override void AddOrder(int order)
    {
        base.AddOrder(order);
        foreach (var (graphic, first) in renderers) graphic.Order = first + order;
    }
}
