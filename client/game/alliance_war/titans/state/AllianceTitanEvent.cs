namespace Tessaroon.Client;

/// <summary>An attack on the titan, or all attacks of one member together.</summary>
public sealed class AllianceTitanEvent
{
    public long MemberId { get; set; }

    /// <summary>As it was typed: escape it before it is shown.</summary>
    public string MemberName { get; set; } = "";

    public int Damage { get; set; }

    /// <summary>Of a single attack it is 0 until it is counted.</summary>
    public int AttackNum { get; set; }

    /// <summary>Unix milliseconds; of several attacks the time of the last.</summary>
    public long LogTime { get; set; }

    public string MemberIconId { get; set; } = "";
    public int MemberTrophies { get; set; }
    public long AvatarInfo { get; set; }

    public void SetAllianceTitanEvent(DLeagueBossEvent attack)
    {
        MemberId = attack.humanId;
        MemberName = attack.name ?? "";
        Damage = attack.damage;
        LogTime = attack.logTime;
        MemberIconId = attack.imageId;
        MemberTrophies = attack.medal;
        AvatarInfo = attack.avatarInfo;
    }
}
