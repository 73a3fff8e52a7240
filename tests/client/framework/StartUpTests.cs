namespace Tessaroon.Client.Tests;

public sealed class StartUpTests : ClientTest
{
    [Fact]
    public void The_game_comes_up_in_three_frames()
    {
        Shell.Start();
        Host.Step();
        Assert.True(GameLoop.Instance.IsInit && ConfKey.resLoaded && !ConfBuilding.resLoaded);
        Assert.NotEmpty(GlobalConstants.ClientVersion);
        Host.Step();
        Assert.Equal(ConfFact.EarlyTables.ToHashSet(), ConfFact.Tables.Where(table => table.resLoaded).ToHashSet());
        Assert.Equal(default, GlobalConstants.initializeState);
        Host.Step();
        Assert.Equal(InitializeState.None, GlobalConstants.initializeState);
        Host.StepUntil(() => WindowManager.IsOpen(WindowType.WINDOW_START));
        Assert.Contains("log file inited.", ReadWhileOpen(Path.Combine(Host.DataFolder, OutLog.FileName)));
    }

    [Fact]
    public void Lines_that_are_saved_on_request_stand_in_the_open_log_and_are_not_written_over()
    {
        new SceneObject("OutLog").Add(new OutLog { m_enableHandleLog = false, m_attachTime = false });
        new SceneObject("Logger").Add<Log>();
        Log.Info("kept");
        Log.SaveLog();
        Host.Step();
        OutLog.Log("later");
        Host.Step();

        Assert.Equal(["kept", "later"], ReadWhileOpen(Path.Combine(Host.DataFolder, OutLog.FileName)).Split(Environment.NewLine)[..2]);
    }

    [Fact]
    public void A_scene_that_booted_leaves_nothing_to_the_next()
    {
        var player = new ScenePlayer(new(typeof(Shell).Assembly), new PackedAssets(Host.PackagedFolder));
        var objects = Stage.ObjectCount;
        player.Show("shell/toast");
        var first = NotificationManager.Instance;
        player.Show("shell/toast");
        Host.Settle();
        Assert.NotSame(first, NotificationManager.Instance);
        player.Close();
        Assert.Equal((objects, 60), (Stage.ObjectCount, Host.TargetFrameRate));
    }

    private static string ReadWhileOpen(string file)
    {
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }
}
