namespace Tessaroon.Client;

/// <summary>The raids that the player has made and suffered, the latest first.</summary>
public sealed class BattleLogModel : Singleton<BattleLogModel>, ISessionState
{
    /// <summary>The event that follows every change.</summary>
    public const string Updated = "BattleLogModel.Updated";

    public Dictionary<int, DBattleLog> logs { get; private set; } = [];

    /// <summary>The raids suffered that the report is about.</summary>
    public Dictionary<int, DBattleLog> enemyRaidlogs { get; private set; } = [];

    public void OnSCBattleLogInit(SCBattleLogInit? message)
    {
        if (message is null) return;
        logs = LatestFirst(message.logs);
        NotificationManager.Instance.Notify(Updated);
    }

    public void OnSCBattleLogUpdate(SCBattleLogUpdate? message)
    {
        if (message is null) return;
        var dels = message.dels;
        logs = LatestFirst([.. logs.Values, .. message.adds, .. message.mods], each => !dels.Contains(each.id));

        // A report that still waits in the pop-up queue has not been seen, so its raids stay in it.
        var popUps = MessageQueueManager.Instance;
        List<DBattleLog> unseen = popUps.IsContainKey(MessageQueueType.PVP) ? [.. enemyRaidlogs.Values] : [];
        enemyRaidlogs = LatestFirst([.. unseen, .. message.adds.FindAll(each => !each.isAttacker)]);
        if (enemyRaidlogs.Count > unseen.Count) popUps.AddMessage(MessageQueueType.PVP, isCheck: true);
        NotificationManager.Instance.Notify(Updated);
    }

    /// <summary>The player has read of them elsewhere, and needs no report any more.</summary>
    public void DropReport()
    {
        enemyRaidlogs.Clear();
        MessageQueueManager.Instance.RemoveMessage(MessageQueueType.PVP);
    }

    /// <summary>The answer to a request for all logs.</summary>
    public void OnSCGetBattleLog(SCGetBattleLog? message)
    {
        if (message is not null) OnSCBattleLogInit(new() { logs = message.logs });
    }

    public new void Clear()
    {
        logs.Clear();
        enemyRaidlogs.Clear();
    }

    public void OnSessionEnded() => Clear();

    /// <summary>Of two logs with one id, the later one counts.</summary>
    private static Dictionary<int, DBattleLog> LatestFirst(List<DBattleLog> all, Func<DBattleLog, bool>? isKept = null) => all
        .Where(isKept ?? (_ => true))
        .GroupBy(log => log.id)
        .OrderByDescending(same => same.Key)
        .ToDictionary(same => same.Key, same => same.Last());
}
