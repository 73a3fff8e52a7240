using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>The pages of the atlas on the graphics card.</summary>
internal sealed class PageTextures(GraphicsDevice device) : ITextureStore, IDisposable
{
    private readonly Dictionary<TexturePage, Texture2D> textures = [];

    public Texture2D this[TexturePage page] => textures[page];

    public void Write(TexturePage page, int x, int y, PaddedPixels pixels)
    {
        if (!textures.TryGetValue(page, out var texture))
            textures[page] = texture = new(device, page.Width, page.Height, mipmap: true, SurfaceFormat.Color);
        for (var level = 0; level < PaddedPixels.LevelCount; level++)
        {
            var area = new Rectangle(x >> level, y >> level, pixels.Width >> level, pixels.Height >> level);
            texture.SetData(level, area, pixels.Level(level), 0, area.Width * area.Height);
        }
    }

    public void Release(TexturePage page)
    {
        if (textures.Remove(page, out var texture)) texture.Dispose();
    }

    public void Dispose()
    {
        foreach (var texture in textures.Values) texture.Dispose();
        textures.Clear();
    }
}
