namespace Tessaroon.Client;

/// <summary>The logs of past battles and raids.</summary>
public sealed class BattleLogModel : Singleton<BattleLogModel>, ISessionState
{
    public Dictionary<long, DBattleLog> logs { get; } = [];
    public Dictionary<long, DBattleLog> enemyRaidlogs { get; } = [];

    public void OnSessionEnded()
    {
        logs.Clear();
        enemyRaidlogs.Clear();
    }
}
