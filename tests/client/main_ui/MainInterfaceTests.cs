namespace Tessaroon.Client.Tests;

public sealed class MainInterfaceTests : CityTest
{
    public MainInterfaceTests()
    {
        new MadeUpPlayer { Food = 500, Name = "<b>Ada" }.LogIn();
        MadeUpCity.New();
        Open();
        Host.Settle();
        Host.StepSeconds(1);
    }

    private static SceneObject Face => UIFaceManager.GetUIElement(UIFaceType.MAINMENU)!.ViewRoot!;
    private static string Food => Read("Top/Food/Text");

    [Theory]
    [InlineData("en", 12_400, "12400")]
    [InlineData("de", 9_999_999, "9999K")]
    [InlineData("en", 5_000_000_000, "5000M")]
    [InlineData("en", 0, "0")]
    public void A_counter_rolls_to_what_the_server_says(string language, long amount, string shown)
    {
        PlayerModel.Instance.SetLanguageSetting(language);
        Update(new() { food = amount });
        Host.StepSeconds(0.2f);
        Assert.DoesNotContain(Food, new[] { "500", shown });

        Host.StepSeconds(1);
        Assert.Equal(shown, Food);
    }

    [Fact]
    public void A_counter_waits_for_its_icons_and_the_others_do_not()
    {
        ResourceHarvestManager.Instance.Play(eHarvestTarget.MainFood, 400, null, default, showCount: 10);
        Update(new() { food = 900, iron = 7 });
        Host.StepSeconds(0.55f);
        Assert.Equal(("500", "7"), (Food, Read("Top/Iron/Text")));

        Host.StepUntil(() => Face.Find("Top/Food/Image_FoodIcon")!.Transform.Scale.X > 1);
        Host.StepUntil(() => ResourceHarvestManager.Instance.FlyingCount == 1);
        Assert.InRange(int.Parse(Food), 501, 860);

        Host.StepSeconds(1);
        Assert.Equal("900", Food);
    }

    [Fact]
    public void Icons_that_never_land_do_not_hold_a_counter_back()
    {
        ResourceHarvestManager.Instance.Play(eHarvestTarget.MainFood, 400, null, default, showCount: 10);
        Update(new() { food = 900 });
        Host.StepSeconds(0.2f);

        ResourceHarvestManager.Instance.Clear();
        Host.StepSeconds(1);

        Assert.Equal("900", Food);
    }

    [Fact]
    public void A_full_store_says_so_until_it_has_grown()
    {
        Update(new() { food = PlayerModel.Instance.Max_Food });
        Host.StepSeconds(1);
        Hand.Tap(Face.Find("Top/Food")!);
        Assert.True(Face.Find("Top/Food/Full")!.Active);
        Assert.Contains("That is full", TipManager.Instance.Shown(TipsType.CommonTips)!.Find<Text>("Text_Info")!.Value);

        var pantry = HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.FoodStorage)!;
        MadeUpCity.Work(pantry, secondsLeft: 5);
        MadeUpCity.Finish(pantry);
        Host.StepSeconds(1);

