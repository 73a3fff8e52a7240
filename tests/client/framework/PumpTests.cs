namespace Tessaroon.Client.Tests;

public sealed class PumpTests : ShellTest
{
    private readonly RecordedServices services;

    public PumpTests()
    {
        services = new();
        services.Calls.Clear();
    }

    [Fact]
    public void The_pump_keeps_its_order_when_a_step_fails()
    {
        NotificationManager.Instance.Add("key", () => services.Calls.Add("Bus"));
        NotificationManager.Instance.Notify("key");
        TimerManager.Add("clock", 0.01f).OnComplete += () => services.Calls.Add("Timers");
        services.Failing = "UpdateGameWait";
        Host.Step();
        Assert.Equal(["Bus", "Timers", "UpdateGameWait", "UpdateChatWait", "Downloads", "UpdateGame", "UpdateChat"], services.Calls);
        Host.Step();
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Idle_frames_allocate_nothing_except_when_the_loader_sweeps_once_a_second()
    {
        AppServices.Instance.Connections = null;
        AppServices.Instance.Downloads = null;
        TimerManager.Add("clock", 60);
        CoolTimeManager.Instance.AddCoolTimeEvent(60, null);
        Host.Settle();
        Host.StepSeconds(4);
        Assert.InRange(Enumerable.Range(0, 120).Count(_ => StepAllocates()), 0, 2);

        bool StepAllocates()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Host.Step();
            return GC.GetAllocatedBytesForCurrentThread() > before;
        }
    }

    [Fact]
    public void A_pause_mutes_saves_and_slows_down_until_the_game_is_back()
    {
        var muted = new List<bool>();
        ClientData.Instance.SetMusicMuteEvent += muted.Add;
        PlayerModel.Instance.SetMusicSetting(true);
        GlobalConstants.isGameFinish = true;
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
        _ = new Diary();

        Host.SetPaused(true);
        Assert.Equal((1, "page|Int32|3"), (Host.TargetFrameRate, Settings.GetText("diary")));
        Host.SetPaused(false);
        Assert.Equal(60, Host.TargetFrameRate);
        Assert.Equal([true, false], muted);
        Assert.Equal(["ClearNotifications", "ScheduleNotifications", "ClearNotifications", "CheckConnect"], services.Calls);
    }

    [Fact]
    public void Quitting_disposes_everything_once_although_a_step_fails()
    {
        services.Failing = "DisposeHandlers";
        Host.Dispose();
        Assert.Equal(["DisposeHandlers", "DisposeGame", "DisposeChat"], services.Calls);
        Assert.StartsWith("退出游戏报错", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData("2.5", 2.5f, 0)]
    [InlineData("-1", 10, 2)]
    [InlineData("NaN", 10, 2)]
    public void The_chat_reconnects_once_after_the_delay_from_the_last_request(string setting, float seconds, int errors)
    {
        ConfClientSetting.Table.Fill([new ConfClientSetting("RECONNECT_CHAT_SERVER", setting)]);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.START_CONNECT_CHAT_SERVER);
        Host.StepSeconds(1);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.START_CONNECT_CHAT_SERVER);
        Host.StepSeconds(seconds - 0.1f);
        Assert.DoesNotContain("ConnectNewChatServer", services.Calls);
        Host.StepSeconds(0.2f);
        Assert.Single(services.Calls, "ConnectNewChatServer");
        Assert.Equal(errors, TakeErrors().Length);
    }

    [Theory]
    [InlineData(true, InitializeState.LobbyLoginSucceed)]
    [InlineData(false, InitializeState.GetNoticeComplete)]
    public void Without_a_notice_the_login_begins(bool withoutSdk, InitializeState expected)
    {
        GameConfigManager.Instance.HideSDKLogin = withoutSdk;
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.NO_GAME_NOTICE);
        Assert.Equal(["SDKLogin"], services.Calls);
        Assert.Equal(expected, GlobalConstants.initializeState);
    }

    [Theory]
    [InlineData("1", "Read")]
    [InlineData("2", "Fetch")]
    [InlineData("", "Fetch")]
    public void The_file_list_is_fetched_unless_its_version_is_the_stored_one(string version, string expected)
    {
        GlobalConstants.AssetTestUrl = "http://content/";
        GlobalConstants.ClientVersion = "1.2";
        GameUpdateManager.DoClientConfigComplete(version);
        Assert.Equal([$"{expected} http://content/1.2/android/assetbundles/"], services.Calls);
    }

    private sealed class Diary() : ModelStoreable("diary")
    {
        public override void Save(IDictionary<string, object?> data) => data["page"] = 3;
    }
}
