/*
 * Gives an image its head picture from the quickest source that has it: sprites in memory, then
 * PNG files on the device, then the network. One key, a hash made from the address, names a
 * picture in the sprite dictionary, the download queue and the file on disk. CacheImage answers at
 * once from the first two; otherwise it shows the default head, joins the image to a queued
 * download and lets PrepareDownload start it. LoadNetWorkTexture sees one download through, frees
 * its place for the next and hands the checked bytes to DownloadEnd, which fills the images, the
 * memory and the disk.
 */
using System.Collections;
using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client;

/// <summary>Puts head pictures on images: from memory, from the device, or from their address with the default one meanwhile.</summary>
public sealed class ImageDownloader : Component
{
    public const int MaxNumberLoading = 5;
    public const string DefaultAvatar = "PlayerDefaultAvatar";

    // Other players name the addresses, so what comes from them is held to the size of a head.
    private const int MostBytes = 2 << 20, MostPixelsASide = 1024;

    private readonly Dictionary<string, Sprite> _cacheSpritesDict = [];
    /// <summary>
    /// Order matters: the first MaxNumberLoading entries are the ones that may run. An entry stays
    /// here until its call is done.
    /// </summary>
    private readonly OrderedDictionary<string, CacheImageData> _cacheDownloadDict = [];

    private enum CacheImageState
    {
        /// <summary>
        /// Must stay first: a new CacheImageData gets the zero value of the enum and so begins as
        /// waiting.
        /// </summary>
        Waiting,
        Downloading,
    }

    public static ImageDownloader Instance => PersistentRootScript.Instance.SceneObject.GetOrAdd<ImageDownloader>();

    public static string avatarFileRootPath => Path.Combine(Host.Current.DataFolder, "AvatarCache");

    [Uncalled]
    public bool IsLoading => _cacheDownloadDict.Count > 0;

    public static void LoadDefaultAvatar(Image image) =>
        image.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.HeadBgIcon, DefaultAvatar);

    /// <summary>The picture may come frames later. An image that is asked for another one meanwhile shows that.</summary>
    public void CacheImage(Image? image, string? url)
    {
        if (!image.IsAlive) return;
        // Comes before every other exit, so that an older download cannot later overwrite what
        // this call shows, be it another picture or the default.
        foreach (var each in _cacheDownloadDict.Values) each.ImageList.Remove(image);
        if (!Http.TryParseAddress(url, out var address))
        {
            LoadDefaultAvatar(image);
            return;
        }

        var fileName = FileNameOf(address);
        if ((LoadSpriteFromCache(fileName) ?? LoadLocalTexture(fileName)) is { } known)
        {
            image.Sprite = known;
            return;
        }

        LoadDefaultAvatar(image);
        // A picture already queued keeps its entry, so several images share one download.
        _cacheDownloadDict.TryAdd(fileName, new(address.AbsoluteUri, fileName));
        _cacheDownloadDict[fileName].ImageList.Add(image);
        PrepareDownload();
    }

    /// <summary>For scenes, which have no server to ask.</summary>
    public void Remember(string url, Sprite sprite) => _cacheSpritesDict[FileNameOf(new(url))] = sprite;

    /// <summary>The game's own server takes another port at each start, and its pictures are the same on all of them.</summary>
    private static string FileNameOf(Uri address) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address.IsLoopback ? address.PathAndQuery : address.AbsoluteUri)));

    private static string GetAvatarFilePath(string fileName) => Path.Combine(avatarFileRootPath, $"{fileName}.png");

    private static void Keep(string fileName, byte[] png)
    {
        try
        {
            SafeFile.Write(GetAvatarFilePath(fileName), png);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"A head picture cannot be kept: {error.Message}");
        }
    }

    /// <summary>Decodes all of it, since damage behind the header would otherwise show only as an empty frame.</summary>
    /// <exception cref="InvalidDataException">The bytes are no head picture.</exception>
    private static byte[] AsPng(byte[] bytes)
    {
        // This sprite serves only the check and the conversion; DownloadEnd makes the lasting one
        // from the PNG. A side of 1024 pixels passes, 1025 does not.
        using var picture = Sprite.FromEncoded("head", bytes);
        return Math.Max(picture.PixelWidth, picture.PixelHeight) <= MostPixelsASide
            ? picture.EncodePng()
            : throw new InvalidDataException("the picture is too large");
    }

    private static void StopIfTooLong(HttpCall call)
    {
        // The expected size can end a call early; the received size catches a body that outgrows
        // it. The limit is 2,097,152 bytes.
        if (Math.Max(call.Expected, call.Received) > MostBytes) call.Abort();
    }

    /// <summary>
    /// A disposed sprite counts as absent, so the caller goes on to the disk and the entry is
    /// replaced.
    /// </summary>
    private Sprite? LoadSpriteFromCache(string fileName) =>
        _cacheSpritesDict.GetValueOrDefault(fileName) is { IsDisposed: false } sprite ? sprite : null;

    private Sprite? LoadLocalTexture(string fileName)
    {
        var path = GetAvatarFilePath(fileName);
        try
        {
            return File.Exists(path) ? _cacheSpritesDict[fileName] = Sprite.FromEncoded(fileName, File.ReadAllBytes(path)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warn($"{path} is fetched again: {error.Message}");
            return null;
        }
    }

    private void PrepareDownload()
    {
        // Take must precede Where, or five more would start beside those running. With seven
        // queued, the first five run; when one leaves, the sixth moves up and is the only one
        // waiting among the five.
        foreach (var download in _cacheDownloadDict.Values.Take(MaxNumberLoading).Where(each => each.StateType == CacheImageState.Waiting))
        {
            download.StateType = CacheImageState.Downloading;
            StartRoutine(LoadNetWorkTexture(download));
        }
    }

    private IEnumerator LoadNetWorkTexture(CacheImageData download)
    {
        var call = Http.Get(this, download.Url);
        do
        {
            // Waiting comes before the first look at the call, so the queue is never changed while
            // PrepareDownload is still enumerating it.
            yield return Wait.NextFrame;
            StopIfTooLong(call);
        }
        while (!call.IsDone);

        // Done before the outcome is judged, so a failure also frees its place and the picture can
        // be asked for again.
        _cacheDownloadDict.Remove(download.FileName);
        PrepareDownload();
        try
        {
            // A failed call takes the same path as unreadable bytes: it is logged and the images
            // keep the default head.
            DownloadEnd(download, call.Succeeded ? AsPng(call.Body) : throw new InvalidDataException($"{call.Status} {call.Error}"));
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"Failed to load image: {download.Url}, {error.Message}");
        }
    }

    private void DownloadEnd(CacheImageData download, byte[] png)
    {
        var sprite = Sprite.FromEncoded(download.FileName, png);
        _cacheSpritesDict[download.FileName] = sprite;
        foreach (var image in download.ImageList.Where(image => image.IsAlive)) image.Sprite = sprite;
        // Last, because the picture is already on show: a failed write is only logged, and the
        // sprite stays in memory.
        Keep(download.FileName, png);
    }

    private sealed record CacheImageData(string Url, string FileName)
    {
        public List<Image> ImageList { get; } = [];
        public CacheImageState StateType { get; set; }
    }
}
