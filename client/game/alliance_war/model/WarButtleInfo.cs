namespace Tessaroon.Client;

/// <summary>One side of a war: its alliance, its points and its members.</summary>
public sealed class WarButtleInfo(CampType campType)
{
    private readonly Dictionary<long, WarMemberInfo> m_WarMemberInfoDict = [];

    public CampType CampType { get; } = campType;

    /// <summary>0 while the side is empty.</summary>
    public long AllianceId { get; private set; }

    /// <summary>Escaped already, so it can be shown as it is.</summary>
    public string AllianceName { get; private set; } = "";

    public int IconBgId { get; private set; }
    public int IconId { get; private set; }
    public int Point { get; private set; }

    [Uncalled] public Sprite? IconBgSprite => AllianceFlags.Cloth(IconBgId);
    [Uncalled] public Sprite? IconSprite => AllianceFlags.Sign(IconId);

    public WarParty Party => new(AllianceId, AllianceName, IconBgId, IconId, Point, Energy);

    /// <summary>The attacks that all members together have left.</summary>
    public int Energy => m_WarMemberInfoDict.Values.Sum(member => member.Energy);

    private static NotificationManager Events => NotificationManager.Instance;

    public void SetWarButtleInfo(DLeagueWarInfo record)
    {
        AllianceId = record.leagueId;
        if (record.nameSpecified) AllianceName = ChatWords.Name(record.name);
        if (record.bannerBackgroudSpecified) IconBgId = record.bannerBackgroud;
        if (record.bannerSpecified) IconId = record.banner;
        if (record.warPointSpecified) Point = (int)record.warPoint;
        if (record.gridChange) SetWarMemberInfo(record.grids);
    }

    /// <summary>Replaces all members. This is the only way in for a new one.</summary>
    public void SetWarMemberInfo(List<DWarGrid>? records)
    {
        if (records is null) return;

        m_WarMemberInfoDict.Clear();
        foreach (var record in records)
        {
            var member = new WarMemberInfo(this);
            if (m_WarMemberInfoDict.TryAdd(record.humanId, member)) member.SetWarHeroInfo(record);
            else Log.Error($"Member {record.humanId} stands twice on one side of the war.");
        }
    }

    /// <summary>The member stays the same object, so whoever shows it sees the change.</summary>
    public void UpdateWarMemberInfo(DWarGrid? record)
    {
        if (record is null || GetWarMemberInfo(record.humanId) is not { } member) return;

        member.SetWarHeroInfo(record);
        Events.Notify(ApplicationCMD.AllianceWarGridUpdate, member);
        if (record.resurgenceMovie) Events.Notify(ApplicationCMD.AllianceWarGridHeroRevive, member.Id);
    }

    public void RemoveWarMemberInfo(long humanId)
    {
        if (m_WarMemberInfoDict.Remove(humanId)) Events.Notify(ApplicationCMD.AllianceWarDeleteWarGrid, CampType);
    }

    public WarMemberInfo? GetWarMemberInfo(long id) => m_WarMemberInfoDict.GetValueOrDefault(id);

    /// <summary>The highest rank first, and within it the weakest.</summary>
    public List<WarMemberInfo> GetWarMemberInfos() =>
        [.. m_WarMemberInfoDict.Values.OrderBy(member => member.Type).ThenBy(member => member.TeamPower)];

    public void Clear()
    {
        AllianceId = 0;
        AllianceName = "";
        IconBgId = 0;
        IconId = 0;
        Point = 0;
        m_WarMemberInfoDict.Clear();
    }
}
