namespace Tessaroon.Game.Tests;

public sealed class TarotTests : GameTest
{
    private const int Table = WindowType.Window_TarotDrawCard;

    private static ActivityModel Tarot => ActivityModel.Instance;

    private static int Badge => RedDotManager.Instance.GetPoint(RedDotType.Summon);

    [Fact]
    public void From_the_choice_to_the_last_card_with_a_restart_in_the_middle_of_a_film()
    {
        Assert.False(Player.Shows("Side/Slots/Moon"));
        OpenTarot();
        Choose("Sleepy Dart", "Coffee");
        Player.Tap("Grid/Select", index: 0);
        Assert.Single(Player.Tips);
        Player.Tap("Grid/Select", index: 6);
        Choose("Express Ticket", "Old Boot", "Bread");
        Player.Tap("Window_TwiceNotarize/GameButton_OK");
        Player.Tap("GameButton_Generate");
        Shuffle();
        Player.Tap("GameButton_Flop");
        Assert.Equal((Player.Words(MissionRefusals.NoKey), 0), (Assert.Single(Player.Tips), Badge));

        Player.Escape();
        Player.Command("give me gems 30");
        Assert.Equal(1, Badge);
        Player.Tap("Side/Slots/Moon");
        Player.Tap("Window_TarotGainDiamond/GameButton_OK", times: 2);
        Player.Until(() => Player.Text("GameButton_Flop/Price") == "x3" && !Player.Shows("Window_TarotDrawCard/Lock"));
        Player.Tap("TarotDrawCardItem/Back", index: 0);
        Assert.Contains("Turn a card", Player.Tips[^1]);
        Player.Tap("GameButton_Flop");
        var first = Player.Await<SCActivityTarotOpen>();
        Assert.True(Player.Shows("Window_TarotDrawCard/Lock"));

        Player.RestartGame();
        Assert.Equal(first.openSn, Tarot.openSns[first.pos - 1]);
        Player.Tap("Side/Slots/Moon");
        Player.Tap("GameButton_Flop");
        Player.CloseRewards();
        Player.Tap("GameButton_Flop");
        Player.Escape();
        Player.CloseRewards();

        Player.Tap("Side/Slots/Moon");
        Assert.True(Player.Sees("3 of 3 turned") && Player.Shows("Text_Complete"));
        Assert.StartsWith("New cards in", Player.Text("Text_DiamondDesc"));
        Player.Tap("GameButton_Record");
        Player.Window(WindowType.Window_TarotRewardsRecord);
        Player.Open(WindowType.Window_RecentActivity);
        Player.Until(() => RewardRecordModel.Instance.GetRewardRecords().Count == 3);
    }

