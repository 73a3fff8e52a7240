namespace Tessaroon.Client;

/// <summary>The base of components that scale an object under the pointer. Switched off, they give it its first scale back.</summary>
public abstract class ScaleResponse : Component
{
    public bool IsScale = true;
    public float duration = ScaleSpring.UsualSeconds;

    private ScaleSpring? spring;

    /// <summary>What grows and shrinks; without one, its own object.</summary>
    protected abstract Transform? Scaled { get; }

    protected void ScaleBy(Vector2 factor)
    {
        if (Enabled && IsScale) (spring ??= new(Scaled ?? Transform, duration)).To(factor);
    }

    protected override void OnDisable() => spring?.Back();
}
