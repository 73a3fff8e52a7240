/*
 * Reports a step of a task under the id sn, with the task's id in a field whose name depends on
 * sn.
 */
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

public sealed partial class DataCollectionManager
{
    public const int MissionDone = 60200, MissionClaimed = 60201;

    public void TaskDataCollection(int sn, string taskId)
    {
        if (ConfTaskData.Get(sn) is not { } row) return;
        var member = sn switch
        {
            60100 => "completeBoxTaskId",
            60101 => "collectBoxTaskId",
            MissionDone => "completeMissionId",
            MissionClaimed => "collectMissionId",
            _ => null,
        };
        // For 60200 the payload is {"completeMissionId":taskId}; another id that has a row but no
        // name above is sent with an empty payload.
        SDKManager.Instance.SendEvent(row.key, sn, row.type, member is null ? "" : Json.Write(new JsonObject { [member] = taskId }));
    }
}
