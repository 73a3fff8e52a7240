namespace Tessaroon.Engine;

/// <summary>Keeps the pixels of the atlas: the window does, on the graphics card. Without one they are not kept at all.</summary>
public interface ITextureStore
{
    /// <summary>The place is in pixels from the upper left corner of the full-size level.</summary>
    /// <param name="pixels">May be freed after the call, unless the store takes a <see cref="PaddedPixels.Hold"/> on them.</param>
    void Write(TexturePage page, int x, int y, PaddedPixels pixels);

    void Release(TexturePage page);
}
