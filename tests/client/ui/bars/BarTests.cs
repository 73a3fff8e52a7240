namespace Tessaroon.Client.Tests;

public sealed class BarTests : ClientTest
{
    private readonly Slider bar = new SceneObject("Bar").Add<Slider>();
    private readonly Text value = new SceneObject("Value").Add<Text>();
    private readonly Text level = new SceneObject("Level").Add<Text>();

    [Theory]
    [InlineData(0.05f, 20)]
    [InlineData(0.5f, 100)]
    [InlineData(2, 200)]
    [InlineData(float.NaN, 20)]
    public void A_width_bar_stays_within_its_bounds(float share, float width)
    {
        bar.SceneObject.Add(new UIImageSlider { MinWidth = 20, MaxWidth = 200 }).SetData(share);
        Assert.Equal(width, bar.Transform.Width);
    }

    [Theory]
    [InlineData(0, 3, "3")]
    [InlineData(7, 7, "7")]
    [InlineData(900, 20, "20")]
    [InlineData(5_000_000_000, 5_000_000_009, "5000000009")]
    public void A_rolling_number_arrives_and_says_so_once(double from, double to, string text)
    {
        var ends = 0;
        value.SceneObject.Add<ScrollNumberAnim>().Begin(from, to, 1, playEnd: () => ends++);
        Host.StepSeconds(2);
        Assert.Equal((text, 1), (value.Value, ends));
    }

    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(2, false)]
    [InlineData(2, true)]
    public void The_experience_bar_finds_its_way_back_down(float secondsUp, bool toTop)
    {
        Shell.Boot();
        var script = bar.SceneObject.Add(new SliderProgressScript { Slider_qian = bar, Text_Slider = value, Text_Level = level });
        script.PlayNewAnim(3, 50, 100, 10, 400, 7, [100, 200, 300], toTop);
        Host.StepSeconds(secondsUp);
        Assert.Equal(toTop, value.Value == "Top level");
        script.PlayNewAnim(1, 50, 100, 150, 200, 7, [100], false);
        Host.StepSeconds(2);
        Assert.Equal(("8", "150/200", 0.75f), (level.Value, value.Value, bar.Value));
    }

    [Fact]
    public void A_segment_bar_plays_its_path_and_stops_only_its_own_tweens()
    {
        var progress = bar.SceneObject.Add(new SliderProgress { Text_Value = value, Text_Level = level });
        progress.Play([100, 40], [100, 120], [6]);
        Host.StepSeconds(2);
        Assert.Equal(("6", "40/120"), (level.Value, value.Value));

        var other = value.FadeTo(0, 5);
        progress.Play([1f]);
        progress.Stop();
        Host.StepSeconds(1);
        Assert.Equal((true, 40 / 120f), (other.IsPlaying, bar.Value));
    }
}
