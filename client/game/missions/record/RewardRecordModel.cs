namespace Tessaroon.Client;

/// <summary>The rewards that the player has received lately, newest first.</summary>
public sealed class RewardRecordModel : Singleton<RewardRecordModel>, ISessionState
{
    private readonly List<DRewardRecord> m_DRewardRecords = [];

    public void CSRewardRecord() => Net.Send(new CSRewardRecord(), true);

    public void SCRewardRecord(SCRewardRecord? rewardRecord)
    {
        m_DRewardRecords.Clear();
        var records = rewardRecord?.DRewardRecord ?? [];
        m_DRewardRecords.AddRange(records.Where(record => record.rewards.Count > 0).OrderByDescending(record => record.rewardTime));
        NotificationManager.Instance.Notify(ApplicationCMD.SCRewardRecord, rewardRecord);
    }

    public List<DRewardRecord> GetRewardRecords() => m_DRewardRecords;

    public void OnSessionEnded() => m_DRewardRecords.Clear();
}
