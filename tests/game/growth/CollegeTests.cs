namespace Tessaroon.Game.Tests;

public sealed class CollegeTests : GrowthTest
{
    private static readonly int CraftBook = ItemIds.Handbook(ClassIds.Craft);

    private static long Books => ItemModel.Instance.GetItemNumber(CraftBook);

    private static List<DispatchTask> Errands => DispatchModel.Instance.TaskList;

    [Fact]
    public void A_talent_is_learned_kept_and_reset_for_all_that_it_cost()
    {
        Give(HeroIds.Brunna);
        BuildCollege();
        SetGoods(bread: 500, iron: 450);
        Player.Command($"item me {CraftBook} 3");
        var health = Hero.Hp;
        OpenTalents();
        Player.Tap("Talent21/GameButton");
        Assert.False(Player.Shows("TalentInfoTips/Learn"));
        Player.Tap("Rect_Info/Text_Name");
        Player.Tap("Talent10/GameButton");
        Player.Tap("TalentInfoTips/Learn", times: 2);
        Assert.Equal("+80", Player.Text("Talent10"));

        Player.Tap("Talent21/GameButton");
        Player.Tap("TalentInfoTips/Learn");
        Assert.True(Player.Sees(Player.Words("talent_books_missing")));
        Assert.Single(Player.Sent.OfType<CSLearnTalent>());

        Player.LogInAgain();
        Assert.Equal((health + 80, 100, 50, 1), (Hero.Hp, Me.Food, Me.Mineral, Books));
        OpenTalents();
        Player.Tap("Rect_Info/GameButton_Reset");
        Player.Tap("Window_TalentReset/GameButton_Reset", times: 2);
        Player.Window(WindowType.Window_ChapterBoxGetReward);

        Player.LogInAgain();
        Assert.Equal((health, 500, 450, 3), (Hero.Hp, Me.Food, Me.Mineral, Books));
    }

    [Fact]
    public void A_talent_can_be_asked_for_again_when_the_request_was_lost()
    {
        Player.GameLine.CutAt(nameof(CSLearnTalent), Cut.Before);
        LearnFirstTalent();
        Player.Until(() => Player.Sees(Player.Words("request_lost")));
        Player.Tap("TalentInfoTips/Learn");
        Assert.Equal("+80", Player.Text("Talent10"));
    }

    [Fact]
    public void A_reset_promises_only_what_the_stores_have_room_for()
    {
        LearnFirstTalent();
        SetGoods(Me.Max_Food - 150, Me.Max_Mineral);
        Player.Tap("Rect_Info/GameButton_Reset");
        Assert.True(Player.Sees(Player.Words("talents_reset_no_room")));
        Assert.Equal(["2", "150"], Player.Text("Window_TalentReset/Refund").Split('|').Select(count => count.TrimStart('x')));

        Player.Tap("Window_TalentReset/GameButton_Reset");
        Assert.Equal((Me.Max_Food, Me.Max_Mineral, 2), (Me.Food, Me.Mineral, Books));
    }

    [Fact]
    public void A_hero_with_talents_does_not_leave_without_a_question()
    {
        LearnFirstTalent();
        Player.LogInAgain();
        Player.ChooseInRing(CollegePlot, "Btn_TalentBreakUp");
        TapCard(WindowType.Window_HeroBreakUp, First);
        Player.Tap("Grow");

        Assert.True(Player.Sees(Player.Words("UI_Window_disenchant_desc_002", Hero.Name)));
        Assert.Empty(Player.Sent.OfType<CSExchangeFunc>());
    }

    [Theory]
    [InlineData(1600, 1600, 0)]
    [InlineData(1600, 900, 1)]
    [InlineData(1000, 900, 2)]
    public void A_farewell_leaves_the_handbooks_shown_and_takes_only_gems_that_were_named(int bread, int iron, int questions)
    {
        Give(HeroIds.Brunna, count: 2);
        BuildCollege();
        SetGoods(bread, iron);
        Player.Command("give me gems 500");
        var gems = Me.Gem;
        Player.ChooseInRing(CollegePlot, "Btn_TalentBreakUp");
        TapCard(WindowType.Window_HeroBreakUp, First);
        TapCard(WindowType.Window_HeroBreakUp, First + 1);
        Assert.Equal("0|0|+8|0|0|0", Player.Text("Rect_Info/Group"));

        Player.Tap("Grow");
        Player.Tap("GameButton_Yes");
        var price = Enumerable.Range(0, questions).Sum(_ => PayGems());
        Assert.Equal("0|8|0|0|0", Player.Text("Rect_Info/Group"));

        Player.LogInAgain();
        Assert.Equal((3, 8, 0, 0, gems - price), (HeroModel.Instance.Length, Books, Me.Food, Me.Mineral, Me.Gem));
    }

