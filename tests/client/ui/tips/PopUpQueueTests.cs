namespace Tessaroon.Client.Tests;

public class PopUpQueueTests : PopUpTest
{
    private static MessageQueueManager Queue => MessageQueueManager.Instance;

    [Fact]
    public void Pop_ups_wait_for_the_bare_home_screen_and_come_one_by_one_in_their_order()
    {
        Queue.AddMessage(MessageQueueType.Rate, false);
        Queue.AddMessage(MessageQueueType.Rate, false);
        Queue.AddMessage(MessageQueueType.AllianceWarResults, false);
        Assert.Equal(WindowNavigator.None, Next());

        GoHome();
        Assert.Equal(WindowType.Window_AllianceWarResults, Next());
        Assert.Equal(WindowType.Window_AllianceWarResults, Next(closeFirst: false));
        Assert.Equal(WindowType.Window_Rate, Next());
        Assert.Equal(WindowNavigator.None, Next());
    }

    [Fact]
    public void The_city_brings_them_on_by_itself_on_arrival_and_after_any_window()
    {
        Queue.AddMessage(MessageQueueType.Rate, false);
        GoHome();
        Await(WindowType.Window_Rate);

        WindowManager.HideAllWindow();
        WindowManager.Navigator.ShowWindowNow(WindowType.WINDOW_BAG);
        Queue.AddMessage(MessageQueueType.AllianceWarResults, true);
        Host.StepSeconds(0.5f);
        Assert.Equal(WindowType.WINDOW_BAG, WindowManager.CurrentWindow);
        WindowManager.HideWindow(WindowType.WINDOW_BAG);
        Await(WindowType.Window_AllianceWarResults);
    }

    [Fact]
    public void Two_pop_ups_of_one_kind_both_keep_their_data()
    {
        GoHome();
        Queue.AddMessage(MessageQueueType.VipPast, false, 900L);
        Queue.AddMessage(MessageQueueType.VipPast, false, 901L);

        foreach (var expiry in new[] { 900, 901 })
        {
            Assert.Equal(WindowType.Window_VipPast, Next());
            Assert.Equal(1, Settings.GetInt($"VipPastTip_{PlayerModel.Instance.ID}_{expiry}"));
        }
    }

    [Fact]
    public void The_result_of_a_war_that_arrives_twice_is_shown_once()
    {
        GoHome();
        Queue.AddMessage(MessageQueueType.AllianceWarResults, false, new object());
        Queue.AddMessage(MessageQueueType.AllianceWarResults, false, new object());

        Assert.Equal([WindowType.Window_AllianceWarResults, WindowNavigator.None], [Next(), Next()]);
    }

    [Fact]
    public void A_type_can_be_removed_also_after_one_of_it_was_shown()
    {
        GoHome();
        Queue.AddMessage(MessageQueueType.Rate, false);
        Next();
        Queue.AddMessage(MessageQueueType.Rate, false);

        Queue.RemoveMessage(MessageQueueType.Rate);

        Assert.False(Queue.IsContainKey(MessageQueueType.Rate));
    }

    [Theory]
    [InlineData(MessageQueueType.NewbieGift)]
    [InlineData(MessageQueueType.PVP)]
    [InlineData(MessageQueueType.VipRenew)]
    public void A_pop_up_with_nothing_to_show_does_not_block_the_next(MessageQueueType type)
    {
        GoHome();
        Host.StepSeconds(0.1f);
        Queue.AddMessage(MessageQueueType.Rate, false);
        Queue.AddMessage(type, false);

        Assert.Equal([WindowNavigator.None, WindowType.Window_Rate], [Next(), Next()]);
    }

    [Fact]
    public void Who_has_renewed_vip_is_not_reminded_of_its_end()
    {
        GoHome();
        PlayerModel.Instance.SetVipExpireTime(int.MaxValue * 1000L);
        Queue.AddMessage(MessageQueueType.VipRenew, false, 900L);
        Queue.AddMessage(MessageQueueType.Rate, false);

        Assert.Equal(WindowType.Window_Rate, Next());
    }

    [Fact]
    public void What_the_player_need_not_read_any_more_makes_way_at_once()
    {
        GoHome();
        Queue.AddMessage(MessageQueueType.AllianceJoin, false, new SCLeagueNotice { type = (int)AllianceNoticeType.Joined });
        Queue.AddMessage(MessageQueueType.Invite, false, 1);
        Queue.AddMessage(MessageQueueType.Rate, false);

        Next();
        Assert.False(Queue.IsContainKey(MessageQueueType.Invite));
        new SCAccountHandler().OnSCGetInviteReward(new() { ret = (int)SocialResult.Refused });
        Await(WindowType.Window_Rate);
    }

    [Fact]
    public void One_that_waits_with_data_can_be_called_out_of_turn()
    {
        Queue.AddMessage(MessageQueueType.Rate, false);
        Queue.AddMessage(MessageQueueType.Invited, false, 2);

        Queue.CheckMessageQueue(MessageQueueType.Rate);
        Queue.CheckMessageQueue(MessageQueueType.Invited);
        Await(WindowType.Window_Friend);

        Assert.Equal((true, false), (Queue.IsContainKey(MessageQueueType.Rate), Queue.IsContainKey(MessageQueueType.Invited)));
    }

    [Fact]
    public void The_next_player_inherits_no_pop_up()
    {
        Queue.AddMessage(MessageQueueType.Rate, false);

        Session.End();

        Assert.False(Queue.IsContainKey(MessageQueueType.Rate));
    }

    private static void GoHome() => ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN);

    private int Next(bool closeFirst = true)
    {
        if (closeFirst) WindowManager.HideAllWindow();
        Queue.CheckMessageQueue(0);
        Host.StepSeconds(0.1f);
        Host.StepUntil(() => WindowManager.Navigator.ActiveWindows.All(WindowManager.IsOpen));
        return WindowManager.CurrentWindow;
    }
}
