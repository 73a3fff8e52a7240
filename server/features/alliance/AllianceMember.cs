namespace Tessaroon.Server;

/// <summary>A player's place in an <see cref="Alliance"/>. Name, level and face are read from the player.</summary>
public sealed record AllianceMember(long PlayerId, long Joined)
{
    public AllianceMemberType Rank { get; set; } = AllianceMemberType.Member;

    public bool May(AllianceJurisdiction right) => AllianceRules.Allows(
        GameRows.Shipped.Get<ConfAllianceRank>((int)Rank), GameRows.Shipped.Get<ConfAllianceJurisdiction>(right.ToString()));

    public bool Outranks(AllianceMember other) => Rank < other.Rank;
}
