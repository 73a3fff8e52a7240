/*
 * Flattens the active objects of the stage into one list of graphics, cut into runs that share a
 * scope: order, clip, mask shape, alpha and how the pointer meets them. Collect walks the tree
 * through Visit, which gathers plain objects into the open run and hands those that alter the
 * scope to VisitSpecial. EndRun closes a run wherever the scope changes, and at the end the runs,
 * not the entries, are sorted. The lists are reused by each Collect, so spans taken from them hold
 * only until the next one.
 */
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>The running graphics from back to front: by sorting order, then in tree order. Drawing and hit tests both read it.</summary>
internal sealed class DrawOrder
{
    private readonly List<Entry> entries = [];
    private readonly List<Run> runs = [];
    private readonly List<MaskShape> shapes = [];
    private readonly List<Upright> uprights = [];
    private readonly List<DrawScope> uprightScopes = [];
    private bool sortsByDepth;
    /// <summary>
    /// Shapes below this index belong to the current Collect; those above are left from earlier
    /// ones, to be reused.
    /// </summary>
    private int shapesInUse;
    private int runStart, firstUpright;

    public ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(runs);

    public ReadOnlySpan<Entry> EntriesOf(in Run run) => CollectionsMarshal.AsSpan(entries)[run.Start..run.End];

    /// <summary>Reads the tree as it is at this moment.</summary>
    public void Collect()
    {
        entries.Clear();
        runs.Clear();
        uprightScopes.Clear();
        shapesInUse = runStart = 0;
        var top = DrawScope.Top;
        Visit(Stage.Roots, top);
        EndRun(top);
        // List.Sort does not keep equals in place, so the start decides between them. Runs of
        // order 0, 5, 0 that start at 0, 4, 9 end up as 0, 9, 4.
        runs.Sort(static (a, b) => a.Scope.Order != b.Scope.Order ? a.Scope.Order.CompareTo(b.Scope.Order) : a.Start - b.Start);
    }

    private void Visit(ReadOnlySpan<Transform> siblings, in DrawScope scope)
    {
        foreach (var transform in siblings)
        {
            var each = transform.SceneObject;
            if (!each.ActiveInHierarchy) continue;
            if (each.HasDrawScope || each.Graphic is { Order: not null })
            {
                // The graphics gathered so far belong to the outer scope and must be closed off
                // before the object changes it.
                EndRun(scope);
                VisitSpecial(each, scope);
                continue;
            }

            if (each.Graphic is { IsRunning: true } graphic) entries.Add(new(graphic));
            if (transform.ChildCount > 0) Visit(transform.Children, scope);
        }
    }

    /// <summary>
    /// The scope is a copy, so changes reach this object and those below it, but not its siblings.
    /// </summary>
    private void VisitSpecial(SceneObject each, DrawScope scope)
    {
        if (each.Get<Canvas>() is { } canvas)
        {
            if (!canvas.Enabled) return;
            if (canvas.OverrideOrder || !scope.InCanvas)
            {
                scope.Order = canvas.Order;
                scope.Clip = DrawScope.Everywhere;
                scope.Shape = null;
            }
            scope.InCanvas = true;
            scope.IsTested = each.Get<HitTester>() is { Enabled: true };
        }

        if (each.Get<CanvasGroup>() is { Enabled: true } group)
        {
            // Nested groups multiply, 0.5 within 0.5 giving 0.25, and an inner group cannot make
            // touchable what an outer one has closed.
            scope.Alpha *= Math.Clamp(group.Alpha, 0, 1);
            scope.IsUntouchable |= !group.Touchable;
        }

        var mask = each.Get<Mask>() is { Enabled: true } found ? found : null;
        var graphic = each.Graphic is { IsRunning: true } ? each.Graphic : null;
        if (graphic is not null)
        {
            entries.Add(new(graphic));
            // The graphic gets a run to itself, since its order, its shadow and a hidden mask's
            // zero alpha must not pass to its children. The masks of this object narrow the scope
            // only afterwards, so they do not cut its own graphic.
            var own = scope with { Order = graphic.Order ?? scope.Order, Alpha = mask is { ShowGraphic: false } ? 0 : scope.Alpha };
            EndRun(own, each.Get<Shadow>() is { Enabled: true } shadow ? shadow : null);
        }

        if (each.Get<RectMask>() is { Enabled: true } rectMask) Narrow(ref scope, each.Transform, rectMask.Area, null);
        // A missing picture has no outline to offer, so the mask falls back to the rectangle.
        var outline = graphic is Image { Sprite.IsMissing: true } ? null : graphic;
        if (mask is not null) Narrow(ref scope, each.Transform, each.Transform.Rect, outline);
        if (sortsByDepth && each.Get<Standing>() is { Enabled: true }) PutAside(each.Transform, scope);
        else if (!sortsByDepth && each.Get<DepthOrder>() is { Enabled: true }) VisitByDepth(each.Transform, scope);
        else Visit(each.Transform.Children, scope);
        EndRun(scope);
    }

