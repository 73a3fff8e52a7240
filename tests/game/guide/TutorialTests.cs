namespace Tessaroon.Game.Tests;

/// <summary>The first tutorial in the whole game, against a real server.</summary>
public sealed class TutorialTests() : GameTest(hasTutorial: true)
{
    private const int Introduction = 100002, Result = 180008, Camp = 270001, BuildingCamp = 100504, FreePotion = 400010, Harvest = 100102, ToTheMap = 101000;
    private const int PlaceOfTheForge = 400002, Appointment = 100604, Fight = 180007, Missions = 500001, Last = 999999, Question = 10000001;

    /// <summary>All safe points, and between them the naming, the fight, a class in progress and a reward.</summary>
    private static readonly int[] Interruptions =
    [
        100001, 100003, 100100, 100201, 100501, 100504, 100604, 101000, Fight, 180008,
        270001, 270010, 270011, 400001, 400004, 400005, 500001, 500003,
    ];

    private static readonly string[] Shades = ["Window_GuideDialog/Shade", "Window_GuideMask/MaskBg"];

    private static GuideManager Guide => GuideManager.Instance;

    [Fact]
    public void Taps_through_the_hole_lead_to_its_end_and_a_new_login_finds_the_same()
    {
        var steps = Player.Follow(until: Question, before: AssertOnlyMissionsStandAtTheRight);
        Assert.Equal(string.Join(" ", steps.Distinct()), string.Join(" ", steps));
        Assert.True(Player.Shows("Pos2002/ServiceBuilding"));
        AssertHasGraduated();
    }

    [Fact]
    public void A_closed_game_costs_one_scene_at_most()
    {
        foreach (var step in Interruptions)
        {
            Player.Follow(until: step);
            Player.Settle();
            Player.RestartGame();
            Assert.Equal(SceneOf(step), SceneOf(Guide.Id));
        }

        Player.Follow(until: Question);
        AssertHasGraduated();
    }

    [Fact]
    public void Without_the_server_it_goes_on_and_the_next_login_ends_it()
    {
        Player.Follow(until: Harvest);
        Player.GameLine.IsDown = true;
        Player.Server.Command($"drop {Player.Id}");
        Player.Follow(until: Last);
        Player.AwaitDialog("reconnect_message_network");
        Player.GameLine.IsDown = false;
        Player.ConfirmDialog();
        Player.AwaitCity();
        Player.Follow(until: Question);
        AssertHasGraduated();
    }

    [Fact]
    public void A_line_that_has_broken_on_the_way_does_not_end_it()
    {
        Player.Follow(until: Harvest);
        Player.Server.Command($"drop {Player.Id}");
        Player.Follow(until: Question);
        AssertHasGraduated();
    }

    [Fact]
    public void A_tap_while_somebody_speaks_completes_the_words()
    {
        Player.Follow(until: Introduction);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Wait(0.4f);
        Assert.False(GuidePupil.HasSpoken());
        Player.Tap(GuidePupil.Target);
        Assert.Equal((Introduction, true), (Guide.Id, GuidePupil.HasSpoken()));
        Player.Wait(0.4f);
        Player.Tap(GuidePupil.Target);
        Assert.NotEqual(Introduction, Guide.Id);
    }

    [Fact]
    public void The_screen_stays_dark_from_one_speaker_to_the_next()
    {
        Player.Follow(until: Appointment);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Obey();
        Player.Until(() =>
        {
            Assert.Contains(Shades.SelectMany(Sight.At), shade => Sight.IsShown(shade) && shade.Get<Graphic>()!.Colour.A > 0.5f);
            return Guide.Id == ToTheMap && GuidePupil.IsAsked;
        });
    }

    [Fact]
    public void The_first_win_brings_the_second_level_and_leads_to_the_city()
    {
        Player.Follow(until: Result);
        Player.Until(() => GuidePupil.IsAsked);
        Assert.Equal((2, 112, "City"), (PlayerModel.Instance.Level, PlayerModel.Instance.Gem, Player.Text("GameButton_Map/Face/Text")));
        Assert.False(Player.Shows("GameButton_Next"));
        Assert.Equal(3, StarsShown());
        Player.RestartGame();
        Player.Until(() => GuidePupil.IsAsked);
        Assert.Equal(3, StarsShown());
        Player.Follow(until: Camp);
        Assert.Equal((2, 112), (PlayerModel.Instance.Level, PlayerModel.Instance.Gem));
    }

    [Fact]
    public void Who_skips_it_is_asked_and_has_the_same_city()
    {
        Player.Follow(until: 100100);
        Player.Tap("LeftLowerSkip/SkipBtn", times: 2);
        Player.Until(() => GuidePupil.IsAsked);
        Assert.Equal(100110, Guide.Id);
        var bus = Stage.Find("SchoolBus")!.Get<Image>()!;
        var wreck = bus.Sprite;
        Player.Tap("LeftLowerSkip/SkipBtn");
        Player.Follow(until: Question);
        Assert.NotEqual(wreck, bus.Sprite);
        AssertHasGraduated();
    }

    [Fact]
    public void At_the_corners_of_what_is_bright_no_neighbouring_plot_opens()
    {
        Player.Follow(until: PlaceOfTheForge);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Tap(GuidePupil.Target - new Vector2(160, 110));
        Assert.False(Player.IsOpen(WindowType.Window_ConstrustList));
        Player.Tap(GuidePupil.Target);
        Player.Until(() => Guide.Id != PlaceOfTheForge);
        Assert.True(Player.IsOpen(WindowType.Window_ConstrustList));
    }

