namespace Tessaroon.Client;

/// <summary>The player's alliance.</summary>
public sealed class AllianceModel : Singleton<AllianceModel>
{
    /// <summary>Whether the alliance's war is in the stage <c>BattleBegan</c>.</summary>
    [Placeholder] public bool IsWarBattleOn => false;

    [Placeholder] public void UpdateWarRedPoint() { }

    [Placeholder] public bool HasLeague => false;
    [Placeholder] public AllianceInfo? MyAllianceInfo => null;
}
