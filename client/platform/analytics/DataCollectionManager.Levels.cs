/*
 * Reports what happens in a level, with the event chosen by sn alone: the row it finds supplies
 * the key, type and id that are sent. The public methods pass their row to SendLevel, which puts
 * levelId in front of any extra numbers. SendValues drops the event when there is no row, and
 * otherwise writes the fields as JSON and hands them to the SDK.
 */
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The events of levels. A level's row names the row of each of its events.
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

    private static void SendLevel(IConfRow? row, int levelId, params (string Name, int Value)[] more) =>
        SendValues<int>(row, [("levelDataSn", levelId), .. more]);

    // The tables of events share their columns but no type.
    private static void SendValues<T>(IConfRow? row, IEnumerable<(string Name, T Value)> fields)
    {
        if (row is null) return;
        var payload = new JsonObject();
        // Values go out as texts: wave 3 of level 12 gives {"levelDataSn":"12","wave":"3"}.
        foreach (var (name, value) in fields) payload[name] = $"{value}";
        SDKManager.Instance.SendEvent(Column("key"), (int)row.Key, Column("type"), payload.Count > 0 ? Json.Write(payload) : "");

        // Reflection finds a public field by its exact name, so renaming key or type in a row
        // class still compiles but fails here.
        string Column(string name) => (string)row.GetType().GetField(name)!.GetValue(row)!;
    }
}
