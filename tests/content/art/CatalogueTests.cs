using SkiaSharp;
using Tessaroon.Art;
using Tessaroon.Builder;
using Tessaroon.Engine;

namespace Tessaroon.Content.Tests;

/// <summary>Holds what the build has packed against the catalogue.</summary>
public sealed class CatalogueTests
{
    public static TheoryData<string> Sets => [.. Catalogue.Sets.Select(set => set.Name)];

    [Theory]
    [MemberData(nameof(Sets))]
    public void Every_picture_is_packed_in_its_size_and_shows_something(string set)
    {
        var drawings = Catalogue.FindSet(set)!.Drawings;
        var packed = Packed(set).ToArray();

        Assert.NotEmpty(drawings);
        Assert.Equal(drawings.Select(drawing => drawing.Name), packed.Select(each => each.Info.Name));
        Assert.All(packed, each =>
        {
            var (info, pixels) = each;
            var exact = info.Size * info.Density;
            Assert.Equal((MathF.Ceiling(exact.X), MathF.Ceiling(exact.Y)), (pixels.Width, pixels.Height));
            Assert.True(info.Margins.Total.X < info.Size.X && info.Margins.Total.Y < info.Size.Y, $"{info.Name} has no middle");

            // A film may begin and end with nothing.
            Assert.True(set == "effects" || pixels.GetPixelSpan().ContainsAnyExcept((byte)0), $"{info.Name} is empty");
        });
    }

    [Theory]
    [InlineData("buildingicon")]
    [InlineData("land")]
    public void What_stands_in_the_city_has_its_pivot_on_its_ground_and_is_not_cut_off(string set) => Assert.All(Packed(set), each =>
    {
        Assert.False(TouchesEdge(each.Pixels), $"{each.Info.Name} touches its edge");

        // The levels of all buildings share one frame; every other piece has a frame of its own around its foot.
        var isLevelOfBuilding = set == "buildingicon" && char.IsDigit(each.Info.Name[^1]);
        Assert.InRange(each.Info.Pivot.Y, isLevelOfBuilding ? 0.15f : 0, isLevelOfBuilding ? 0.3f : 1);
    });

    [Theory]
    [InlineData("icons")]
    [InlineData("item")]
    [InlineData("token")]
    public void No_icon_is_cut_off(string set) =>
        Assert.Empty(Packed(set).Where(each => TouchesEdge(each.Pixels)).Select(each => each.Info.Name));

    [Fact]
    public void Every_sound_is_packed_and_can_be_played() => Assert.All(Sounds.All, sound =>
    {
        var path = SoundStep.PathOf(sound);
        using var reader = new NVorbis.VorbisReader(new MemoryStream(Open(path).Read(AssetNames.FileOf(path, AssetKind.Sound))!));
        var samples = new float[reader.SampleRate * reader.Channels];

        Assert.Equal(sound.IsMusic ? 2 : 1, reader.Channels);
        Assert.InRange(samples.Take(reader.ReadSamples(samples, 0, samples.Length)).Max(MathF.Abs), 0.02f, 0.95f);
        if (sound.LoopSeconds > 0) Assert.Equal(sound.LoopSeconds, reader.TotalTime.TotalSeconds, 0.001);
    });

    private static bool TouchesEdge(SKBitmap pixels) =>
        Enumerable.Range(0, pixels.Width).SelectMany(x => new[] { (x, y: 0), (x, y: pixels.Height - 1) })
            .Concat(Enumerable.Range(0, pixels.Height).SelectMany(y => new[] { (x: 0, y), (x: pixels.Width - 1, y) }))
            .Any(at => pixels.GetPixel(at.x, at.y).Alpha >= 128);

    private static AssetContainer Open(string path) =>
        AssetContainer.Open(Path.Combine(ContentFolders.Data, AssetNames.ContainerFolder), AssetNames.ContainerOf(path))!;

    private static IEnumerable<(PictureInfo Info, SKBitmap Pixels)> Packed(string set)
    {
        var path = AssetNames.PictureSets + set;
        var container = Open(path);
        return PictureIndex.Parse(container.Read(AssetNames.FileOf(path, AssetKind.PictureSet))!, set)
            .Select(info => (info, SKBitmap.Decode(container.Read(PictureIndex.FileOf(path, info)))));
    }
}
