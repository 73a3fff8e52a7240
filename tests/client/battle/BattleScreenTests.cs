namespace Tessaroon.Client.Tests;

public sealed class BattleScreenTests : ShellTest
{
    // Nothing matches, but the Ember at 31 can go to 30.
    private const string Laid = "SDMLSDM MLSDMLS SDMLSDM MLSDMLS EEMESD-";

    private readonly List<FightInput> played = [];

    public BattleScreenTests() => BattleManager.Instance.Played += played.Add;

    private static FightDirector Director => Screen_Battle.Director!;

    private static Fight Fight => Director.Fight;

    [Theory]
    [InlineData(31, 30, true, true)]
    [InlineData(30, 31, false, true)]
    [InlineData(31, 24, true, false)]
    [InlineData(31, 32, false, false)]
    public void A_drag_or_two_taps_swap_tokens_that_make_a_line(int from, int to, bool drags, bool isMove)
    {
        Open();
        if (drags) Hand.Drag(At(from), At(to) - At(from), seconds: 0.05f);
        else TapCells(from, to);
        AwaitTurn();
        Assert.Equal(isMove ? [FightInput.Swap(from, to)] : [], played);
        AssertScreenShowsFight();
    }

    [Fact]
    public void A_line_goes_off_at_a_tap_and_a_move_made_during_the_film_follows_it()
    {
        Open();
        TapCells(34);
        Host.StepUntil(() => Director.TakesInput || (played.Count == 1 && IsBoardAtRest()));
        Host.StepSeconds(0.05f);
        var next = Fight.Board.Swaps().First();
        Assert.False(Director.TakesInput);
        Hand.Drag(At(next.From), At(next.To) - At(next.From), seconds: 0.03f);
        Host.StepUntil(() => Fight.Moves == 2);
        AwaitTurn();
        Assert.Equal([FightInput.Tap(34), FightInput.Swap(next.From, next.To)], played);
        AssertScreenShowsFight();
    }

