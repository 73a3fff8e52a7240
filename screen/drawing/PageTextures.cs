using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>The pages of the atlas on the graphics card.</summary>
internal sealed class PageTextures(GraphicsDevice device) : ITextureStore, IDisposable
{
    private const int MostSpare = 16, LargestSpareArea = 1 << 21;

    private readonly Dictionary<TexturePage, Texture2D> textures = [];

    /// <summary>
    /// Textures whose pages are gone, kept for the next window, since making new ones takes time. A software driver also leaves a hole in memory
    /// for each small texture that is given back: 100 MB after six rounds of the benchmark "round". Large ones leave none, so they are not kept.
    /// </summary>
    private readonly List<Texture2D> spare = [];

    public Texture2D this[TexturePage page] => textures[page];

    /// <summary>All the time that <see cref="Write"/> has spent in the driver.</summary>
    public TimeSpan Uploading { get; private set; }

    /// <summary>The memory of its textures with their smaller versions, the spare ones too.</summary>
    public long Bytes => textures.Values.Concat(spare).Sum(each => (long)each.Width * each.Height * sizeof(uint) * 4 / 3);

    public void Write(TexturePage page, int x, int y, PaddedPixels pixels)
    {
        var start = Stopwatch.GetTimestamp();
        if (!textures.TryGetValue(page, out var texture)) textures[page] = texture = TakeSpare(page) ?? Create(page);
        for (var level = 0; level < PaddedPixels.LevelCount; level++)
        {
            var area = new Rectangle(x >> level, y >> level, pixels.Width >> level, pixels.Height >> level);
            var rgba = pixels.Level(level);
            texture.SetData(level, area, rgba.Array, rgba.Offset, rgba.Count);
        }

        Uploading += Stopwatch.GetElapsedTime(start);
    }

    public void Release(TexturePage page)
    {
        if (!textures.Remove(page, out var texture)) return;
        if (spare.Count < MostSpare && page.Width * page.Height <= LargestSpareArea) spare.Add(texture);
        else texture.Dispose();
    }

    public void Dispose()
    {
        foreach (var texture in textures.Values.Concat(spare)) texture.Dispose();
        textures.Clear();
        spare.Clear();
    }

    private Texture2D? TakeSpare(TexturePage page)
    {
        var texture = spare.FindLast(each => each.Width == page.Width && each.Height == page.Height);
        if (texture is not null) spare.Remove(texture);
        return texture;
    }

    private Texture2D Create(TexturePage page)
    {
        var texture = new Texture2D(device, page.Width, page.Height, mipmap: true, SurfaceFormat.Color);

        // Creating a texture binds it in place of the one that the device believes to be bound, so the device must forget what is bound.
        device.Textures[0] = device.Textures[1] = device.Textures[2] = null;
        return texture;
    }
}