        Assert.False(Face.Find("Top/Food/Full")!.Active);
    }

    [Fact]
    public void The_plate_follows_the_level_and_shows_a_name_as_it_is_written()
    {
        Update(new() { level = 13, exp = ConfHuman.Get(13)!.exp / 5 });
        Host.StepSeconds(1);

        Assert.Equal(("13", Markup.Escape("<b>Ada")), (Read("Top/Player/Level/Text"), Read("Top/Player/Bar/Text")));
        Assert.Equal(0.2f, Face.Find<Slider>("Top/Player/Bar")!.Value, 0.01f);
    }

    [Theory]
    [InlineData("Top/Player/Bar")]
    [InlineData("Top/Player/Level")]
    public void Name_and_level_say_what_the_next_level_takes(string part)
    {
        Hand.Tap(Face.Find(part)!);
        Host.Settle();

        Assert.Contains("experience", TipManager.Instance.Shown(TipsType.CommonTips)!.Find<Text>("Text_Info")!.Value);
    }

    [Fact]
    public void A_new_level_raises_the_limit_of_energy()
    {
        Update(new() { level = 30 });
        Host.StepSeconds(1);

        Assert.Equal($"31/{ConfHuman.Get(30)!.pveEnergy}", Read("Top/Energy/Text"));
    }

    [Fact]
    public void A_new_name_shows_at_once_and_an_endless_one_is_cut_here_and_in_the_ticker()
    {
        var name = "<size=900>\n" + new string('W', 100_000);
        PlayerModel.Instance.SetUserName(name);
        SCAccountHandler.OnChangeNameSuccess();
        TipManager.Instance.ShowTipsLoginBroadcast(name);
        Host.StepSeconds(0.1f);

        var shown = Markup.Escape("<size=900> " + new string('W', 21) + "…");
        Assert.Equal(shown, Read("Top/Player/Bar/Text"));
        Assert.Contains(shown, LayerManager.UIRootObject!.GetBelow<LoginBroadcast>()!.Get<Text>()!.Value);
    }

    [Fact]
    public void A_builder_counts_down_and_is_free_again_once_the_server_says_that_he_is_done()
    {
        MadeUpCity.Work(HomeModel.Instance.StrongholdData!, secondsLeft: 62);
        Host.StepSeconds(3);
        Assert.Equal("59s", Read("Builders/First/Chip/Countdown"));
        Assert.False(Face.Find("Builders/Second/Chip")!.Active);

        for (var frame = 0; frame < 240; frame++) Host.Step(0.25f, paints: false);
        Assert.Equal("1s", Read("Builders/First/Chip/Countdown"));
        BuildQueueModel.Instance.GetQueue(eBuildQueueType.Free).RemoveQueue();
        Host.Step();
        Assert.True(Face.Find("Builders/First/Chip/Free")!.Active);
    }

    [Theory]
    [InlineData(0.5f, 0.5f)]
    [InlineData(0.7f, 0.87f)]
    [InlineData(0.2f, 0.75f)]
    [InlineData(0.02f, 0.3f)]
    public void Beside_its_parts_a_drag_moves_the_city(float x, float y)
    {
        var before = Camera.Point;
        var start = Display.Size * new Vector2(x, y);
        Hand.Press(start);
        for (var step = 1; step <= 6; step++) Hand.MoveTo(start + new Vector2(20 * step, 0));

        Assert.NotEqual(before, Camera.Point);
    }

    [Fact]
    public void It_makes_room_while_a_building_is_moved()
    {
        var bag = Face.Find("Dock/Slots/Bag")!;
        var place = bag.Transform.LocalToScreen(default);

        foreach (var isOver in new[] { false, true })
        {
            NotificationManager.Instance.Notify(ApplicationCMD.Relocate_MainUITween, isOver);
            Host.StepSeconds(0.5f);
            Hand.Tap(place);
            Host.StepSeconds(0.5f);
            Host.Settle();
            if (isOver) Host.StepUntil(() => WindowManager.IsOpen(WindowType.WINDOW_BAG));
            else Assert.False(WindowManager.IsOpen(WindowType.WINDOW_BAG));
        }
    }

    [Fact]
    public void The_next_player_sees_nothing_of_the_last_also_after_the_layers_were_emptied()
    {
        foreach (var empties in new[] { false, true })
        {
            UIFaceManager.Hide();
            Session.End();
            if (empties) LayerManager.Clean();
            Host.Step();
            new MadeUpPlayer { Name = $"Bob {empties}", Food = 7 }.LogIn();
            UIFaceManager.Show();
            Assert.Equal(("7", $"Bob {empties}"), (Food, Read("Top/Player/Bar/Text")));
        }
    }

    private static string Read(string path) => Face.Find<Text>(path)!.Value;

    private static void Update(DHuman human) => SCAccountHandler.OnSCHumanUpdate(new() { human = human });
}
