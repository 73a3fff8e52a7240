namespace Tessaroon.Server;

/// <summary>The slice of a player's raids.</summary>
internal sealed class RaidBook
{
    public const int KeptLogs = 20;

    /// <summary>The oldest first.</summary>
    public List<RaidLog> Logs { get; set; } = [];

    public int LastId { get; set; }

    /// <summary>The player knows of the raids up to this one. Later defences make up the report at the next login.</summary>
    public int LastSeen { get; set; }

    /// <summary>Whom the player may raid now.</summary>
    public Offer? Offered { get; set; }

    /// <summary>Raids won since the raid box was last opened, and those that are left over from it.</summary>
    public int WinsInBox { get; set; }

    public bool IsNews(RaidLog log) => !log.IsAttacker && log.Id > LastSeen;

    public RaidLog Add(RaidLog log)
    {
        Logs.Add(log with { Id = ++LastId });
        Logs.KeepLatest(KeptLogs);
        return Logs[^1];
    }

    /// <param name="LogId">The raid to pay back, or 0.</param>
    internal sealed record Offer(long OpponentId, PvpLogType Kind, int LogId);
}
