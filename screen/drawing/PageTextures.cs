using System.Buffers;
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>The pages of the atlas on the graphics card.</summary>
internal sealed class PageTextures(GraphicsDevice device) : ITextureStore, IDisposable
{
    private readonly Dictionary<TexturePage, Texture2D> textures = [];

    public Texture2D this[TexturePage page] => textures[page];

    /// <summary>All the time that <see cref="Write"/> has spent in the driver.</summary>
    public TimeSpan Uploading { get; private set; }

    public void Write(TexturePage page, int x, int y, PaddedPixels pixels)
    {
        var start = Stopwatch.GetTimestamp();
        if (!textures.TryGetValue(page, out var texture)) textures[page] = texture = Create(page);

        // MonoGame takes pixels only from an array.
        var copy = ArrayPool<uint>.Shared.Rent(pixels.Width * pixels.Height);
        for (var level = 0; level < PaddedPixels.LevelCount; level++)
        {
            var area = new Rectangle(x >> level, y >> level, pixels.Width >> level, pixels.Height >> level);
            pixels.Level(level).CopyTo(copy);
            texture.SetData(level, area, copy, 0, area.Width * area.Height);
        }

        ArrayPool<uint>.Shared.Return(copy);
        Uploading += Stopwatch.GetElapsedTime(start);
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

    private Texture2D Create(TexturePage page)
    {
        var texture = new Texture2D(device, page.Width, page.Height, mipmap: true, SurfaceFormat.Color);

        // It has taken the place of one that the device believes to be bound, so the device must forget what it has bound.
        device.Textures[0] = device.Textures[1] = device.Textures[2] = null;
        return texture;
    }
}
