namespace Tessaroon.Client;

public sealed partial class BattleServerModel
{
    /// <summary>For a patch: a titan fight has no level.</summary>
    public int TitanLevelId => 0;

    // Events, the month battle and the tower are not in the game; a patch may start them here.
    public void SCStageLevelActivityBattle(SCStageLevelActivityBattle message) { }

    public void SCMonthBattle(SCMonthBattle message) { }

    public void SCBabylonTowerBattle(SCBabelBattleStart message) { }
}
