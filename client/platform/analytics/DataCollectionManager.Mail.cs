using System.Text.Json.Nodes;

namespace Tessaroon.Client;

public sealed partial class DataCollectionManager
{
    /// <param name="sn">The state that the letter is given.</param>
    public void EmailDataCollection(int sn, string mailId)
    {
        if (ConfEmailData.Get(sn) is not { } row) return;

        SDKManager.Instance.SendEvent(row.key, sn, row.type, Json.Write(new JsonObject { ["mailId"] = mailId }));
    }
}