    [Theory]
    [InlineData("give me bread -600", "tarot_resource_overmax_msg")]
    [InlineData("give me bread 800", "tarot_store_too_full")]
    public void The_choice_of_bread_says_whether_the_store_has_room_for_it(string before, string words)
    {
        Player.Command(before);
        OpenTarot();
        Choose("Bread");
        Assert.True(Player.Sees(Player.Words(words)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_whose_bread_found_no_room_says_so(bool leavesBefore)
    {
        OpenTarot();
        LayAndShuffle();
        var bread = Tarot.GetRewardGroupDict().Values.SelectMany(pool => pool.items).First(card => card.bonusSn == ResourceIds.Bread);
        Player.Do(() =>
        {
            Tarot.openSns = [bread.sn];
            new SCActivityHandler().OnSCActivityTarotOpen(new() { pos = 1 });
        });
        if (leavesBefore) Player.Escape();
        Player.Until(() => Player.Tips.Contains("Not enough room for: Bread"));
    }

    [Fact]
    public void Gems_that_come_while_the_table_is_open_are_counted_at_the_next_try()
    {
        OpenTarot();
        LayAndShuffle();
        Player.Command("give me gems 5");
        Assert.False(Player.Shows("GameButton_Flop/Glow"));
        Player.Tap("GameButton_Flop");
        Assert.Empty(Player.Tips);
        Player.Tap("Window_TarotGainDiamond/GameButton_OK");
        Player.Until(() => Player.Text("GameButton_Flop/Price") == "x1");
        Assert.True(Player.Shows("GameButton_Flop/Glow"));
    }

    [Fact]
    public void Gems_of_the_day_are_counted_as_soon_as_the_cards_are_shuffled()
    {
        Player.Command("give me gems 345");
        OpenTarot();
        LayAndShuffle();
        Player.Tap("Window_TarotGainDiamond/GameButton_OK");
        Player.Until(() => Player.Text("GameButton_Flop/Price") == "x3");
    }

    [Fact]
    public void The_counters_say_nothing_before_the_card_does()
    {
        Player.Command("give me gems 345");
        OpenTarot();

        // All but two of these are gems, bread and iron.
        Player.Do(() => Net.Send(new CSActivityTarotSelectPool { selectSns = { 103, 201, 202, 301, 304, 305 } }, true));
        Shuffle();
        Player.Tap("Window_TarotGainDiamond/GameButton_OK");
        Player.Until(() => Player.Text("GameButton_Flop/Price") == "x3" && !Player.Shows("Window_TarotDrawCard/Lock"));
        for (var turn = 1; turn <= 3; turn++)
        {
            var before = Counters();
            Player.Tap("GameButton_Flop");
            Player.Await<SCActivityTarotOpen>();
            Player.Wait(0.5f);
            Assert.Equal(before, Counters());
            Player.CloseRewards();
        }

        Assert.Equal([$"{PlayerModel.Instance.Food}", $"{PlayerModel.Instance.Mineral}", $"{PlayerModel.Instance.Gem}"], Counters());

        string[] Counters() => [Player.Text("Rect_Food"), Player.Text("Rect_Mineral"), Player.Text("Rect_Gem")];
    }

    [Fact]
    public void At_midnight_the_table_closes_and_yesterdays_choice_is_proposed()
    {
        OpenTarot();
        LayAndShuffle();
        Player.Skip(TimeSpan.FromDays(1));
        Player.Until(() => !Player.IsOpen(Table));

        Player.Tap("Side/Slots/Moon");
        Player.Tap("GameButton_Generate");
        Player.Window(Table);
        Assert.Equal([303, 302, 301, 202, 201, 103], Tarot.selectSns);
    }

    [Fact]
    public void Who_is_in_the_shop_at_midnight_comes_back_to_the_choice()
    {
        OpenTarot();
        LayAndShuffle();
        Player.Tap("Rect_Gem/GemBtn");
        Player.Skip(TimeSpan.FromDays(1));
        Player.Escape();
        Player.Window(WindowType.Window_TarotSelect);
    }

    [Fact]
    public void A_film_for_a_key_which_only_another_server_offers_is_claimed_for_the_tarot()
    {
        OpenTarot();
        LayAndShuffle();
        Tarot.sumPlayAdvertCount = 1;
        Player.Wait(2);
        Player.Tap("GameButton_Play");
        Player.TakeErrors();
        Player.Do(() => new SCAccountHandler().OnSCWatchAdverRewardStart(new() { errorCode = 0 }));
        Player.Wait(TestFilmPage.Seconds + 1);
        Assert.Equal((int)AdType.Tarot, Assert.Single(Player.Sent.OfType<CSWatchAdverReward>()).adType);
    }

    [Theory]
    [InlineData(new[] { 0, 1, 2, 3, 4, 5 }, 2, "012345012345012")]
    [InlineData(new[] { 1, 3, 4 }, 3, "13413")]
    public void The_light_circles_the_closed_cards_and_stops_on_the_drawn_one(int[] closed, int drawn, string stops) =>
        Assert.Equal(stops, string.Concat(TarotTable.StopsOf([.. closed], drawn)));

    private void OpenTarot()
    {
        Player.Command("put me 1001 104");
        Player.LogInAgain();
        Player.Tap("Side/Slots/Moon");
    }

    private void Choose(params string[] names)
    {
        foreach (var name in names) Player.Tap("Grid/Select", beside: name, times: 2);
    }

    private void LayAndShuffle()
    {
        Player.Do(() => Net.Send(new CSActivityTarotSelectPool { selectSns = { 103, 201, 202, 301, 302, 303 } }, true));
        Shuffle();
    }

    private void Shuffle()
    {
        Player.Tap("GameButton_Start");
        Player.Until(() => !Player.Shows("Window_TarotDrawCard/Lock"));
    }
}
