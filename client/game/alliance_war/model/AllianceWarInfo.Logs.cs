namespace Tessaroon.Client;

// The attacks of the war, and what each member has earned with them.
public sealed partial class AllianceWarInfo
{
    private const int Latest = 3;

    private readonly List<AllianceWarLog> m_AllianceWarAllLogs = [];
    private readonly Dictionary<long, float> m_AllianceWarMemberPointDict = [];

    /// <summary>The newest first.</summary>
    public List<AllianceWarLog> AllianceWarAllLogs
    {
        get
        {
            m_AllianceWarAllLogs.Sort((a, b) => b.CreateTime.CompareTo(a.CreateTime));
            return m_AllianceWarAllLogs;
        }
    }

    public List<AllianceWarLog> AllianceWarLatestLogs => [.. AllianceWarAllLogs.Take(Latest)];

    public void SCAddWarLog(SCAddWarLog message) => message.addLogs.ForEach(SetAllianceWarLog);

    public float GetMemberPoint(long id) => m_AllianceWarMemberPointDict.GetValueOrDefault(id);

    private void SetAllianceWarLog(DWarLog record)
    {
        var log = new AllianceWarLog(this);
        log.SetAllianceWarLog(record);
        m_AllianceWarAllLogs.Add(log);
        m_AllianceWarMemberPointDict[log.AttackerId] = GetMemberPoint(log.AttackerId) + log.Point;
    }

    private void ClearLogs()
    {
        m_AllianceWarAllLogs.Clear();
        m_AllianceWarMemberPointDict.Clear();
    }
}
