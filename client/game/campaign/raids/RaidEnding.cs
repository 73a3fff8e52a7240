namespace Tessaroon.Client;

/// <summary>After a raid: home, or on to the next opponent.</summary>
public sealed class RaidEnding() : FightEnding(BattleType.Raid)
{
    public override void Apply(SCBattleResult result) => RaidsModel.Instance.OnResult(result);

    public override WayOn? Onward(Window_BattleResultScript.Param result) => new("result_next_raid", () =>
        Window_RaidReadyToBattleScript.OpenFrom(0, new(OpenRaidReadyToBattleType.FromPvpBattleResult)));
}
