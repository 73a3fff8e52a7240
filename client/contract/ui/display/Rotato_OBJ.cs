namespace Tessaroon.Client;

/// <summary>Rotates its object at a constant speed.</summary>
public sealed class Rotato_OBJ : Component
{
    /// <summary>Degrees a second, against the clock.</summary>
    public float rotate;

    protected override void OnFrame() => Transform.Rotation = (Transform.Rotation + rotate * Time.Delta) % 360;
}
