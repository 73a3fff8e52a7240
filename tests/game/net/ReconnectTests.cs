namespace Tessaroon.Game.Tests;

public sealed class ReconnectTests : GameTest
{
    private readonly Func<Reachability> network = Device.Network;

    public ReconnectTests() : base(feature: new Bakery())
    {
        // The bakery answers with a message of the bag, whose own handler would not understand it.
        MsgHandler.Reg(MsgDef.SCItemUse, _ => { });
        Player.Received.Clear();
    }

    private static bool IsWaiting => TipManager.Instance.Shown(TipsType.WaitTips) is not null;
    private static bool ShowsNetworkTip => TipManager.Instance.Shown(TipsType.WifiTips) is not null;

    private CuttingProxy Line => Player.GameLine;
    private long[] Gems => [.. Player.Received.OfType<SCHumanUpdate>().Select(update => (long)update.human!.diamond)];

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
        Line.CutAt(frame, where);
        Net.Send(Bakery.Order(loaves: 7), true);
        Assert.True(IsWaiting);

        // A request that the reconnect overtakes is dropped by the server, and the tip is right then.
        Player.Server.AwaitAbsence(Player.Id);
        Player.Await<SCAccountReconnectResult>();
        Assert.Equal(happens ? [] : [Player.Words("request_lost")], Player.Tips);
        Net.Send(Bakery.Order(loaves: 1), true);
        Player.Settle();

