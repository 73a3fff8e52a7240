using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>The texture pages that pictures and texts share, so that a whole window takes a few draw calls.</summary>
public static partial class Atlas
{
    /// <summary>The first page holds a whole city or a crowded window, which so take a few draw calls. It takes 85 MB.</summary>
    public const int PageSide = 4096;

    /// <summary>Further pages take 11 MB, because what spills over the first one is seldom much.</summary>
    private const int SpillWidth = 2048, SpillHeight = 1024;

    /// <summary>Still larger pictures share pages that take 52 MB, or more for one that does not fit those either.</summary>
    private const int LargeWidth = 3200, LargeHeight = 3072;

    private const int LargestSpillArea = 1 << 20, HighestSpill = SpillHeight - TexturePage.WhiteHeight;

    private const float LongestAwaited = 0.2f;

    /// <summary>On a slow machine that time is over before the next frame.</summary>
    private const int LeastFramesAwaited = 4;

    /// <summary>About a millisecond's worth.</summary>
    private const int PixelsDecodedInAFrame = 1 << 16;

    private static readonly List<TexturePage> PageList = [];
    private static readonly ConcurrentQueue<AtlasPlace> Freed = [];
    private static readonly ConcurrentQueue<(WeakReference<Sprite> Picture, int Frame)> Undrawn = [];
    private static readonly List<(AtlasPlace Place, float SharpUpTo)> Halved = [];
    private static readonly TimeSpan PlacingInAFrame = TimeSpan.FromMilliseconds(10);
    private static int decodingLeft, placingFrame, absentInFrame = -2, blankInFrame, awaitedFrame;
    private static float awaitedUntil;

    /// <summary>Set by the window before the first frame.</summary>
    public static ITextureStore? Store { get; set; }

    public static ReadOnlySpan<TexturePage> Pages => CollectionsMarshal.AsSpan(PageList);

    /// <summary>Whether the latest frame showed all its pictures, and none was still being decoded.</summary>
    public static bool HasShownAll => Time.FrameCount - absentInFrame > 1;

    /// <summary>Whether the player did not get to see the latest frame: see <see cref="HoldsBack"/>.</summary>
    public static bool HasHeldBack { get; private set; }

    /// <summary>Owns the decoding of pictures, which may begin before a host does and may outlast it.</summary>
    internal static IOwner Owner { get; } = new Everlasting();

    internal static AtlasPlace White => FirstPage.White!;

    /// <summary>The time that this frame has spent on it, whether or not it is painted.</summary>
    private static TimeSpan Placing
    {
        get => placingFrame == Time.FrameCount ? field : default;
        set
        {
            field = value;
            placingFrame = Time.FrameCount;
        }
    }

    private static TexturePage FirstPage => PageList.Count > 0 ? PageList[0] : AddPage(TexturePage.Shared(PageSide, PageSide));

    /// <param name="canMove">False for texts. They take the first page, since a further one lasts as long as what cannot leave it.</param>
    internal static AtlasPlace Add(PaddedPixels pixels, bool canMove = true)
    {
        var start = Stopwatch.GetTimestamp();
        var place = (canMove ? null : FirstPage.Squeeze(pixels)) ?? Place(pixels);
        Placing += Stopwatch.GetElapsedTime(start);
        if (canMove) newPixels += pixels.Width * pixels.Height;
        KeepSharp(place, pixels);
        return place;
    }

    /// <summary>For a view that is about to appear: until it is whole, though only for a moment, the player sees the frame before it.</summary>
    public static void AwaitAll()
    {
        awaitedUntil = Time.Unscaled + LongestAwaited;
        awaitedFrame = Time.FrameCount + LeastFramesAwaited;
    }

    /// <summary>Asked once after each frame.</summary>
    /// <returns>Whether it should not be shown, because a view that was announced with <see cref="AwaitAll"/> is not whole.</returns>
    public static bool HoldsBack()
    {
        if (Math.Max(absentInFrame, blankInFrame) != Time.FrameCount) awaitedUntil = awaitedFrame = 0;
        HasHeldBack = Time.Unscaled < awaitedUntil || Time.FrameCount < awaitedFrame;
        return HasHeldBack;
    }

    /// <summary>The place stays as it is until the next frame, because the vertices of this one may still point at it.</summary>
    internal static void Free(AtlasPlace place) => Freed.Enqueue(place);

