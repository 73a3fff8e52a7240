namespace Tessaroon.Game.Tests;

public sealed class TeamEditorTests : GameTest
{
    private const int FireTroop = 30101;

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    [Fact]
    public void A_team_with_hero_troop_item_and_name_is_saved_and_is_there_after_a_restart()
    {
        Player.Command("troop me 30103 1", "troop me 30301 1", $"troop me {FireTroop} 1");
        Player.Command($"hero me {HeroIds.Odo} 1 1", $"item me {ItemIds.BigSip} 5");
        OpenEditor();
        Player.Tap("Shelf/GameButton_HeroInfo", beside: "Odo");
        Assert.Equal(FireTroop, Teams.GetShowTeamData(1).GetTroopData(4)!.ConfTroops!.sn);

        Player.Tap("Places/Place4/Troop/Icon");
        Player.Tap("Gear/TakeOff");
        Player.Tap("Places/Place4/Troop/Icon");
        var offered = Player.Window(WindowType.Window_EditTeam).GetAllBelow<TroopsItem_New>();
        Assert.Equal(2, offered.Count(cell => cell.SceneObject.ActiveInHierarchy));
        Player.Tap("Shelf/Troops/Image_TroopsIcon", index: 0);
        Player.Tap("Items/Place1/Add", times: 2);
        Player.TapText("BIG SIP");
        Player.Tap("NameButton");
        Player.Type("<b>Owls");
        Player.Strike(Key.Enter);
        Player.Tap("Foot/Go");
        Assert.False(Player.IsOpen(WindowType.Window_EditTeam));

        Player.RestartGame();
        var team = Teams.GetTeamData(1);
        Assert.Equal("<b>Owls", team.TeamName);
        Assert.Equal((HeroIds.Odo, FireTroop), (team.GetHeroData(4)!.ConfContract.sn, team.GetTroopData(4)!.ConfTroops!.sn));
        Assert.Equal([ItemIds.BigSip], team.itemList);
    }

    [Fact]
    public void Heroes_are_swapped_by_a_drag_taken_off_by_a_tap_and_only_an_answer_drops_the_change()
    {
        OpenEditor();
        Player.Drag("Places/Place1/GameButton_HeroInfo", new Vector2(390, 0));
        Assert.Equal([3, 2, 1], Shown());
        Player.Tap("Places/Place2/GameButton_HeroInfo");
        Player.Tap("Places/Place2/GameButton_Down");
        Assert.Equal([3, 1], Shown());

        Player.Escape();
        Player.Escape();
        Assert.Equal([3, 1], Shown());
        Player.Escape();
        Player.TapText("Discard");
        Assert.Empty(Player.Sent.OfType<CSSaveTeam>());
        OpenEditor();
        Assert.Equal([1, 2, 3], Shown());
    }

    [Fact]
    public void Two_heroes_who_are_dragged_at_once_both_go_back_to_their_places()
    {
        OpenEditor();
        SceneObject[] heroes = [Player.Find("Places/Place1/GameButton_HeroInfo"), Player.Find("Places/Place2/GameButton_HeroInfo")];
        var places = Array.ConvertAll(heroes, Hand.Middle);
        Hand[] fingers = [new(Host.Current, 0), new(Host.Current, 1)];
        foreach (var (finger, hero) in fingers.Zip(heroes))
        {
            finger.Press(hero);
            finger.MoveTo(finger.Position + new Vector2(0, 60), seconds: 0.1f);
        }

        foreach (var finger in fingers) finger.Release();
        Player.Settle();
        Assert.Equal(places, Array.ConvertAll(heroes, Hand.Middle));
        Assert.Equal([1, 2, 3], Shown());
    }

    [Fact]
    public void A_hero_in_the_air_goes_back_when_the_window_loses_the_focus()
    {
        OpenEditor();
        var finger = new Hand(Host.Current);
        finger.Press(Player.Find("Places/Place1/GameButton_HeroInfo"));
        finger.MoveTo(finger.Position + new Vector2(0, 300), seconds: 0.1f);
        Host.Current.SetFocus(false);
        Host.Current.Step();
        Assert.Equal([1, 2, 3], Shown());
    }

    [Fact]
    public void A_hero_in_the_air_is_back_in_place_when_the_editor_opens_after_the_back_key()
    {
        OpenEditor();
        var hero = Player.Find("Places/Place1/GameButton_HeroInfo");
        var place = Hand.Middle(hero);
        var finger = new Hand(Host.Current);
        finger.Press(hero);
        finger.MoveTo(finger.Position + new Vector2(0, 60), seconds: 0.1f);
        Player.Escape();
        finger.Release();
        OpenEditor();
        Assert.Equal(place, Hand.Middle(Player.Find("Places/Place1/GameButton_HeroInfo")));
    }

