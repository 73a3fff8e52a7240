using System.Diagnostics;

namespace Tessaroon.Game.Tests;

public sealed class PixelTests(VirtualScreen screen) : IClassFixture<VirtualScreen>, IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tessaroon-shots-");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(1080)]
    [InlineData(540, "--size", "540x960")]
    public void Looks_masks_and_order_reach_the_screen(int width, params string[] options)
    {
        var file = Path.Combine(folder.FullName, "new", "swatches.png");
        using var game = screen.StartGame(["--scene", "test/swatches", "--shot", file, .. options]);
        Assert.True(game.WaitForExit() == 0, game.Output);

        Assert.Equal((width, width * 16 / 9), PictureCodec.Measure(file, File.ReadAllBytes(file)));
        Assert.Equal("", WrongSwatches(file));
    }

    [LinuxFact]
    public void The_open_window_shows_the_same_and_follows_a_new_size()
    {
        var file = Path.Combine(folder.FullName, "window.png");
        using var game = screen.StartGame("--scene", "test/swatches", "--size", "360x640", "--data", folder.FullName);
        var window = screen.AwaitWindow();
        ExpectSwatches();
        screen.Do($"windowsize --sync {window} 540 960");
        ExpectSwatches();
        Assert.True(screen.Close(game, window) == 0, game.Output);

        void ExpectSwatches()
        {
            var watch = Stopwatch.StartNew();
            do screen.Photograph(window, file);
            while (WrongSwatches(file) != "" && watch.Elapsed.TotalSeconds < 30);
            Assert.Equal("", WrongSwatches(file));
        }
    }

    [Theory]
    [InlineData(2, "no option \"--fast\"", "--fast")]
    [InlineData(2, "--scene needs", "--scene", "--shot", "a.png")]
    [InlineData(2, "\"big\" is no size", "--size", "big")]
    [InlineData(2, "\"0x960\" is no size", "--size", "0x960")]
    [InlineData(1, "test/swatches", "--scene", "test/swatchez", "--shot", "a.png")]
    [InlineData(0, "test/swatches", "--scenes")]
    [InlineData(0, "--gallery", "--help")]
    public void The_command_line_answers_clearly(int exitCode, string answer, params string[] options)
    {
        using var game = screen.StartGame(options);
        Assert.Equal(exitCode, game.WaitForExit());
        Assert.Contains(answer, game.Output);
    }

    private static string WrongSwatches(string file)
    {
        var png = File.ReadAllBytes(file);
        var width = PictureCodec.Measure(file, png).Width;
        var rgba = PictureCodec.Decode(file, png);
        var wrong =
            from each in Swatches.All.Index()
            from point in each.Item.Points
            let place = Swatches.CentreOf(each.Index) + new System.Numerics.Vector2(point.X, point.Y)
            let start = ((int)((960 - place.Y) * width / 1080) * width + (int)((540 + place.X) * width / 1080)) * 4
            let seen = Colour.FromBytes(rgba[start], rgba[start + 1], rgba[start + 2], rgba[start + 3])
            where !IsClose(seen, Colour.Parse(point.Colour))
            select $"{each.Item.Name} {point} is {seen}";
        return string.Join('\n', wrong);
    }

    private static bool IsClose(Colour a, Colour b) =>
        new[] { a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A }.All(gap => Math.Abs(gap) < 3 / 255f);
}
