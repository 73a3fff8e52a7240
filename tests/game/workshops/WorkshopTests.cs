namespace Tessaroon.Game.Tests;

public sealed class WorkshopTests : GameTest
{
    private const int ForgePlot = 1008, CampPlot = 1010, Maud = 3;
    private const string Plus = "GameButton_CraftingAdd", Minus = "GameButton_CraftingDel";

    private static (long Iron, int Timber, int Sips) Goods => (
        PlayerModel.Instance.Mineral,
        ItemModel.Instance.GetItemNumber(ItemIds.Timber(1)),
        ItemModel.Instance.GetItemNumber(ItemIds.SmallSip));

    [Fact]
    public void A_recipe_is_researched_made_lengthened_hurried_and_collected_and_all_adds_up()
    {
        Player.Command($"put me {ForgePlot} 501", $"item me {ItemIds.Timber(1)} 30", $"item me {ItemIds.Cloth(1)} 30");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("1/GameButton_Research");
        Player.Skip(TimeSpan.FromMinutes(5));
        Confirm("1/GameButton_ResearchDone", "Window_BuildCraftResearchDone");
        Confirm("1/GameButton_Craft");
        for (var taps = 0; taps < 5; taps++) Player.Tap(Plus);
        Player.Tap(Minus);
        Assert.Equal((600 - 200 - (5 * 40), 25, 0), Goods);

        Player.Skip(TimeSpan.FromSeconds(130));
        Player.TapText("Collect 2/5");
        Player.AwaitText("SMALL SIP X2");
        Player.Tap("Window_BuildCraftDone/GameButton_Confirm");
        Assert.Equal("Finish|3", Player.Text("GameButton_Crafting"));
        Confirm("GameButton_Crafting", "Window_TwiceTokenConfirm");
        Confirm("GameButton_CraftDone", "Window_BuildCraftDone");

        Assert.Equal(((200, 25, 5), 97), (Goods, PlayerModel.Instance.Gem));
        Assert.False(BuildingTipModel.Instance.IsInUse(IdOn(ForgePlot)));
    }

    [Fact]
    public void A_held_plus_stops_where_the_goods_end_and_a_held_minus_asks_before_the_last_unit()
    {
        StartSips();
        Player.Hold(Plus, seconds: 4);
        Player.Window(WindowType.Window_CraftCostConsumeTip);
        Assert.Equal([2, 12, 15], Player.Sent.OfType<CSCraftChangeCount>().Select(request => request.count));
        Assert.Equal((0, 15, 0), Goods);
        Player.Tap("Window_CraftCostConsumeTip/GameButton_Confirm");

        Player.Hold(Minus, seconds: 4);
        Assert.Equal((560, 29, 0), Goods);
        Player.TapText("Stop");
        Assert.Equal((600, 30, 0), Goods);
        Assert.True(Player.Shows("1/GameButton_Craft"));
    }

    [Fact]
    public void A_held_plus_counts_also_if_Escape_closes_the_page_meanwhile()
    {
        StartSips();
        var plus = Player.PointOf(Plus);
        Player.Do(() => Input.QueueDown(0, plus));
        Player.Wait(1.25f);
        var shown = Player.Text("Text_CraftingDesc");
        Player.Strike(Key.Escape);
        Player.Do(() => Input.QueueUp(0, plus));
        Player.Settle();
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Assert.Equal(shown, Player.Text("Text_CraftingDesc"));
    }

    [Fact]
    public void The_question_whether_to_hurry_a_batch_gets_cheaper_and_goes_with_the_work()
    {
        StartSips();
        Player.Tap(Plus);
        Player.Tap("GameButton_Crafting");
        Assert.Equal("Pay|2", Player.Text("Window_TwiceTokenConfirm/GameButton_Confirm"));
        Player.Skip(TimeSpan.FromSeconds(70));
        Assert.Equal("Pay|1", Player.Text("Window_TwiceTokenConfirm/GameButton_Confirm"));
        Player.Skip(TimeSpan.FromSeconds(70));
        Assert.False(Player.IsOpen(WindowType.Window_TwiceTokenConfirm));
        Assert.True(Player.Sees("Ready: 2"));
    }

