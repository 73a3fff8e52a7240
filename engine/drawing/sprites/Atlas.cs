using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>The texture pages that pictures and texts share, so that a whole window takes a few draw calls.</summary>
public static class Atlas
{
    public const int PageSide = 4096;

    /// <summary>A larger picture gets a texture of its own, which goes when the picture does.</summary>
    private const int LargestSharedArea = 1 << 20, HighestShared = 1024;

    /// <summary>About a millisecond's worth.</summary>
    private const int PixelsDecodedInAFrame = 1 << 16;

    private static readonly List<TexturePage> PageList = [];
    private static readonly ConcurrentQueue<AtlasPlace> Freed = [];
    private static readonly List<(AtlasPlace Place, float SharpUpTo)> Halved = [];
    private static int decodingLeft;

    /// <summary>Set by the window before the first frame.</summary>
    public static ITextureStore? Store { get; set; }

    public static ReadOnlySpan<TexturePage> Pages => CollectionsMarshal.AsSpan(PageList);

    /// <summary>Owns the decoding of pictures, which may begin before a host does and may outlast it.</summary>
    internal static IOwner Owner { get; } = new Everlasting();

    internal static AtlasPlace White => FirstPage.White!;

    private static TexturePage FirstPage => PageList.Count > 0 ? PageList[0] : AddPage(TexturePage.Shared(PageSide, PageSide));

    internal static AtlasPlace Add(PaddedPixels pixels)
    {
        var place = Place(pixels);
        if (pixels.SharpUpTo is { } limit) Halved.Add((place, limit));
        return place;
    }

    /// <summary>The place stays as it is until the next frame, because the vertices of this one may still point at it.</summary>
    internal static void Free(AtlasPlace place) => Freed.Enqueue(place);

    /// <summary>A frame can afford to decode a few small pictures itself, which spares a changed icon a blink.</summary>
    internal static bool MayDecodeNow(int pixelCount)
    {
        if (pixelCount > decodingLeft) return false;
        decodingLeft -= pixelCount;
        return true;
    }

    internal static void BeginFrame()
    {
        decodingLeft = PixelsDecodedInAFrame;

        // When the window has grown, halved pictures lose their place, and their sprites decode them anew.
        Halved.RemoveAll(static each => each.Place.IsFreed);
        foreach (var (outgrown, sharpUpTo) in Halved)
            if (Display.PixelsPerUnit > sharpUpTo) Free(outgrown);
        while (Freed.TryDequeue(out var place))
        {
            if (place.IsFreed) continue;
            place.Page.Remove(place);
            if (place.Page.Count > 0 || place.Page == FirstPage) continue;
            PageList.Remove(place.Page);
            place.Page.Release();
        }
    }

    internal static void Reset()
    {
        foreach (var page in PageList) page.Release();
        PageList.Clear();
        Freed.Clear();
        Halved.Clear();
    }

    private static AtlasPlace Place(PaddedPixels pixels)
    {
        _ = FirstPage;
        if (pixels.Width * pixels.Height > LargestSharedArea || pixels.Width > PageSide || pixels.Height > HighestShared)
            return AddPage(new(pixels.Width, pixels.Height)).TryAdd(pixels)!;
        foreach (var page in PageList)
            if (page.White is not null && page.TryAdd(pixels) is { } place) return place;

        // A whole page takes 85 MB, and what spills over the first one is seldom that much.
        return AddPage(TexturePage.Shared(PageSide, PageSide / 2)).TryAdd(pixels)!;
    }

    private static TexturePage AddPage(TexturePage page)
    {
        PageList.Add(page);
        return page;
    }

    private sealed class Everlasting : IOwner
    {
        public bool IsDestroyed => false;
    }
}
