namespace Tessaroon.Server;

/// <summary>A player's part in invitations, as a guest and as a host.</summary>
internal sealed class Invitation
{
    /// <summary>Whose code the player entered; 0 for nobody's.</summary>
    public long HostId { get; set; }

    public bool HasGuestReward { get; set; }

    /// <summary>Those of the player's own guests who have reached the level that counts.</summary>
    public int Guests { get; set; }

    public int MilestonesTaken { get; set; }
}
