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

    private readonly uint[][] levels = new uint[LevelCount][];

    internal PaddedPixels(int width, int height, ReadOnlySpan<byte> rgba, bool borrows = false)
    {
        IsBorrowed = borrows;
        if (width is <= 0 or > PictureCodec.LongestSide || height is <= 0 or > PictureCodec.LongestSide || rgba.Length < width * height * 4)
            throw new ArgumentException($"{rgba.Length} bytes make no picture of {width} x {height} pixels", nameof(rgba));
        (InnerWidth, InnerHeight, Width, Height) = (width, height, Padded(width), Padded(height));
        levels[0] = Pad(MemoryMarshal.Cast<byte, uint>(rgba));
        for (var level = 1; level < LevelCount; level++) levels[level] = Halve(levels[level - 1], Width >> level, Height >> level);
    }

    public int Width { get; }
    public int Height { get; }
    internal int InnerWidth { get; }
    internal int InnerHeight { get; }

    /// <summary>Whether the levels come from a pool, to which <see cref="GiveBack"/> returns them.</summary>
    internal bool IsBorrowed { get; }

    /// <summary>Premultiplied RGBA, top row first; each level is half as wide and high as the last. The array may be longer.</summary>
    public uint[] Level(int level) => levels[level];

    internal byte[] Unpadded()
    {
        var rgba = new byte[InnerWidth * InnerHeight * 4];
        for (var y = 0; y < InnerHeight; y++)
            MemoryMarshal.AsBytes(levels[0].AsSpan((y + Padding) * Width + Padding, InnerWidth)).CopyTo(rgba.AsSpan(y * InnerWidth * 4));
        return rgba;
    }

    internal void GiveBack() => Array.ForEach(levels, static level => ArrayPool<uint>.Shared.Return(level));

    private uint[] Allocate(int length) => IsBorrowed ? ArrayPool<uint>.Shared.Rent(length) : GC.AllocateUninitializedArray<uint>(length);

    private static int Padded(int length) => (length + 2 * Padding + Grid - 1) / Grid * Grid;

    private uint[] Halve(uint[] source, int width, int height)
    {
        // Every other byte, so that two channels are summed at a time with room for their carries.
        const uint Pair = 0x00FF_00FF, Rounding = 0x0002_0002;
        var half = Allocate(width * height);
        for (var y = 0; y < height; y++)
        {
            var upper = source.AsSpan(y * 4 * width, 2 * width);
            var lower = source.AsSpan(y * 4 * width + 2 * width, 2 * width);
            for (var x = 0; x < width; x++)
            {
                var (a, b, c, d) = (upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
                var even = (a & Pair) + (b & Pair) + (c & Pair) + (d & Pair) + Rounding;
                var odd = (a >> 8 & Pair) + (b >> 8 & Pair) + (c >> 8 & Pair) + (d >> 8 & Pair) + Rounding;
                half[y * width + x] = even >> 2 & Pair | (odd >> 2 & Pair) << 8;
            }
        }
        return half;
    }

    private uint[] Pad(ReadOnlySpan<uint> source)
    {
        var padded = Allocate(Width * Height);
        for (var y = 0; y < Height; y++)
        {
            var from = source.Slice(Math.Clamp(y - Padding, 0, InnerHeight - 1) * InnerWidth, InnerWidth);
            var row = padded.AsSpan(y * Width, Width);
            row[..Padding].Fill(from[0]);
            from.CopyTo(row[Padding..]);
            row[(Padding + InnerWidth)..].Fill(from[^1]);
        }
        return padded;
    }
}
