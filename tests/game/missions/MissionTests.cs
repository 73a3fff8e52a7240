namespace Tessaroon.Game.Tests;

public sealed class MissionTests : GameTest
{
    private const int Chapter = WindowType.Window_ChapterMission, WinFive = 1001;

    private static PlayerModel Me => PlayerModel.Instance;

    private static ChapterMissionModel Story => ChapterMissionModel.Instance;

    [Fact]
    public void The_line_names_the_next_mission_and_a_won_stage_is_claimed_through_it()
    {
        Assert.Equal("Raise the City Hall to level 3", Player.Text("MissionLine/Words"));
        WinStages(5);
        Assert.Equal(("Win level 5 of chapter 1", 1), (Player.Text("MissionLine/Words"), RedDotManager.Instance.GetPoint(RedDotType.ChapterMission)));

        var gems = Me.Gem;
        Player.Tap("MissionLine/Plate");
        Player.Tap("GetAward", times: 2);
        Player.Window(WindowType.Window_SummonBoxGetReward);
        Assert.True(Player.IsOpen(Chapter));
        Player.CloseRewards();
        Assert.Equal((gems + 5, 1), (Me.Gem, Story.CompleteMissionClaimedNum));
        Assert.True(Player.IsOpen(Chapter));

        Player.Escape();
        Player.RestartGame();
        Assert.Equal(("Raise the City Hall to level 3", 1), (Player.Text("MissionLine/Words"), Story.CompleteMissionClaimedNum));
    }

    [Fact]
    public void What_was_reached_before_counts_and_a_new_chapter_has_its_banner()
    {
        Player.Command("put me 1001 104", $"hero me {HeroIds.Joss} 6 3", "reach me 205");
        Player.LogInAgain();
        foreach (var task in Story.Tasks.Where(task => task.canAward).Select(task => task.sn).ToList())
        {
            Player.Do(() => Story.CSChapterTaskAward(task));
            Player.CloseRewards();
        }

        Assert.Equal(4, Story.CompleteMissionClaimedNum);
        Player.Do(() => new SCActivityHandler().OnSCSyncChapterInfo(NextChapter()));
        Player.CloseRewards();
        Player.Window(WindowType.Window_NewChapterOpen);
        Assert.True(Player.Sees("The Snoring Mill"));

        static SCSyncChapterInfo NextChapter() => new() { chapterId = 2, reward = { MadeUpRewards.Of(RootType.RESOURCE, 1, 30) } };
    }

    [Fact]
    public void The_last_chapter_stays_and_shows_its_reward_as_claimed()
    {
        Player.Do(() => new SCActivityHandler().OnSCSyncChapterInfo(new() { chapterId = Story.ChapterInfo!.chapterId, isAward = true }));
        Player.Open(Chapter);
        Assert.Equal((false, true), (Player.Shows("Bottom/ClaimBtn"), Player.Shows("Bottom/Complete")));
    }

    [Fact]
    public void A_scene_with_a_short_list_takes_no_mission_away()
    {
        ConfChapterInfo.array[0].scale = [1];
        Player.Open(Chapter);
        Assert.Equal(Story.Tasks.Count, Player.Find("Scroll_Task").GetAllBelow<ChapterMissionItemScript>().Count());
        Assert.Contains("too short", Assert.Single(Player.TakeErrors()));
    }

    [Fact]
    public void Chapter_and_day_ask_for_raids()
    {
        Player.Command("put me 1002 901", "chapter me 4");
        Player.LogInAgain();
        Assert.Contains(Story.Tasks, task => ConfChapterTask.Get(task.sn)!.objectiveType == ConditionIds.WinRaids);
        Assert.Contains(MissionModel.Instance.GetAllValues(), each => each.ConfTask.taskConditon == ConditionIds.WinRaids);
    }