    [Fact]
    public void Who_leaves_the_fight_is_led_to_it_again_and_music_that_was_off_there_stays_off()
    {
        Player.Follow(until: Fight);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Tap("Field/Pause");
        Player.Tap("Paused/Music");
        Player.Tap("Paused/Leave");
        Player.Until(() => GuidePupil.IsAsked);
        Assert.Equal((ToTheMap, true), (Guide.Id, Player.IsInCity));
        Player.Follow(until: Question);
        AssertHasGraduated();
        Assert.False(PlayerModel.Instance.MusicSetting);
    }

    [Fact]
    public void A_tester_can_leave_it_in_the_middle_of_the_fight()
    {
        Player.Follow(until: Fight);
        Player.Do(Window_GuideTest.Toggle);
        Player.Tap("GuideTest/Quit");
        Player.Until(() => Guide.Id == Question);
        AssertHasGraduated();
    }

    [Fact]
    public void The_bar_of_a_building_counts_down_while_the_guide_runs()
    {
        Player.Follow(until: BuildingCamp);
        Player.Until(() => Player.Shows("CoolTime") && Player.Text("CoolTime") == "3s");
    }

    [Fact]
    public void The_first_potion_waits_for_a_player_who_is_away()
    {
        Player.Follow(until: FreePotion);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Skip(TimeSpan.FromMinutes(2));
        Player.Wait(2);
        Assert.True(GuidePupil.IsAsked);
        Player.Obey();
        Player.Until(() => Guide.Id > FreePotion);
    }

    [Fact]
    public void Careless_fingers_do_no_harm_at_any_step()
    {
        Player.Follow(until: Question, taps: 2, before: () =>
        {
            if (Guide.Id == Fight) return;
            var beside = new Vector2(20, Display.Height - 20);
            Player.Tap(beside, times: 2);
            Player.Drag(beside, new(300, -300));
            Player.Strike(Key.Escape);
            Player.Do(() => Input.QueueWheel(beside, new(0, 3)));
            Player.Wait(2.5f);
        });
        AssertHasGraduated();
    }

    [Fact]
    public void A_target_that_never_appears_leads_back_once_and_then_to_the_end()
    {
        Player.Follow(until: ToTheMap);
        Player.Until(() => GuidePupil.IsAsked);
        Player.Find("Dock/Map").Active = false;
        Player.Until(() => Guide.Id is not ToTheMap);

        Player.Follow(until: Question);
        AssertHasGraduated();
    }

    private void AssertOnlyMissionsStandAtTheRight() =>
        Assert.Equal((Guide.Id == Missions, false), (Player.Shows("Side/Slots/Mission"), Player.Shows("Side/Slots/Mail")));

    private int StarsShown() =>
        Player.Window(WindowType.Window_BattleResult).Find("Window/Won/Hill/Stars")!.Transform.Children.ToArray()
            .Count(place => place.Children[0].SceneObject.Active);

    private static int SceneOf(int step) => ConfGuideClient.Get(step)!.returnId;

    /// <summary>What the tutorial has taught, on both ends.</summary>
    private void AssertHasGraduated()
    {
        Player.Settle();
        var city = Describe();
        var promised = ConfGuidePlayerData.Get(Last)!;
        var standing = promised.getBuildingInstanceId.Select(id => HomeModel.Instance.GetBuildingByBId(id)!.config!.sn);
        Assert.Equal(promised.getBuildingConfId, standing);
        Assert.Equal(promised.getHero, promised.heroCodeId.Select(id => HeroModel.Instance.Find(id)!.ConfContract.sn));
        var amounts = (PlayerModel.Instance.Food, PlayerModel.Instance.Mineral, PlayerModel.Instance.PeopleNum);
        Assert.Equal((promised.getResNumber[1], promised.getResNumber[2], promised.getResNumber[3]), amounts);
        Player.Follow();
        Player.LogInAgain();
        Assert.False(Guide.IsGuide);
        Assert.Equal(city, Describe());
    }

    private static string Describe()
    {
        var player = PlayerModel.Instance;
        var buildings = HomeModel.Instance.GetBuildings().OrderBy(each => each.gridId)
            .Select(each => $"{each.config!.sn}@{each.gridId} {each.State} {each.heroId}");
        var heroes = HeroModel.Instance.All.OrderBy(each => each.ID).Select(each => $"{each.ID} {each.Name}");
        var team = EditTeamNewModel.Instance.GetTeamData(1).heroDict.OrderBy(each => each.Key).Select(each => each.Value);
        var items = ItemModel.Instance.GetAllValues().Where(each => each.Num > 0).Select(each => $"{each.Num} of {each.ConfItem?.sn}");
        var missions = MissionModel.Instance.GetAllValues().Select(each => $"{each.MissionSn} {each.Progress}").Order();
        return $"""
            {player.Name}, level {player.Level} + {player.Exp}
            {player.Gem} gems, {player.Food} bread, {player.Mineral} iron, {player.PeopleNum} people
            {string.Join(", ", buildings)}
            {string.Join(", ", heroes)} / {string.Join(' ', team)}
            {string.Join(", ", items)}
            {string.Join(", ", missions)}
            won {WorldMapModel.Instance.IsPassLevel(101)}
            """;
    }
}
