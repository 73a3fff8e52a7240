namespace Tessaroon.Engine;

/// <summary>One texture: shelves of pictures and texts of about one height each, or a few large pictures.</summary>
public sealed class TexturePage
{
    /// <summary>Of the shelf that a shared page keeps for its white spot.</summary>
    internal const int WhiteHeight = 2 * PaddedPixels.Grid;

    private readonly List<Shelf> shelves = [];
    private readonly HashSet<AtlasPlace> places = [];
    private readonly FreeRanges rows;

    internal TexturePage(int width, int height) => (Width, Height, rows) = (width, height, new(height));

    public int Width { get; }
    public int Height { get; }

    /// <summary>How many pictures lie on the page.</summary>
    public int Count => places.Count - (White is null ? 0 : 1);

    /// <summary>Set when the other pages have no room for one of its pictures.</summary>
    internal int NextTryInFrame { get; set; }

    /// <summary>How much of it is taken by texts and by pictures that were drawn lately.</summary>
    internal int ShownPixels
    {
        get
        {
            var pixels = 0;
            foreach (var place in places)
                if (!IsForgotten(place)) pixels += place.Width * place.Height;
            return pixels;
        }
    }

    /// <summary>A white spot on each shared page lets plain colours join any of their batches.</summary>
    internal AtlasPlace? White { get; private set; }

    internal static TexturePage Shared(int width, int height)
    {
        var page = new TexturePage(width, height);
        var spot = page.TryAdd(new(1, 1, [255, 255, 255, 255]))!;
        page.White = new(page, spot.X, spot.Y, spot.Width, spot.Height, spot.UvOf(new(0.5f)), default);
        return page;
    }

    /// <summary>Has the freeing of places compiled, which else falls to the frame in which many texts go for the first time.</summary>
    internal static void WarmUp()
    {
        var page = new TexturePage(64, 64);
        var pixels = new PaddedPixels(1, 1, [0, 0, 0, 0]);
        Array.ForEach([page.TryReserve(pixels)!, page.TryReserve(pixels)!], page.Remove);
    }

    internal AtlasPlace? TryAdd(PaddedPixels pixels)
    {
        if (TryReserve(pixels) is not { } place) return null;
        Atlas.Store?.Write(this, place.X, place.Y, pixels);
        return place;
    }

    /// <summary>Adds it even if pictures that have not been drawn for a while must go.</summary>
    internal AtlasPlace? Squeeze(PaddedPixels pixels) => TryAdd(pixels) ?? TakeOver(pixels) ?? (Forget() ? TryAdd(pixels) : null);

    /// <summary>Puts it where the smallest picture lay that covers as much and has not been drawn for a while.</summary>
    internal AtlasPlace? TakeOver(PaddedPixels pixels)
    {
        AtlasPlace? taken = null;
        foreach (var place in places)
        {
            var fits = place.Width >= pixels.Width && place.Height >= pixels.Height && IsForgotten(place);
            if (fits && place.Width * place.Height < (taken?.Width * taken?.Height ?? int.MaxValue)) taken = place;
        }

        if (taken is null) return null;
        Remove(taken);
        return TryAdd(pixels);
    }

    /// <summary>Gives up the places of pictures that have not been drawn for a while, and tells whether there were any.</summary>
    internal bool Forget()
    {
        var count = places.Count;
        foreach (var place in places)
            if (IsForgotten(place)) Remove(place);
        return places.Count < count;
    }

    internal IEnumerable<Sprite> Shown()
    {
        foreach (var place in places)
            if (place.Picture?.TryGetTarget(out var picture) == true && picture.IsShown) yield return picture;
    }

    /// <summary>Has some of its pictures look for places elsewhere, and tells whether there were any. Texts stay.</summary>
    internal bool MoveSome(int pixels)
    {
        var left = pixels;
        foreach (var place in places)
        {
            if (place.Picture?.TryGetTarget(out var picture) != true) continue;
            picture!.Move();
            left -= place.Width * place.Height;
            if (left <= 0) break;
        }

        return left < pixels;
    }

    internal void Remove(AtlasPlace place)
    {
        places.Remove(place);
        place.IsFreed = true;
        var shelf = shelves.Find(each => each.Y == place.Y)!;
        shelf.Columns.Return(place.X, place.Width);
        if (!shelf.Columns.IsUnused) return;
        shelves.Remove(shelf);
        rows.Return(shelf.Y, shelf.Height);
    }

    internal void Release()
    {
        foreach (var place in places) place.IsFreed = true;
        Atlas.Store?.Release(this);
    }

    private static bool IsForgotten(AtlasPlace place) =>
        place.Picture is { } picture && (!picture.TryGetTarget(out var sprite) || sprite.IsForgotten);

    private AtlasPlace? TryReserve(PaddedPixels pixels)
    {
        if (ShelfFor(pixels.Width, pixels.Height) is not { } shelf) return null;
        var x = shelf.Columns.Take(pixels.Width);
        var size = new Vector2(Width, Height);
        var lowerLeft = new Vector2(x, shelf.Y + pixels.InnerHeight) + new Vector2(PaddedPixels.Padding);
        var extent = new Vector2(pixels.InnerWidth, -pixels.InnerHeight);
        var place = new AtlasPlace(this, x, shelf.Y, pixels.Width, pixels.Height, lowerLeft / size, extent / size);
        places.Add(place);
        return place;
    }

    private Shelf? ShelfFor(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in shelves)
            if (shelf.Height >= height && shelf.Height < (best?.Height ?? int.MaxValue) && shelf.Columns.Fits(width)) best = shelf;

        // A shelf that is much too high is the last resort.
        if (best?.Height <= height * 3 / 2 || !rows.Fits(height)) return best;
        shelves.Add(new(rows.Take(height), height, new(Width)));
        return shelves[^1];
    }

    private sealed record Shelf(int Y, int Height, FreeRanges Columns);
}