    [Fact]
    public void The_back_key_asks_as_well_and_Save_keeps_the_change()
    {
        OpenEditor();
        Player.Drag("Places/Place1/GameButton_HeroInfo", new Vector2(0, 300));
        Player.Escape();
        Player.Tap("Window_TwiceNotarize/GameButton_Notarize");
        Assert.False(Player.IsOpen(WindowType.Window_EditTeam));
        OpenEditor();
        Assert.Equal([2, 3], Shown());
    }

    [Fact]
    public void A_hero_beyond_the_cost_stays_below_and_Auto_takes_the_strongest_who_fit()
    {
        Player.Command($"hero me {HeroIds.Aldo} 1 2");
        OpenEditor();
        Player.Tap("Shelf/GameButton_HeroInfo", index: 0);
        Assert.Contains("too much", Assert.Single(Player.Tips));

        Player.Tap("Numbers/Team2");
        Player.Tap("Window/Auto");
        Teams.GetShowTeamData(2).GetTeamCostAndPower(out var cost, out _);
        Assert.Equal(HeroIds.Aldo, Teams.GetShowTeamData(2).GetHeroData(1)!.ConfContract.sn);
        Assert.InRange(cost, 1, EditTeamNewModel.CostLimit);
    }

    [Fact]
    public void Auto_says_so_when_nobody_is_left_for_the_free_places()
    {
        OpenEditor();
        Player.Tap("Window/Auto");
        Assert.Equal([Player.Words("team_auto_full")], Player.Tips);
    }

    [Fact]
    public void Auto_replaces_a_full_team_by_a_stronger_one_and_leaves_the_strongest_alone()
    {
        Player.Command($"hero me {HeroIds.Odo} 1 2", $"hero me {HeroIds.Joss} 5 1");
        OpenEditor();
        for (var place = 4; place <= 5; place++) Player.Tap("Shelf/GameButton_HeroInfo", beside: "Odo", index: place - 4);
        Assert.DoesNotContain(HeroIds.Joss, Rows());

        Player.Tap("Window/Auto");
        var best = Rows();
        Assert.Contains(HeroIds.Joss, best);
        Player.Tap("Window/Auto");
        Assert.Equal(best, Rows());
        Assert.Equal([Player.Words("team_auto_full")], Player.Tips);

        static int[] Rows() => [.. Teams.GetShowTeamData(1).Heroes.Select(hero => hero.ConfContract.sn)];
    }

    [Fact]
    public void Auto_gives_a_full_team_stronger_troops_although_the_heroes_stay()
    {
        Player.Command($"hero me {HeroIds.Odo} 1 2", $"troop me {FireTroop} 1");
        OpenEditor();
        Player.Tap("Window/Auto");
        var heroes = Shown();
        Assert.Equal(5, heroes.Length);
        Player.Tap("Foot/Go");
        Player.Command("troop me 30102 1");
        OpenEditor();

        Player.Tap("Window/Auto");

        Assert.Empty(Player.Tips);
        Assert.Equal(heroes, Shown());
        Assert.Contains(30102, TeamData.Positions.Select(place => Teams.GetShowTeamData(1).GetTroopData(place)!.ConfTroops!.sn));
    }

    [Fact]
    public void Auto_fills_an_empty_place_with_an_artifact_of_two_stars()
    {
        Player.Command($"put me {PlotIds.CityHall} 106", $"hero me {HeroIds.Tomas} 1 1", $"artifact me {ArtifactIds.Compass} 1");
        Player.LogInAgain();
        OpenEditor();
        Player.Tap("Window/Auto");

        Assert.Equal(ArtifactIds.Compass, Teams.GetShowTeamData(1).GetArtifactData(4)?.ConfArtifacts?.sn);
    }

    [Fact]
    public void A_look_at_a_team_that_ascents_made_too_costly_does_not_stop_the_fight_of_another()
    {
        Player.Command("reach me 205", $"item me {ItemIds.SmallSip} 5");
        MakeSecondTeamTooCostly();
        Player.Open(WindowType.Window_EditTeam, EditTeamParamMain.OfLevel(206));
        Player.Tap("Numbers/Team2");
        Player.Tap("Numbers/Team1");
        Player.Tap("Foot/Go");

        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
    }

