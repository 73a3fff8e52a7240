namespace Tessaroon.Client;

/// <summary>Missions, sign-in and the record of rewards, for a made-up player.</summary>
public static class MissionScenes
{
    [Scene("missions/list")]
    private static void ShowList(SceneContext scene)
    {
        LogIn(scene);
        (int Sn, int Progress)[] missions = [(2002, 7), (3003, 1), (1001, 5), (1010, 2), (1002, 3), (1003, 1), (1009, 35), (21602, 2)];
        var list = new SCMissionActive();
        list.missions.AddRange(missions.Select(each => new DMission { missionSn = each.Sn, progress = each.Progress }));
        new SCMissionHandler().OnSCMissionActive(list);
        scene.ShowWindow(WindowType.Window_Mission);
    }

    [Scene("missions/claim")]
    private static void ShowClaim(SceneContext scene)
    {
        ShowList(scene);
        var rewards = DropHelper.GetReqBaseDatas(ConfTask.Get(1010)!.dropID);
        scene.ShowWindow(WindowType.Window_MissionGetReward, new Window_MissionGetRewardScript.Param(null, rewards));
    }

    [Scene("missions/chest-tip")]
    private static void ShowChestTip(SceneContext scene)
    {
        ShowList(scene);
        TipManager.Instance.ShowMissionBoxTip(GameText.Of("mission_chest_next"), new(0, 1), null, TipBubble.NoLeaning, 12);
    }

    [Scene("missions/chapter")]
    private static void ShowChapter(SceneContext scene) => ShowChapter(scene, chapter: 2, done: 3);

    [Scene("missions/chapter-last")]
    private static void ShowLastChapter(SceneContext scene) => ShowChapter(scene, chapter: 12, done: 0);

    [Scene("missions/line")]
    private static void ShowLine(SceneContext scene)
    {
        LogIn(scene);
        MadeUpCity.Grown();
        Reach(chapter: 2, done: 3);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    [Scene("missions/sign-in")]
    private static void ShowSignIn(SceneContext scene) => ShowWeek(scene, firstDrop: 640001, taken: 3, isDue: true);

    [Scene("missions/sign-in-later")]
    private static void ShowLaterWeek(SceneContext scene) => ShowWeek(scene, firstDrop: 640011, taken: 2, isDue: false);

    [Scene("missions/sign-in-pop")]
    private static void ShowPopUp(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(Window_SignInPop.WindowId);
    }

    [Scene("missions/record")]
    private static void ShowRecord(SceneContext scene)
    {
        LogIn(scene);
        var answer = new SCRewardRecord();
        RewardHeading[] headings = [RewardHeading.Mission, RewardHeading.Campaign, RewardHeading.Tarot, RewardHeading.SignIn];
        foreach (var (index, heading) in headings.Index())
        {
            var record = new DRewardRecord { rewardType = (int)heading, rewardTime = MadeUpPlayer.Now - index * index * 2_000_000 };
            record.rewards.AddRange(index == 1 ? MadeUpRewards.EveryKind : MadeUpRewards.Chest.Skip(index).Take(3));
            answer.DRewardRecord.Add(record);
        }

        RewardRecordModel.Instance.SCRewardRecord(answer);
        scene.ShowWindow(WindowType.Window_RecentActivity);
    }

    internal static void LogIn(SceneContext scene)
    {
        scene.Boot();
        CampaignScenes.Reach(207);
    }

    private static void Reach(int chapter, int done)
    {
        var sync = new SCSyncChapterInfo { chapterId = chapter };
        sync.chapterTaskInfos.AddRange(ConfChapterTask.array.Where(row => row.chapter == chapter).Select(row => new DChapterTaskInfo
        {
            sn = row.sn,
            currentValue = row.order <= done ? row.objectiveValue : row.objectiveValue / 2,
            isAward = row.order < done,
            canAward = row.order == done,
        }));
        ChapterMissionModel.Instance.ChapterInfo = sync;
    }

    private static void ShowChapter(SceneContext scene, int chapter, int done)
    {
        LogIn(scene);
        Reach(chapter, done);
        scene.ShowWindow(WindowType.Window_ChapterMission);
    }

    private static void ShowWeek(SceneContext scene, int firstDrop, int taken, bool isDue)
    {
        LogIn(scene);
        var week = new SCNewPlayerGiftInfoMessage { timeout = MadeUpPlayer.Now + 18_000_000 };
        week.gifts.AddRange(
            from index in Enumerable.Range(0, 7)
            let next = index == taken && isDue ? GiftState.Ready : GiftState.Waiting
            let state = index < taken ? GiftState.Taken : next
            select new DNewPlayerGiftInfo { sn = firstDrop + index, level = index + 1, state = (int)state });
        SignInModel.Instance.Take(week);
        scene.ShowWindow(Window_SignIn.WindowId);
    }
}