        Assert.Equal(happens ? [93, 92] : [99], Gems);
        Assert.Equal(Gems.Length, Player.Received.OfType<SCItemUse>().Count());
        Assert.Equal((false, false, null), (IsWaiting, ShowsNetworkTip, Player.Dialog));
    }

    [Fact]
    public void While_the_server_is_away_only_the_requests_of_the_player_are_reported_and_none_covers_the_screen()
    {
        Line.IsDown = true;
        Player.Server.Command($"drop {Player.Id}");
        Player.Until(() => ShowsNetworkTip);
        Assert.False(IsReported(new CSClearRedPoint(), waits: false));
        Assert.True(IsReported(new CSCollectBuilding(), waits: false));
        Assert.True(IsReported(Bakery.Order(loaves: 1), waits: true));
        Assert.False(IsWaiting);

        // It is kept, and sent again by itself.
        Assert.False(IsReported(new CSBattleResult { result = new() }, waits: true));

        bool IsReported(msg_base request, bool waits)
        {
            Player.Wait(1.1f);
            Player.Do(() => Net.Send(request, waits));
            return Player.Tips.Contains(Player.Words("request_lost"));
        }
    }

    [Fact]
    public void When_an_answer_is_overdue_the_network_tip_takes_the_place_of_the_cover_until_the_server_speaks()
    {
        Line.IsMute = true;
        NetManager.Instance.TcpClient.SetHeartBeat(float.MaxValue, 0);
        Net.Send(Bakery.Order(loaves: 1), true);
        Jump(10.1f);
        Assert.Equal((false, true), (IsWaiting, ShowsNetworkTip));
        Line.IsMute = false;
        Player.Server.Command($"give {Player.Id} gems 1");
        Player.Until(() => Gems.Length > 0);
        Assert.False(ShowsNetworkTip);
    }

    [Theory]
    [InlineData("SCHandshake", Cut.Before)]
    [InlineData("CSAccountReconnect", Cut.Midway)]
    [InlineData("SCAccountReconnectResult", Cut.Before)]
    [InlineData("SCHumanUpdate", Cut.After)]
    public void What_was_missed_comes_once_even_when_the_reconnect_is_cut_too(string frame, Cut where)
    {
        Line.CutAt(frame, where);
        Player.Server.Restart();
        Player.Server.Command($"give {Player.Id} gems 1");
        Player.Server.Command($"give {Player.Id} gems 1");
        Player.Until(() => !Line.IsArmed && Gems.Length == 2);
        Player.Wait(10);
        Assert.Equal([101, 102], Gems);
    }

    [Fact]
    public void A_request_in_the_moment_of_the_reconnect_does_not_overtake_it()
    {
        Player.Server.Command($"drop {Player.Id}");
        Player.Until(() =>
        {
            NetManager.Instance.TcpClient.SendData(new CSPing());
            return Player.Received.OfType<SCAccountReconnectResult>().Any();
        });
        Assert.Equal(2, Line.Connections);
    }

    [Fact]
    public void Game_and_chat_outlive_a_restart_of_the_server_and_two_players_hear_each_other()
    {
        Player.RestartServer();
        Assert.Equal(1, Player.Received.OfType<SCAccountReconnectResult>().Single().resultCode);
        Player.Await<SCZChatGainMessage>();

        var bob = Player.Server.JoinChat(Player.Neighbour());
        bob.Drain();
        bob.Send(new CSZChatSendMessage { roomType = 1, content = "Morning" });
        Assert.Equal("Morning", Player.Await<SCZChatSendMessage>().chatMessage.Single().content);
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
        Line.IsDown = true;
        Player.Server.Command($"drop {Player.Id}");
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            Player.Until(() => failures == attempt);
            Jump(7);
            Assert.Equal(1 + attempt, Line.Connections);
            if (attempt == 3) Line.IsDown = false;
            Jump(1.1f);
        }

        if (inBattle)
        {
            Assert.Null(Player.Dialog);
            Player.Await<SCAccountReconnectResult>();
            return;
        }

        Assert.Contains(Player.Words("reconnect_message_network"), Player.Texts(Player.Dialog));
        Player.ConfirmDialog();
        Player.Await<SCInitFinish>();
    }

    [Fact]
    public void A_session_that_went_on_elsewhere_is_not_resumed()
    {
        Player.Server.Restart();
        Player.Server.Connect().LogIn(PlayerModel.Instance.Uid!, PlayerModel.Instance.lobbyToken!);
        Player.Until(() => Player.Dialog is not null);
        Player.ConfirmDialog();
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_START));
        Assert.All(Player.TakeErrors(), error => Assert.StartsWith("OnSCZChatLoginResult", error));
    }

    [Fact]
    public void A_dead_line_is_noticed_at_the_third_ping()
    {
        Line.IsMute = true;
        NetManager.Instance.SetHeartBeat();
        Jump(0.1f);
        Jump(10.1f);
        Assert.True(NetManager.Instance.IsConnected);
        Jump(10.1f);
        Assert.Equal((false, true), (NetManager.Instance.IsConnected, ShowsNetworkTip));
    }

    [Theory]
    [InlineData(40, false, true)]
    [InlineData(50, false, false)]
    [InlineData(40, true, false)]
    public void Two_unanswered_requests_within_a_minute_give_up(float pause, bool inBattle, bool givesUp)
    {
        BattleManager.Instance.IsInBattle = inBattle;
        Line.IsMute = true;

        // Without a heartbeat, which would notice the dead line first.
        NetManager.Instance.TcpClient.SetHeartBeat(float.MaxValue, 0);
        Net.Send(new CSHandshake(), true);
        Jump(9.9f);
        Assert.True(IsWaiting);
        Jump(0.2f);
        Assert.Equal((false, null), (IsWaiting, Player.Dialog));

        Jump(pause);
        Net.Send(new CSHandshake(), true);
        Jump(10.1f);
        Assert.Equal(givesUp, Player.Dialog is not null);
    }

    [Fact]
    public void An_unanswered_reconnect_is_asked_once_more_before_it_gives_up()
    {
        // Before the game hears of it and asks, or the answer could be faster.
        NetEvent.OnReconnect = (Action)(() => Line.IsMute = true) + NetEvent.OnReconnect;
        Player.Server.Command($"drop {Player.Id}");
        Player.Until(() => Line.IsMute);
        Jump(10.1f);
        Assert.Equal((false, null), (IsWaiting, Player.Dialog));
        Jump(10.1f);
        Assert.NotNull(Player.Dialog);
    }

    [Fact]
    public void An_unanswered_battle_result_gives_up_without_the_sign_of_a_weak_network_above_the_dialog()
    {
        Line.IsMute = true;
        NetManager.Instance.TcpClient.SetHeartBeat(float.MaxValue, 0);
        Net.Send(new CSBattleResult(), true);
        Jump(10.1f);
        Assert.Equal((true, false), (Player.Dialog is not null, ShowsNetworkTip));
    }

    [Fact]
    public void Losing_the_network_three_times_in_ten_seconds_gives_up()
    {
        Device.Network = () => Reachability.None;

        // The network is looked at every sixty frames, so these must be frames of the usual length.
        for (var frame = 0; frame < 600 && Player.Dialog is null; frame++)
        {
            Player.Frame();
            Player.Until(() => !NetManager.Instance.IsConnecting);
        }

        Assert.NotNull(Player.Dialog);
        Assert.Equal(3, Line.Connections);
    }

    /// <summary>Lets the client's time jump, and steps until every periodic check has run.</summary>
    private void Jump(float seconds)
    {
        Player.Frame(seconds);
        for (var frame = 0; frame < 60; frame++) Player.Frame(0.0001f);
    }
}
