using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>Between picture files and premultiplied RGBA bytes, top row first.</summary>
public static class PictureCodec
{
    /// <summary>With its padding, a picture of this size still fits the textures of every graphics card that runs the game.</summary>
    public const int LongestSide = 8192 - 2 * PaddedPixels.Padding;

    public static (int Width, int Height) Measure(string name, byte[] file)
    {
        using var codec = Open(name, file);
        return (codec.Info.Width, codec.Info.Height);
    }

    public static byte[] Decode(string name, byte[] file)
    {
        using var codec = Open(name, file);
        var result = codec.GetPixels(Format(codec.Info.Width, codec.Info.Height), out var rgba);
        return result == SKCodecResult.Success ? rgba : throw Broken(name, result);
    }

    public static byte[] EncodePng(int width, int height, ReadOnlySpan<byte> rgba)
    {
        using var image = SKImage.FromPixelCopy(Format(width, height), rgba);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    /// <summary>Decodes it right to where its padding will surround it.</summary>
    internal static PaddedPixels DecodePadded(string name, byte[] file)
    {
        using var codec = Open(name, file);
        var format = Format(codec.Info.Width, codec.Info.Height);
        var result = SKCodecResult.Success;
        var pixels = new PaddedPixels(
            format.Width, format.Height, (start, rowBytes) => result = codec.GetPixels(format, start, rowBytes, SKCodecOptions.Default));
        return result == SKCodecResult.Success ? pixels : throw Broken(name, result);
    }

    internal static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    private static InvalidDataException Broken(string name, SKCodecResult result) => new($"The picture {name} is broken: {result}");

    private static SKCodec Open(string name, byte[] file)
    {
        // The library reads the file where it lies.
        var pin = GCHandle.Alloc(file, GCHandleType.Pinned);
        using var data = SKData.Create(pin.AddrOfPinnedObject(), file.Length, (_, _) => pin.Free());
        var codec = SKCodec.Create(data) ?? throw new InvalidDataException($"The picture {name} is neither PNG nor JPEG");
        if (Math.Max(codec.Info.Width, codec.Info.Height) <= LongestSide) return codec;
        codec.Dispose();
        throw new InvalidDataException($"The picture {name} is larger than {LongestSide} pixels");
    }
}
