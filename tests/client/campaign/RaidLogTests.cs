namespace Tessaroon.Client.Tests;

public sealed class RaidLogTests() : ShellTest(new MadeUpPlayer())
{
    private static BattleLogModel Model => BattleLogModel.Instance;

    private static bool IsReportQueued => MessageQueueManager.Instance.IsContainKey(MessageQueueType.PVP);

    [Fact]
    public void The_latest_raid_comes_first_whatever_is_added_changed_or_deleted()
    {
        Model.OnSCBattleLogInit(new() { logs = [Raid(3), Raid(8), Raid(5)] });
        Model.OnSCBattleLogUpdate(new() { adds = [Raid(9, isAttacker: false)], mods = [Raid(4), Raid(8, medals: 7)], dels = [3, 9] });

        Assert.Equal([8, 5, 4], Model.logs.Keys);
        Assert.Equal(7, Model.logs[8].medalChange);
        Assert.Equal([9], Model.enemyRaidlogs.Keys);

        Session.End();
        Assert.Empty(Model.logs.Keys.Concat(Model.enemyRaidlogs.Keys));
    }

    [Fact]
    public void A_report_that_waits_keeps_its_raids_and_one_that_was_seen_makes_way()
    {
        Model.OnSCBattleLogUpdate(new() { adds = [Raid(1)] });
        Assert.False(IsReportQueued);

        Model.OnSCBattleLogUpdate(new() { adds = [Raid(2, isAttacker: false)] });
        Model.OnSCBattleLogUpdate(new() { adds = [Raid(3), Raid(4, isAttacker: false)] });
        Assert.True(IsReportQueued);
        Assert.Equal([4, 2], Model.enemyRaidlogs.Keys);

        MessageQueueManager.Instance.Clear();
        Model.OnSCBattleLogUpdate(new() { adds = [Raid(5)] });
        Assert.Empty(Model.enemyRaidlogs);
    }

    [Theory]
    [InlineData(false, false, PvpLogType.MATCH, 1, -12, "-12", "", true)]
    [InlineData(false, false, PvpLogType.MATCH, 0, 0, "±0", "", false)]
    [InlineData(false, true, PvpLogType.MATCH, 0, 8, "+8", "Came to you", null)]
    [InlineData(false, false, PvpLogType.REVERGE, 1, -5, "-5", "Their revenge", null)]
    [InlineData(true, true, PvpLogType.MATCH, 0, 12, "+12", "Your raid", null)]
    [InlineData(true, false, PvpLogType.REVERGE, 0, -7, "-7", "Your revenge", null)]
    public void A_row_says_whose_raid_it_was_and_offers_revenge_once(
        bool isAttacker, bool isWin, PvpLogType type, int revenges, int medals, string change, string words, bool? canRevenge)
    {
        var row = PvpBattleLogItemScript.GetLogItem(LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject);
        var log = Raid(1, isAttacker, medals);
        log.isWin = isWin;
        log.type = (int)type;
        log.revengeAmount = revenges;

        row.InitUI(log, PvpLogTypeFrom.WatchTower);

        var button = row.SceneObject.Find<GameButton>("gameButton_Revenge")!;
        Assert.Equal(change, row.SceneObject.Find<Text>("Amounts/Rect_Cup/num")!.Value);
        Assert.Equal(canRevenge is not null, button.SceneObject.Active);
        if (canRevenge is null) Assert.Equal(words, row.SceneObject.Find<Text>("alliance")!.Value);
        if (canRevenge is { } isOpen) Assert.Equal(isOpen, button.IsButtonEnable);
    }

    [Fact]
    public void A_fight_is_written_to_a_file_and_its_errors_stay_in_the_log()
    {
        var lines = new List<LogLine>();
        EngineLog.Written += lines.Add;
        BattleLogReport.AddListener();
        BattleLogReport.OnBattleStartReadyLogger(Host.DataFolder);
        BattleLogReport.LoggerCallBack("Swap 3 4");
        Log.Error("A sock on the board");
        BattleLogReport.RemoveListener();
        EngineLog.Written -= lines.Add;

        using var file = new StreamReader(
            new FileStream(Path.Combine(Host.DataFolder, BattleLogReport.FileName), FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        Assert.Equal("Swap 3 4", file.ReadLine());
        Assert.Contains(lines, line => line.Text == "A sock on the board");
        TakeErrors();
    }

    /// <summary>Windows deletes no folder with an open file.</summary>
    [Fact]
    public void The_file_of_a_fight_is_closed_when_the_game_ends()
    {
        var folder = Directory.CreateTempSubdirectory("tessaroon-");
        BattleLogReport.OnBattleStartReadyLogger(folder.FullName);
        Host.Dispose();

        File.Open(Path.Combine(folder.FullName, BattleLogReport.FileName), FileMode.Open, FileAccess.Write, FileShare.None).Dispose();
        folder.Delete(recursive: true);
    }

    private static DBattleLog Raid(int id, bool isAttacker = true, int medals = 0) => new()
    {
        id = id, type = (int)PvpLogType.MATCH, isAttacker = isAttacker, medalChange = medals, targetName = "Lullabert*",
    };
}
