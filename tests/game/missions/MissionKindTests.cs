using static Tessaroon.Rows.ConditionIds;
using static Tessaroon.Rows.MissionGoals;

namespace Tessaroon.Game.Tests;

/// <summary>Each kind of mission, played by taps from where its Go arrives to the count that the server reports.</summary>
public sealed class MissionKindTests : GrowthTest
{
    private const int WorkPlot = 1010, FarmPlot = 1004;

    private static readonly Dictionary<string, Kind> Kinds = new()
    {
        ["building"] = new(
            Task: 101, Reaches: 3, ["put me 1001 102", "put me 1003 308", "put me 1007 408", "give me iron 2000", "give me bread 2000"],
            test => test.RaiseTheHall(), Listed: new() { [FinishBuildingJobs] = 1 }),
        ["fighting"] = new(
            Task: 102, Reaches: 1, ["reach me 104"],
            test => test.FightTheFifthStage(), Listed: new() { [WinFights] = 1, [SpendEnergy] = 5 }),
        ["training"] = new(
            Task: 103, Reaches: 2, [$"put me {WorkPlot} 801", "learn me"],
            test => test.TrainTwoHeroes(), Listed: new() { [TrainHeroes] = 2 }),
        ["feeding"] = new(
            Task: 104, Reaches: 1, [$"hero me {HeroIds.Brunna} 2 1", $"hero me {HeroIds.Odo} 1 2"],
            test => test.FeedAHero(), Listed: new() { [LevelHeroesUp] = 1 }),
        ["forging"] = new(
            Task: 105, Reaches: 1,
            [$"put me {WorkPlot} 501", "learn me", $"item me {ItemIds.Timber(1)} 9", $"item me {ItemIds.Cloth(1)} 9"],
            test => test.ForgeASip(), Listed: new() { [Craft] = 1, [ForgeSips] = 1, [OtherDailies] = 1 }),
        ["talents"] = new(
            Task: 505, Reaches: 1, ["put me 1001 105", $"put me {WorkPlot} 1101"],
            test => test.LookAtTalents(), Listed: []),
        ["raiding"] = new(
            Task: 405, Reaches: 1, ["put me 1002 901"],
            test => test.RaidSomebody(), Listed: new() { [WinRaids] = 1, [WinFights] = 1 }),
        ["collecting"] = new(Task: null, Reaches: 0, [], test => test.CollectBread(), Listed: new() { [ConditionIds.Collect] = 1 }),
        ["errands"] = new(
            Task: null, Reaches: 0, ["put me 1001 105", $"put me {CollegePlot} 1101"],
            test => test.SendAnErrand(), Listed: new() { [SendErrands] = 1 }),
    };

    public static TheoryData<string> KindNames => [.. Kinds.Keys];

    private static IEnumerable<MissionData> Listed => MissionModel.Instance.GetAllValues();

    [Theory]
    [MemberData(nameof(KindNames))]
    public void Go_leads_to_the_deed_and_the_deed_counts(string name)
    {
        var kind = Kinds[name];
        Player.Command(kind.Preparation);
        Player.LogInAgain();
        var before = kind.Listed.Keys.ToDictionary(condition => condition, ProgressInTheList);
        if (kind.Task is { } task) GoTo(task);

        kind.Deed(this);

        Player.Settle();
        Assert.Equal(kind.Reaches, ChapterMissionModel.Instance.Tasks.FirstOrDefault(each => each.sn == kind.Task)?.currentValue ?? 0);
        Assert.Equal(kind.Listed, before.ToDictionary(each => each.Key, each => ProgressInTheList(each.Key) - each.Value));
    }

    [Fact]
    public void The_second_step_follows_the_sip_and_counts_buildings_from_before_and_after()
    {
        Player.Command(Kinds["forging"].Preparation);
        GoTo(105);
        ForgeASip();
        Assert.True(Player.Ask<SCMissionComplete>(new CSMissionComplete { missionSn = MissionIds.ForgeASip }).result);
        Assert.Equal(1, ProgressInTheList(NewBuildings));

        Player.Do(() => HomeModel.Instance.CSBuyBuilding(700, 1005));
        Player.Skip(TimeSpan.FromMinutes(30));
        Assert.Equal(2, ProgressInTheList(NewBuildings));
    }

    [Fact]
    public void No_chapter_mission_has_a_goal_or_a_Go_that_the_table_does_not_play()
    {
        var counted = Kinds.Values.SelectMany(kind => kind.Listed.Keys).ToList();
        var dailies = GameRows.Shipped.Of<ConfTask>().Where(row => row.taskGroup == MissionIds.DailyGroup);
        Assert.All(dailies, row => Assert.Contains(row.taskConditon, counted));

        var played = Kinds.Values.Select(kind => kind.Task).OfType<int>().Select(task => WayOf(ConfChapterTask.Get(task)!)).ToList();
        Assert.All(GameRows.Shipped.Of<ConfChapterTask>(), row => Assert.Contains(WayOf(row), played));

        static string WayOf(ConfChapterTask row) => $"{row.objectiveType} by {row.turnToType} to {string.Join(' ', row.turnTo)}";
    }

