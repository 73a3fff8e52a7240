namespace Tessaroon.Client;

/// <summary>Says whether a battle runs.</summary>
public sealed class BattleManager : Singleton<BattleManager>
{
    public bool IsInBattle { get; set; }
}
