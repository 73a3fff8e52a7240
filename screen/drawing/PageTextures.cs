using System.Diagnostics;
using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>The pages of the atlas on the graphics card.</summary>
/// <remarks>Pixels go straight to OpenGL: MonoGame's SetData waits for the card after each call, four times for every new text.</remarks>
internal sealed unsafe class PageTextures(GraphicsDevice device) : ITextureStore, IDisposable
{
    private const int GlTexture2D = 0x0DE1, GlBoundTexture2D = 0x8069, GlRgba = 0x1908, GlUnsignedByte = 0x1401;

    private readonly Dictionary<TexturePage, Texture2D> textures = [];

    private readonly delegate* unmanaged<int, int*, void> getInteger =
        (delegate* unmanaged<int, int*, void>)Sdl.GetGlFunction("glGetIntegerv");

    private readonly delegate* unmanaged<int, int, void> bind = (delegate* unmanaged<int, int, void>)Sdl.GetGlFunction("glBindTexture");

    private readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint*, void> upload =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint*, void>)Sdl.GetGlFunction("glTexSubImage2D");

    public Texture2D this[TexturePage page] => textures[page];

    /// <summary>All the time that <see cref="Write"/> has spent in the driver.</summary>
    public TimeSpan Uploading { get; private set; }

    public void Write(TexturePage page, int x, int y, PaddedPixels pixels)
    {
        var start = Stopwatch.GetTimestamp();
        // MonoGame remembers what it has bound, so that must be there again afterwards. Already a new texture binds itself.
        int before;
        getInteger(GlBoundTexture2D, &before);
        if (!textures.TryGetValue(page, out var texture))
            textures[page] = texture = new(device, page.Width, page.Height, mipmap: true, SurfaceFormat.Color);

        bind(GlTexture2D, GlNameOf(texture));
        for (var level = 0; level < PaddedPixels.LevelCount; level++)
        {
            var (width, height) = (pixels.Width >> level, pixels.Height >> level);
            fixed (uint* rgba = pixels.Level(level))
                upload(GlTexture2D, level, x >> level, y >> level, width, height, GlRgba, GlUnsignedByte, rgba);
        }
        bind(GlTexture2D, before);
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

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "glTexture")]
    private static extern ref int GlNameOf(Texture texture);
}
