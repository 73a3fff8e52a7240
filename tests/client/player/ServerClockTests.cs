namespace Tessaroon.Client.Tests;

public sealed class ServerClockTests : PlayerTest
{
    private const long Now = MadeUpPlayer.Now;

    public ServerClockTests() => new MadeUpPlayer().LogIn();

    private static PlayerInfoModel Clock => PlayerInfoModel.Instance;

    [Fact]
    public void The_clock_runs_on_in_real_time_and_a_heartbeat_does_not_restart_the_time_online()
    {
        Time.Scale = 0;
        Host.StepSeconds(2.5f);
        Assert.InRange(Clock.CurrentTimestampMiSecond - Now, 2499, 2501);

        new SCCommonHandler().OnSCPing(new SCPing { date = Now + 60_000 });
        Assert.Equal((Now / 1000 + 60, 60), (Clock.CurrentTimestamp, Clock.GetOnLineTime()));
    }

    [Fact]
    public void A_time_beyond_the_calendar_leaves_the_clock_alone()
    {
        Clock.LoadServerTime(long.MaxValue);
        Assert.Equal(Now, Clock.CurrentTimestampMiSecond);
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData(-5, "0s", "0秒前", "just now")]
    [InlineData(30, "30s", "30秒前", "just now")]
    [InlineData(59.6, "60s", "60秒前", "just now")]
    [InlineData(125, "2m", "2分5秒前", "2m ago")]
    [InlineData(7500, "2h", "2小时5分前", "2h ago")]
    [InlineData(270_000, "3d", "3天3小时前", "3d ago")]
    public void What_is_left_and_what_is_past_is_measured_on_the_servers_clock(double seconds, string left, string exact, string ago)
    {
        var apart = (long)(seconds * 1000);
        var later = TimeHelper.JavaLongTimeToDateTime(Now + apart);
        var earlier = TimeHelper.JavaLongTimeToDateTime(Now - apart);
        Assert.Equal(seconds, TimeHelper.AllSecs(Now + apart), 3);
        Assert.Equal(
            (left, exact, ago),
            (TimeHelper.GetDateText5(later), TimeHelper.GetDateText(earlier), TimeHelper.GetDateText3(earlier)));
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 86_400)]
    public void Once_the_videos_of_the_day_are_used_up_the_next_comes_at_midnight(int secondsFromMidnight, int wait)
    {
        Clock.LoadServerTime(Now + (12 * 3600 + secondsFromMidnight) * 1000);
        Assert.Equal(wait, CommonUtil.GetRewardVideoEndTime());
    }
}