    private void PutAside(Transform parent, in DrawScope scope)
    {
        // M32 is the child's vertical position. The last argument is the index that the scope gets
        // when it is added below the loop.
        foreach (var child in parent.Children)
            if (child.SceneObject.ActiveInHierarchy) uprights.Add(new(child, child.Matrix.M32, uprights.Count, uprightScopes.Count));
        uprightScopes.Add(scope);
    }

    private void VisitByDepth(Transform parent, in DrawScope scope)
    {
        sortsByDepth = true;
        Visit(parent.Children, scope);
        // What lies flat is closed off first, so that within one order it comes before all that
        // stands.
        EndRun(scope);
        sortsByDepth = false;

        // An object inside that sorts its own children by depth adds them to the same lists, behind ours, and removes them before it returns.
        var first = firstUpright;
        var end = uprights.Count;
        firstUpright = end;
        CollectionsMarshal.AsSpan(uprights)[first..].Sort();
        // Entries are read from the list by index, not through the sorted span, because a nested
        // call may grow the list and move its storage.
        for (var i = first; i < end; i++)
        {
            var (transform, _, _, own) = uprights[i];
            Visit(new(in transform), uprightScopes[own]);
            // Neighbours with the same scope share a run: scopes 0, 0, 1 are closed after the
            // second and the third.
            if (i + 1 == end || uprights[i + 1].Scope != own) EndRun(uprightScopes[own]);
        }

        uprights.RemoveRange(first, end - first);
        firstUpright = first;
    }

    private void Narrow(ref DrawScope scope, Transform transform, Rect area, Graphic? outline)
    {
        scope.Clip = scope.Clip.Intersect(area.IsEmpty ? default : area.Transformed(transform.Matrix));
        // An upright rectangle is fully described by the clip. Only a turned one or an outline
        // needs a shape, which is handed the shape so far.
        if (outline is null && transform.Matrix is { M12: 0, M21: 0 }) return;
        if (shapesInUse == shapes.Count) shapes.Add(new());
        scope.Shape = shapes[shapesInUse++].Reset(transform, area, outline, scope.Shape);
    }

    private void EndRun(in DrawScope scope, Shadow? shadow = null)
    {
        // Without new entries nothing is added, so callers may end a run at any point and no run
        // is empty.
        if (entries.Count > runStart) runs.Add(new(scope, shadow, runStart, entries.Count));
        runStart = entries.Count;
    }

    /// <summary>A struct, so that storing one needs no check of the array's type.</summary>
    internal readonly record struct Entry(Graphic Graphic);

    /// <summary>Something that stands, waiting for its turn: the higher its foot on the screen, the earlier.</summary>
    private readonly record struct Upright(Transform Transform, float Foot, int Number, int Scope) : IComparable<Upright>
    {
        /// <summary>
        /// Feet at 120, 300, 120 come out as 300 and then both 120s in tree order.
        /// </summary>
        public int CompareTo(Upright other) => Foot != other.Foot ? other.Foot.CompareTo(Foot) : Number - other.Number;
    }

    /// <summary>Neighbours in the tree that share one scope.</summary>
    internal readonly record struct Run(DrawScope Scope, Shadow? Shadow, int Start, int End);
}