    [Fact]
    public void The_window_before_a_fight_stays_until_its_field_can_be_drawn()
    {
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_GameSetting);
        BattleServerModel.Instance.TakeLevel(SampleFights.Level(LoadedRows.Instance, 705, seed: 1, percent: 100), isLocal: true);
        BattleManager.Instance.OpenScreen();
        Host.StepUntil(() => !WindowManager.IsOpen(WindowType.Window_GameSetting));
        Host.StepUntil(() => Screen_Battle.Director is not null);
        Assert.Equal(TransitionsState.Open, BlackTransitionsManager.Instance.State);
        Assert.True(Director.SceneObject.Find<Image>("Low/Arena/Stage")!.Sprite!.IsReady);
    }

    [Fact]
    public void Two_fingers_on_the_board_make_no_drag_together()
    {
        Open();
        Hand.Press(At(33));
        new Hand(Host, id: 1).Press(At(30));
        Hand.MoveTo(At(33) + new Vector2(0, 30));
        Host.StepSeconds(1);
        Assert.Empty(played);
    }

    [Fact]
    public void A_line_stays_when_the_window_loses_the_focus_under_a_held_finger()
    {
        Open();
        Hand.Press(At(34));
        Host.SetFocus(false);
        Host.StepSeconds(1);
        Assert.Empty(played);
    }

    [Fact]
    public void Target_potion_and_skill_are_taps_and_a_double_tap_counts_once()
    {
        Open();

        // On the head, which is what a finger aims at.
        var foe = Director.SceneObject.Find("Low/Arena/Depth/Fighters/Foe2")!.Transform.LocalToScreen(new(0, 190));
        Hand.Tap(foe);
        Hand.Tap(foe);
        Host.StepSeconds(0.8f);

        // Nobody is hurt, so the first potion is not even offered.
        Tap("Low/Items/Item1");
        Tap("Low/Team/Hero2");
        for (var cup = 0; cup < 2; cup++)
        {
            DoubleTap("Low/Items/Item3");
            DoubleTap("Low/Team/Hero2");
        }

        Assert.True(Director.SceneObject.Find("Low/Team/Hero2/Card/Ready")!.Active);
        Tap("Low/Team/Hero2");
        Assert.Equal([FightInput.Target(2), FightInput.Item(3003, 2), FightInput.Item(3003, 2), FightInput.Skill(2)], played);
        Assert.Equal(0, Fight.Moves);
    }

    [Fact]
    public void Auto_rests_in_a_pause_and_under_a_guide_and_leaving_ends_the_fight()
    {
        BattleManager.Instance.IsGuided = true;
        Open();
        Tap("Low/Auto");
        Tap("Low/Speed");
        Host.StepSeconds(1);
        BattleManager.Instance.IsGuided = false;
        ScreenManager.HidePopScreen();
        Host.StepSeconds(1);
        Assert.Empty(played);

        Tap("Paused/Window/GoOn");
        Host.StepUntil(() => Fight.Moves > 0);
        Tap("Top/Pause");
        Tap("Paused/Window/Leave");
        Assert.True(Director.HasEnded && BattleManager.Instance is { isFledBattle: true, IsInBattle: false });
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_pause_stops_the_film_of_a_move()
    {
        Open();
        TapCells(34);
        Hand.Tap(Director.SceneObject.Find("Top/Pause")!);
        Host.StepSeconds(5);
        Assert.False(Director.TakesInput);
        Tap("Paused/Window/GoOn");
        AwaitTurn();
    }

    [Fact]
    public void A_hero_who_was_tapped_during_the_film_is_not_offered_again()
    {
        Open();
        for (var cup = 0; cup < 2; cup++)
        {
            Tap("Low/Items/Item3");
            Tap("Low/Team/Hero2");
        }

        TapCells(34);
        Hand.Tap(Director.SceneObject.Find("Low/Team/Hero2")!);
        for (; played[^1].Type != FightInputType.Skill; Host.Step(1 / 60f))
        {
            Assert.False(Director.SceneObject.Find("Low/Team/Hero2/Card/Ready")!.Active);
        }
    }

    [Theory]
    [InlineData("Low/Items/Item3", "Low/Auto")]
    [InlineData("Low/Auto", "Low/Items/Item3")]
    public void Auto_goes_on_when_nobody_is_chosen_for_a_potion(string first, string second)
    {
        Open();
        Tap(first);
        Tap(second);
        var moves = Fight.Moves;
        Host.StepUntil(() => Fight.Moves > moves + 1);
    }

    [Fact]
    public void Heroes_who_cast_as_soon_as_they_have_struck_never_stop_the_fight()
    {
        Open(1210, isLaid: false);
        for (var frame = 0; !Director.HasEnded; frame++)
        {
            Assert.InRange(frame, 0, 20_000);
            foreach (var hero in Fight.Heroes.Where(hero => hero.IsReady))
            {
                Hand.Tap(Director.SceneObject.Find($"Low/Team/Hero{hero.Place}")!);
            }

            if (Director.TakesInput && AutoPlayer.BestMove(Fight) is var move)
            {
                if (move.Type == FightInputType.Tap) TapCells(move.First);
                else TapCells(move.First, move.Second);
            }

            Host.Step(1 / 60f);
        }
    }

    [Fact]
    public void A_sleepwalker_who_wanders_off_before_he_is_back_from_his_blow_never_stops_the_fight()
    {
        Settings.Set(FightSwitches.AutoKey, 1);
        Open(2505, percent: 25, isLaid: false, movesOfFirstFoe: 2);
        var foe = Director.SceneObject.Find("Low/Arena/Depth/Fighters/Foe1")!.Transform;
        var home = foe.LocalPosition;
        var latest = home;
        Host.StepUntil(StandsBeforeHero);

        // In one long frame both his stay there and the wait of the film are over.
        Host.Step(0.3f);
        for (var frame = 0; !Director.HasEnded; frame++)
        {
            Assert.InRange(frame, 0, 5000);
            Host.Step(0.05f);
        }

        Assert.True(Fight.Waves[0][0].HasWanderedOff);

        bool StandsBeforeHero()
        {
            var before = latest;
            latest = foe.LocalPosition;
            return latest == before && Vector2.Distance(latest, home) > 100;
        }
    }

    [Theory]
    [InlineData(1210, 100, true)]
    [InlineData(2505, 25, false)]
    public void Whole_fights_show_what_the_server_will_find(int level, int percent, bool isWon)
    {
        Settings.Set(FightSwitches.AutoKey, 1);
        for (var seed = 1; seed <= 3; seed++)
        {
            Open(level, percent, seed, isLaid: false);
            for (var frame = 0; !Director.HasEnded; frame++)
            {
                Assert.InRange(frame, 0, 5000);
                Host.Step(0.05f);
            }

            AssertScreenShowsFight();
            Assert.Equal(isWon, FightReplay.Judge(Fight.Start, FightReport.Of(Fight))!.IsWon);
        }
    }

    [Fact]
    public void A_hero_who_is_away_is_healed_beside_his_gauge_and_not_beside_his_opponent()
    {
        Settings.Set(FightSwitches.AutoKey, 1);
        Settings.Set(FightSwitches.FastKey, 1);
        Open(302, percent: 60, isLaid: false);
        var arena = Director.SceneObject.Find("Low/Arena")!;
        var gauges = Fight.Heroes.Select(hero => arena.Find($"Gauges/Hero{hero.Place}")!.Transform).ToList();
        var seen = 0;
        for (var frame = 0; !Director.HasEnded; frame++)
        {
            Assert.InRange(frame, 0, 10_000);
            Host.Step(0.03f);
            foreach (var heal in Director.SceneObject.Find("Low/Effects/Heal")!.Transform.Children)
            {
                if (!heal.SceneObject.Active) continue;
                seen++;

                // The gauges also shake with the arena.
                Assert.Contains(gauges, gauge => Math.Abs(gauge.WorldPosition.X - heal.WorldPosition.X) < 0.1f);
            }
        }

        Assert.NotEqual(0, seen);
    }

    [Fact]
    public void A_defeat_in_the_first_wave_is_not_called_a_near_one_for_the_sake_of_one_weakened_opponent()
    {
        Open(2505, percent: 55, seed: 3, isLaid: false);
        AutoPlayer.PlayToEnd(Fight);
        var result = Open(WindowType.Window_BattleResult, new Window_BattleResultScript.Param(0, 2505, false, [], true, 1));
        Assert.InRange(result.Find<Slider>("Window/Lost/Stage/Left")!.Value, 0.4f, 1);
    }

    [Fact]
    public void Every_monster_has_a_figure_and_every_level_a_stage()
    {
        Assert.All(ConfMonster.array.Select(monster => monster.model).Distinct(), model =>
            Assert.NotNull(ResourcesManager.instance.Load<FigureData>(AssetNames.Figures + model)?.FindMove("attack")));
        Assert.All(ConfLevelInfo.array.Select(level => level.battlefield).Distinct(), field =>
            Assert.NotNull(AssetManager.Instance.LoadSpriteItem(ConfBattleMap.Get(field)!.missionBg, "Stage")));
    }

    private static Vector2 At(int cell) => Hand.Middle(Director.CellAt(cell));

    private static bool IsBoardAtRest() => SysModelHotProxy.Instance.cellList.Index().All(each =>
        (Tile)each.Item!._type == Fight.Board[each.Index] && Vector2.Distance(Hand.Middle(each.Item.SceneObject), At(each.Index)) < 0.5f);

    private static void AssertScreenShowsFight()
    {
        Assert.True(IsBoardAtRest());
        foreach (var fighter in Fight.Heroes.Concat(Fight.Foes))
        {
            var gauge = Director.SceneObject.Find($"Low/Arena/Gauges/{(fighter.IsHero ? "Hero" : "Foe")}{fighter.Place}")!;
            Assert.Equal(fighter.Health / (float)fighter.Card.Health, gauge.Find<Slider>("Health")!.Value, 0.04f);
            if (fighter is { IsHero: false, IsAwake: true }) Assert.Equal($"{fighter.Count}", gauge.Find<Text>("Count/Text")!.Value);
        }
    }

    private void Open(int level = 705, int percent = 100, int seed = 1, bool isLaid = true, int movesOfFirstFoe = 0)
    {
        var message = SampleFights.Level(LoadedRows.Instance, level, seed, percent);
        message.info!.roundInfo[0].monsters[0].roundRemain = movesOfFirstFoe;
        message.battleTeam!.battleItem[2].count = 2;
        BattleServerModel.Instance.TakeLevel(message, isLocal: true);
        var fight = BattleServerModel.Instance.Fight!;
        if (isLaid) fight.Board.Lay([.. Laid.Replace(" ", "").Select(letter => (Tile)".ESDML-".IndexOf(letter))]);
        BattleManager.Instance.OpenScreen();
        Host.Settle();
        Host.StepUntil(() => Screen_Battle.Director is { TakesInput: true } shown && shown.Fight == fight);
    }

    private void TapCells(params int[] cells) => Array.ForEach(cells, cell => Hand.Tap(At(cell)));

    private void Tap(string path)
    {
        Hand.Tap(Director.SceneObject.Find(path)!);
        Host.StepSeconds(0.8f);
    }

    private void DoubleTap(string path)
    {
        Hand.Tap(Director.SceneObject.Find(path)!);
        Tap(path);
    }

    private void AwaitTurn()
    {
        Host.StepSeconds(0.3f);
        Host.StepUntil(() => Director.TakesInput);
        Host.StepSeconds(0.3f);
    }
}
