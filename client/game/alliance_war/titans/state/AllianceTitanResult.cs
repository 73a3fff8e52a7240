namespace Tessaroon.Client;

/// <summary>How a hunt ended and what it has brought the player.</summary>
public sealed partial class AllianceTitanResult
{
    private static readonly string[] levelStr =
    [
        "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII", "XIII", "XIV", "XV", "XVI", "XVII", "XVIII", "XIX", "XX",
    ];

    private int m_ReducedLevel;

    public long AllianceId { get; private set; }
    public int TitanId { get; private set; }
    public int HarpoonAttackNum { get; private set; }
    public List<int> HarpoonNumConfig { get; private set; } = [];
    public int CurTitanHp { get; private set; }

    /// <summary>As in <see cref="AllianceTitanData"/>.</summary>
    public int State { get; private set; }

    /// <summary>With 1 or 2 a win is paid in full.</summary>
    public int Reason { get; private set; }

    /// <summary>The player's place among the attackers, in the server's words.</summary>
    public string ScoreRank { get; private set; } = "";

    public int Damage { get; private set; }
    public List<MemberDamageInfo> MemberDamageInfoList { get; private set; } = [];
    public List<DBonus>? DropInfo { get; private set; } = [];

    /// <summary>The grade of the reward as a Roman number.</summary>
    public string ReducedLevel => levelStr.ElementAtOrDefault(m_ReducedLevel - 1) ?? "";

    internal AllianceTitanInfo Titan => new() { Id = TitanId, CurHp = CurTitanHp };

    public void SetAllianceTitanResult(long allianceId, SCLeagueBossResultMsg result)
    {
        AllianceId = allianceId;
        TitanId = result.bossId;
        CurTitanHp = result.bossHp;
        State = result.status;
        Reason = result.reason;
        ScoreRank = result.scoreRank ?? "";
        m_ReducedLevel = result.reducedLevel;
        Damage = result.damage;
        MemberDamageInfoList = result.players.ConvertAll(player =>
        {
            var member = new MemberDamageInfo();
            member.SetMemberDamageInfo(player);
            return member;
        });
        DropInfo = result.drops;
        HarpoonAttackNum = result.harpoonAttackNum;
        HarpoonNumConfig = result.harpoonNumConfig;
    }

    /// <summary>The dart hits stay until the next result.</summary>
    public void Clear()
    {
        AllianceId = 0;
        TitanId = CurTitanHp = State = Reason = m_ReducedLevel = Damage = 0;
        ScoreRank = "";
        MemberDamageInfoList = [];
        DropInfo = null;
    }
}
