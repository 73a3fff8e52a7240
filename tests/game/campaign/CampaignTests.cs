namespace Tessaroon.Game.Tests;

public sealed class CampaignTests : GameTest
{
    private const string Map = "Screen_WorldMap";

    private static Transform MapRoot => GlobalConstants.ScreenMoveCtl!.TargetTf;

    [Fact]
    public void The_first_chapter_goes_from_the_dock_to_its_open_box_and_the_second_opens()
    {
        OpenMap();
        Assert.False(Player.Shows("Dock/Bag"));
        Player.Tap("ChapterItem1/PolygonCollider");
        Player.Tap("Level101/GameButton_Atk");
        Assert.True(Player.Sees("Good Morning"));
        Player.TapDisabled("Window_LevelInfo/Sweep");
        Assert.Equal([Player.Words(CampaignRefusals.NotWon)], Player.Tips);
        Player.Escape();

        Player.Command("reach me 110");
        Player.Tap("Level110/Rect_BoxUnlock");
        Player.Tap("GameButton_Get", times: 2);
        Assert.True(Player.Await<SCObtainChapterBoxReward>().result);
        Assert.Single(Player.Sent.OfType<CSObtainChapterBoxReward>());
        Player.Wait(4);
        Player.Tap("Window_ChapterBoxGetReward/GameButton_Ok");
        Assert.False(Player.Shows("Level110/Rect_Box"));

        Player.Tap("Window_ChapterInfo/GameButton_Play");
        Player.Until(() => Player.Shows("Level201/GameButton_Atk"));
        Player.Escape();
        Player.Tap($"{Map}/GameButton_Play");
        Player.AwaitText("A Light Breeze");
    }

    [Theory]
    [InlineData(eJumpType.MapS1Chapter)]
    [InlineData(eJumpType.MapS3Chapter, "reach me 3610")]
    public void At_the_first_look_at_a_map_the_strip_above_it_covers_no_name(eJumpType map, params string[] commands)
    {
        Player.Command(commands);
        Player.Do(() => JumpManager.Instance.Jump(map, 0));
        var strip = Stage.Find("Seasons")!.Transform.BoundsIn(MapRoot);
        var names = Stage.FindAll<Text>().Where(text => text.SceneObject is { Name: "Text_Name", ActiveInHierarchy: true });
        Assert.DoesNotContain(names, name => Words(name).Overlaps(strip));

        // A short name stands at the foot of its box.
        static Rect Words(Text name)
        {
            var box = name.Transform.BoundsIn(MapRoot);
            return new(box.Min, box.Min + new Vector2(box.Width, name.PreferredHeight));
        }
    }

    [Fact]
    public void The_cook_is_silent_while_the_edge_of_the_screen_would_cut_his_words()
    {
        OpenMap();
        Assert.True(Player.Shows("Cook/Speech"));
        Player.Drag("ChapterItem1/PolygonCollider", new Vector2(100, 0));
        Assert.False(Player.Shows("Cook/Speech"));
        Player.Drag("ChapterItem1/PolygonCollider", new Vector2(-100, 0));
        Assert.True(Player.Shows("Cook/Speech"));
    }

    [Fact]
    public void A_drag_that_begins_on_a_chapter_moves_the_map_and_the_map_comes_back_where_it_was_left()
    {
        Player.Command("reach me 506");
        OpenMap();
        var before = MapRoot.LocalPosition;

        Player.Drag("ChapterItem5/PolygonCollider", new Vector2(150, -120));
        Player.Wait(3);
        var left = MapRoot.LocalPosition;
        Assert.False(Player.IsOpen(WindowType.Window_ChapterInfo));
        Assert.True(left.X - before.X >= 150 && before.Y - left.Y >= 120, $"It went from {before} to {left}");

        Player.Tap("ChapterItem5/PolygonCollider");
        Player.Tap("GameButton_BackMap");
        Player.Wait(1);
        Assert.Equal((left, Vector2.One), (MapRoot.LocalPosition, MapRoot.Scale));

        Player.Escape();
        Player.Until(() => Player.IsInCity);
        OpenMap();
        Assert.Equal(left, MapRoot.LocalPosition);
    }