    [Fact]
    public void Save_turns_to_the_team_that_costs_too_much_and_Auto_makes_it_fit()
    {
        MakeSecondTeamTooCostly();
        OpenEditor();
        Player.Tap("Numbers/Team2");
        Player.Drag("Places/Place1/GameButton_HeroInfo", new Vector2(390, 0));
        Player.Tap("Numbers/Team1");
        Player.Tap("Foot/Go");
        Assert.Equal([Player.Words(TeamRefusals.TooCostly)], Player.Tips);
        Assert.Equal(2, Teams.OperateTeamId);

        Player.Tap("Window/Auto");
        Assert.Empty(Player.Tips);
        Player.Tap("Foot/Go");
        Assert.False(Player.IsOpen(WindowType.Window_EditTeam));
        Assert.False(Teams.GetTeamData(2).IsTooCostly);
    }

    [Fact]
    public void Another_team_takes_over_the_defence_and_a_refused_save_keeps_the_edits()
    {
        OpenEditor();
        for (var place = 1; place <= 3; place++) Player.Drag($"Places/Place{place}/GameButton_HeroInfo", new Vector2(0, 300));
        Player.Tap("Foot/Go");
        Assert.Equal([Player.Words(TeamRefusals.Empty)], Player.Tips);
        Assert.Empty(Shown());

        Player.Tap("Numbers/Team3");
        Player.Tap("Shelf/GameButton_HeroInfo", beside: "Pippa");
        Player.Tap("Foot/Go");
        Assert.Equal(1, Teams.OperateTeamId);

        Player.Tap("Numbers/Team3");
        Player.Tap("Window/Defence");
        Player.Tap("Foot/Go");
        Player.LogInAgain();
        Assert.Equal((3, true), (Teams.DefendTeamId, Teams.GetTeamData(1).TeamHeroIsEmpty()));
    }

    [Fact]
    public void The_plus_buys_a_sixth_team_without_losing_an_edit()
    {
        OpenEditor();
        Player.Drag("Places/Place3/GameButton_HeroInfo", new Vector2(0, 300));
        var gems = PlayerModel.Instance.Gem;
        Player.Tap("Teams/Buy");
        Player.Tap("Window_BuyResItem/GameButton_Buy");
        Player.Await<SCBuyShopItemResult>();
        Player.Settle();

        Assert.Equal((gems - 50, 1), (PlayerModel.Instance.Gem, Teams.BuyTeamCount));
        Assert.Equal([1, 2], Shown());
        Assert.True(Player.Shows("Numbers/Team6"));
    }

    [Fact]
    public void The_shop_to_which_missing_gems_lead_comes_back_to_the_team_as_it_was_changed()
    {
        Player.Command("give me gems -100");
        OpenEditor();
        Player.Drag("Places/Place3/GameButton_HeroInfo", new Vector2(0, 300));
        Player.Tap("Teams/Buy");
        Player.Tap("Window_BuyResItem/GameButton_Buy");
        Player.Tap("GameButton_OK");
        Player.Window(WindowType.Window_Shop);

        Player.Escape();

        Player.Window(WindowType.Window_EditTeam);
        Assert.Equal([1, 2], Shown());
    }

    [Fact]
    public void A_potion_that_is_drunk_leaves_the_bag_and_the_others_stay()
    {
        Player.Command("reach me 205", $"item me {ItemIds.SmallSip} 5");
        Player.Open(WindowType.Window_EditTeam, EditTeamParamMain.OfLevel(206));
        Player.Tap("Foot/Go");
        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
        var fight = Screen_Battle.Director!.Fight;
        Assert.Equal(3, fight.ItemsLeft(ItemIds.SmallSip));
        while (!fight.Heroes.Any(hero => fight.Play(FightInput.Item(ItemIds.SmallSip, hero.Place)))) fight.Play(AutoPlayer.BestMove(fight));
        Player.Do(() => Net.Send(new CSBattleResult { result = FightReport.Of(fight) }, true));

        Assert.Equal(4, ItemModel.Instance.GetItemNumber(ItemIds.SmallSip));
    }

    private static long[] Shown() => [.. Teams.GetShowTeamData(Teams.OperateTeamId).Heroes.Select(hero => hero.ID)];

    private void MakeSecondTeamTooCostly()
    {
        Player.Command($"hero me {HeroIds.Tomas} 1 5");
        Player.Server.Do($"{Player.Id}", player =>
        {
            var heroes = player.Heroes().TakeLast(5).ToList();
            player.SaveTeam(new() { Id = 2, Places = [.. heroes.Select((hero, index) => new TeamPlace(index + 1, hero.Id))] });
            heroes.ForEach(hero => hero.Rank = 2);
        });
        Player.LogInAgain();
        Assert.True(Teams.GetTeamData(2).IsTooCostly);
    }

    private void OpenEditor()
    {
        if (!Player.IsOpen(WindowType.WINDOW_HEROLIST)) Player.Tap("Dock/Hero");
        Player.Tap("HeroPage/Team");
    }
}
