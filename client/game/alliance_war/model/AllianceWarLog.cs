namespace Tessaroon.Client;

/// <summary>One attack of a war.</summary>
public sealed class AllianceWarLog(AllianceWarInfo war)
{
    public long AttackerId { get; private set; }
    public long DefenderId { get; private set; }

    /// <summary>What the attack has earned.</summary>
    public float Point { get; private set; }

    public long CreateTime { get; private set; }

    /// <summary>Null if the member has been removed since.</summary>
    public WarMemberInfo? AttackMemberInfo => war.FindMember(AttackerId);

    public WarMemberInfo? DefenderMemberInfo => war.FindMember(DefenderId);

    public void SetAllianceWarLog(DWarLog record)
    {
        AttackerId = record.attackerId;
        DefenderId = record.defenderId;
        Point = record.point;
        CreateTime = record.createTime;
    }
}
