namespace Tessaroon.Client;

/// <summary>What a tab on the page of art shows.</summary>
public sealed class GalleryShelf : Component
{
    public string[] Sets { get; set; } = [];
    public Vector2 Cell { get; set; }

    /// <summary>For pictures with much air around them.</summary>
    public float Zoom { get; set; } = 1;
}
