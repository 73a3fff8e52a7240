namespace Tessaroon.Server;

/// <summary>An alliance as it is stored. Read it freely; alter it only through the operations, which check and tell.</summary>
public sealed class Alliance
{
    public long Id { get; set; }

    public long Founded { get; set; }

    /// <summary>One of the neighbours' own, which goes on without people.</summary>
    public bool CameWithWorld { get; set; }

    public AllianceSettings Settings { get; set; } = new();

    public List<AllianceMember> Members { get; set; } = [];

    /// <summary>The oldest first.</summary>
    public List<JoinRequest> Requests { get; set; } = [];

    public long TitanScore { get; set; }

    public long WarScore { get; set; }

    public AllianceMember? Member(long playerId) => Members.Find(member => member.PlayerId == playerId);

    public AllianceMember Leader() => Members.Single(member => member.Rank == AllianceMemberType.Leader);

    public bool HasPlaceFor(AllianceMemberType rank) =>
        Members.Count(member => member.Rank == rank) < GameRows.Shipped.Get<ConfAllianceRank>((int)rank)!.number;

    public bool HasRoom() => Members.Count < AllianceRules.MostMembers;
}