    [Fact]
    public void A_daily_mission_is_claimed_once_and_is_back_at_midnight_with_the_window_open()
    {
        WinStages(5);
        var (gems, done) = (Me.Gem, RedDotManager.Instance.GetPoint(RedDotType.Task));
        Player.Tap("Side/Slots/Mission");
        Player.TapText("Claim", beside: "Early visitors");
        Player.Tap("GameButton_OK");
        Assert.Equal((gems + 3, done - 1), (Me.Gem, RedDotManager.Instance.GetPoint(RedDotType.Task)));
        Assert.False(Player.Sees("Early visitors"));

        Player.Skip(TimeSpan.FromDays(1));
        Assert.True(Player.IsOpen(WindowType.Window_Mission));
        Assert.Equal(0, MissionModel.Instance.GetDataByKey(WinFive)!.Progress);
    }

    [Theory]
    [InlineData("Window_MissionGetReward/GameButton_Close")]
    [InlineData("ModalBlocker")]
    public void Who_leaves_the_thanks_for_a_mission_without_a_word_takes_the_reward_along(string wayOut)
    {
        WinStages(5);
        var gems = Me.Gem;
        Player.Tap("Side/Slots/Mission");
        Player.TapText("Claim", beside: "Early visitors");
        Player.Tap(wayOut);
        Assert.Equal(gems + 3, Me.Gem);
        Assert.Equal(WindowType.Window_Mission, WindowManager.CurrentWindow);
    }

    [Fact]
    public void Thanks_that_are_open_at_midnight_close_with_the_day()
    {
        WinStages(5);
        Player.Tap("Side/Slots/Mission");
        Player.TapText("Claim", beside: "Early visitors");
        Player.Skip(TimeSpan.FromDays(1));
        Assert.Equal(WindowType.Window_Mission, WindowManager.CurrentWindow);
    }

    [Fact]
    public void Building_and_collecting_in_the_city_move_missions_on_also_while_the_player_is_away()
    {
        var home = HomeModel.Instance;
        Player.Do(() => home.CSBuyBuilding(700, 1005));
        Player.LogInAgain(after: TimeSpan.FromHours(1));
        Player.Do(() => home.CSCollectBuilding(home.GetBuildingByGId(1005)!));
        Assert.All([1002, 1003], sn => Assert.Equal(1, MissionModel.Instance.GetDataByKey(sn)!.Progress));
    }

    [Fact]
    public void The_signpost_leads_to_the_chapter_and_main_missions_follow_each_other()
    {
        Player.Command("reach me 205");
        Player.LogInAgain();
        Player.Tap("Side/Slots/Mission");
        Player.TapText("Claim", beside: "Win level 5 of chapter 1");
        Player.Escape();
        Player.AwaitText("Win level 10 of chapter 1");
        Assert.Equal("5/10", Player.Text("MainTask/Progress"));

        Player.Tap("GameButton_Go");
        var chapter = Player.Window(WindowType.Window_ChapterInfo);
        Player.Until(() => Player.Texts(chapter).Contains("The Snoring Mill"));
    }

    [Fact]
    public void The_first_gift_is_announced_once_collected_once_and_stands_in_the_record()
    {
        WinStages(1);
        Player.MeetsSignInPopUp = true;
        Player.LogInAgain();
        Player.Window(Window_SignInPop.WindowId);
        Player.Tap("btn_confirm");
        Player.Escape();
        Player.RestartGame();
        Player.Wait(1);
        Assert.False(Player.IsOpen(Window_SignInPop.WindowId));

        var gems = Me.Gem;
        Player.Tap("Side/Slots/Calendar");
        Player.Tap("Day1/Collect");
        Player.CloseRewards();
        Player.TapDisabled("Window/Collect");
        Assert.Equal((gems + 20, 0), (Me.Gem, RedDotManager.Instance.GetPoint(RedDotType.SignIn)));

        Player.Skip(TimeSpan.FromDays(1));
        Player.TapText("Collect");
        Player.CloseRewards();
        Player.Open(WindowType.Window_RecentActivity);
        Player.AwaitText("Morning gift");
        Assert.Equal([5, 5, 3], RewardRecordModel.Instance.GetRewardRecords().Select(record => record.rewardType));
    }

    private void WinStages(int count) => Player.Command([.. Enumerable.Range(101, count).Select(level => $"win me {level}")]);
}
