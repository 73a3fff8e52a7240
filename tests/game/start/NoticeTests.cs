using System.Text.Json;

namespace Tessaroon.Game.Tests;

public sealed class NoticeTests : StartTest
{
    private const int Notice = WindowType.Window_Notice, Hour = 3600;

    private string NoticeFile => Path.Combine(Server.Folder, "notice", "notice_en.json");

    [Theory]
    [InlineData(-2 * Hour, -Hour)]
    [InlineData(Hour, 2 * Hour)]
    [InlineData(null, null)]
    public void A_notice_that_is_over_not_yet_due_or_unreadable_holds_nobody(int? from, int? to)
    {
        if (from is null) Put(NoticeFile, "{\"createTime\":"u8.ToArray());
        else Announce(from.Value, to!.Value);
        Player.Start();
        AwaitLobby();
    }

    [Fact]
    public void A_notice_in_force_holds_the_login_and_comes_back_until_it_is_withdrawn()
    {
        StartIntoNotice();
        Assert.Equal("Sweeping", Player.Text("scrollView_notice/content"));

        Player.Tap("GameButton_Close");
        Player.Until(() => Web.Count(".json") == 2 && WindowManager.IsOpen(Notice));
        Assert.Equal(0, Web.Count(Lobby));

        File.Delete(NoticeFile);
        Player.Strike(Key.Escape);
        AwaitLobby();
    }

    [Fact]
    public void The_end_of_the_countdown_lets_the_player_in()
    {
        StartIntoNotice();
        Announce(-Hour, 1);
        var end = TimeHelper.GetCurrentUTC() + 1000;
        Resume();
        Player.Settle();

        // The notice ends by the device's clock, which runs at its usual pace here.
        SpinWait.SpinUntil(() => TimeHelper.GetCurrentUTC() > end);
        Player.Until(() => State > InitializeState.UpdateComplete);
        AwaitLobby();
        Assert.Equal(1, Web.Count(Lobby));
    }

    [Fact]
    public void A_notice_found_over_on_resume_leads_to_one_login()
    {
        StartIntoNotice();
        Announce(-2 * Hour, -Hour);
        Resume();
        AwaitLobby();
        Assert.Equal((2, 1, false), (Web.Count(SettingsFile), Web.Count(Lobby), WindowManager.IsOpen(Notice)));
    }

    [Fact]
    public void Eight_taps_in_a_row_on_the_clock_pass_the_notice()
    {
        StartIntoNotice();
        TapClock(7);
        Player.Tap("GameButton_Notarize");
        TapClock(7);
        Assert.True(WindowManager.IsOpen(Notice));
        TapClock(1);
        AwaitLobby();

        void TapClock(int times) => Player.Tap("clock", times: times);
    }

    private void Announce(int fromSeconds, int toSeconds)
    {
        var now = TimeHelper.GetCurrentUTC();
        var createTime = now + fromSeconds * 1000L;
        var invalidTimer = $"{now + toSeconds * 1000L}";
        Put(NoticeFile, JsonSerializer.SerializeToUtf8Bytes(new { createTime, invalidTimer, noticeContent = "Sweeping", noticeUrl = "" }));
    }

    private void StartIntoNotice()
    {
        Announce(-Hour, Hour);
        Player.Start();
        Player.Window(Notice);
    }

    private void Resume()
    {
        Host.SetPaused(true);
        Host.SetPaused(false);
    }
}