    [Fact]
    public void After_a_cut_line_a_batch_shows_the_time_that_is_left_now()
    {
        StartSips();
        for (var taps = 0; taps < 2; taps++) Player.Tap(Plus);
        Player.Server.Command($"drop {Player.Id}");
        Player.Server.AwaitAbsence(Player.Id);
        Player.Server.Wait(TimeSpan.FromSeconds(70));
        Player.Server.Wait(TimeSpan.FromSeconds(30));
        Player.Frame(100);
        Player.Await<SCAccountReconnectResult>();

        // The workshops hear of the player's return a moment later.
        Player.Server.Wait(TimeSpan.Zero);
        Player.Settle();
        Assert.Equal(80, CraftModel.Instance.RecordOf(IdOn(ForgePlot))!.SecondsLeft);
    }

    [Fact]
    public void A_quick_tap_on_plus_counts_also_when_it_asks_for_as_many_as_the_one_before()
    {
        StartSips();
        var plus = Player.PointOf(Plus);
        Player.Tap(plus);
        Player.Server.Wait(TimeSpan.FromSeconds(65));
        Player.Settle();
        Player.Frame(0.3f);
        Player.Tap(plus);

        Assert.Equal([2, 2], Player.Sent.OfType<CSCraftChangeCount>().Select(request => request.count));
    }

    [Fact]
    public void A_plus_counts_on_from_the_one_before_while_its_answer_is_slow()
    {
        StartSips();
        Player.GameLine.Withheld = nameof(SCBuildingTimer);
        Player.Tap(Plus);
        Player.Wait(3);
        Player.Tap(Plus);

        Assert.Equal([2, 3], Player.Sent.OfType<CSCraftChangeCount>().Select(request => request.count));
    }

    [Theory]
    [InlineData("CSCraftChangeCount", Cut.Midway)]
    [InlineData("SCBuildingTimer", Cut.Before)]
    public void After_a_line_cut_in_a_held_plus_the_row_shows_what_was_paid_for(string frame, Cut where)
    {
        StartSips();
        Player.GameLine.CutAt(frame, where);
        var connections = Player.GameLine.Connections;
        Player.Hold(Plus, seconds: 1.2f);
        Player.Until(() => Player.GameLine.Connections > connections);
        Player.Wait(3);
        var shown = Player.Text("Text_CraftingDesc");

        Player.LogInAgain(after: TimeSpan.FromHours(1));
        var made = CraftModel.Instance.GetBuildingCraft(IdOn(ForgePlot))!.itemCnt;
        Assert.Equal(Player.Words("blacksmith_craft_panel_desc_003", made), shown);
        Assert.Equal((600 - (40 * made), 30 - made, 0), Goods);
    }

    [Fact]
    public void Missing_iron_is_offered_for_gems()
    {
        Player.Command("put me 1003 401", $"put me {ForgePlot} 501", "learn me", $"put me {ForgePlot} 503");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("4/GameButton_Research");
        var price = HomeModel.ShortfallPrice(ConfGameResource.Get(ResourceIds.Iron), 2000);
        Player.Tap("GameButton_GetWith");
        Assert.Equal((0, 100 - price), (Goods.Iron, PlayerModel.Instance.Gem));
        Assert.True(Player.Shows("4/Rect_Researching"));
    }

    [Fact]
    public void A_missing_material_leads_to_the_last_won_levels_that_bring_it()
    {
        Player.Command($"put me {ForgePlot} 501", "learn me", "reach me 601");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("1/GameButton_Craft");
        Assert.True(Player.Sees("Missing: Twigs. \"The Tree House\" has some: win a level there again."));
        Player.TapText("Go there");
        Player.Until(() => Player.Shows("Level401/GameButton_Atk"));
    }

    [Theory]
    [InlineData(3, "Missing: Logs.")]
    [InlineData(2, "Better darts are made of the darts before them.")]
    public void The_lodge_sends_to_the_list_for_missing_darts_and_to_the_campaign_for_missing_logs(int darts, string advice)
    {
        Player.Command($"put me {ForgePlot} 1804", "learn me", $"item me {ItemIds.DrowsyDart} {darts}");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("102/GameButton_Craft");
        Player.AwaitText(advice);
    }

