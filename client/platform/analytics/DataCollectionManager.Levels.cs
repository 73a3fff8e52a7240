using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The events of levels, quests and event quests. A level's row names the row of each of its events.
public sealed partial class DataCollectionManager
{
    public void EnterMissionCollection(int sn, int levelId) => SendLevel(ConfS3LevelData.Get(sn), levelId);

    public void AttackMissionCollection(int sn, int levelId) => SendLevel(ConfS3LevelData.Get(sn), levelId);

    public void EnterBattleCollection(int sn, int levelId) => SendLevel(ConfS3LevelData.Get(sn), levelId);

    public void KillWaveCollection(int sn, int wave, int levelId) => SendLevel(ConfS3LevelData.Get(sn), levelId, ("wave", wave));

    public void WinMissionDataCollection(int sn, int revive, int levelId) =>
        SendLevel(ConfS3LevelData.Get(sn), levelId, ("revive", revive));

    public void VictoryMissionDataCollection(int sn, int revive, int levelId) => WinMissionDataCollection(sn, revive, levelId);

    public void FailedMissionDataCollection(int sn, int revive, int levelId) => WinMissionDataCollection(sn, revive, levelId);

    public void FirstEnterBattleCollection(int sn) { }

    public void FirstKillWaveCollection(int sn, int wave) { }

    public void EnterQuestCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void AttackQuestCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void QuestFirstEnterBattleCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void QuestEnterBattleCollection(int sn, int levelId) => SendQuest(sn, levelId);

    public void WinQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void VictoryQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void FailedQuestDataCollection(int sn, int revive, int levelId) => SendQuest(sn, levelId, revive);

    public void FirstQuestFirstKillWave(int sn, int wave, int levelId) => SendQuest(sn, levelId, wave);

    public void QuestKillWaveCollection(int sn, int wave, int levelId) => SendQuest(sn, levelId, wave);

    public void EnterEQuestDataCollection(int sn, int levelDataSn) => SendLevel(ConfEnterEQuestData.Get(sn), levelDataSn);

    public void AttackEQuestDataCollection(int sn, int levelDataSn) => SendLevel(ConfAttackEQuestData.Get(sn), levelDataSn);

    public void EQuestFirstEnterBattleCollection(int sn, int levelDataSn) => SendLevel(ConfEQuestFirstEnterBattle.Get(sn), levelDataSn);

    public void EQuestEnterBattleCollection(int sn, int levelDataSn) => SendLevel(ConfEQuestEnterBattle.Get(sn), levelDataSn);

    public void WinEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfWinEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void VictoryEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfVictoryEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void FailedEQuestDataCollection(int sn, int levelDataSn, int revive, int score, int highscore) =>
        SendLevel(ConfFailedEQuestData.Get(sn), levelDataSn, Outcome(revive, score, highscore));

    public void EQuestFirstKillWaveCollection(int sn, int levelDataSn, int wave) =>
        SendLevel(ConfEQuestFirstKillWave.Get(sn), levelDataSn, ("wave", wave));

    public void EQuestKillWaveCollection(int sn, int levelDataSn, int wave) =>
        SendLevel(ConfEQuestKillWave.Get(sn), levelDataSn, ("wave", wave));

    private static (string, int)[] Outcome(int revive, int score, int highscore) =>
        [("revive", revive), ("score", score), ("highscore", highscore)];

    private static void SendLevel(IConfRow? row, int levelId, params (string Name, int Value)[] more) =>
        SendValues<int>(row, [("levelDataSn", levelId), .. more]);

    /// <summary>A quest's row names its fields; one without a name is left out.</summary>
    private static void SendQuest(int sn, params int[] values)
    {
        if (ConfQuestLevelData.Get(sn) is not { } row) return;
        SendValues(row, new[] { row.value1, row.value2 }.Zip(values).Where(field => !string.IsNullOrEmpty(field.First)));
    }

    // The tables of events share their columns but no type.
    private static void SendValues<T>(IConfRow? row, IEnumerable<(string Name, T Value)> fields)
    {
        if (row is null) return;
        var payload = new JsonObject();
        foreach (var (name, value) in fields) payload[name] = $"{value}";
        SDKManager.Instance.SendEvent(Column("key"), (int)row.Key, Column("type"), payload.Count > 0 ? Json.Write(payload) : "");

        string Column(string name) => (string)row.GetType().GetField(name)!.GetValue(row)!;
    }
}
