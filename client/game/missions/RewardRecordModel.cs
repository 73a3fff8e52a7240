namespace Tessaroon.Client;

/// <summary>The rewards that the player has received lately.</summary>
public sealed class RewardRecordModel : Singleton<RewardRecordModel>
{
    [Placeholder] public void SCRewardRecord(SCRewardRecord message) { }
}