    [Fact]
    public void The_shop_to_which_missing_gems_lead_comes_back_to_the_forge()
    {
        Player.Command("put me 1003 401", $"put me {ForgePlot} 501", "learn me", $"put me {ForgePlot} 503", "give me gems -100");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("4/GameButton_Research");
        Player.Tap("GameButton_GetWith");
        Player.Tap("GameButton_OK");
        Player.Window(WindowType.Window_Shop);

        Player.Escape();

        Assert.True(Player.Shows("4/GameButton_Research"));

        Confirm("4/GameButton_Research");
        Player.Tap("Window_TwiceTokenConfirmForConstrust/Rect_Tok/GameButton_Add");
        Player.Window(WindowType.Window_Shop);
        Player.Escape();
        Player.Window(WindowType.Window_TwiceTokenConfirmForConstrust);
        Assert.True(Player.Shows("4/GameButton_Research"));
    }

    [Fact]
    public void A_class_needs_a_teacher_and_its_heroes_come_through_the_ring_and_the_balloon()
    {
        Player.Command($"put me {CampPlot} 801", "learn me");
        Player.ChooseInRing(CampPlot, "Btn_Train");
        Confirm("1/GameButton_Train", "Window_BuildTrainConsume");
        Assert.Equal([Player.Words(WorkshopRefusals.NoTeacher)], Player.Tips);
        Player.Escape();
        Player.Tap("Button_Appoint");
        Player.Tap("Window_HeroAppointTrainNFT/Grid/GameButton_HeroInfo", beside: "Maud");
        Player.Escape();

        Player.Tap("1/GameButton_Help");
        Assert.Equal("69.31%", Player.Text("TrainRateNFTTips/Stars1"));
        Confirm("1/GameButton_Train", "Window_BuildTrainConsume");
        Player.Tap("GameButton_TrainingAdd");
        Assert.Equal((540, 16), (PlayerModel.Instance.Food, PlayerModel.Instance.PeopleNum));
        Player.Command("give me bread -540");
        Player.Wait(3);
        Player.Tap("GameButton_TrainingAdd");
        Player.Tap("Window_CostConsumeTip/GameButton_Confirm");
        Player.Escape();

        Player.ChooseInRing(CampPlot, "Btn_FunctionSpeedUp");
        Player.Tap("Window_TwiceTokenConfirm/GameButton_Confirm");
        Player.Until(() => LayerManager.UIRootObject!.GetAllBelow<BuildingBalloon>().Any());
        Player.Tap(LayerManager.UIRootObject!.GetAllBelow<BuildingBalloon>().Single().SceneObject);
        Player.Tap("GameButton_Ok");
        Assert.Equal((5, 98), (HeroModel.Instance.Length, PlayerModel.Instance.Gem));
        Assert.False(Player.IsOpen(WindowType.Window_BuildTrainHeros));
    }

    [Fact]
    public void The_camp_knows_what_the_houses_hold_and_asks_before_people_would_be_lost()
    {
        Player.Command($"put me {CampPlot} 801", "learn me");
        Player.Do(() => Net.Send(new CSAppointHero { buildingId = IdOn(CampPlot), heroId = Maud }, isWait: true));
        Player.ChooseInRing(CampPlot, "Btn_Train");
        Confirm("1/GameButton_Train", "Window_BuildTrainConsume");
        Player.Tap("GameButton_TrainingAdd");
        var room = PlayerModel.Instance.Max_PeopleNum;
        Player.Command($"give me people {room - PlayerModel.Instance.PeopleNum}");
        Player.Wait(3);

        Player.Tap("Rect_People");
        Player.AwaitText(Player.Words("main_amount_full", room, room));
        Player.Tap("GameButton_TrainingDel");
        Player.AwaitText(Player.Words("remove_from_queue_desc_001"));
    }

    private static int IdOn(int plot) => HomeModel.Instance.GetBuildingByGId(plot)!.buildingId;

    private void Confirm(string button, string window = "Window_BuildCraftConsume")
    {
        Player.Tap(button);
        Player.Tap($"{window}/GameButton_Confirm");
    }

    private void StartSips()
    {
        Player.Command($"put me {ForgePlot} 501", "learn me", $"item me {ItemIds.Timber(1)} 30", $"item me {ItemIds.Cloth(1)} 30");
        Player.ChooseInRing(ForgePlot, "Btn_Forge");
        Confirm("1/GameButton_Craft");
    }
}
