using static Tessaroon.Client.eBuildingType;
using static Tessaroon.Client.Tests.BuildingWindowParts;

namespace Tessaroon.Client.Tests;

public sealed class BuildingWindowTests : ShellTest
{
    private const int Plot = 1005;
    private const int Shortfall = WindowType.Window_TwiceTokenConfirmForConstrust;

    public BuildingWindowTests() : base(new MadeUpPlayer { Gems = 50, Food = 500, Iron = 500 }) => MadeUpCity.New();

    [Theory]
    [InlineData(1, eBuildingGrid.Resource, "Farm|Iron Mine", 0)]
    [InlineData(4, eBuildingGrid.Other, "Forge|Alchemy Lab|Training Camp|College|Rail Mine|Snooze House", 4)]
    [InlineData(3, eBuildingGrid.Watchtower, "", 0)]
    public void The_list_offers_what_fits_the_plot_and_is_still_to_be_had_with_the_locked_last(
        int hall, eBuildingGrid kind, string names, int locked)
    {
        MadeUpCity.Put(1001, Stronghold, hall);
        MadeUpCity.Put(1002, Watchtower);
        MadeUpCity.Put(1008, TrainingCamp);
        var items = Build(kind).GetAllBelow<ConstrustListItemScript>().ConvertAll(item => item.SceneObject);
        Assert.Equal(names, string.Join('|', items.Select(item => Says(item.Find("Text_BuildName")))));
        Assert.Equal(items.TakeLast(locked), items.Where(item => item.Find("Image_Lock")!.Active));
    }

    [Fact]
    public void What_a_finished_City_Hall_allows_keeps_its_place_in_the_open_list()
    {
        MadeUpCity.Put(1001, Stronghold, 3);
        MadeUpCity.Put(1008, TrainingCamp);
        var list = Build(eBuildingGrid.Other);
        Assert.Equal(("Alchemy Lab", true), Third());

        MadeUpCity.Put(1001, Stronghold, 4);
        Host.StepSeconds(0.1f);
        Assert.Equal(("Alchemy Lab", false), Third());

        (string Name, bool IsLocked) Third() => (Says(list.Offer(2).Find("Text_BuildName")), list.Offer(2).Find("Image_Lock")!.Active);
    }

    [Fact]
    public void The_list_says_what_is_missing_until_it_has_come_in()
    {
        PlayerModel.Instance.UpDateTokNum(TokenNames.Mineral, 15);
        var list = Build(eBuildingGrid.Resource);
        Assert.Contains("1 missing", Says(list.Offer(0)));

        PlayerModel.Instance.UpDateTokNum(TokenNames.Mineral, 16);
        Host.StepSeconds(0.1f);
        Assert.DoesNotContain("missing", Says(list.Offer(0)));
        Assert.Equal("16", list.Says("Rect_UI/Rect_Mineral"));
    }

