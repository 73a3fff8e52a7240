namespace Tessaroon.Client;

/// <summary>Cuts what lies below it to its rectangle, and also the particles that sort by an order of their own.</summary>
public sealed class UIMask : Component
{
    /// <summary>The corners of the area that shows particles, if it is not the rectangle itself.</summary>
    public Transform? leftBottom, rightTop;

    private bool isDirty = true;

    /// <summary>For after an effect was put below it. Takes hold at the end of the frame.</summary>
    public void RefreshRange() => isDirty = true;

    public void ClearRange() => Confine(null);

    protected override void OnAwake()
    {
        if (Get<Mask>() is null) SceneObject.GetOrAdd<RectMask>();
    }

    protected override void OnResized() => RefreshRange();

    protected override void OnLateFrame()
    {
        if (!isDirty) return;
        var own = Transform.Rect;
        Confine(new Rect(
            leftBottom?.WorldPosition ?? Transform.LocalToWorld(own.Min), rightTop?.WorldPosition ?? Transform.LocalToWorld(own.Max)));
    }

    private void Confine(Rect? bounds)
    {
        isDirty = false;
        foreach (var emitter in SceneObject.GetAllBelow<ParticleEmitter>(inactiveToo: true)) emitter.ClipBounds = bounds;
    }
}
