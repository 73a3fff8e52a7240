namespace Tessaroon.Engine;

/// <content>
/// What closed windows leave behind. Once no new picture has come for a while, further pages give up what is no longer seen, and what is
/// still seen on the emptiest of them moves to the others, a little at a time. A page with nothing left goes.
/// </content>
public static partial class Atlas
{
    private const int CalmFrames = 150, FramesBetween = 15, PixelsMovedAtOnce = 200_000;

    private static int newPictureInFrame;

    /// <summary>Finds a place on any page but the one that the picture is to leave.</summary>
    internal static AtlasPlace? Move(PaddedPixels pixels, TexturePage from)
    {
        foreach (var page in PageList)
        {
            if (page == from || page.White is null || (page.TryAdd(pixels) ?? page.TakeOver(pixels)) is not { } place) continue;
            KeepSharp(place, pixels);
            return place;
        }

        from.FullOthersInFrame = Time.FrameCount;
        return null;
    }

    private static void Tidy()
    {
        if (Time.FrameCount - newPictureInFrame < CalmFrames || Time.FrameCount % FramesBetween != 0) return;
        var room = 0;
        TexturePage? emptiest = null;
        foreach (var page in PageList)
        {
            if (page != PageList[0]) page.Forget();
            if (page.White is null) continue;
            room += page.Width * page.Height - page.ShownPixels;
            if (page != PageList[0] && page.FullOthersInFrame < newPictureInFrame && page.ShownPixels < (emptiest?.ShownPixels ?? int.MaxValue))
                emptiest = page;
        }

        // Shelves waste some of the room.
        if (emptiest is null) return;
        room -= emptiest.Width * emptiest.Height - emptiest.ShownPixels;
        if (emptiest.ShownPixels < room / 2) emptiest.MoveSome(PixelsMovedAtOnce);
    }
}
