namespace Tessaroon.Engine;

/// <summary>Keeps decoded pictures beyond their host, for a process that starts many games in a row. A game itself keeps none.</summary>
public static class DecodedPictures
{
    private static readonly Dictionary<string, (byte[] File, PaddedPixels Pixels)> Kept = [];
    private static long bytes;

    /// <summary>Pictures are kept in the order of their first use, until their full-size pixels fill this.</summary>
    public static long MostBytes { get; set; }

    internal static PaddedPixels Get(string name, byte[] file)
    {
        lock (Kept)
        {
            if (Kept.TryGetValue(name, out var kept) && kept.File.AsSpan().SequenceEqual(file)) return kept.Pixels;
        }

        var pixels = PictureCodec.DecodePadded(name, file);
        var size = (long)pixels.Width * pixels.Height * sizeof(uint);
        lock (Kept)
        {
            if (bytes + size > MostBytes || !Kept.TryAdd(name, (file, pixels))) return pixels;
            bytes += size;
            pixels.IsKept = true;
            return pixels;
        }
    }
}
