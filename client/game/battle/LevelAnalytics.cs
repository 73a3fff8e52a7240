namespace Tessaroon.Client;

/// <summary>Tells the analytics how the fight for a level goes. Other fights have no level's row, and tell nothing here.</summary>
internal static class LevelAnalytics
{
    private const int NoRevival = 0;

    private static DataCollectionManager Recorder => DataCollectionManager.Instance;

    /// <summary>The server has let the fight begin.</summary>
    public static void OnStart(int levelId)
    {
        if (ConfLevelInfo.Get(levelId) is { } level) Recorder.EnterBattleCollection(level.enterBattleData, level.sn);
    }

    /// <summary>Tells each wave that an input has ended.</summary>
    public static void OnPlayed(Fight fight, List<Happening> happenings)
    {
        if (BattleServerModel.Instance.IsLocal || fight.Start.Type != BattleType.Stage) return;
        if (ConfLevelInfo.Get(fight.Start.LevelId) is not { } level) return;
        var beaten = happenings.OfType<Happening.WaveBegan>().Select(next => next.Number - 1);
        if (fight.IsWon) beaten = beaten.Append(fight.Waves.Count);
        foreach (var wave in beaten) Recorder.KillWaveCollection(level.killWaveData, wave, level.sn);
    }

    public static void OnResult(int levelId, bool isWon, bool isFirst)
    {
        if (ConfLevelInfo.Get(levelId) is not { } level) return;
        if (isWon && isFirst) Recorder.WinMissionDataCollection(level.winMissionData, NoRevival, level.sn);
        if (isWon) Recorder.VictoryMissionDataCollection(level.victoryMissionData, NoRevival, level.sn);
        else Recorder.FailedMissionDataCollection(level.failedMissionData, NoRevival, level.sn);
    }
}
