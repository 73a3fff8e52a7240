using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>Records analytics events. It keeps nothing, and an event without a row in its table is dropped.</summary>
public sealed partial class DataCollectionManager : Singleton<DataCollectionManager>
{
    private const int FailedInvitation = 430010;

    public static void Record(FlowStep step, string text = "") => Instance.LoadDataCollection((int)step, text);

    /// <param name="res">A JSON object or array, or a plain text, which a bare number is too. It is logged, so it must hold no token.</param>
    public void LoadDataCollection(int sn, string? res)
    {
        if (ConfLoadData.Get(sn) is not { } row) return;
        var payload = "";
        if (!string.IsNullOrEmpty(res))
        {
            payload = Json.Write(new JsonObject { ["info"] = Json.Parse(res) is { } info and not JsonValue ? info : res });
        }

        Log.Info($"LoadDataCollection=========={row.key}======{payload}");
        SDKManager.Instance.SendEvent(row.key, sn, row.type, payload);
    }

    public void LoadInviteCollection(int sn, string inviteCode, string playerLevel, string errorCode)
    {
        if (ConfInvitation.Get(sn) is not { } row) return;
        var fields = new JsonObject { ["inviteCode"] = inviteCode, ["playerLevel"] = playerLevel };
        if (sn == FailedInvitation) fields["errorCode"] = errorCode;
        var hasFields = sn is 430005 or 430007 or 430009 or FailedInvitation or 430011;
        SDKManager.Instance.SendEvent(row.key, sn, row.type, hasFields ? Json.Write(fields) : "");
    }
}
