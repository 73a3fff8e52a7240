namespace Tessaroon.Client;

/// <summary>One member of a side, and the team that defends him.</summary>
public sealed class WarMemberInfo(WarButtleInfo? warButtleInfo)
{
    private string m_Name = "";

    public long Id { get; private set; }
    public string IconId { get; private set; } = "";
    public long AvatarInfo { get; private set; }
    public AllianceMemberType Type { get; private set; }
    public int Level { get; private set; }
    public int Trophies { get; private set; }

    /// <summary>Unix milliseconds.</summary>
    public long JoinTime { get; private set; }

    public bool Online { get; private set; }

    /// <summary>The attacks that he has left.</summary>
    public int Energy { get; private set; }

    public bool LeaveLeague { get; private set; }

    /// <summary>His team has just got up again.</summary>
    public bool ResurgenceMovie { get; private set; }

    public int TeamPower { get; private set; }
    public int TeamCost { get; private set; }

    /// <summary>What is left to earn by beating him.</summary>
    public float CurrentPoint { get; private set; }

    public float BonusPoint { get; private set; }

    /// <summary>1: locked by <see cref="TargetId"/>. 2: fighting. 3: his team gets up at <see cref="ResurgenceTime"/>.</summary>
    public int Status { get; private set; }

    /// <summary>In the server's Unix milliseconds.</summary>
    public long ResurgenceTime { get; private set; }

    public long TargetId { get; private set; }

    /// <summary>Five positions, null where nobody stands, or none at all.</summary>
    public List<WarHeroInfo?> WarHeroInfos { get; private set; } = [];

    /// <summary>Escaped already, so it can be shown as it is.</summary>
    public string Name => LeaveLeague ? GameText.Of("alliance_war_leave_name_txt") : ChatWords.Name(m_Name);

    /// <summary>Some position is empty, but not all of them.</summary>
    public bool IsHeroLack => WarHeroInfos.Contains(null);

    public bool IsDeath => !WarHeroInfos.Exists(hero => hero?.CurHp > 0);
    public Sprite? OnlineSprite => GameIcon.Of(IconType.Alliance, IsHere ? "Ui_alliance war_frame_023" : "Ui_alliance war_frame_022");
    public string OnlineDesc => GameText.Of(IsHere ? "alliance_war_player_online" : "alliance_war_player_offline");
    public string AllianceName => warButtleInfo?.AllianceName ?? "";
    [Uncalled] public Sprite? AllianceIconBgSprite => warButtleInfo?.IconBgSprite;
    [Uncalled] public Sprite? AllianceIconSprite => warButtleInfo?.IconSprite;
    public CampType AllianceCampType => warButtleInfo?.CampType ?? CampType.None;

    private bool IsHere => IsMySelf() || Online;

    public bool IsMySelf() => Id == PlayerModel.Instance.ID;

    /// <summary>Takes over what the record names; the heroes only if it says that they have changed.</summary>
    public void SetWarHeroInfo(DWarGrid record)
    {
        Id = record.humanId;
        if (record.nameSpecified) m_Name = record.name ?? "";
        if (record.imageIdSpecified) IconId = record.imageId ?? "";
        if (record.medalSpecified) Trophies = record.medal;
        if (record.rankSpecified) Type = (AllianceMemberType)record.rank;
        if (record.levelSpecified) Level = record.level;
        if (record.joinTimeSpecified) JoinTime = record.joinTime;
        if (record.avatarInfoSpecified) AvatarInfo = record.avatarInfo;
        if (record.onlineSpecified) Online = record.online;
        if (record.heroChange) SetHeroes(record.heros);
        if (record.currentPointSpecified) CurrentPoint = record.currentPoint;
        if (record.bonusPointSpecified) BonusPoint = record.bonusPoint;
        if (record.statusSpecified) Status = record.status;
        if (record.resurgenceTimeSpecified) ResurgenceTime = record.resurgenceTime;
        if (record.targetIdSpecified) TargetId = record.targetId;
        if (record.energySpecified) Energy = record.energy;
        if (record.leaveLeagueSpecified) LeaveLeague = record.leaveLeague;
        if (record.resurgenceMovieSpecified) ResurgenceMovie = record.resurgenceMovie;
    }

    /// <summary>Power and cost of the team stay until the next heroes come.</summary>
    [Uncalled]
    public void Clear()
    {
        SetWarHeroInfo(new()
        {
            name = "", imageId = "", medal = 0, rank = 0, level = 0, joinTime = 0, avatarInfo = 0, online = false, currentPoint = 0,
            bonusPoint = 0, status = 0, resurgenceTime = 0, targetId = 0, energy = 0, leaveLeague = false, resurgenceMovie = false,
        });
        WarHeroInfos = [];
    }

    private void SetHeroes(List<DWarGridHero> records)
    {
        List<WarHeroInfo> heroes = [.. records.Select(WarHeroInfo.From).Where(hero => hero.HeroData is { HasRow: true })];
        TeamPower = heroes.Sum(hero => hero.TeamPower);
        TeamCost = heroes.Sum(hero => hero.HeroData!.TeamCost);
        WarHeroInfos = heroes.Count == 0 ? [] : [.. TeamData.Positions.Select(place => heroes.FindLast(hero => hero.Position == place))];
    }
}
