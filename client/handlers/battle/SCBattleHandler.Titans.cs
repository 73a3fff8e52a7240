namespace Tessaroon.Client;

// The start of an attack on a titan.
public sealed partial class SCBattleHandler
{
    /// <summary>A refusal comes with a tip of the server that says why.</summary>
    [Receives]
    public void OnSCLeagueBossBattle(SCLeagueBossBattle message)
    {
        BattleServerModel.Instance.OnStartAnswered();
        if (!message.result) return;

        BattleServerModel.Instance.Take(FightStarts.Of(LoadedRows.Instance, message));
        BattleManager.Instance.OpenScreen();
    }
}
