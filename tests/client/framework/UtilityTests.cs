namespace Tessaroon.Client.Tests;

public sealed class UtilityTests : ClientTest
{
    [Theory]
    [InlineData("zh_CN", 99_999, "99999")]
    [InlineData("zh_CN", 123_456, "12万")]
    [InlineData("ko_KR", 250_000_000, "2억")]
    [InlineData("en_US", 1999, "1k")]
    [InlineData("en_US", 3_000_000_000, "3b")]
    [InlineData("de_DE", 1_500_000, "1500000")]
    public void Large_numbers_are_cut_short_as_the_language_counts(string locale, long value, string expected)
    {
        TimeUtil.locale = locale;
        Assert.Equal(expected, TimeUtil.formatRound(value));
    }

    [Fact]
    public void The_screen_log_keeps_its_latest_lines_and_can_be_cleared()
    {
        var log = new SceneObject("OutLog").Add(new OutLog { m_logOnScreen = true, m_enableDebugBtn = true });
        OutLog.Show(string.Join('\n', Enumerable.Range(1, 29)));
        OutLog.Show("a\nb\nc");
        Host.Settle();
        var label = log.SceneObject.Find<Text>("Lines/Text")!;
        Assert.Equal([.. Enumerable.Range(4, 26).Select(number => $"{number}"), "", "a", "b", "c"], label.Value.Split('\n'));
        Hand.Tap(log.SceneObject.Find("Lines/Clear")!);
        Host.Step();
        Assert.Empty(label.Value);
    }
}
