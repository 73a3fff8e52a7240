namespace Tessaroon.Client;

// Jumps that name a place on their screen. The place waits here until the screen asks for it; an id below 1 is none.
public sealed partial class JumpManager
{
    private object? jumpBuildingParam;
    private (int Id, bool IsMove) plot;
    private object[]? place;
    private (int Id, bool IsEffect) chapter;
    private (int Id, int Level, bool IsEffect) quest;

    private static NotificationManager Events => NotificationManager.Instance;

    /// <summary>The kind of jump that leads to a chapter of a world map.</summary>
    public static eJumpType ChaptersOf(int map) => map switch
    {
        2 => eJumpType.MapS2Chapter,
        3 => eJumpType.MapS3Chapter,
        _ => eJumpType.MapS1Chapter,
    };

    /// <param name="datas">
    /// Building: its type or id, [fade]. Plot: id, glide, [fade]. Chapter: [id, effect, fade]. Quest: [id, level, effect, fade].
    /// Position: x, y, z, glide, [fade].
    /// </param>
    public void Jump(eJumpType type, params object[] datas)
    {
        if (type == eJumpType.None || !Enum.IsDefined(type)) return;
        switch (type)
        {
            case eJumpType.HomeBuilding:
                jumpBuildingParam = datas.FirstOrDefault();
                JumpHome(At(datas, 1, true), CheckHomeJump);
                break;
            case eJumpType.HomeGrid:
                plot = (At(datas, 0, 0), At(datas, 1, false));
                JumpHome(At(datas, 2, true), CheckHomeJump);
                break;
            case eJumpType.HomeScreenPos:
                object[] position = [At(datas, 0, 0), At(datas, 1, 0), At(datas, 2, 0), At(datas, 3, false)];
                JumpHome(At(datas, 4, true), () => Events.Notify(ApplicationCMD.MOVE_TO_POS, position));
                break;
            case eJumpType.MapS1Chapter or eJumpType.MapS2Chapter or eJumpType.MapS3Chapter:
                JumpToMap(type switch { eJumpType.MapS1Chapter => 1, eJumpType.MapS2Chapter => 2, _ => 3 }, datas);
                break;
            case eJumpType.QuestMap:
                CloseWindowsOver(ScreenType.SCREEN_QUEST);
                quest = (At(datas, 0, 0), At(datas, 1, 0), At(datas, 2, false));
                if (ScreenManager.IsOpen(ScreenType.SCREEN_QUEST)) CheckQuestMapJump();
                else EnterQuestScreen(At(datas, 3, false), quest.Id, quest.Level, quest.IsEffect);
                break;
            case eJumpType.VureRev:
                WindowManager.HideAllWindow();
                break;
        }
    }

    /// <summary>Unlike a jump of <see cref="eJumpType.HomeScreenPos"/>, it keeps the place until the city is open.</summary>
    internal void JumpToPlace(int x, int y, bool glides)
    {
        place = [x, y, 0, glides];
        JumpHome(isMask: true, CheckHomeJump);
    }

    /// <summary>Hands over the building that waits, else the plot, else the place. The others stay for the next call.</summary>
    public void CheckHomeJump()
    {
        if (jumpBuildingParam is { } building)
        {
            Events.Notify(ApplicationCMD.MOVE_TO_BUILDING, building);
            jumpBuildingParam = null;
        }
        else if (plot.Id >= 1)
        {
            Events.Notify(ApplicationCMD.MOVE_TO_GRID, new object[] { plot.Id, plot.IsMove });
            plot = default;
        }
        else if (place is not null)
        {
            Events.Notify(ApplicationCMD.MOVE_TO_POS, place);
            place = null;
        }
    }

    public void CheckMapJump()
    {
        if (chapter.Id >= 1) Events.Notify(ApplicationCMD.JumpToChapter, new object[] { chapter.Id, chapter.IsEffect });
        chapter = default;
    }

    public void CheckQuestMapJump()
    {
        if (quest.Id >= 1) Events.Notify(ApplicationCMD.JumpToQuestInfo, new object[] { quest.Id, quest.Level, quest.IsEffect });
        quest = default;
    }

    private static T At<T>(object[] datas, int index, T absent) => datas.ElementAtOrDefault(index) is T value ? value : absent;

    /// <summary>The way to another screen closes the windows itself, and some only when all is black.</summary>
    private static void CloseWindowsOver(int screen)
    {
        if (ScreenManager.IsActive(screen)) WindowManager.HideAllWindow();
    }

    private void JumpHome(bool isMask, Action whenThere)
    {
        CloseWindowsOver(ScreenType.HOME_SCREEN);
        if (ScreenManager.IsOpen(ScreenType.HOME_SCREEN)) whenThere();
        else EnterHomeScreen(isMask, true);
    }

    private void JumpToMap(int season, object[] datas)
    {
        CloseWindowsOver(MapOf(season));
        chapter = (At(datas, 0, WorldMapModel.Instance.CurChapterId), At(datas, 1, false));
        if (ScreenManager.IsOpen(MapOf(season))) CheckMapJump();
        else EnterMap(season, At(datas, 2, false), chapter.Id, chapter.IsEffect);
    }
}
