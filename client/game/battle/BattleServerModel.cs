namespace Tessaroon.Client;

/// <summary>Sends what happened in a battle to the server.</summary>
public sealed class BattleServerModel : Singleton<BattleServerModel>
{
    [Placeholder] public void SendBattleDataLocal(string token) { }
}
