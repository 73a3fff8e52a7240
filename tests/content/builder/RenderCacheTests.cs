using SkiaSharp;
using Tessaroon.Art;
using Tessaroon.Builder;

namespace Tessaroon.Content.Tests;

public sealed class RenderCacheTests : IDisposable
{
    private readonly Workshop shop = new();

    public void Dispose() => shop.Dispose();

    [Fact]
    public void Only_a_picture_whose_strokes_changed_is_painted_again()
    {
        var building = Catalogue.Find("buildingicon", "building_house_1")!;
        var before = Pictures.Render([building, Spot(Palette.Red)], shop.Cache());
        var cache = shop.Cache();
        var after = Pictures.Render([building, Spot(Palette.Blue)], cache);

        Assert.Equal(1, cache.Made);
        Assert.Equal(before[0].Encoded, after[0].Encoded);
        Assert.Equal(Palette.Blue, SKBitmap.Decode(after[1].Encoded).GetPixel(20, 20));
    }

    [Fact]
    public void Pictures_of_unchanged_code_are_not_even_noted()
    {
        Pictures.Render([Spot(Palette.Red)], shop.Cache(), "code");

        Assert.Single(Pictures.Render([new Drawing(20, 20, _ => Assert.Fail("It was drawn"))], shop.Cache(), "code"));
    }

    [Fact]
    public void A_failing_picture_names_itself_and_its_line()
    {
        var bad = new Drawing(20, 20, pen => pen.Fill("no path", Palette.Red), "Teapot");

        var report = shop.Build(new Job("pictures icons", output => Pictures.Render([Spot(Palette.Red), bad], output.Cache)));

        Assert.Matches(@"^pictures icons: Teapot: Not a path.*RenderCacheTests\.cs:\d+", Assert.Single(report.Failures));
    }

    [Fact]
    public void A_damaged_entry_is_made_again()
    {
        shop.Cache().Get("key", () => [1, 2, 3]);
        var file = Directory.GetFiles(shop.In("cache")).Single();
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);

        Assert.Equal([4], shop.Cache().Get("key", () => [4]));
    }

    [Fact]
    public void A_cache_that_cannot_be_written_still_answers()
    {
        File.WriteAllText(shop.In("cache"), "a file in the folder's place");
        var cache = shop.Cache();

        Assert.Equal([1], cache.Get("key", () => [1]));
        cache.Trim();
    }

    [Fact]
    public void Over_its_limit_it_drops_what_was_unused_longest_and_nothing_that_is_not_its_own()
    {
        var cache = shop.Cache(limit: 2500);
        foreach (var (age, key) in new[] { "new", "unused", "old but used" }.Index())
        {
            cache.Get(key, () => new byte[1000]);
            File.SetLastWriteTimeUtc(shop.In("cache/" + RenderCache.Hash(key)), DateTime.UtcNow.AddDays(-1 - age));
        }

        File.WriteAllBytes(shop.In("cache/letter.txt"), new byte[5000]);
        cache.Get("old but used", () => []);
        cache.Trim();

        Assert.Equal([1000, 0, 1000], new[] { "new", "unused", "old but used" }.Select(key => cache.Get(key, () => []).Length));
        Assert.True(File.Exists(shop.In("cache/letter.txt")));
    }

    private static Drawing Spot(SKColor colour) => new(20, 20, pen => pen.Dot(10, 10, 8, colour));
}
