namespace Tessaroon.Client;

/// <summary>After an attack on a titan: its own result window, and the way back to the titan.</summary>
public sealed class TitanEnding() : FightEnding(BattleType.Titan)
{
    /// <summary>Somebody else has tucked the titan in, it has got away, or the player is no longer in the alliance.</summary>
    public override bool IsPointless => AllianceModel.Instance.MyAllianceData.AllianceTitanData.State != (int)TitanStatus.Up;

    public override void Apply(SCBattleResult result) => AllianceModel.Instance.MyAllianceData.SetAllianceTitanBattleResult(result);

    /// <summary>The attack of an earlier session stands in the titan's log, so it needs no window.</summary>
    public override void Show(SCBattleResult result)
    {
        if (ShownFight is not null) AllianceNotificationModel.Instance.ShowAllianceTitanHuntResult(null);
    }

    public override void Leave(int levelId) => TitanHunt.Leave();

    protected override string WhyNot(FightRefusal reason) =>
        reason == FightRefusal.TooLate ? "titan_too_late" : base.WhyNot(reason);
}
