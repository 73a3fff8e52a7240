namespace Tessaroon.Client;

/// <summary>Sends what happened in a battle to the server.</summary>
public sealed class BattleServerModel : Singleton<BattleServerModel>
{
    public void SendBattleDataLocal(string token) { }
}
