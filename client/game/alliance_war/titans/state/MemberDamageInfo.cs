namespace Tessaroon.Client;

/// <summary>One of the best attackers of a finished hunt.</summary>
public sealed class MemberDamageInfo
{
    public long MemberId { get; private set; }

    /// <summary>As it was typed: escape it before it is shown.</summary>
    public string MemberName { get; private set; } = "";

    public int Damage { get; private set; }

    public void SetMemberDamageInfo(DLeagueBossTopPlayer player)
    {
        MemberId = player.humanId;
        MemberName = player.name ?? "";
        Damage = player.damage;
    }
}
