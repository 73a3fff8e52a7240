namespace Tessaroon.Rows;

/// <summary>Settings and flow events that the client reads on its way to the city.</summary>
internal sealed class StartRows : RowSet
{
    /// <summary>A name that is reserved for examples: the game has no site yet.</summary>
    public const string Site = "https://tessaroon.example";

    public const int AllianceLevel = 5;

    protected override void Write()
    {
        Add(new ConfClientSetting("HTTP_TIMEOUT", "10"));
        Add(new ConfClientSetting("HTTP_CONNECTION_TIMEOUT", "5"));
        Add(new ConfClientSetting("RECONNECT_CHAT_SERVER", "2"));
        Add(new ConfClientSetting("CRYPTER_SALT", "LanternsAreLitAgainInTessaroon01"));

        Add(new ConfGameFunction("alliance", needLevel: AllianceLevel));
        Add(new ConfGameFunction("quests", needLevel: 12));

        Add(new ConfGameSupport { sn = 101, link = $"{Site}/terms" });
        Add(new ConfGameSupport { sn = 201, link = $"{Site}/privacy" });

        foreach (var step in Enumerable.Range(1, 52).Except([25, 28, 29]))
        {
            Add(new ConfLoadData { sn = step, type = "flow", key = $"step_{step}" });
        }
    }
}
