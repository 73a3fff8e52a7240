namespace Tessaroon.Client;

/// <summary>What an alliance is known by. Its texts are as players typed them, so escape them before they are shown.</summary>
public sealed partial class AllianceInfo
{
    public long Id { get; private set; }
    public int IconBgId { get; private set; }
    public int IconId { get; private set; }
    public string Name { get; private set; } = "";
    public string Desc { get; private set; } = "";
    public int CurLeaderNum { get; internal set; }
    public int CurCoLeaderNum { get; internal set; }
    public int CurElderNum { get; internal set; }
    public int CurMemberNum { get; private set; }
    public string LeaderName { get; private set; } = "";
    public AllianceType Type { get; private set; }
    public int RequiredTrophies { get; private set; }
    public int LanguageId { get; private set; }
    public long TotalMedals { get; private set; }
    public long TitanScore { get; private set; }
    public long WarScore { get; private set; }
    public List<int> LabelList { get; private set; } = [];

    /// <summary>Despite its name, true when the notice may be shown.</summary>
    public bool LeagueNoticeForbid { get; private set; }

    public string LeagueNotice { get; private set; } = "";
    public bool IsWar { get; private set; }

    public int MaxCoLeaderNum => PlacesOf(AllianceMemberType.CoLeader);
    public bool IsCanAppointCoLeader => CurCoLeaderNum < MaxCoLeaderNum;
    public int MaxMemberNum => AllianceRules.MostMembers;
    public bool IsFull => CurMemberNum >= MaxMemberNum;

    public Sprite? LanguageSprite => GameIcon.Of(IconType.CountryIcon, ConfAllianceLanguage.Get(LanguageId)?.flag);
    public long Score => TotalMedals + TitanScore + WarScore;
    public bool IsNewNotice => LeagueNoticeForbid && LeagueNotice != "";

    public static AllianceInfo From(DLeagueInfo leagueInfo)
    {
        var info = new AllianceInfo();
        info.SetAllianceInfo(leagueInfo);
        return info;
    }

    public void SetAllianceInfo(DLeagueInfo leagueInfo)
    {
        Id = leagueInfo.leagueId;
        IconBgId = leagueInfo.bannerBackgroud;
        IconId = leagueInfo.banner;
        Name = leagueInfo.name ?? "";
        Desc = leagueInfo.description ?? "";
        CurMemberNum = leagueInfo.memberAmount;
        LeaderName = leagueInfo.leaderName ?? "";
        Type = leagueInfo.needRequest ? AllianceType.InviteOnly : AllianceType.Open;
        RequiredTrophies = leagueInfo.requiredTrophies;
        LanguageId = leagueInfo.language;
        TotalMedals = leagueInfo.totalMedals;
        TitanScore = leagueInfo.titanScore;
        WarScore = leagueInfo.warScore;
        LabelList = leagueInfo.labels;
        LeagueNoticeForbid = !leagueInfo.leagueNoticeForbid;
        LeagueNotice = leagueInfo.leagueNotice ?? "";
        IsWar = leagueInfo.warOpen;
    }

    public void Clear()
    {
        SetAllianceInfo(new() { leagueNoticeForbid = true });
        Type = AllianceType.None;
    }

    private static int PlacesOf(AllianceMemberType rank) => ConfAllianceRank.Get((int)rank)?.number ?? 0;
}
