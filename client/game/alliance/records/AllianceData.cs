namespace Tessaroon.Client;

/// <summary>One alliance as a whole: the player's own, or the one that was looked at last.</summary>
public sealed class AllianceData
{
    private readonly Dictionary<long, AllianceMemberRequestInfo> m_AllianceMemberRequestInfoDict = [];
    private AllianceMemberInfo m_AllianceSelfInfo = new();
    private int m_AllianceChatNum;

    public AllianceData(bool isMySelf)
    {
        IsMySelf = isMySelf;
        AllianceTitanData = new(this);
        AllinaceWarData = new(this);
        if (isMySelf) NotificationManager.Instance.Listen<int>(ApplicationCMD.ALLIANCE_CHAT_RED, SetAllianceChatRedDot);
    }

    public bool IsMySelf { get; }
    public AllianceInfo AllianceInfo { get; } = new();
    public AllianceMemberInfo AllianceLeaderInfo { get; private set; } = new();

    /// <summary>A member who is sent again keeps the same record.</summary>
    public Dictionary<long, AllianceMemberInfo> AllianceMemberInfoDict { get; } = [];

    public AllianceTitanData AllianceTitanData { get; }
    public AllianceWarData AllinaceWarData { get; }

    public AllianceMemberInfo? AllianceSelfInfo
    {
        get
        {
            if (!IsMySelf) Log.Error("Not their own alliance!");
            return IsMySelf ? m_AllianceSelfInfo : null;
        }
    }

    public void SetAllianceInfo(DLeagueInfo? leagueInfo)
    {
        if (leagueInfo is not null) AllianceInfo.SetAllianceInfo(leagueInfo);
    }

    public void ClearAllianceInfo() => AllianceInfo.Clear();

    public void SetAllianceMemberInfos(List<DLeagueMember> members)
    {
        foreach (var record in members)
        {
            var member = EntryOf(AllianceMemberInfoDict, record.humanId);
            member.SetAllianceMemberInfo(AllianceInfo.Id, record);
            if (member.IsLeader()) AllianceLeaderInfo = member;
            if (IsMySelf && member.IsMySelf()) m_AllianceSelfInfo = member;
        }

        CountRanks();
        SetMemberRequestRedDot();
    }

    public void ClearAllianceMemberInfos()
    {
        AllianceMemberInfoDict.Clear();
        AllianceLeaderInfo = new();
        m_AllianceSelfInfo = new();
        CountRanks();
    }

    public void RemoveAllianceMemberInfos(List<long> memberIds)
    {
        if (!IsMySelf) return;

        memberIds.ForEach(id => AllianceMemberInfoDict.Remove(id));
        CountRanks();
    }

    /// <summary>The most medals first; among equals, who joined first.</summary>
    public List<AllianceMemberInfo> GetAllianceMemberInfos() =>
        [.. AllianceMemberInfoDict.Values.OrderByDescending(member => member.Trophies).ThenBy(member => member.JoinTime)];

    public void SetAllianceMemberOnline(List<long> members) =>
        AllianceModel.Instance.AllianceMemberOnlineStatus = members.Distinct().ToDictionary(id => id);

    public void SetAllianceMemberRequestInfos(List<DLeagueRequest> requests)
    {
        requests.ForEach(record => EntryOf(m_AllianceMemberRequestInfoDict, record.humanId).SetAllianceMemberRequestInfo(record));
        SetMemberRequestRedDot();
    }

    public void ClearAllianceMemberRequestInfos() => RemoveAllianceMemberRequestInfos([.. m_AllianceMemberRequestInfoDict.Keys]);

    public void RemoveAllianceMemberRequestInfos(List<long> requestMemberIds)
    {
        requestMemberIds.ForEach(id => m_AllianceMemberRequestInfoDict.Remove(id));
        SetMemberRequestRedDot();
    }

    public int GetMemberRequestCount() => m_AllianceMemberRequestInfoDict.Count;

    /// <summary>The oldest first.</summary>
    public List<AllianceMemberRequestInfo> GetAllianceMemberRequestInfos() =>
        [.. m_AllianceMemberRequestInfoDict.Values.OrderBy(request => request.RequestTime)];

    public void SetAllianceTitanData(DLeagueBoss? leagueBoss) => AllianceTitanData.SetAllianceTitanData(AllianceInfo.Id, leagueBoss);

    public void SetAllianceTitanBattleResult(SCBattleResult battleResult) => AllianceTitanData.SetAllianceTitanBattleResult(battleResult);

    public void SetAllianceTitanResult(SCLeagueBossResultMsg message) => AllianceTitanData.SetAllianceTitanResult(message);

    /// <param name="num">All unread lines of the alliance's room.</param>
    public void SetAllianceChatRedDot(int num)
    {
        m_AllianceChatNum = num;
        SetMemberRequestRedDot();
    }

    /// <summary>The chat's badge counts lines and a new notice; the dock's adds the requests, for those who can answer them.</summary>
    public void SetMemberRequestRedDot()
    {
        if (!IsMySelf) return;

        var badges = RedDotManager.Instance;
        var unread = m_AllianceChatNum + badges.GetPoint(RedDotType.AllianceMeeageChat);
        var isOfficer = m_AllianceSelfInfo.Type is AllianceMemberType.Leader or AllianceMemberType.CoLeader or AllianceMemberType.Elder;
        badges.SetPoint(RedDotType.Alliance, unread + (isOfficer ? GetMemberRequestCount() : 0));
        badges.SetPoint(RedDotType.AllianceChat, unread);
    }

    /// <summary>Forgets the alliance, and for the player's own all that was unread in it.</summary>
    public void Clear()
    {
        ClearAllianceInfo();
        ClearAllianceMemberInfos();
        AllianceTitanData.Clear();
        if (!IsMySelf) return;

        m_AllianceChatNum = 0;
        NewChatModel.Instance.UnreadAllianceLines = 0;
        RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, 0);
        ClearAllianceMemberRequestInfos();
        AllinaceWarData.Forget();
    }

    private static T EntryOf<T>(Dictionary<long, T> entries, long id) where T : new() =>
        entries.TryGetValue(id, out var known) ? known : entries[id] = new();

    private void CountRanks()
    {
        AllianceInfo.CurLeaderNum = Count(AllianceMemberType.Leader);
        AllianceInfo.CurCoLeaderNum = Count(AllianceMemberType.CoLeader);
        AllianceInfo.CurElderNum = Count(AllianceMemberType.Elder);

        int Count(AllianceMemberType rank) => AllianceMemberInfoDict.Values.Count(member => member.Type == rank);
    }
}
