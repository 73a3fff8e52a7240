namespace Tessaroon.Client;

/// <summary>An alliance's titan hunt as the server last told it. Every record replaces the one before; nothing here ends by time.</summary>
/// <param name="m_AllianceData">The alliance, for the names of those who have not attacked.</param>
public sealed class AllianceTitanData(AllianceData m_AllianceData)
{
    private readonly Dictionary<long, AllianceTitanEvent> m_AllianceTitanEventDict = [];
    private List<AllianceTitanEvent> m_AllianceTitanEventList = [];

    /// <summary>In seconds. The spot on the map belongs to it.</summary>
    private long nextTime;

    public long AllianceId { get; private set; }

    /// <summary>The alliance has no hunt.</summary>
    public bool IsClose { get; private set; } = true;

    /// <summary>A <see cref="TitanStatus"/>; 0 before the first record.</summary>
    public int State { get; private set; }

    /// <summary>The player has attacked this titan.</summary>
    public bool IsIAttack { get; private set; }

    /// <summary>Also one that is beaten or gone.</summary>
    public AllianceTitanInfo? CurAllianceTitanInfo { get; private set; }

    /// <summary>The wait for the next one, once one is beaten or gone.</summary>
    public AllianceTitanInfo? NextAllianceTitanInfo { get; private set; }

    public AllianceTitanBattleResult AllianceTitanBattleResult { get; } = new();
    public AllianceTitanResult AllianceTitanResult { get; } = new();

    /// <summary>On the first world map. The spot is drawn when somebody looks, as the chapter is not known at the login.</summary>
    public Vector2 CurTitanPos
    {
        get
        {
            SetTitanPos(WorldMapModel.Instance.CurChapterId, nextTime);
            return new(Settings.GetInt(KeyOf("X")), Settings.GetInt(KeyOf("Y")));
        }
    }

    /// <summary>Every single attack, the latest first.</summary>
    public List<AllianceTitanEvent> AllianceTitanEventList =>
        m_AllianceTitanEventList = [.. m_AllianceTitanEventList.OrderByDescending(attack => attack.LogTime)];

    /// <param name="leagueBoss">Null if the alliance has no hunt; the attacks then stay as they were.</param>
    public void SetAllianceTitanData(long allianceId, DLeagueBoss? leagueBoss)
    {
        AllianceId = allianceId;
        IsClose = leagueBoss is null;
        State = leagueBoss?.status ?? (int)TitanStatus.Up;
        if (leagueBoss is null)
        {
            CurAllianceTitanInfo = new() { AllianceId = allianceId, EndTime = -1 };
            return;
        }

        CurAllianceTitanInfo = new()
        {
            AllianceId = allianceId,
            Id = leagueBoss.sn,
            CurHp = leagueBoss.hp,
            HarpoonAttackNum = leagueBoss.harpoonAttackNum,
            HarpoonNumConfig = leagueBoss.harpoonNumConfig,
            EndTime = State == (int)TitanStatus.Up ? leagueBoss.nextTime : 0,
        };
        if (State != (int)TitanStatus.Up) NextAllianceTitanInfo = new() { AllianceId = allianceId, EndTime = leagueBoss.nextTime };
        nextTime = leagueBoss.nextTime / 1000;

        m_AllianceTitanEventList = [];
        m_AllianceTitanEventDict.Clear();
        foreach (var record in leagueBoss.events)
        {
            var attack = new AllianceTitanEvent();
            attack.SetAllianceTitanEvent(record);
            SetAllianceTitanEvent(attack);
        }

        IsIAttack = m_AllianceTitanEventDict.ContainsKey(PlayerModel.Instance.ID);
    }

    public void SetAllianceTitanBattleResult(SCBattleResult battleResult) =>
        AllianceTitanBattleResult.SetAllianceTitanBattleResult(AllianceId, battleResult);

    public void SetAllianceTitanResult(SCLeagueBossResultMsg leagueBossResultMsg) =>
        AllianceTitanResult.SetAllianceTitanResult(AllianceId, leagueBossResultMsg);

    public void ClearAllianceTitanResult() => AllianceTitanResult.Clear();

