using System.Numerics;
using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Color = Microsoft.Xna.Framework.Color;

namespace Tessaroon.Screen;

/// <summary>Puts a <see cref="DrawList"/> on a graphics device. While it lives, it keeps the pixels of the atlas.</summary>
internal sealed class Renderer : IDisposable
{
    /// <summary>What indices of 16 bits can reach.</summary>
    private const int VerticesInACall = 1 << 15;

    private static readonly short[] QuadIndices =
        [.. from quad in Enumerable.Range(0, VerticesInACall / 4)
            from corner in new[] { 0, 1, 2, 0, 2, 3 }
            select (short)(quad * 4 + corner)];

    private readonly GraphicsDevice device;
    private readonly PageTextures textures;
    private readonly QuadShader plain, withLooks, withMasks;

    // Leaning towards the larger version keeps pictures crisp between two sizes; half a level is too little to shimmer.
    private readonly SamplerState sampler = new()
    {
        Filter = TextureFilter.Linear,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = PaddedPixels.LevelCount - 1,
        MipMapLevelOfDetailBias = -0.5f,
    };

    private MaskedVertex[] masked = [];
    private int drawCalls;

    public Renderer(GraphicsDevice device)
    {
        if (Atlas.Pages.Length > 0) throw new InvalidOperationException("The renderer must be there before the first picture");
        this.device = device;
        Atlas.Store = textures = new(device);
        plain = new(device, Unsafe.SizeOf<Vertex>(), looks: false, masks: false);
        withLooks = new(device, Unsafe.SizeOf<Vertex>(), looks: true, masks: false);
        withMasks = new(device, Unsafe.SizeOf<MaskedVertex>(), looks: true, masks: true);
    }

    /// <inheritdoc cref="PageTextures.Uploading"/>
    public TimeSpan Uploading => textures.Uploading;

    /// <inheritdoc cref="PageTextures.Bytes"/>
    public long TextureBytes => textures.Bytes;

    /// <returns>The number of draw calls.</returns>
    public int Draw(DrawList frame, Letterbox letterbox)
    {
        // The device counts its viewport from the lower edge of the window, whose size it does not follow by itself.
        var buffer = device.PresentationParameters;
        var viewport = letterbox.Viewport;
        buffer.BackBufferWidth = letterbox.Width;
        buffer.BackBufferHeight = letterbox.Height;
        device.Viewport = viewport;
        device.Clear(ClearOptions.Target, Color.Black, 0, 0);
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = device.SamplerStates[1] = device.SamplerStates[2] = sampler;

        // Measured from the lower left corner with one factor for both directions, as Brush.Snap counts real pixels.
        var factor = 2 * letterbox.PixelsPerUnit * Vector2.One / new Vector2(viewport.Width, viewport.Height);
        var offset = Display.Size / 2 * factor - Vector2.One;
        drawCalls = 0;
        foreach (ref readonly var batch in frame.Batches) Draw(frame, batch, new(factor, offset.X, offset.Y));
        return drawCalls;
    }

    public byte[] Capture(DrawList frame, Letterbox letterbox)
    {
        using var target = new RenderTarget2D(device, letterbox.Width, letterbox.Height);
        device.SetRenderTarget(target);
        Draw(frame, letterbox);
        device.SetRenderTarget(null);
        var rgba = new byte[letterbox.Width * letterbox.Height * 4];
        target.GetData(rgba);
        return rgba;
    }

    public void Dispose()
    {
        Atlas.Store = null;
        foreach (var each in (IDisposable[])[textures, plain, withLooks, withMasks, sampler]) each.Dispose();
    }

    private void Draw(DrawList frame, in Batch batch, Vector4 projection)
    {
        if (batch is not { InnerMask: { } inner, OuterMask: { } outer })
        {
            var shader = batch.HasLooks ? withLooks : plain;
            shader.Apply(projection, textures[batch.Page]);
            DrawQuads(frame.Vertices.Array!, batch.FirstVertex, batch.VertexCount, shader);
            return;
        }

        if (masked.Length < batch.VertexCount) masked = new MaskedVertex[batch.VertexCount * 2];
        var uvs = frame.MaskUvs(batch);
        for (var i = 0; i < uvs.Length; i++) masked[i] = new(frame.Vertices[batch.FirstVertex + i], uvs[i]);
        withMasks.Apply(projection, textures[batch.Page], textures[inner], textures[outer]);
        DrawQuads(masked, 0, batch.VertexCount, withMasks);
    }

    private void DrawQuads<T>(T[] vertices, int first, int count, QuadShader shader) where T : struct
    {
        for (var done = 0; done < count; done += VerticesInACall)
        {
            var part = Math.Min(count - done, VerticesInACall);
            device.DrawUserIndexedPrimitives(
                PrimitiveType.TriangleList, vertices, first + done, part, QuadIndices, 0, part / 2, shader.Declaration);
            drawCalls++;
        }
    }

    private readonly record struct MaskedVertex(Vertex Vertex, Vector4 MaskUvs);
}
