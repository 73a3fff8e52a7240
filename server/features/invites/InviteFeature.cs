/*
 * Links a newcomer to a host and pays rewards to both sides, keeping all progress in each player's
 * Invitation. TakeCode stores the host once; SettleIn later adds one to that host's guests when
 * the newcomer reaches GuestLevel. GiveReward then pays either the host's next milestone or the
 * guest's single reward. Whoever's Invitation changes is sent it anew through PushState.
 */
namespace Tessaroon.Server;

/// <summary>A newcomer names a host by the host's short id. When the newcomer has settled in, both may ask for their rewards.</summary>
internal sealed class InviteFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, PushState);
        on.Request<CSFriendInviteReport>(TakeCode, refused: _ => new SCFriendInviteReport { result = false });
        on.Request<CSGetInviteReward>(GiveReward, refused: _ => new SCGetInviteReward { ret = (int)SocialResult.Refused });
        on.Deed<LevelReached>(SettleIn);
        on.Command("guest", "", "counts an invited friend", (player, _) => CountGuest(player));
    }

    private static void PushState(Player player)
    {
        var state = player.Get<Invitation>();
        player.Push(new SCInviteInfoMsg
        {
            introducer = state.HostId,
            introducerName = player.Change.Find(state.HostId)?.Get<Profile>().Name ?? "",
            introducerRewardIndex = state.HasGuestReward ? 1 : 0,
            inviteNum = state.Guests,
            inviteRewardIndex = state.MilestonesTaken,
        });
    }

    private static bool HasSettled(Player player) => player.Get<Profile>().Level >= Invitations.GuestLevel;

    private static void TakeCode(Player player, CSFriendInviteReport request)
    {
        player.RefuseWithout(PlayerAuthority.FRIEND_INVITE);
        var host = player.Change.FindHost(request.inviteUid);
        var obstacle = ObstacleTo(player, host);
        player.Push(new SCFriendInviteReport { result = obstacle == 0 });
        player.Push(new SCInvitePushMsg { ret = obstacle });
        // Both answers have gone out by now, with the reason in ret; an obstacle leaves HostId as
        // it was.
        if (obstacle != 0) return;

        player.Get<Invitation>().HostId = host!.Id;
        PushState(player);
    }

    private static int ObstacleTo(Player guest, Player? host)
    {
        // Comparing with true also catches a null host, so an unknown code and a host without the
        // authority get the same answer. Past this line the host is not null, on which TakeCode
        // relies.
        if (host?.HasAuthority(PlayerAuthority.FRIEND_INVITE) != true) return Invitations.UnknownCode;
        if (guest.Get<Invitation>().HostId != 0) return Invitations.HasHost;
        // A settled player could no longer count for a host, since SettleIn acts only on reaching
        // that very level.
        if (HasSettled(guest)) return Invitations.LevelTooHigh;

        // Newcomers who name each other in a ring would all be paid as hosts, and nobody new has come. Older cities have such rings.
        var hosts = new HashSet<Player>();
        // Follows the chain from the host to his host and so on. If A enters B's code, B named C
        // and C named A, the walk meets A and refuses; A's own code is caught at the first step.
        // Add returns false for somebody already met, which ends the walk in an older ring that
        // does not include the guest.
        for (var earlier = host; earlier is not null && hosts.Add(earlier); earlier = guest.Change.Find(earlier.Get<Invitation>().HostId))
            if (earlier == guest) return Invitations.OwnCode;
        return 0;
    }

    private static void SettleIn(Player player, LevelReached deed)
    {
        // The level must match exactly, so higher levels do not count the same guest again.
        // Without a host there is nobody to tell.
        if (deed.Level != Invitations.GuestLevel || player.Change.Find(player.Get<Invitation>().HostId) is not { } host) return;

        PushState(player);
        CountGuest(host);
    }

    private static void CountGuest(Player host)
    {
        host.Get<Invitation>().Guests++;
        PushState(host);
    }

    private static void GiveReward(Player player, CSGetInviteReward request)
    {
        Refusal.Unless(request.rtype is Invitations.ForHost or Invitations.ForGuest);

        // Only two kinds get past the check above, so whatever is not for the host is for the
        // guest.
        var row = request.rtype == Invitations.ForHost ? TakeMilestone(player) : TakeGuestReward(player);
        player.Push(new SCGetInviteReward
        {
            ret = (int)SocialResult.Done, dropInfo = player.GrantDrop(row.Dropindex, RewardSource.Invitation),
        });
        PushState(player);
    }

    private static ConfInviteReward TakeMilestone(Player player)
    {
        var state = player.Get<Invitation>();
        // Milestones are taken one at a time in row order: after two, row 3 is tried. If it asks
        // for 5 guests, 4 are refused. A missing row or one of another kind ends the series.
        var row = GameRows.Shipped.Get<ConfInviteReward>(++state.MilestonesTaken);
        Refusal.Unless(row is { invitetype: Invitations.ForHost } && row.inviteNum <= state.Guests);
        return row;
    }

    private static ConfInviteReward TakeGuestReward(Player player)
    {
        var state = player.Get<Invitation>();
        // The guest needs a host, must have reached GuestLevel and is paid once, which
        // HasGuestReward records.
        Refusal.Unless(state is { HostId: not 0, HasGuestReward: false } && HasSettled(player));
        state.HasGuestReward = true;
        return GameRows.Shipped.Get<ConfInviteReward>(Invitations.GuestRow)!;
    }
}
