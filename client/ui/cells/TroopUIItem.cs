namespace Tessaroon.Client;

/// <summary>A troop among rewards.</summary>
public sealed class TroopUIItem : UIItem
{
    [Uncalled]
    public int TroopId => Id;

    public void FillData(int troopId, long num, bool showEffect) =>
        Fill(RootType.TROOP, troopId, num, showEffect, num > 1 ? NumHelper.ToNumberString(num) : null);

    protected override void OnClickButtonBg() => RewardDetails.ShowTroop(Id, 1, OpenTroopInfoType.FromBattleResult);
}