    [Theory]
    [InlineData(eBuildingGrid.Other, "Image_Lock", "City Hall")]
    [InlineData(eBuildingGrid.Resource, "Rect_BuildTok", "Not enough")]
    public void What_cannot_begin_says_why_and_does_not_ask_for_gems_to_free_the_builder(eBuildingGrid kind, string button, string why)
    {
        PlayerModel.Instance.UpDateTokNum(TokenNames.Food, 0);
        MadeUpCity.Work(MadeUpCity.Put(Plot, Farm, 4), secondsLeft: 900);
        var list = Build(kind);
        Host.StepSeconds(0.5f);
        list.Offer(0).Tap(button);
        Host.StepSeconds(0.5f);
        Assert.Contains(why, Says(TipManager.Instance.Shown(TipsType.ErrorTips)));
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildQueueNotEnough));
    }

    [Theory]
    [InlineData(Farm, 4, "Bread per hour|120|+30|Room for bread|1440|+360")]
    [InlineData(IronStorage, 1, "Room for iron|1000|+350")]
    [InlineData(Watchtower, 1, "Per hour|60|+15|60|+15|Room|720|+180|720|+180")]
    [InlineData(ArtifactFurnace, 3, "Artifacts|0")]
    [InlineData(AdvancedHouse, 2, "Beds|240|+10|People per hour|5|+1|Seats|60|+12")]
    [InlineData(BattleResearchLab, 1, "Now|23h 00m|Next level|22h 00m")]
    [InlineData(Magic, 13, "Extra troop levels|13|+1")]
    [InlineData(Magic, 14, "Extra troop levels|14")]
    [InlineData(Mine, 20, "Iron per hour|4150|Room for iron|49800")]
    public void The_upgrade_window_shows_each_value_with_its_gain(eBuildingType type, int level, string rows) =>
        Assert.Equal(rows, Page(MadeUpCity.Put(Plot, type, level)).Says(Values));

    [Theory]
    [InlineData(Stronghold, 3, "Level 4 opens: <b>Inn, Farm\u00A0+1, Iron Mine\u00A0+1, Alchemy Lab, a new area</b>")]
    [InlineData(Stronghold, 18, "Other buildings can grow one level more.")]
    [InlineData(TrainingCamp, 1, "Level 4 opens: <b>Evening Class</b>")]
    [InlineData(HunterLodge, 3, "Level 4 opens: <b>Sleepy Dart</b>")]
    [InlineData(HunterLodge, 9, "Higher levels open nothing new here.")]
    [InlineData(HunterLodge, 9, "Its level decides what it can make.", false)]
    [InlineData(Magic, 14, "Higher levels open nothing new here.")]
    [InlineData(House, 3, "Can be converted from level 4: <b>Inn</b>")]
    [InlineData(Forge, 4, "Level 5 opens: <b>Coffee</b>\nCan be converted from level 5: <b>Hunter Lodge</b>")]
    [InlineData(Forge, 5, "Its level decides what it can make.\nCan be converted from City Hall 8: <b>Hunter Lodge</b>", false)]
    public void Both_pages_tell_what_growing_opens(eBuildingType type, int level, string line, bool upgrade = true) =>
        Assert.Equal(line, Page(MadeUpCity.Put(Plot, type, level), upgrade).Says(Note));

    [Fact]
    public void Once_one_conversion_is_open_the_next_is_told()
    {
        ConfConvertBuilding.Table.Fill(
        [
            .. ConfConvertBuilding.array,
            new ConfConvertBuilding { buildingClass = (int)House, buildingRank = 1, convertList = (int)AdvancedFarm, convertNeedLevel = 9 },
        ]);
        MadeUpCity.Put(1001, Stronghold, 9);
        Assert.Equal("Can be converted from level 9: <b>Mill Farm</b>", Page(MadeUpCity.Put(Plot, House, 4)).Says(Note));
    }

    [Fact]
    public void A_workshop_at_work_says_why_it_cannot_grow()
    {
        var forge = MadeUpCity.Put(Plot, Forge, 3);
        BuildingTipModel.Instance.SetFunctionTime(forge.buildingId, 60, 60, 60, "", null);
        Assert.Contains("once the work here is done and collected", Says(Page(forge, upgrade: false)));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void Every_kind_has_both_pages_in_words_and_they_need_no_scrolling(string language)
    {
        PlayerModel.Instance.SetLanguageSetting(language);
        foreach (var type in ConfBuildingClass.array.Select(kind => (eBuildingType)kind.sn))
        {
            foreach (var upgrade in (bool[])[false, true])
            {
                var page = Page(MadeUpCity.Put(Plot, type, 4), upgrade);
                var list = page.Find<ScrollView>("Image_Bg/List")!;
                Assert.True(
                    page.Says(Values) != "" || page.Find(Note)!.Active,
                    $"{type} has nothing to show. BuildingRows.SetYield says what it makes or stores; else BuildingValues.Fill needs a case for it.");
                Assert.DoesNotMatch(@"_|\{", Says(page));
                Assert.True(list.Content!.Height <= list.Transform.Height + 1, $"{type}: {list.Content.Height} of {list.Transform.Height}");
            }
        }
    }

    [Fact]
    public void The_upgrade_window_follows_hall_stores_and_work()
    {
        var farm = MadeUpCity.Put(Plot, Farm, 4);
        var page = Page(farm);
        Assert.Equal(["Rect_NeedMainCity", "Rect_Cost"], Unmet());

        MadeUpCity.Put(1001, Stronghold, 5);
        PlayerModel.Instance.UpDateTokNum(TokenNames.Mineral, 800);
        Assert.Empty(Unmet());

        MadeUpCity.Work(farm, secondsLeft: 600);
        Host.StepSeconds(0.3f);
        Assert.False(page.Find("Image_Bg/GameButton_UpGrade")!.Active);
        Assert.Contains("Level 5 is on its way", Says(page));

        MadeUpCity.Finish(farm);
        Assert.Contains("Rect_NeedMainCity", Unmet());
        Assert.Contains("Needed for level 6", Says(page));

        IEnumerable<string> Unmet()
        {
            Host.StepSeconds(0.3f);
            return page.GetAllBelow<NeedRow>().Where(need => !need.Met.Active).Select(need => need.SceneObject.Name);
        }
    }

    [Fact]
    public void The_upgrade_window_says_when_the_stores_cannot_hold_the_price()
    {
        Assert.DoesNotContain("stores hold", Says(Page(MadeUpCity.Put(Plot, Farm, 4))));
        Assert.Contains("Your stores hold only 1000", Says(Page(MadeUpCity.Put(Plot, AdvancedHouse, 4))));
    }

    [Theory]
    [InlineData(Farm, true)]
    [InlineData(College, false)]
    public void The_information_window_starts_a_move_where_there_can_be_one_and_else_closes(eBuildingType type, bool moves)
    {
        var building = MadeUpCity.Put(Plot, type);
        var moved = false;
        NotificationManager.Instance.Add(ApplicationCMD.START_RELOCATE, _ => moved = true, Session.Instance);
        Page(building, upgrade: false).Tap("Image_Bg/GameButton_OK");
        Host.StepSeconds(0.1f);
        Assert.Equal((moves, moves), (moved, WindowManager.IsOpen(WindowType.Window_BuildingInfo)));
    }

    [Theory]
    [InlineData(TokenNames.Ore, 100, 50, 1, WindowNavigator.None)]
    [InlineData(TokenNames.Serum, 100, 50, 1, WindowNavigator.None)]
    [InlineData(TokenNames.Ore, 100, 51, 0, WindowType.Window_TwiceNotarize)]
    [InlineData(TokenNames.Food, 9000, 50, 0, WindowType.Window_TwiceResourceLimitEnough)]
    public void A_shortfall_is_bought_once_if_there_are_gems_and_room(string resource, int need, int gems, int purchases, int next)
    {
        var bought = 0;
        OfferShortfall(resource, need, gems, () => bought++);
        Await(Shortfall).Tap("GameButton_GetWith", times: 2);
        Host.Settle();
        Assert.Equal((purchases, false), (bought, WindowManager.IsOpen(Shortfall)));
        Assert.Equal(next, WindowManager.CurrentWindow);
    }

    [Fact]
    public void A_player_short_of_gems_is_led_to_the_shop()
    {
        OfferShortfall(TokenNames.Ore, 100, 51, () => { });
        Await(Shortfall).Tap("GameButton_GetWith");
        Await(WindowType.Window_TwiceNotarize).Tap("GameButton_OK");
        Host.StepSeconds(0.5f);
        Assert.Equal(WindowType.Window_Shop, WindowManager.CurrentWindow);
    }

    [Fact]
    public void The_second_half_of_a_double_tap_does_not_answer_the_question_that_the_first_asked()
    {
        var bought = false;
        OfferShortfall(TokenNames.Ore, 100, 5, () => bought = true);
        Host.StepSeconds(0.15f);
        Hand.Tap(WindowManager.GetWindow(Shortfall)!.ViewRoot!.Find("GameButton_GetWith")!);
        Assert.Equal((false, true), (bought, WindowManager.IsOpen(Shortfall)));
    }

    [Fact]
    public void Hurrying_the_builder_is_priced_in_gems_and_gets_cheaper_until_it_is_free()
    {
        MadeUpCity.Work(MadeUpCity.Put(Plot, Farm, 4), secondsLeft: 900);
        var wentOn = false;
        BuildQueueModel.Instance.CheckBuildQueue(() => wentOn = true);
        var question = Await(WindowType.Window_BuildQueueNotEnough);
        Assert.Equal(("Finish|5", "You have|50"), (question.Says("GameButton_Skip"), question.Says("Rect_Tok")));

        Host.Step(901);
        Host.StepSeconds(0.5f);
        Assert.Equal(("Later", "Go on|Free"), (question.Says("GameButton_Wait"), question.Says("GameButton_Skip")));
        Assert.Contains("Henk is free", BuildingWindowParts.Says(question));
        question.Tap("GameButton_Skip");
        Assert.True(wentOn);
    }

    [Fact]
    public void The_freed_builder_names_what_a_conversion_has_made()
    {
        const int Stored = 90;
        var house = MadeUpCity.Put(Plot, House, 4);
        var inn = ConfBuilding.array.First(row => row is { buildingClass: (int)AdvancedHouse, level: 0 });
        HomeModel.Instance.SetBackupBuilding(new() { buildingId = Stored, confId = inn.sn });
        BuildQueueModel.Instance.SetQueue(new()
        {
            id = 1, buildingId = house.buildingId, targetBuildingId = Stored, status = (int)eBuildingState.Convert, leftTime = 240_000,
        });
        BuildQueueModel.Instance.CheckBuildQueue(() => { });
        var question = Await(WindowType.Window_BuildQueueNotEnough);

        Host.Step(241);
        HomeModel.Instance.SCBackupBuildingUpdate(new() { del = house.buildingId, delBackup = Stored });
        Host.StepSeconds(0.5f);
        Assert.Contains("The Inn is done", BuildingWindowParts.Says(question));
    }

    [Fact]
    public void The_question_whether_to_finish_a_work_gets_cheaper_and_goes_with_the_work()
    {
        var farm = MadeUpCity.Put(Plot, Farm, 4);
        MadeUpCity.Work(farm, secondsLeft: 900);
        BuildQueueModel.Instance.JumpCDTwiceNotariz(farm.JumpCDGem, farm.buildingId, farm.timerEndTime);
        var question = Await(WindowType.Window_TwiceTokenConfirm);
        Assert.Equal("Pay|5", question.Says("GameButton_Confirm"));

        Host.Step(600);
        Host.StepSeconds(0.5f);
        Assert.Equal("Pay|2", question.Says("GameButton_Confirm"));

        Host.Step(301);
        Host.StepSeconds(0.5f);
        Assert.False(WindowManager.IsOpen(WindowType.Window_TwiceTokenConfirm));
    }

    [Theory]
    [InlineData(5, "Builder free in 2h 00m")]
    [InlineData(1, "Builder free in 4h 00m")]
    public void The_upgrade_window_does_not_wait_for_a_builder_whose_hire_ends_before_his_work(int hiredHours, string line)
    {
        const int Hour = 3_600_000;
        MadeUpCity.Work(HomeModel.Instance.StrongholdData!, secondsLeft: 4 * 3600);
        BuildQueueModel.Instance.SetQueue(new()
        {
            id = 2, isVip = true, status = (int)eBuildingState.Upgrade, buildingId = MadeUpCity.Put(1009, Mine, 4).buildingId,
            leftTime = 2 * Hour, leftLifeTime = hiredHours * Hour,
        });
        var page = Page(MadeUpCity.Put(Plot, Farm, 4));
        Assert.Contains(line, Says(page));

        // Until he leaves, he can begin something new, and to free him costs less.
        page.Tap(Needs + "Rect_Builder/Way");
        var question = Await(WindowType.Window_TwiceTokenConfirm);
        Assert.Contains("Iron Mine", Says(question));
        Host.StepSeconds(1);
        question.Tap("GameButton_Confirm");
        Host.StepSeconds(1);
        Await(WindowType.Window_BuildingUpGrade);
        Assert.False(WindowManager.IsActive(WindowType.Window_TwiceTokenConfirm));
    }

    [Fact]
    public void A_question_whose_work_ends_while_it_opens_brings_back_what_it_covers_and_not_what_the_last_one_did()
    {
        var farm = MadeUpCity.Put(Plot, Farm, 4);
        MadeUpCity.Work(farm, secondsLeft: 900);
        var back = "";
        Ask("last");
        Await(WindowType.Window_TwiceTokenConfirm);
        WindowManager.HideWindow(WindowType.Window_TwiceTokenConfirm);
        Host.StepUntil(() => !WindowManager.IsActive(WindowType.Window_TwiceTokenConfirm));

        MadeUpCity.Finish(farm);
        Ask("this");
        Host.StepUntil(() => back != "");
        Assert.Equal("this", back);

        void Ask(string covered) => WindowManager.ShowWindow(
            WindowType.Window_TwiceTokenConfirm,
            new Window_TwiceTokenConfirmScript.Param(Action_Close: () => back += covered, NeedGemNum: 5, Hurried: farm));
    }

    [Fact]
    public void The_offer_of_a_second_builder_leads_to_VIP()
    {
        MadeUpCity.Work(MadeUpCity.Put(Plot, Farm, 4), secondsLeft: 900);
        BuildQueueModel.Instance.CheckBuildQueue(() => { });
        Await(WindowType.Window_BuildQueueNotEnough).Tap("Image_Bg2/GameButton_GetQueue");

        Await(WindowType.Window_Shop);
        Assert.True(Assert.IsType<Window_ShopScript.Param>(Window_ShopScript.Shown!.Data).ShowsVip);
    }

    [Theory]
    [InlineData(Farm, 4, null)]
    [InlineData(Farm, 9, "Top level. It can still be converted.")]
    [InlineData(Forge, 20, "Top level. Henk has run out of ladder.")]
    public void A_building_at_its_end_says_so(eBuildingType type, int level, string? line)
    {
        MadeUpCity.Put(1001, Stronghold, 20);
        BuildingWindowScenes.ShowPage(MadeUpCity.Put(Plot, type, level), upgrade: false);
        var shown = Await(WindowType.Window_BuildingInfo).Search("Text_TopLevel")!;
        Assert.Equal(line, shown.Active ? shown.Get<Text>()!.Value : null);
    }

    [Theory]
    [InlineData(House, 2, 1, "Upgrade to level 4 first.")]
    [InlineData(House, 4, 4, "New people arrive every hour.")]
    [InlineData(FoodStorage, 14, 15, "<color=#C93A28>Room for bread: 38000 → 22000</color>")]
    [InlineData(AdvancedHouse, 5, 12, "Beds for your people.\n<color=#C93A28>Beds: 270 → 60</color>")]
    [InlineData(Forge, 5, 12, "Makes sleepy darts for titans.\n<color=#C93A28>The old recipes rest.</color>")]
    public void A_conversion_names_the_level_it_waits_for_or_what_it_brings_and_costs(eBuildingType type, int level, int hall, string line)
    {
        MadeUpCity.Put(1001, Stronghold, hall);
        HomeModel.Instance.SetBackupBuilding(new() { buildingId = 98, confId = 204 });
        HomeModel.Instance.SetBackupBuilding(new() { buildingId = 99, confId = 1703 });
        var building = MadeUpCity.Put(Plot, type, level);
        WindowManager.ShowWindow(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(building));
        Assert.Equal(line, Says(Await(WindowType.Window_BuildingConvert).Offer(0).Find("Text_Info")));
    }

    private static void OfferShortfall(string resource, int need, int gems, Action buy) => WindowManager.Navigator.ShowWindowNow(
        Shortfall, new Window_TwiceTokenConfirmForConstrustScript.Param(
            ConfGameResource.array.First(row => row.resType == resource).sn, gems, buy, need));

    private SceneObject Build(eBuildingGrid kind)
    {
        return Open(WindowType.Window_ConstrustList, new Window_ConstrustListScript.Param(kind, Plot));
    }

    private SceneObject Page(HomeBuildingData building, bool upgrade = true)
    {
        BuildingWindowScenes.ShowPage(building, upgrade);
        return Await(upgrade ? WindowType.Window_BuildingUpGrade : WindowType.Window_BuildingInfo);
    }
}
