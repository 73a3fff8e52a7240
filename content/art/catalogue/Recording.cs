using System.Security.Cryptography;

namespace Tessaroon.Art;

/// <summary>The strokes of a drawing, noted but not yet painted. Noting is cheap and tells whether the picture has changed.</summary>
public sealed class Recording : IDisposable
{
    // With fewer pixels to a unit, seams show between shapes that touch; such pictures are painted larger and shrunk.
    private const float SeamlessDensity = 2;

    private readonly SKPicture strokes;
    private readonly SKSizeI pixels;
    private readonly int larger;

    public Recording(Drawing drawing)
    {
        pixels = drawing.Pixels;
        larger = drawing.Density < SeamlessDensity ? 2 : 1;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(pixels.Width * larger, pixels.Height * larger));
        drawing.Draw(canvas, scale: drawing.Density * larger);
        strokes = recorder.EndRecording();
    }

    /// <summary>The same for two recordings only when they give the same pixels.</summary>
    public string Identity()
    {
        using var data = strokes.Serialize();
        return $"{Convert.ToHexString(SHA256.HashData(data.AsSpan()))} {larger} {typeof(SKPicture).Module.ModuleVersionId}";
    }

    public SKImage ToImage()
    {
        using var surface = Sheet(larger);
        surface.Canvas.DrawPicture(strokes);
        if (larger == 1) return surface.Snapshot();

        using var large = surface.Snapshot();
        using var small = Sheet(1);
        small.Canvas.DrawImage(large, SKRect.Create(pixels.Width, pixels.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        return small.Snapshot();
    }

    public byte[] ToPng()
    {
        using var image = ToImage();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    public void Dispose() => strokes.Dispose();

    private SKSurface Sheet(int times) => SKSurface.Create(new SKImageInfo(pixels.Width * times, pixels.Height * times));
}
