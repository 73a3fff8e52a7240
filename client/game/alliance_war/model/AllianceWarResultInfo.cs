namespace Tessaroon.Client;

/// <summary>One side of a war that has ended, with its best member. The names are escaped already.</summary>
public sealed class AllianceWarResultInfo
{
    public long AllianceId { get; private set; }
    public string AllianceName { get; private set; } = "";
    public int AllianceIconBgId { get; private set; }
    public int AllianceIconId { get; private set; }
    public int AlliancePoint { get; private set; }
    public int Energy { get; private set; }

    /// <summary>Below 1 if nobody stands out.</summary>
    public long MemberId { get; private set; }

    public string MemberName { get; private set; } = "";
    public string MemberIconId { get; private set; } = "";
    public long MemberAvatarInfo { get; private set; }
    public int MemberLevel { get; private set; }
    public int MemberTrophies { get; private set; }
    public int MemberPoint { get; private set; }

    public WarParty Party => new(AllianceId, AllianceName, AllianceIconBgId, AllianceIconId, AlliancePoint, Energy);
    [Uncalled] public Sprite? AllianceIconBgSprite => AllianceFlags.Cloth(AllianceIconBgId);
    [Uncalled] public Sprite? AllianceIconSprite => AllianceFlags.Sign(AllianceIconId);

    public void SetAllianceWarResultInfo(DLeagueWarRewardInfo record)
    {
        AllianceId = record.leagueId;
        AllianceName = ChatWords.Name(record.name);
        AllianceIconBgId = record.bannerBackgroud;
        AllianceIconId = record.banner;
        AlliancePoint = record.point;
        Energy = record.energy;
        MemberId = record.humanId;
        MemberName = ChatWords.Name(record.humanName);
        MemberIconId = record.imageId ?? "";
        MemberAvatarInfo = record.avatarInfo;
        MemberLevel = record.level;
        MemberTrophies = record.medal;
        MemberPoint = record.humanPoint;
    }
}
