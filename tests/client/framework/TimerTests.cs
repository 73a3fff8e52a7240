namespace Tessaroon.Client.Tests;

public sealed class TimerTests : ClientTest
{
    public TimerTests() => RunTimer.Instance.OnUpdate += TimerManager.Update;

    [Theory]
    [InlineData(90, -1, 90)]
    [InlineData(2.5f, -1, 2.5f)]
    [InlineData(0.1f, 0.3f, 0.3f)]
    public void A_clock_completes_on_time(float left, float cycle, float expected)
    {
        var completed = new List<float>();
        TimerManager.Add(ClockType.GameNoticeTimer, left, cycle).OnComplete += () => completed.Add(Time.Now);
        Host.StepSeconds(expected + 5);
        Assert.Equal(expected, Assert.Single(completed), 0.05f);
        Assert.False(TimerManager.Get("13")!.IsRunning);
    }

    [Fact]
    public void A_clock_reports_each_second_and_one_at_its_end()
    {
        var reports = new List<double>();
        TimerManager.Add("four", 4).OnUpdate += left => reports.Add(Math.Round(left, 2));
        Host.StepSeconds(6);
        Assert.Equal([0.75, 0.5, 0.25, 1], reports);
    }

    [Fact]
    public void A_listener_may_add_and_remove_clocks()
    {
        var completed = new List<string>();
        TimerManager.Add("first", 1).OnComplete += () =>
        {
            TimerManager.Remove("first");
            TimerManager.Remove("second");
            TimerManager.Add("third", 1).OnComplete += () => completed.Add("third");
        };
        TimerManager.Add("second", 1).OnComplete += () => completed.Add("second");
        Host.StepSeconds(3);
        Assert.Equal(["third"], completed);
    }

    [Fact]
    public void A_clock_that_its_own_end_starts_again_keeps_its_new_listener()
    {
        var rounds = 0;
        Begin();
        Host.StepSeconds(3.5f);
        Assert.Equal(3, rounds);

        void Begin() => TimerManager.Add("round", 1).OnComplete += () =>
        {
            rounds++;
            Begin();
        };
    }

    [Fact]
    public void Clocks_and_cool_downs_of_a_session_end_with_it()
    {
        var calls = 0;
        TimerManager.Add("mine", 1, owner: Session.Instance).OnComplete += () => calls++;
        CoolTimeManager.Instance.AddCoolTimeEvent(1, () => calls++, Session.Instance);
        Session.End();
        Host.StepSeconds(2);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void A_repeating_cool_down_does_not_drift_and_may_remove_itself()
    {
        var info = new CoolTimeInfo { CoolTime = 0.25f, IsLoop = true };
        var ended = 0f;
        info.OnComplete = () =>
        {
            ended = Time.Now;
            if (info.LoopTimes > 40) CoolTimeManager.Instance.RemoveCoolTimeEvent(info);
        };
        CoolTimeManager.Instance.AddCoolTimeEvent(info);
        CoolTimeManager.Instance.AddCoolTimeEvent(info);
        Host.StepSeconds(12);
        Assert.Equal(10, ended, 0.05f);
    }

    [Fact]
    public void A_frame_listener_that_keeps_failing_is_reported_once_and_stops_nobody()
    {
        var frames = 0;
        RunTimer.Instance.OnUpdate += () => throw new InvalidOperationException("broken");
        RunTimer.Instance.OnUpdate += () => frames++;
        Host.StepFrames(5);
        Assert.Equal(5, frames);
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData(3_725_000, true, false, "01:02:05")]
    [InlineData(144_000_000, true, false, "40:00:00")]
    [InlineData(65_000, false, true, "01")]
    [InlineData(65_005, true, true, "01:05:05")]
    [InlineData(59_999, true, true, "00:59:999")]
    public void Times_read_like_a_clock(long milliseconds, bool seconds, bool parts, string expected) =>
        Assert.Equal(expected, TimeUtil.formatTime(milliseconds, seconds, parts));
}
