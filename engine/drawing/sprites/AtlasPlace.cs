namespace Tessaroon.Engine;

/// <summary>The cell of a page that holds one picture, padding included.</summary>
internal sealed class AtlasPlace(TexturePage page, int x, int y, int width, int height, Vector2 lowerLeftUv, Vector2 uvSize)
{
    public TexturePage Page { get; } = page;
    public int X { get; } = x;
    public int Y { get; } = y;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public bool IsFreed { get; set; }

    /// <summary>The picture that can be decoded again when it has given up this place; null for texts.</summary>
    public WeakReference<Sprite>? Picture { get; set; }

    /// <summary>From shares of the picture, y up, to shares of the page, y down.</summary>
    public Vector2 UvOf(Vector2 share) => lowerLeftUv + share * uvSize;
}
