namespace Tessaroon.Client;

/// <summary>After a level: back to its chapter, and on to the next level, the chapter's box, or another try.</summary>
public sealed class LevelEnding() : FightEnding(BattleType.Stage)
{
    private static WorldMapModel Map => WorldMapModel.Instance;
    private static bool IsTutorial => GuideManager.Instance.IsForceGuide;

    public override void Apply(SCBattleResult result)
    {
        var level = (int)result.targetId;
        var isFirst = !Map.IsPassLevel(level);
        LevelAnalytics.OnResult(level, result.win, isFirst);
        if (!result.win) return;
        Map.SetPassLevel(level);

        // After a chapter is won, the map opens at the next one, which may lie beyond the edge of the screen.
        if (isFirst && ChapterOf(level)?.ConfChapterList.chapterBoxUnlock == level) Map.IsMapSwitch = true;
    }

    /// <summary>The fight for an area of the city has no chapter, and leads home.</summary>
    public override void Leave(int levelId)
    {
        var jumps = JumpManager.Instance;
        switch (ChapterOf(levelId))
        {
            case null:
                base.Leave(levelId);
                break;
            case { MapId: 1 } chapter:
                jumps.EnterMapS1Screen(isMask: true, chapter.Id, isEffect: false, isHideAllWindow: true);
                break;
            case { MapId: 2 } chapter:
                jumps.EnterMapS2Screen(isMask: true, chapter.Id, isEffect: false);
                break;
            case var chapter:
                jumps.EnterMapS3Screen(isMask: true, chapter.Id, isEffect: false);
                break;
        }
    }

    /// <summary>The first tutorial goes on in the city.</summary>
    public override (string TextKey, string Icon) WayBack(int levelId) =>
        ChapterOf(levelId) is null || IsTutorial ? base.WayBack(levelId) : ("result_to_map", "Map");

    public override WayOn? Onward(Window_BattleResultScript.Param result)
    {
        if (IsTutorial || ConfLevelInfo.Get(result.MissonID) is not { } level) return null;
        if (!result.IsWin) return ToLevel("result_try_again", level);
        if (ChapterOf(level.sn) is not { } chapter) return null;

        var road = chapter.GetNomalLevelInfoList().Where(each => each.LevelType != LevelType.Pvp).Select(each => each.ConfLevelInfo);
        if (road.FirstOrDefault(each => each.unlock.Contains(level.sn)) is { } next) return ToLevel("result_next_level", next);

        var hasBox = Map.IsPassLevel(chapter.ConfChapterList.chapterBoxUnlock) && !Map.IsReceiveChapterBox(chapter.Id);
        return hasBox
            ? new("result_open_box", () => WindowManager.ShowWindow(
                WindowType.Window_ChapterBox, new Window_ChapterBoxScript.Param(chapter, true)))
            : null;
    }

    private static ChapterInfo? ChapterOf(int levelId) => Map.GetChapterInfo(ConfLevelInfo.Get(levelId)?.chapter ?? 0);

    private static WayOn ToLevel(string textKey, ConfLevelInfo level)
    {
        return new(textKey, Open, level.energy, IsHere: true);

        void Open()
        {
            if ((LevelType)level.type == LevelType.Pvp)
                WindowManager.ShowWindow(WindowType.WINDOW_STAGEPVP, new Window_StagePvpScript.Param(level, false, StagePvpFrom.Stage));
            else
                WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param(level.sn));
        }
    }
}
