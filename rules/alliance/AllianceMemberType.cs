namespace Tessaroon.Rules;

/// <summary>A member's rank, and its key in <see cref="ConfAllianceRank"/>. The lower number is the higher rank.</summary>
public enum AllianceMemberType
{
    None = 0,
    Leader = 1,
    CoLeader = 2,
    Elder = 3,
    Member = 4,
}