    [Fact]
    public void Gems_for_only_one_of_two_missing_goods_are_not_asked_for()
    {
        Give(HeroIds.Brunna, count: 2);
        BuildCollege();
        SetGoods(0, 0);
        var price = HomeModel.ShortfallPrice(ConfGameResource.Get(ResourceIds.Bread), 1600);
        Player.Command($"give me gems {2 * price - 1 - Me.Gem}");
        Player.ChooseInRing(CollegePlot, "Btn_TalentBreakUp");
        TapCard(WindowType.Window_HeroBreakUp, First);
        TapCard(WindowType.Window_HeroBreakUp, First + 1);
        Player.Tap("Grow");
        Assert.True(Player.Sees(Player.Words("farewell_question", $"{Hero.Name} x2")));

        Player.Tap("GameButton_Yes");
        Assert.True(Player.Sees(Player.Words("UI_Window_TwiceNotarize_12")));
    }

    [Fact]
    public void An_errand_is_sent_from_the_balloon_ends_while_nobody_plays_and_brings_what_it_showed()
    {
        BuildCollege();
        TapBalloon();
        var ore = Errands.First(task => task.Reward.itemId == ResourceIds.Ore);
        Player.Tap("Item/Send", beside: Player.Words(ore.Title));
        Player.TapDisabled("GameButton_Send");
        Player.Tap("GameButton_OneKey");

        // Beside the tip lies the backdrop of the window, which would throw the choice away.
        Player.Tap("GameButton_RankTip");
        Player.Tap(Player.Find("btn_refresh").Transform.LocalToScreen(default));
        Assert.False(Player.Sees(Player.Words("UI_dispatch_tips_004")));
        Player.Tap("GameButton_Send");
        Assert.True(Player.Shows("Item/Progress"));

        Player.RestartGame(after: TimeSpan.FromSeconds(ore.Duration));
        TapBalloon();
        Player.Tap("Item/Collect", times: 2);
        Assert.Single(Player.Sent.OfType<CSCollectErrand>());

        Player.LogInAgain();
        Assert.Equal((ore.Reward.Count, 2), (Me.GetTokForInt(ResourceIds.Ore), Errands.Count));
        Assert.InRange(DispatchModel.Instance.Exp, 5 * ore.Level, 12 * ore.Level);
    }

    [Fact]
    public void A_new_list_costs_its_gems_once_and_keeps_the_errand_that_was_filled_by_hand()
    {
        Give(HeroIds.Brunna);
        Give(HeroIds.Mirel);
        BuildCollege();
        var gems = Me.Gem;
        Player.ChooseInRing(CollegePlot, "Btn_HeroDispatch");
        var sent = Errands[0];
        Player.Tap("Item/Send", index: 0);
        Player.Tap("Place1/GameButton_NoData");

        // The shop that sells more places for heroes leads back to the errand.
        Player.Tap("Rect_HeroBottom/Places");
        Player.Escape();
        Player.Tap("Place1/GameButton_NoData");
        var hero = HeroModel.Instance.All.Last(each => sent.conditions[0].Match(DispatchModel.RunnerOf(each)));
        TapCard(WindowType.Window_HeroDispatchDetail, hero.ID);
        Player.Tap("GameButton_Send");

        Player.Tap("btn_refresh");
        Player.Tap("GameButton_Confirm", times: 2);
        Assert.Equal([sent.TaskGUID, 4, 5], Errands.Select(task => task.TaskGUID));
        Assert.Equal((gems - 10, true), (Me.Gem, DispatchModel.Instance.IsUseInOtherTask(hero.ID)));

        Player.Tap("btn_refresh");
        Player.Skip(TimeSpan.FromDays(1));
        Player.Tap("GameButton_Confirm");
        Assert.Single(Player.Sent.OfType<CSRenewErrands>());
    }

    [Fact]
    public void Enough_errands_raise_the_level_and_each_midnight_fills_the_open_list()
    {
        Give(HeroIds.Brunna, level: 100);
        Give(HeroIds.Mirel, level: 100);
        BuildCollege();
        Player.Open(WindowType.Window_HeroDispatch);
        Player.Tap("btn_level");
        Player.Window(WindowType.Window_HeroDispatchTaskLevel);
        Player.Escape();
        for (var day = 0; day < 5; day++)
        {
            Player.Tap("Item/Send", index: 0);
            Player.Tap("GameButton_OneKey");
            Player.Tap("GameButton_Send");
            Player.Skip(TimeSpan.FromDays(1));
            Assert.Equal(4, Errands.Count);
            Assert.False(Player.IsOpen(WindowType.Window_HeroDispatchLevelUP));
            Player.Tap("Item/Collect");
        }

        Player.Window(WindowType.Window_HeroDispatchLevelUP);
        Assert.Equal((2, 0), (DispatchModel.Instance.Level, DispatchModel.Instance.Exp));
    }

    private void LearnFirstTalent()
    {
        Give(HeroIds.Brunna);
        BuildCollege();
        SetGoods(bread: 2000, iron: 2000);
        Player.Command($"item me {CraftBook} 2");
        OpenTalents();
        Player.Tap("Talent10/GameButton");
        Player.Tap("TalentInfoTips/Learn");
    }

    private void OpenTalents()
    {
        Player.ChooseInRing(CollegePlot, "Btn_Talent");
        TapCard(WindowType.WINDOW_HEROLIST, First);
    }

    private void TapBalloon()
    {
        Player.TapBalloon(CollegePlot, BalloonType.College);
        Player.Window(WindowType.Window_HeroDispatch);
    }
}
