namespace Tessaroon.Server.Tests;

/// <summary>What a sub-account may do only with the authority for it. Ada's requests are sound, but for what a new player lacks.</summary>
public sealed class SubAccountTests : ServerTest
{
    private const string NotAllowed = "insufficient_authority";

    public static TheoryData<int, msg_base> Requests => new()
    {
        { PlayerAuthority.BUILDING_LEVELUP, new CSBuyBuilding { id = 1008, confId = 601 } },
        { PlayerAuthority.BUILDING_LEVELUP, new CSUpgradeBuilding { buildingId = 3 } },
        { PlayerAuthority.BUILDING_LEVELUP, new CSConvertBuilding { buildingId = 3 } },
        { PlayerAuthority.BUILDING_LEVELUP, new CSExchangeFunc { funcType = 2, msgParams = { 3 } } },
        { PlayerAuthority.PVE_TITAN, new CSLeagueBossBattle { teamId = 1 } },
        { PlayerAuthority.PVE_TITAN, new CSLeagueBossBattleNew { teamId = 1 } },
        { PlayerAuthority.ALLIANCE_CHANGE, new CSLeagueRequest { leagueId = 1 } },
        { PlayerAuthority.NICKNAME_AVATAR_CHANGE, new CSChangeAvatar { avatarSn = 202 } },
        { PlayerAuthority.CHAT, new CSZChatSendMessage { roomType = 1, content = "Toast?" } },
        { PlayerAuthority.FRIEND_INVITE, new CSFriendInviteReport { inviteUid = "1" } },
        { PlayerAuthority.MAIL_DELETE, new CSModifyMailStateMessage { mailId = "1", state = 2 } },
    };

    [Theory]
    [MemberData(nameof(Requests))]
    public void Each_request_needs_its_authority(int authority, msg_base request)
    {
        Server.Command("sub ada");
        Assert.Equal(NotAllowed, TipFor(request));

        Server.Command($"sub ada {authority}");
        Assert.NotEqual(NotAllowed, TipFor(request));
    }

    [Fact]
    public void The_code_of_a_sub_account_that_may_not_invite_is_nobodys()
    {
        Server.Command("sub ada");
        var enter = new CSFriendInviteReport { inviteUid = Ada.Human.shrotId };

        Assert.Equal(Invitations.UnknownCode, Server.LogIn("guest").Ask<SCInvitePushMsg>(enter).ret);
    }

    private string? TipFor(msg_base request)
    {
        if (request is not CSZChatSendMessage) return Tip(Ask(request));

        using var chat = Server.JoinChat(Ada);
        return Tip(chat.Ask(request));
    }
}