    /// <summary>For a player who has left the alliance. The result of a hunt stays, as it may still be waiting to be shown.</summary>
    public void Clear()
    {
        AllianceId = nextTime = State = 0;
        IsClose = true;
        IsIAttack = false;
        CurAllianceTitanInfo = NextAllianceTitanInfo = null;
        m_AllianceTitanEventList = [];
        m_AllianceTitanEventDict.Clear();
    }

    /// <summary>For the end of the session.</summary>
    public void ForgetResults()
    {
        ClearAllianceTitanResult();
        AllianceTitanBattleResult.SetAllianceTitanBattleResult(0, new());
    }

    /// <summary>The titan that is up, or the wait for the next one.</summary>
    public AllianceTitanInfo? GetCurAllianceTitanInfo() => State == (int)TitanStatus.Up ? CurAllianceTitanInfo : NextAllianceTitanInfo;

    /// <summary>What a page lists, from the top. Before the first record the entries are null.</summary>
    public List<AllianceTitanInfo?> GetAllianceTitanInfoList() =>
        State == (int)TitanStatus.Up ? [CurAllianceTitanInfo] : [NextAllianceTitanInfo, CurAllianceTitanInfo];

    public AllianceTitanInfo? GetAllianceTitanInfo(int id) => CurAllianceTitanInfo?.Id == id ? CurAllianceTitanInfo : null;

    /// <summary>Who has done any damage, the most first; among equals, who did it first.</summary>
    public List<AllianceTitanEvent> GetTopAllianceTitanDamageList() =>
        ByDamage(m_AllianceTitanEventDict.Values.Where(attacker => attacker.Damage > 0));

    public List<AllianceTitanEvent> GetTopAllianceTitanAtkNumList() =>
        [.. m_AllianceTitanEventDict.Values.OrderByDescending(attacker => attacker.AttackNum).ThenBy(attacker => attacker.LogTime)];

    /// <summary>Every attacker, also one who has left, and the members who have not attacked.</summary>
    public List<AllianceTitanEvent> GetAllianceTitanDamageList()
    {
        var idle = m_AllianceData.AllianceMemberInfoDict.Values.Where(member => !m_AllianceTitanEventDict.ContainsKey(member.Id));
        return ByDamage(m_AllianceTitanEventDict.Values.Concat(idle.Select(member => new AllianceTitanEvent
        {
            MemberId = member.Id,
            MemberName = member.Name,
            MemberIconId = member.IconId,
            MemberTrophies = member.Trophies,
        })));
    }

    private static List<AllianceTitanEvent> ByDamage(IEnumerable<AllianceTitanEvent> attackers) =>
        [.. attackers.OrderByDescending(attacker => attacker.Damage).ThenBy(attacker => attacker.LogTime)];

    // The spot is kept on the device, for each player of it.
    private static string KeyOf(string part) => $"SetAllianceTitanData{part}_{PlayerModel.Instance.ID}";

    private static void SetTitanPos(int chapterId, long time)
    {
        if (chapterId == 0 || Settings.GetLong(KeyOf("")) >= time) return;

        Settings.Set(KeyOf(""), time);
        if (ConfAllianceBossIndex.Get(chapterId) is not { posGroup: { Length: > 0 } places }) return;
        if (ConfAllianceBossPos.Get(places[Random.Shared.Next(places.Length)]) is not { } place) return;

        Settings.Set(KeyOf("X"), place.posX);
        Settings.Set(KeyOf("Y"), place.posY);
    }

    private void SetAllianceTitanEvent(AllianceTitanEvent attack)
    {
        m_AllianceTitanEventList.Add(attack);
        attack.AttackNum = 1;
        var before = m_AllianceTitanEventDict.GetValueOrDefault(attack.MemberId);
        m_AllianceTitanEventDict[attack.MemberId] = before is null ? attack : new()
        {
            MemberId = attack.MemberId,
            MemberName = attack.MemberName,
            Damage = before.Damage + attack.Damage,
            AttackNum = before.AttackNum + 1,
            LogTime = Math.Max(before.LogTime, attack.LogTime),
            MemberIconId = attack.MemberIconId,
            MemberTrophies = attack.MemberTrophies,
            AvatarInfo = attack.AvatarInfo,
        };
    }
}
