namespace Tessaroon.Engine;

/// <summary>One texture: shelves of pictures and texts of about one height each, or a single large picture.</summary>
public sealed class TexturePage
{
    private readonly List<Shelf> shelves = [];
    private readonly HashSet<AtlasPlace> places = [];
    private readonly FreeRanges rows;

    internal TexturePage(int width, int height) => (Width, Height, rows) = (width, height, new(height));

    public int Width { get; }
    public int Height { get; }

    /// <summary>How many pictures lie on the page.</summary>
    public int Count => places.Count - (White is null ? 0 : 1);

    /// <summary>A white spot on each shared page lets plain colours join any of their batches.</summary>
    internal AtlasPlace? White { get; private set; }

    internal static TexturePage Shared(int width, int height)
    {
        var page = new TexturePage(width, height);
        var spot = page.TryAdd(new(1, 1, [255, 255, 255, 255]))!;
        page.White = new(page, spot.X, spot.Y, spot.Width, spot.UvOf(new(0.5f)), default);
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
        GC.KeepAlive(pixels);
        return place;
    }

    /// <summary>The places of pictures that have not been drawn for a while.</summary>
    internal List<AtlasPlace> Forgotten()
    {
        var forgotten = new List<AtlasPlace>();
        foreach (var place in places)
            if (place.Picture is { } picture && (!picture.TryGetTarget(out var sprite) || sprite.IsForgotten)) forgotten.Add(place);
        return forgotten;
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

    private AtlasPlace? TryReserve(PaddedPixels pixels)
    {
        if (ShelfFor(pixels.Width, pixels.Height) is not { } shelf) return null;
        var x = shelf.Columns.Take(pixels.Width);
        var size = new Vector2(Width, Height);
        var lowerLeft = new Vector2(x, shelf.Y + pixels.InnerHeight) + new Vector2(PaddedPixels.Padding);
        var extent = new Vector2(pixels.InnerWidth, -pixels.InnerHeight);
        var place = new AtlasPlace(this, x, shelf.Y, pixels.Width, lowerLeft / size, extent / size);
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