    /// <summary>A picture that should be drawn is not there yet.</summary>
    internal static void NoteAbsent() => absentInFrame = Time.FrameCount;

    /// <summary>The same for the letters of a text.</summary>
    internal static void NoteBlank() => blankInFrame = Time.FrameCount;

    /// <summary>A frame can afford to decode a few small pictures itself, which spares a changed icon a blink.</summary>
    internal static bool MayDecodeNow(int pixelCount)
    {
        if (pixelCount > decodingLeft) return false;
        decodingLeft -= pixelCount;
        return true;
    }

    /// <summary>Whether the frame has time for further pictures. A software driver copies them, and takes long for a new page.</summary>
    internal static bool MayPlaceMore()
    {
        if (Placing < PlacingInAFrame) return true;

        // The picture is still on its way, so that whoever waits for a finished one goes on waiting.
        MainThread.Post(Owner, static () => { });
        return false;
    }

    internal static List<Sprite> Shown() => [.. PageList.SelectMany(page => page.Shown())];

    internal static void BeginFrame()
    {
        decodingLeft = PixelsDecodedInAFrame;

        while (Freed.TryDequeue(out var place))
        {
            if (!place.IsFreed) place.Page.Remove(place);
        }

        // When the window has grown, halved pictures are decoded anew. Until then, those in use stay, or a whole city would blink.
        Halved.RemoveAll(static each => each.Place.IsFreed);
        foreach (var (outgrown, sharpUpTo) in Halved)
        {
            if (Display.PixelsPerUnit <= sharpUpTo) continue;
            if (outgrown.Picture?.TryGetTarget(out var picture) == true && !picture.IsForgotten) picture.Move();
            else Free(outgrown);
        }

        Tidy();
        for (var i = PageList.Count - 1; i > 0; i--)
        {
            if (PageList[i].Count > 0) continue;
            PageList[i].Release();
            PageList.RemoveAt(i);
        }

        while (Undrawn.TryPeek(out var oldest) && Sprite.IsLongAgo(oldest.Frame))
        {
            Undrawn.TryDequeue(out _);
            if (oldest.Picture.TryGetTarget(out var sprite) && sprite.KeepsPixels()) Watch(oldest.Picture);
        }
    }

    /// <summary>Watches a picture that has been decoded ahead. Its pixels go again if it is not drawn, as in a tab that nobody opens.</summary>
    internal static void Watch(WeakReference<Sprite> picture) => Undrawn.Enqueue((picture, Time.FrameCount));

    internal static void Reset()
    {
        foreach (var page in PageList) page.Release();
        PageList.Clear();
        Freed.Clear();
        Undrawn.Clear();
        Halved.Clear();
        newPixels = 0;
        absentInFrame = -2;
        awaitedUntil = blankInFrame = awaitedFrame = 0;
        HasHeldBack = false;
    }

    private static void KeepSharp(AtlasPlace place, PaddedPixels pixels)
    {
        if (pixels.SharpUpTo is { } limit) Halved.Add((place, limit));
    }

    private static AtlasPlace Place(PaddedPixels pixels)
    {
        _ = FirstPage;
        var isLarge = pixels.Width * pixels.Height > LargestSpillArea || pixels.Width > PageSide || pixels.Height > HighestSpill;
        if (AddToPages(pixels, isLarge) is { } place) return place;
        if (MakeRoom() && AddToPages(pixels, isLarge) is { } freed) return freed;

        var fitsSpill = !isLarge && pixels.Width <= SpillWidth;
        var page = fitsSpill
            ? TexturePage.Shared(SpillWidth, SpillHeight)
            : new(Math.Max(pixels.Width, LargeWidth), Math.Max(pixels.Height, LargeHeight));
        return AddPage(page).TryAdd(pixels)!;
    }

    /// <summary>
    /// Takes the places of pictures that nobody has seen for a while, such as those of closed windows. They are decoded again when drawn.
    /// </summary>
    private static bool MakeRoom()
    {
        var hasRoom = false;
        foreach (var page in PageList) hasRoom |= page.Forget();
        return hasRoom;
    }

    private static AtlasPlace? AddToPages(PaddedPixels pixels, bool areLarge)
    {
        foreach (var page in PageList)
            if ((page.White is null) == areLarge && page.TryAdd(pixels) is { } place) return place;
        return null;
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
