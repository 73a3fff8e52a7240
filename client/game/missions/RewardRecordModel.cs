namespace Tessaroon.Client;

/// <summary>The rewards that the player has received lately.</summary>
public sealed class RewardRecordModel : Singleton<RewardRecordModel>
{
    public void SCRewardRecord(SCRewardRecord message) { }
}
