namespace Tessaroon.Client;

/// <summary>After an attack on a titan: its own result window, and the way back to the titan.</summary>
public sealed class TitanEnding() : FightEnding(BattleType.Titan)
{
    public override void Apply(SCBattleResult result) => AllianceModel.Instance.MyAllianceData.SetAllianceTitanBattleResult(result);

    /// <summary>The attack of an earlier session stands in the titan's log, so it needs no window.</summary>
    public override void Show(SCBattleResult result)
    {
        if (ShownFight is not null) AllianceNotificationModel.Instance.ShowAllianceTitanHuntResult(null);
    }

    public override void Leave(int levelId) => TitanHunt.Leave();
}
