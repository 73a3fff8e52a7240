namespace Tessaroon.Engine;

/// <summary>Finds what lies under a point of the screen, from the tree and the transforms of this very moment.</summary>
public static class HitTest
{
    // A filter may itself ask what is hit, so each running test takes an order of its own.
    private static readonly Stack<DrawOrder> Spare = [];

    /// <summary>Replaces the list's content by the objects whose graphics catch the point, front to back.</summary>
    /// <param name="untouchableToo">Also those that let the pointer pass: for tools that name what is seen.</param>
    public static void All(Vector2 screenPoint, List<SceneObject> hits, bool untouchableToo = false)
    {
        hits.Clear();
        var point = Display.ScreenToCanvas(screenPoint);
        var order = Spare.TryPop(out var spare) ? spare : new();
        order.Collect();
        for (var i = order.Runs.Length - 1; i >= 0; i--)
        {
            var scope = order.Runs[i].Scope;
            if (!untouchableToo && (!scope.IsTested || scope.IsUntouchable)) continue;
            if (!scope.Clip.Contains(point) || scope.Shape?.Contains(point) == false) continue;
            var entries = order.EntriesOf(order.Runs[i]);
            for (var k = entries.Length - 1; k >= 0; k--)
            {
                var graphic = entries[k].Graphic;
                if ((graphic.Touchable || untouchableToo) && Catches(graphic, point, screenPoint)) hits.Add(graphic.SceneObject);
            }
        }
        Spare.Push(order);
    }

    internal static void Reset() => Spare.Clear();

    private static bool Catches(Graphic graphic, Vector2 point, Vector2 screenPoint)
    {
        try
        {
            return Matrix3x2.Invert(graphic.Transform.Matrix, out var toLocal)
                && graphic.Hits(Vector2.Transform(point, toLocal))
                && PassesFilters(graphic.Transform, screenPoint);
        }
        catch (Exception exception)
        {
            if (!graphic.HasFailedToHit) EngineLog.Exception($"Hit test of {graphic}", exception);
            graphic.HasFailedToHit = true;
            return false;
        }
    }

    private static bool PassesFilters(Transform transform, Vector2 screenPoint)
    {
        for (var each = transform; each is not null; each = each.Parent)
        {
            foreach (var component in each.SceneObject.Components)
                if (component is IHitFilter filter && component.IsRunning && !filter.Accepts(screenPoint)) return false;
        }
        return true;
    }
}
