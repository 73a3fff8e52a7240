namespace Tessaroon.Client;

/// <summary>The place of a player who has reached no level yet.</summary>
public sealed class BattlePassRewardsItem1 : BattlePassRewardsRow
{
    public void SetData(BattlePassData? pass, Action? buyClick) => ShowPlate(pass, 0, buyClick);
}
