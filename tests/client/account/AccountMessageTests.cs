namespace Tessaroon.Client.Tests;

public sealed class AccountMessageTests : PopUpTest
{
    private readonly SCAccountHandler handler = new();

    [Theory]
    [InlineData(BanType.CHARGE, 90_030, true, "You may not buy for now. Why (1d 1h left)")]
    [InlineData(BanType.CHAT, 3_700, true, "You may not chat for now. Why (1h 1m left)")]
    [InlineData(BanType.CHAT, -5, false, "You may not chat for now.")]
    [InlineData(BanType.ACCOUNT, -5, false, "This account is barred. Why")]
    [InlineData(BanType.ACCOUNT, null, true, "This account is barred. Why")]
    public void A_ban_tells_its_reason_and_the_time_that_is_left(BanType type, int? seconds, bool holds, string text)
    {
        var end = PlayerInfoModel.Instance.CurrentTimestampMiSecond + seconds * 1000L ?? BanModel.Permanent;
        BanModel.Instance.SCHumanBaninfoUpdate(new() { baninfos = { new() { banType = (int)type, banTime = end, banReason = "Why" } } });
        Assert.Equal((holds, text), (BanModel.Instance.IsBan((int)type), BanModel.Instance.GetBanReason((int)type)));
    }

    [Fact]
    public void Only_a_sub_account_is_refused_and_only_what_it_was_not_granted()
    {
        var rights = PlayerAuthorityModel.Instance;
        handler.OnSCMinorAccount(new() { authority = { PlayerAuthority.CHAT } });
        Assert.False(rights.NoAuthority(PlayerAuthority.MAIL_DELETE));

        PlayerModel.Instance.SetSubAccount(true);
        Assert.False(rights.NoAuthority(PlayerAuthority.CHAT));
        Assert.True(rights.NoAuthority(PlayerAuthority.MAIL_DELETE));
        Assert.NotNull(Tips.Shown(TipsType.ErrorTips));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-2, 0)]
    public void A_video_is_settled_by_a_final_answer_and_only_for_its_player(int answer, int settled)
    {
        new MadeUpPlayer().LogIn();
        var key = SCAccountHandler.RewardSettledKey;
        handler.OnSCWatchVideoAdver(new() { errorCode = answer });
        Assert.Equal(settled, Settings.GetInt(key));

        Session.End();
        new MadeUpPlayer().LogIn(human => human.id++);
        Assert.NotEqual(key, SCAccountHandler.RewardSettledKey);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "ada")]
    public void An_inviter_is_kept_until_the_report_has_succeeded(bool result, string kept)
    {
        PlayerModel.Instance.SetInvitedUser("ada");
        handler.OnSCFriendInviteReport(new() { result = result });
        Assert.Equal(kept, PlayerModel.Instance.invitedUser);
    }
}
