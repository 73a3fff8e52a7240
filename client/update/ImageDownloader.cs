namespace Tessaroon.Client;

/// <summary>Fetches head pictures and keeps them on the device.</summary>
public sealed class ImageDownloader : Singleton<ImageDownloader>
{
    public void CacheImage(Image image, string? url) { }
}
