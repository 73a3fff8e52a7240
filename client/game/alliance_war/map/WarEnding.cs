namespace Tessaroon.Client;

/// <summary>After an attack of a war: back to the map, which shows what has become of the opponent.</summary>
public sealed class WarEnding() : FightEnding(BattleType.War)
{
    /// <summary>The war has ended, or the player is no longer in the alliance.</summary>
    public override bool IsPointless => !AllianceModel.Instance.IsWarBattleOn;

    /// <summary>The player may have been dismissed during the fight.</summary>
    public override void Leave(int levelId)
    {
        if (AllianceModel.Instance.HasLeague) JumpManager.Instance.EnterWarScreen(isMask: true, isBattle: true);
        else base.Leave(levelId);
    }

    public override (string TextKey, string Icon) WayBack(int levelId) => ("result_to_map", "Map");
}
