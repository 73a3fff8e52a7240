namespace Tessaroon.Config;

/// <summary>The numbers by which client and server speak of invitations.</summary>
public static class Invitations
{
    /// <summary>The two kinds of reward, in <see cref="ConfInviteReward.invitetype"/> and in the request for one.</summary>
    public const int ForHost = 1, ForGuest = 2;

    /// <summary>The key of the guest's reward. The host's milestones have the keys 1, 2, 3 and so on.</summary>
    public const int GuestRow = 100;

    /// <summary>From this level on a guest counts, and can no longer name a host.</summary>
    public const int GuestLevel = 5;

    /// <summary>Why a code is refused.</summary>
    public const int UnknownCode = 638, OwnCode = 639, HasHost = 640, LevelTooHigh = 1052;
}
