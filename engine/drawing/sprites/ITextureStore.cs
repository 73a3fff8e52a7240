namespace Tessaroon.Engine;

/// <summary>Keeps the pixels of the atlas: the window does, on the graphics card. Without one they are not kept at all.</summary>
public interface ITextureStore
{
    /// <summary>The place is in pixels from the upper left corner of the full-size level.</summary>
    void Write(TexturePage page, int x, int y, PaddedPixels pixels);

    void Release(TexturePage page);
}
