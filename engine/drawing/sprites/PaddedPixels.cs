using System.Buffers;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>A picture for the atlas: its border repeated outwards so that no neighbour bleeds in, and its smaller versions.</summary>
public sealed class PaddedPixels
{
    /// <summary>Full, half, quarter and eighth size.</summary>
    public const int LevelCount = 4;

    /// <summary>Places and sizes are multiples of this, so that every smaller version starts on a whole pixel.</summary>
    internal const int Grid = 1 << (LevelCount - 1);

    internal const int Padding = Grid / 2;

    private readonly bool isBrief;
    private uint[]? levels;

    /// <param name="isBrief">
    /// For texts, which come by the hundred and only pass through on their way to the atlas: new memory for each takes as long as drawing them.
    /// </param>
    internal PaddedPixels(int width, int height, ReadOnlySpan<byte> rgba, bool isBrief = false) : this(width, height, isBrief)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(rgba);
        if (pixels.Length < width * height)
            throw new ArgumentException($"{rgba.Length} bytes make no picture of {width} x {height} pixels", nameof(rgba));
        for (var y = 0; y < height; y++) pixels.Slice(y * width, width).CopyTo(Row(y));
        Complete();
    }

    /// <param name="draw">Gets the address of the upper left pixel and the bytes from one row to the next.</param>
    internal unsafe PaddedPixels(int width, int height, Action<nint, int> draw) : this(width, height)
    {
        fixed (uint* start = Row(0)) draw((nint)start, Width * sizeof(uint));
        Complete();
    }

    private PaddedPixels(int width, int height, bool isBrief = false)
    {
        if (width is <= 0 or > PictureCodec.LongestSide || height is <= 0 or > PictureCodec.LongestSide)
            throw new ArgumentException($"A picture cannot have {width} x {height} pixels");
        InnerWidth = width;
        InnerHeight = height;
        Width = Padded(width);
        Height = Padded(height);
        this.isBrief = isBrief;
        var length = StartOf(LevelCount);
        levels = isBrief ? ArrayPool<uint>.Shared.Rent(length) : GC.AllocateUninitializedArray<uint>(length);
    }

    public int Width { get; }
    public int Height { get; }
    internal int InnerWidth { get; }
    internal int InnerHeight { get; }

    /// <summary>They belong to <see cref="DecodedPictures"/>, and no sprite frees them.</summary>
    internal bool IsKept { get; set; }

    /// <summary>For a halved picture, the <see cref="Display.PixelsPerUnit"/> above which the whole one is needed.</summary>
    internal float? SharpUpTo { get; private init; }

    /// <summary>Premultiplied RGBA, top row first; each level is half as wide and high as the last.</summary>
    public ArraySegment<uint> Level(int level)
    {
        ObjectDisposedException.ThrowIf(levels is null, this);
        return new(levels, StartOf(level), (Width >> level) * (Height >> level));
    }

    internal void Free()
    {
        if (IsKept || levels is null) return;
        if (isBrief) ArrayPool<uint>.Shared.Return(levels);
        levels = null;
    }

    internal byte[] Unpadded()
    {
        var rgba = new byte[InnerWidth * InnerHeight * sizeof(uint)];
        var pixels = MemoryMarshal.Cast<byte, uint>(rgba.AsSpan());
        for (var y = 0; y < InnerHeight; y++) Row(y).CopyTo(pixels[(y * InnerWidth)..]);
        return rgba;
    }

    /// <summary>Gives up these pixels for the same picture at half their width and height.</summary>
    internal PaddedPixels Halved(float sharpUpTo)
    {
        var half = new PaddedPixels(InnerWidth / 2, InnerHeight / 2) { SharpUpTo = sharpUpTo };
        for (var y = 0; y < half.InnerHeight; y++) Row(y, level: 1).CopyTo(half.Row(y));
        half.Complete();
        Free();
        return half;
    }

    /// <summary>Of the picture itself, without its padding.</summary>
    private Span<uint> Row(int y, int level = 0)
    {
        var padding = Padding >> level;
        return Level(level).AsSpan((y + padding) * (Width >> level) + padding, InnerWidth >> level);
    }

    private void Complete()
    {
        for (var y = 0; y < Height; y++)
        {
            var row = Level(0).AsSpan(y * Width, Width);
            var inner = Row(Math.Clamp(y - Padding, 0, InnerHeight - 1));
            if (y < Padding || y >= Padding + InnerHeight) inner.CopyTo(row[Padding..]);
            row[..Padding].Fill(inner[0]);
            row[(Padding + InnerWidth)..].Fill(inner[^1]);
        }

        for (var level = 1; level < LevelCount; level++) Halve(Level(level - 1), Level(level), Width >> level, Height >> level);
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
}
