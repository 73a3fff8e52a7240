namespace Tessaroon.Engine;

/// <content>
/// What closed windows leave behind. While hardly any new pictures come, further pages give up what is no longer seen, and what is still
/// seen on the emptiest of them moves to the others, a little at a time. A page with nothing left goes.
/// </content>
public static partial class Atlas
{
    private const int FramesBetween = 5, FramesUntilNextTry = 120, PixelsMovedAtOnce = 200_000, FewPixels = 200_000;

    /// <summary>Of the pictures that have come lately. The older they are, the less they count.</summary>
    private static float newPixels;

    /// <summary>Finds a place on the first page, or on a fuller one than the picture leaves: two pages would pass it to and fro.</summary>
    internal static AtlasPlace? Move(PaddedPixels pixels, TexturePage from)
    {
        var shown = from.ShownPixels;
        foreach (var page in PageList)
        {
            if (page == from || page.White is null || (page != FirstPage && page.ShownPixels < shown)) continue;
            if ((page.TryAdd(pixels) ?? page.TakeOver(pixels)) is not { } place) continue;
            KeepSharp(place, pixels);
            return place;
        }

        // The first page keeps what closed windows may soon show again, but not at the price of a further page.
        if (from.NextTryInFrame > Time.FrameCount) return null;
        var hasMoreRoom = FirstPage.Forget() | TextWork.Pictures.DropIdle(FirstPage);
        from.NextTryInFrame = Time.FrameCount + (hasMoreRoom ? FramesBetween : FramesUntilNextTry);
        return null;
    }

    private static void Tidy()
    {
        if (Time.FrameCount % FramesBetween != 0) return;
        newPixels *= 0.84f;
        if (newPixels > FewPixels) return;
        var room = 0;
        TexturePage? emptiest = null;
        foreach (var page in PageList)
        {
            if (page != PageList[0]) page.Forget();
            if (page.White is null) continue;
            room += page.Width * page.Height - page.ShownPixels;
            if (page == PageList[0] || Time.FrameCount < page.NextTryInFrame) continue;
            if (emptiest is null || page.ShownPixels < emptiest.ShownPixels) emptiest = page;
        }

        // Shelves waste some of the room.
        if (emptiest is null) return;
        room -= emptiest.Width * emptiest.Height - emptiest.ShownPixels;
        if (emptiest.ShownPixels >= room / 2 || emptiest.MoveSome(PixelsMovedAtOnce)) return;

        // Only texts are left on it. If they are on the screen, the next page has its turn.
        if (!TextWork.Pictures.DropIdle(emptiest)) emptiest.NextTryInFrame = Time.FrameCount + FramesUntilNextTry;
    }
}
