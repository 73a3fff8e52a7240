namespace Tessaroon.Client.Tests;

public sealed class WorldMapModelTests() : ShellTest(new MadeUpPlayer())
{
    private static WorldMapModel Model => WorldMapModel.Instance;

    [Theory]
    [InlineData(0, 1, 101)]
    [InlineData(110, 2, 201)]
    [InlineData(306, 3, 307)]
    [InlineData(1303, 12, 1210)]
    public void The_current_level_is_the_next_on_the_road_of_the_first_map(int reached, int chapter, int level)
    {
        Pass(ConfLevelInfo.array.Where(row => row.chapter > 0 && row.sn <= reached).Select(row => row.sn));

        Assert.Equal((chapter, level), (Model.CurChapterId, Model.CurLevelId));
    }

    [Theory]
    [InlineData(1209, 1, 12)]
    [InlineData(1210, 1, 13)]
    [InlineData(3610, 1, 37)]
    [InlineData(3610, 2, 37)]
    public void Behind_the_last_boss_of_a_map_the_next_map_has_the_chapter_that_waits(int reached, int map, int chapter)
    {
        Pass(ConfLevelInfo.array.Where(row => row.chapter > 0 && row.sn <= reached).Select(row => row.sn));

        Assert.Equal(chapter, Model.GetWaitingChapter(map)?.Id);
    }

    [Fact]
    public void Nothing_waits_behind_the_second_map_while_the_server_keeps_the_third_closed()
    {
        Pass(ConfLevelInfo.array.Where(row => row.chapter > 0 && row.sn <= 3610).Select(row => row.sn));
        ApplicationModel.Instance.SetSwitch([new() { switchKey = SwitchConstants.S3_STAGE_CLOSE, switchValue = "1" }]);

        Assert.Null(Model.GetWaitingChapter(2));
    }

    [Theory]
    [InlineData("", ChapterState.Pass)]
    [InlineData("no date", ChapterState.Pass)]
    [InlineData("2026-06-01 11:59:00", ChapterState.Pass)]
    [InlineData("2026-06-01 12:01:00", ChapterState.NotOpen)]
    [InlineData("2199-01-01", ChapterState.NotOpen)]
    public void A_day_that_has_not_come_shuts_even_a_chapter_that_is_won(string opens, ChapterState state)
    {
        Pass([110]);
        var chapter = Model.GetChapterInfo(1)!;
        chapter.ConfChapterList.chapterOpen = opens;

        Assert.Equal(state, chapter.ChapterState);
    }

    [Fact]
    public void A_login_replaces_the_progress_and_the_end_of_a_session_leaves_none()
    {
        Pass([101, 102, 102, 1301]);
        Assert.Equal([101, 102], Model.PassNomalLevelIds);

        Pass([101]);
        Assert.Equal((LevelState.Unlock, LevelState.Lock), (Model.GetLevelInfo(102)!.LevelState, Model.GetLevelInfo(103)!.LevelState));

        Model.SetReceiveChapterBox(1);
        Session.End();
        Assert.Equal((101, ChapterBoxState.Lock), (Model.CurLevelId, Model.CurChapterInfo!.ChapterBoxState));
    }

    [Fact]
    public void Each_map_has_as_many_slots_as_chapters()
    {
        foreach (var (index, screen) in new[] { ScreenType.SELECT_GATE, ScreenType.SELECT_GATE_S2, ScreenType.SELECT_GATE_S3 }.Index())
        {
            var map = (WorldMapScreen)ScreenManager.Navigator.ShowWindowNow(screen)!;

            Assert.Equal(Model.ChaptersOf(index + 1).Count, map.WorldMapChapterItems.Length);
        }
    }

    [Fact]
    public void A_row_of_the_map_keeps_names_and_locks_above_the_row_below_also_when_it_opens_while_the_game_runs()
    {
        var map = (WorldMapScreen)ScreenManager.Navigator.ShowWindowNow(ScreenType.SELECT_GATE_S2)!;
        var slots = map.ViewRoot!.Find("Rect_MapRoot/Rect_MapList")!.Transform;
        var inOrder = Enumerable.Range(1, slots.Children.Length).Select(number => $"ChapterItem{number}").ToArray();
        Assert.Equal(inOrder, slots.Children.ToArray().Select(slot => slot.SceneObject.Name));

        Pass(ConfLevelInfo.array.Select(row => row.sn));
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.ChapterLevel_RefreshBox);
        Assert.Equal(inOrder, slots.Children.ToArray().Select(slot => slot.SceneObject.Name));
    }

    [Fact]
    public void A_map_that_was_covered_comes_back_with_an_event_without_a_value()
    {
        var map = (WorldMapScreen)ScreenManager.Navigator.ShowWindowNow(ScreenType.SELECT_GATE)!;
        var root = map.ViewRoot!.Find("Rect_MapRoot")!;
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_SCREEN_ACTIVE, false);
        Assert.False(root.Active);

        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_SCREEN_ACTIVE);
        Assert.True(root.Active);
    }

    private static void Pass(IEnumerable<int> levels)
    {
        var message = new SCStageLevelInfoInit();
        message.stageLevels.AddRange(levels.Select(level => new DStageLevel { levelId = level }));
        Model.SCStageLevelInfoInit(message);
    }
}
