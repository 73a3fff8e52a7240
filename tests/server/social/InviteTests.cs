namespace Tessaroon.Server.Tests;

public sealed class InviteTests : ServerTest
{
    private readonly RawClient guest;

    public InviteTests() => guest = Server.LogIn("guest");

    [Fact]
    public void A_code_must_be_of_another_player_the_first_and_in_time()
    {
        string[] unknown = ["", "999999", "-1", "1 OR 1", "99999999999999999999"];
        Assert.All(unknown, code => Assert.Equal(Invitations.UnknownCode, Enter(guest, code)));
        Assert.Equal(Invitations.OwnCode, Enter(guest, guest.Human.shrotId));
        Assert.Equal(0, Enter(guest, Ada.Human.shrotId));
        Assert.Equal(Invitations.HasHost, Enter(guest, Ada.Human.shrotId));

        // Nor may newcomers invite each other in a ring.
        var third = Server.LogIn("third");
        Assert.Equal(0, Enter(third, guest.Human.shrotId));
        Assert.Equal(Invitations.OwnCode, Enter(Ada, guest.Human.shrotId));
        Assert.Equal(Invitations.OwnCode, Enter(Ada, third.Human.shrotId));

        Raise("ada");
        Assert.Equal(Invitations.LevelTooHigh, Enter(Ada, guest.Human.shrotId));
    }

    [Fact]
    public void A_ring_from_the_days_when_it_could_be_made_does_not_hold_the_server_up()
    {
        Enter(guest, Ada.Human.shrotId);
        Server.Restart(meanwhile: () => Server.Execute(
            $$"""INSERT INTO slices VALUES ({{Ada.Human.id}}, 'Tessaroon.Server.Invitation', '{"HostId":{{guest.Human.id}}}')"""));

        Assert.Equal(0, Enter(Server.LogIn("third"), guest.Human.shrotId));
    }

    [Fact]
    public void Each_reward_is_paid_once_and_not_before_the_guest_has_settled_in()
    {
        Enter(guest, Ada.Human.shrotId);
        Assert.Equal((0, 0), (Gems(Ada, Invitations.ForHost), Gems(guest, Invitations.ForGuest)));

        Raise("guest");

        Assert.Equal((0, 0), (Gems(Ada, Invitations.ForGuest), Gems(guest, Invitations.ForHost)));
        Assert.Equal((20, 20), (Gems(Ada, Invitations.ForHost), Gems(guest, Invitations.ForGuest)));
        Assert.Equal((0, 0), (Gems(Ada, Invitations.ForHost), Gems(guest, Invitations.ForGuest)));
    }

    [Fact]
    public void The_milestones_come_in_order_and_end()
    {
        for (var number = 0; number < 9; number++) Server.Command("guest ada");

        Assert.Equal([20, 40, 60, 0], Enumerable.Range(0, 4).Select(_ => Gems(Ada, Invitations.ForHost)).ToList());
    }

    private static int Enter(RawClient player, string? code) =>
        player.Ask<SCInvitePushMsg>(new CSFriendInviteReport { inviteUid = code }).ret;

    private static int Gems(RawClient player, int kind)
    {
        var drops = player.Ask<SCGetInviteReward>(new CSGetInviteReward { rtype = kind }).dropInfo;
        return drops.Where(drop => drop is { type: RewardTypes.Resource, amountType: ResourceIds.Gems }).Sum(drop => drop.amount);
    }

    private void Raise(string name) => Server.Command($"give {name} experience 5000");
}
