namespace Tessaroon.Engine;

/// <summary>Reads and shifts places in the one number space that canvases, figures and particles sort in.</summary>
public static class SortingOrder
{
    /// <summary>The number that an object is drawn with.</summary>
    public static int Of(SceneObject target)
    {
        if (target.Graphic?.Order is { } own) return own;
        var canvas = target.GetAbove<Canvas>();
        while (canvas is { OverrideOrder: false, IsOutermost: false }) canvas = canvas.Transform.Parent!.SceneObject.GetAbove<Canvas>();
        return canvas?.Order ?? 0;
    }

    /// <summary>Shifts everything at or below an object that sorts by itself, active or not. Particles always do, from 0.</summary>
    public static void Raise(SceneObject top, int by)
    {
        foreach (var canvas in top.GetAllBelow<Canvas>(inactiveToo: true))
            if (canvas.OverrideOrder) canvas.Order += by;
        foreach (var graphic in top.GetAllBelow<Graphic>(inactiveToo: true))
            graphic.Order = (graphic is ParticleEmitter ? graphic.Order ?? 0 : graphic.Order) + by;
    }
}
