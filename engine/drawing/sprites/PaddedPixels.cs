using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>A picture for the atlas: its border repeated outwards so that no neighbour bleeds in, and its smaller versions.</summary>
/// <remarks>It lies outside the managed heap: texts come by the hundred, a city's pictures are large, and all go at once.</remarks>
public sealed unsafe class PaddedPixels
{
    /// <summary>Full, half, quarter and eighth size.</summary>
    public const int LevelCount = 4;

    /// <summary>Places and sizes are multiples of this, so that every smaller version starts on a whole pixel.</summary>
    internal const int Grid = 1 << (LevelCount - 1);

    internal const int Padding = Grid / 2;

    private uint* native;

    internal PaddedPixels(int width, int height, ReadOnlySpan<byte> rgba)
    {
        if (width is <= 0 or > PictureCodec.LongestSide || height is <= 0 or > PictureCodec.LongestSide || rgba.Length < width * height * 4)
            throw new ArgumentException($"{rgba.Length} bytes make no picture of {width} x {height} pixels", nameof(rgba));
        InnerWidth = width;
        InnerHeight = height;
        Width = Padded(width);
        Height = Padded(height);
        native = (uint*)NativeMemory.Alloc((nuint)StartOf(LevelCount), sizeof(uint));
        Pad(MemoryMarshal.Cast<byte, uint>(rgba), Level(0));
        for (var level = 1; level < LevelCount; level++) Halve(Level(level - 1), Level(level), Width >> level, Height >> level);
    }

    ~PaddedPixels() => NativeMemory.Free(native);

    public int Width { get; }
    public int Height { get; }
    internal int InnerWidth { get; }
    internal int InnerHeight { get; }

    /// <summary>They belong to <see cref="DecodedPictures"/>, and no sprite frees them.</summary>
    internal bool IsKept { get; set; }

    /// <summary>For a halved picture, the <see cref="Display.PixelsPerUnit"/> above which the whole one is needed.</summary>
    internal float? SharpUpTo { get; private init; }

    /// <summary>
    /// Premultiplied RGBA, top row first; each level is half as wide and high as the last. Valid while this object is held.
    /// </summary>
    public Span<uint> Level(int level)
    {
        ObjectDisposedException.ThrowIf(native is null, this);
        return new(native + StartOf(level), (Width >> level) * (Height >> level));
    }

    internal void Free()
    {
        if (IsKept) return;
        NativeHeap.Free(native, StartOf(LevelCount) * sizeof(uint));
        native = null;
        GC.SuppressFinalize(this);
    }

    internal byte[] Unpadded(int level = 0)
    {
        var width = InnerWidth >> level;
        var height = InnerHeight >> level;
        var padding = Padding >> level;
        var rgba = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            MemoryMarshal.AsBytes(Level(level).Slice((y + padding) * (Width >> level) + padding, width)).CopyTo(rgba.AsSpan(y * width * 4));
        GC.KeepAlive(this);
        return rgba;
    }

    /// <summary>Gives up these pixels for the same picture at half their width and height.</summary>
    internal PaddedPixels Halved(float sharpUpTo)
    {
        var half = new PaddedPixels(InnerWidth / 2, InnerHeight / 2, Unpadded(level: 1)) { SharpUpTo = sharpUpTo };
        Free();
        return half;
    }

    private int StartOf(int level) => level == 0 ? 0 : StartOf(level - 1) + (Width >> (level - 1)) * (Height >> (level - 1));

    private static int Padded(int length) => (length + 2 * Padding + Grid - 1) / Grid * Grid;

    private static void Halve(ReadOnlySpan<uint> source, Span<uint> half, int width, int height)
    {
        // Every other byte, so that two channels are summed at a time with room for their carries.
        const uint Pair = 0x00FF_00FF, Rounding = 0x0002_0002;
        for (var y = 0; y < height; y++)
        {
            var upper = source.Slice(y * 4 * width, 2 * width);
            var lower = source.Slice(y * 4 * width + 2 * width, 2 * width);
            for (var x = 0; x < width; x++)
            {
                var (a, b, c, d) = (upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
                var even = (a & Pair) + (b & Pair) + (c & Pair) + (d & Pair) + Rounding;
                var odd = (a >> 8 & Pair) + (b >> 8 & Pair) + (c >> 8 & Pair) + (d >> 8 & Pair) + Rounding;
                half[y * width + x] = even >> 2 & Pair | (odd >> 2 & Pair) << 8;
            }
        }
    }

    private void Pad(ReadOnlySpan<uint> source, Span<uint> padded)
    {
        for (var y = 0; y < Height; y++)
        {
            var from = source.Slice(Math.Clamp(y - Padding, 0, InnerHeight - 1) * InnerWidth, InnerWidth);
            var row = padded.Slice(y * Width, Width);
            row[..Padding].Fill(from[0]);
            from.CopyTo(row[Padding..]);
            row[(Padding + InnerWidth)..].Fill(from[^1]);
        }
    }
}
