namespace Tessaroon.Client;

/// <summary>What a choice on the page of effects plays.</summary>
public sealed class GalleryEffect : Component
{
    public SceneObject? Template { get; set; }

    /// <summary>Its pivot is the ground, not its middle.</summary>
    public bool Stands { get; set; }
}