    [Fact]
    public void After_a_jump_to_a_chapter_an_enlarged_map_shows_it_in_the_middle()
    {
        Player.Command("reach me 506");
        OpenMap();
        Player.Do(() => GlobalConstants.ScreenMoveCtl!.SetScale(1.4f));
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 4));
        Player.Tap("GameButton_BackMap");
        Player.Wait(1);
        var middle = 1.4f * WorldMapModel.Instance.GetChapterInfo(4)!.Pos;
        Assert.InRange(Vector2.Distance(middle, MapRoot.AnchoredPosition), 0, 1);
    }

    [Fact]
    public void A_sweep_without_energy_leads_to_a_coffee_and_then_brings_its_loot()
    {
        Player.Command("reach me 101", "give me energy -38", $"item me {ItemIds.Coffee} 1", $"item me {ItemIds.ExpressTicket} 2");
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 1));
        Player.Tap("Level101/GameButton_Atk");
        Player.Tap("Window_LevelInfo/Sweep");
        Player.Tap("GameButton_AddNum");
        Player.Tap("Window_UseLootTickets/GameButton_Use");
        Player.Tap("Window_OutOfPveEnergy/GameButton_Use");
        Player.Tap("Window_AddVit/GameButton_Use");
        Player.AwaitText("22/41");
        Player.Window(Window_RewardScript.WindowId);
        Player.Escape();
        Player.Escape();

        Player.Tap("Window_UseLootTickets/GameButton_Use", times: 2);

        Assert.Contains(Player.Await<SCSweepStageLevel>().dropInfo, loot => loot is { amountType: ResourceIds.Bread, amount: 60 });
        Assert.Single(Player.Sent.OfType<CSSweepStageLevel>());
        Player.Window(WindowType.Window_ChapterBoxGetReward);
    }

    [Fact]
    public void A_sweep_comes_back_from_the_shop_to_its_level_and_can_be_asked_for_again_when_it_was_lost()
    {
        Player.Command("reach me 101", "give me energy -40", $"item me {ItemIds.ExpressTicket} 1");
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 1));
        Player.Tap("Level101/GameButton_Atk");
        var title = Player.Text("Window_LevelInfo/Ribbon/Title");
        Player.Tap("Window_LevelInfo/Sweep");
        Player.Tap("Window_UseLootTickets/GameButton_Use");
        Player.Tap("Window_OutOfPveEnergy/GameButton_Buy");
        Player.Window(WindowType.Window_Shop);
        Player.Escape();
        Assert.Equal(title, Player.Text("Window_LevelInfo/Ribbon/Title"));

        Player.Command("give me energy 20");
        Player.Tap("Window_LevelInfo/Sweep");
        Player.Hold("GameButton_AddNum", 1);
        Assert.InRange(int.Parse(Player.Text("Text_PitchOnNum")), 3, 8);
        Player.Hold("GameButton_RemoveNum", 2);
        Assert.Equal("1", Player.Text("Text_PitchOnNum"));
        Player.GameLine.CutAt(nameof(CSSweepStageLevel), Cut.Before);
        Player.Tap("Window_UseLootTickets/GameButton_Use");
        Player.Until(() => Player.Sees(Player.Words("request_lost")));
        Player.Tap("Window_UseLootTickets/GameButton_Use");
        Assert.True(Player.Await<SCSweepStageLevel>().result);
    }

    [Fact]
    public void A_changed_team_without_energy_is_still_there_after_the_shop_and_so_is_the_level_behind_it()
    {
        Player.Command("give me energy -40");
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 1));
        Player.Tap("Level101/GameButton_Atk");
        Player.Tap("Window_LevelInfo/Edit");
        Player.Drag("Places/Place3/GameButton_HeroInfo", new Vector2(0, 300));
        Player.Tap("Foot/Go");
        Player.Tap("Window_OutOfPveEnergy/GameButton_Buy");
        Player.Window(WindowType.Window_Shop);

        Player.Escape();
        Player.Window(WindowType.Window_EditTeam);
        Assert.Equal(2, EditTeamNewModel.Instance.GetShowTeamData(1).Heroes.Count());

        Player.Escape();
        Player.Window(WindowType.Window_LevelInfo);
    }

    [Fact]
    public void A_lookout_sends_a_player_without_a_watchtower_to_its_plot_and_opens_with_one()
    {
        Player.Command("reach me 306");
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 3));
        Player.Tap("Level311/GameButton_Atk");
        Player.Tap("Window_FunctionOpenTip/GameButton_Confirm");
        Player.Until(() => Player.IsInCity);
        Assert.True(Player.Shows("Dock/Bag"));

        Player.Command("put me 1002 901");
        OpenMap();
        Player.Tap("ChapterItem3/PolygonCollider");
        Player.Tap("Level311/GameButton_Atk");
        Assert.True(Player.Shows("Window_StagePvp/Fight"));
    }

    [Fact]
    public void The_next_map_opens_behind_the_last_boss_and_is_the_one_that_the_dock_opens_from_then_on()
    {
        OpenMap();
        Player.Tap("Seasons/Season2");
        Assert.Equal(["Win \"The Morning Side\" first."], Player.Tips);

        Player.Command("reach me 1210");
        Player.Tap("Seasons/Season2");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SELECT_GATE_S2));
        Player.Tap("Screen_WorldMapS2/GameButton_City");
        Player.Until(() => Player.IsInCity);

        OpenMap(ScreenType.SELECT_GATE_S2);
        Player.Tap("Screen_WorldMapS2/Count");
        Assert.True(Player.Sees("0 of 24 won"));
    }

    [Fact]
    public void Behind_the_last_boss_of_a_map_play_leads_into_the_next_map()
    {
        Player.Command("reach me 1210");
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 12));
        Player.Tap("Window_ChapterInfo/GameButton_Play");
        Player.Until(() => Player.Shows("Level1301/GameButton_Atk"));
    }

    [Fact]
    public void A_chapter_whose_window_is_closed_by_somebody_else_zooms_out()
    {
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter, 1));
        Player.Window(WindowType.Window_ChapterInfo);

        Player.Do(WindowManager.HideAllWindow);

        Player.Tap($"{Map}/GameButton_City");
        Player.Until(() => Player.IsInCity);
    }

    [Fact]
    public void The_sign_of_a_held_area_opens_its_fight_and_the_win_sends_the_sleepwalkers_away()
    {
        Player.Command("put me 1001 103", "give me bread 600");
        Player.Ask<SCUpgradeBuildingResult>(new CSUpgradeBuilding { buildingId = HomeModel.Instance.StrongholdData!.buildingId });
        Player.Skip(TimeSpan.FromMinutes(5));
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.HomeGrid, 1013, false));

        Player.Tap("HomeZombieSign_Area_2/npcImage");
        Player.AwaitText("Not Swept Yet");
        Player.Escape();
        Player.Command("win me 9002");

        Assert.False(Player.Shows("HomeZombieSign_Area_2"));
    }

    private void OpenMap(int screen = ScreenType.SELECT_GATE)
    {
        Player.Tap("Dock/Map");
        Player.Until(() => ScreenManager.IsOpen(screen));
    }
}