    [Theory]
    [InlineData(103, "Training Camp")]
    [InlineData(105, "Forge")]
    [InlineData(505, "College")]
    public void Without_its_building_Go_leads_to_a_plot_that_takes_it_and_names_it(int task, string building)
    {
        Player.Command("put me 1001 105");
        GoTo(task);
        Assert.Equal([$"Build this first: {building}"], Player.Tips);
        Player.Wait(1);
        Player.Tap(Display.Size / 2);
        Player.AwaitText(building);
    }

    [Fact]
    public void Without_a_watchtower_Go_explains_raids_and_leads_to_its_plot()
    {
        GoTo(405);
        Player.Tap("Window_FunctionOpenTip/GameButton_Confirm");
        Assert.False(Player.IsOpen(WindowType.WINDOW_RADIS));
    }

    [Theory]
    [InlineData(1210, ScreenType.SELECT_GATE_S2, "Chapter 1", "Win level 10 on map 2")]
    [InlineData(4705, ScreenType.SELECT_GATE_S3, "Chapter 11", "Win level 10 on map 3")]
    public void On_later_maps_the_signpost_leads_to_the_chapter_that_the_mission_names(int reached, int map, string chapter, string task)
    {
        Player.Command($"reach me {reached}");
        Player.LogInAgain();
        Player.Tap("Side/Slots/Mission");
        var boss = Listed.Single(each => each.ConfTask.taskGroup == MissionIds.SignpostGroup).ConfTask.taskPara1;
        var mission = GameRows.Shipped.Of<ConfTask>().Single(row => row.taskGroup == MissionIds.MainGroup && row.taskPara1 == boss);
        Assert.Equal(task, Player.Words(mission.taskDesc));

        Player.Tap("MainTask/GameButton_Go");
        var window = Player.Window(WindowType.Window_ChapterInfo);
        Player.Until(() => Player.Texts(window).Contains(chapter));
        Assert.True(ScreenManager.IsOpen(map));
    }

    /// <summary>Of the first mission with that condition, since others may count the same.</summary>
    private static int ProgressInTheList(int condition) =>
        Listed.Where(mission => mission.ConfTask.taskConditon == condition).MinBy(mission => mission.ConfTask.sn)!.Progress;

    private void GoTo(int task)
    {
        var row = ConfChapterTask.Get(task)!;
        Player.Command($"chapter me {row.chapter}");
        Player.Tap("MissionLine/Plate");
        Player.TapText("Go", beside: Player.Words(row.description));
        Assert.False(Player.IsOpen(WindowType.Window_ChapterMission));
    }

    private void RaiseTheHall()
    {
        Player.Tap("Btn_Upgrade");
        Player.TapText("Upgrade");
        Player.Skip(TimeSpan.FromMinutes(30));
    }

    private void FightTheFifthStage()
    {
        Player.Window(WindowType.Window_ChapterInfo);
        Player.TakeTeam(level: 20);
        Player.TapText("Play");
        Player.Tap("Window_LevelInfo/Fight");
        Assert.True(Player.FightByAuto().win);
    }

    private void RaidSomebody()
    {
        Player.TakeTeam(level: 20);
        Player.AwaitNeighbours();
        Player.TapText("Another");
        Player.Tap("Window_RaidsReadyToBattle/Buttons/Raid");
        Assert.True(Player.FightByAuto().win);
    }

    private void TrainTwoHeroes()
    {
        Player.Tap("Btn_Train");
        Player.Tap("Button_Appoint");
        Player.Tap("Window_HeroAppointTrainNFT/Grid/GameButton_HeroInfo", beside: "Maud");
        Player.Escape();
        Player.Tap("1/GameButton_Train");
        Player.Tap("Window_BuildTrainConsume/GameButton_Confirm");
        Player.Tap("GameButton_TrainingAdd");
        Player.Skip(TimeSpan.FromMinutes(30));
        Player.Tap("1/GameButton_TrainDone");
    }

    private void FeedAHero()
    {
        TapCard(WindowType.WINDOW_HEROLIST, First);
        Player.Tap("GameButton_LevelUp");
        TapCard(WindowType.WINDOW_HEROLEVELUP, First + 1);
        TapCard(WindowType.WINDOW_HEROLEVELUP, First + 2);
        Player.Tap("Grow");
    }

    private void ForgeASip()
    {
        Player.Tap("Btn_Forge");
        Player.Tap("1/GameButton_Craft");
        Player.Tap("Window_BuildCraftConsume/GameButton_Confirm");
        Player.Skip(TimeSpan.FromMinutes(30));
        Player.Tap("1/GameButton_CraftDone");
    }

    private void LookAtTalents()
    {
        Player.Tap("Btn_Talent");
        TapCard(WindowType.WINDOW_HEROLIST, 1);
    }

    private void CollectBread()
    {
        Player.LogInAgain(after: TimeSpan.FromHours(3));
        Player.TapBalloon(FarmPlot, BalloonType.ResHarvest);
    }

    private void SendAnErrand()
    {
        Player.ChooseInRing(CollegePlot, "Btn_HeroDispatch");
        Player.Tap("Item/Send", index: 0);
        Player.Tap("GameButton_OneKey");
        Player.Tap("GameButton_Send");
    }

    /// <param name="Task">The chapter mission whose Go is taken, if there is one of this kind.</param>
    /// <param name="Reaches">Its progress after the deed.</param>
    /// <param name="Listed">By condition, what the deed adds in the list of missions.</param>
    private sealed record Kind(int? Task, int Reaches, string[] Preparation, Action<MissionKindTests> Deed, Dictionary<int, int> Listed);
}
