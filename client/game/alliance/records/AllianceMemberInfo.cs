namespace Tessaroon.Client;

/// <summary>One member of an alliance.</summary>
public sealed class AllianceMemberInfo
{
    public long AllianceId { get; set; }
    public long Id { get; set; }
    public string IconId { get; set; } = "";
    public long AvatarInfo { get; set; }
    public AllianceMemberType Type { get; set; }
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public int Trophies { get; set; }

    /// <summary>Unix milliseconds.</summary>
    public long JoinTime { get; set; }

    /// <summary>The server's second in which this was last filled.</summary>
    public int UpdateTime { get; set; }

    public void SetAllianceMemberInfo(long leagueId, DLeagueMember member)
    {
        AllianceId = leagueId;
        Id = member.humanId;
        IconId = member.imageId ?? "";
        AvatarInfo = member.avatarInfo;
        Type = (AllianceMemberType)member.rank;
        Name = member.name ?? "";
        Level = member.level;
        Trophies = member.medal;
        JoinTime = member.joinTime;
        UpdateTime = PlayerInfoModel.Instance.CurrentTimestamp;
    }

    public bool IsMySelf() => Id == PlayerModel.Instance.ID;

    public bool IsLeader() => Type == AllianceMemberType.Leader;
}
