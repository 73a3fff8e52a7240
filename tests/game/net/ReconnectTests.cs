namespace Tessaroon.Game.Tests;

public sealed class ReconnectTests : OnlineTest
{
    private readonly Func<Reachability> network = Device.Network;

    public ReconnectTests() : base(Bakery.Open())
    {
        // The bakery borrows this answer, which is no business of the bag's handler here.
        MsgHandler.Reg(MsgDef.SCItemUse, _ => { });
        LogIn();
        Received.Clear();
    }

    private long[] Gems => [.. Received.OfType<SCHumanUpdate>().Select(update => (long)update.human!.diamond)];

    public override void Dispose()
    {
        Device.Network = network;
        base.Dispose();
    }

    [Theory]
    [InlineData("CSCompleteUpgradeBuilding", Cut.Before, false)]
    [InlineData("CSCompleteUpgradeBuilding", Cut.Midway, false)]
    [InlineData("CSCompleteUpgradeBuilding", Cut.After, true)]
    [InlineData("SCItemUse", Cut.Before, true)]
    [InlineData("SCItemUse", Cut.Midway, true)]
    [InlineData("SCItemUse", Cut.After, true)]
    [InlineData("SCHumanUpdate", Cut.Midway, true)]
    [InlineData("SCHumanUpdate", Cut.After, true)]
    public void A_request_that_is_cut_happens_once_with_all_its_answers_or_not_at_all(string frame, Cut where, bool happens)
    {
        GameLine.CutAt(frame, where);
        Net.Send(Bakery.Order(loaves: 7), true);
        Assert.True(View.IsWaiting);
        Until(() => Received.SkipWhile(each => each is not SCAccountReconnectResult).OfType<SCPing>().Any());
        Assert.Equal(happens ? [] : [MsgDef.CSCompleteUpgradeBuilding], View.LostRequests);
        Net.Send(Bakery.Order(loaves: 1), true);
        Drain();

        Assert.Equal(happens ? [93, 92] : [99], Gems);
        Assert.Equal(Gems.Length, Received.OfType<SCItemUse>().Count());
        Assert.Equal((false, false, null), (View.IsWaiting, View.ShowsNetworkTip, View.Dialog));
    }

    [Fact]
    public void While_the_server_is_away_only_the_requests_of_the_player_are_reported_and_none_covers_the_screen()
    {
        GameLine.IsDown = true;
        Server.Command("drop ada");
        Until(() => View.ShowsNetworkTip);
        Net.Send(new CSClearRedPoint(), false);
        Net.Send(new CSCollectBuilding(), false);
        Net.Send(Bakery.Order(loaves: 1), true);
        Assert.Equal([MsgDef.CSCollectBuilding, MsgDef.CSCompleteUpgradeBuilding], View.LostRequests);
        Assert.False(View.IsWaiting);
    }

    [Theory]
    [InlineData("SCHandshake", Cut.Before)]
    [InlineData("CSAccountReconnect", Cut.Midway)]
    [InlineData("SCAccountReconnectResult", Cut.Before)]
    [InlineData("SCHumanUpdate", Cut.After)]
    public void What_was_missed_comes_once_even_when_the_reconnect_is_cut_too(string frame, Cut where)
    {
        GameLine.CutAt(frame, where);
        Server.Restart();
        Server.Command("give ada gems 1");
        Server.Command("give ada gems 1");
        Until(() => !GameLine.IsArmed && View.ShowsNetworkTip);
        Skip(8);
        Await<SCHumanUpdate>(2);
        Drain();
        Assert.Equal([101, 102], Gems);
    }

    [Fact]
    public void A_request_in_the_moment_of_the_reconnect_does_not_overtake_it()
    {
        Server.Command("drop ada");
        Until(() =>
        {
            Net.Send(new CSHandshake(), false);
            return Received.OfType<SCAccountReconnectResult>().Any();
        });
        Assert.Equal(2, GameLine.Connections);
    }

    [Fact]
    public void Game_and_chat_outlive_a_restart_of_the_server_and_two_players_hear_each_other()
    {
        Server.Restart();
        Assert.Equal(1, Await<SCAccountReconnectResult>().resultCode);
        Await<SCZChatGainMessage>();

        var bob = Server.JoinChat(Server.LogIn("bob"));
        bob.Drain();
        bob.Send(new CSZChatSendMessage { roomType = 1, content = "Morning" });
        Assert.Equal("Morning", Await<SCZChatSendMessage>().chatMessage.Single().content);
        NewChatNet.Send(new CSZChatSendMessage { roomType = 1, content = "Toast?" }, true);
        bob.Expect<SCZChatSendMessage>();
        Assert.Equal("Toast?", bob.Expect<SCZChatSendMessage>().chatMessage.Single().content);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Three_reconnects_eight_seconds_apart_give_up_except_in_a_battle(bool inBattle)
    {
        BattleManager.Instance.IsInBattle = inBattle;
        var failures = 0;
        NetEvent.OnReConnectFailed += () => failures++;
        GameLine.IsDown = true;
        Server.Command("drop ada");
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            Until(() => failures == attempt);
            Skip(7);
            Assert.Equal(1 + attempt, GameLine.Connections);
            if (attempt == 3) GameLine.IsDown = false;
            Skip(1.1f);
        }

        Assert.Equal(inBattle ? null : "reconnect_message_network", View.Dialog);
        if (!inBattle) View.Confirm();
        Until(() => Received.Any(each => inBattle ? each is SCAccountReconnectResult : each is SCInitFinish));
    }

    [Fact]
    public void A_session_that_went_on_elsewhere_is_not_resumed()
    {
        Server.Restart();
        Server.LogIn("ada");
        Until(() => View.Dialog is not null);
        View.Confirm();
        Assert.Equal(WindowType.WINDOW_START, View.Window);
        Assert.All(TakeErrors(), error => Assert.StartsWith("OnSCZChatLoginResult", error));
    }

    [Fact]
    public void A_dead_line_is_noticed_at_the_third_ping()
    {
        GameLine.IsMute = true;
        NetManager.Instance.SetHeartBeat();
        Skip(0.1f);
        Skip(10.1f);
        Assert.True(NetManager.Instance.IsConnected);
        Skip(10.1f);
        Assert.Equal((false, true), (NetManager.Instance.IsConnected, View.ShowsNetworkTip));
    }

    [Theory]
    [InlineData(40, false, true)]
    [InlineData(50, false, false)]
    [InlineData(40, true, false)]
    public void Two_unanswered_requests_within_a_minute_give_up(float pause, bool inBattle, bool givesUp)
    {
        BattleManager.Instance.IsInBattle = inBattle;
        GameLine.IsMute = true;
        Net.Send(new CSHandshake(), true);
        Skip(9.9f);
        Assert.True(View.IsWaiting);
        Skip(0.2f);
        Assert.Equal((false, null), (View.IsWaiting, View.Dialog));

        Skip(pause);
        Net.Send(new CSHandshake(), true);
        Skip(10.1f);
        Assert.Equal(givesUp, View.Dialog is not null);
    }

    [Fact]
    public void Losing_the_network_three_times_in_ten_seconds_gives_up()
    {
        Device.Network = () => Reachability.None;
        Until(() => View.Dialog is not null);
        Assert.Equal(3, GameLine.Connections);
    }
}
