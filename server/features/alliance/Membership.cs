namespace Tessaroon.Server;

/// <summary>A player's side of alliances.</summary>
internal sealed class Membership
{
    /// <summary>0 for none.</summary>
    public long AllianceId { get; set; }

    /// <summary>The alliances that hold a request of the player.</summary>
    public List<long> Asked { get; set; } = [];

    /// <summary>What happened while the player was away.</summary>
    public List<Notice> Waiting { get; set; } = [];

    internal sealed record Notice(AllianceNoticeType Type, string[] Names);
}
