namespace Tessaroon.Client;

/// <summary>The line above the dock: the first chapter mission that can be claimed, else the first open one.</summary>
[PlacedWidget(MainPlace.MissionLine, "Window_ChapterMission/MissionLine")]
public sealed class MissionLine : Component
{
    [Child("Plate")] private readonly GameButton plate = null!;
    [Child("Plate/Icon")] private readonly Image icon = null!;
    [Child("Plate/Words")] private readonly Text words = null!;
    [Child("Plate/Progress")] private readonly MissionProgress bar = null!;
    [Child("Plate/Claim")] private readonly SceneObject claim = null!;
    [Child("Plate/Reward")] private readonly AwardForMission reward = null!;

    private bool hasMission;

    protected override void OnAwake()
    {
        plate.Clicked += () => WindowManager.ShowWindow(WindowType.Window_ChapterMission);
        NotificationManager.Instance.Add(ApplicationCMD.OnChapterMissionSync, Refresh, this);
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, Refresh, this);
    }

    protected override void OnEnable() => Refresh();

    // The ring of a building that stands low on the screen needs the line's place for its captions.
    protected override void OnFrame()
    {
        var isShown = hasMission && !GuideManager.Instance.IsForceGuide && !WindowManager.IsOpen(WindowType.Window_BuildingOperate);
        if (isShown && !plate.SceneObject.Active) BlackTransitionsManager.AwaitPictures();
        plate.SceneObject.Active = isShown;
    }

    private void Refresh()
    {
        var model = ChapterMissionModel.Instance;
        var task = model.Ordered().Find(each => !each.isAward);
        hasMission = false;
        if (task is not null && ConfChapterTask.Get(task.sn) is { } row)
        {
            Show(row.icon, row.description, row.dropId, task.canAward);
            bar.Show(task.currentValue, row.objectiveValue);
        }
        else if (model.CanClaimChapter && ConfChapterReward.Get(model.ChapterInfo!.chapterId) is { } chapter)
        {
            Show("Gift", "chapter_mission_all_done", chapter.dropId, canClaim: true);
            bar.Show(model.Tasks.Count, model.Tasks.Count);
        }

        OnFrame();
    }

    private void Show(string picture, string textKey, int dropId, bool canClaim)
    {
        hasMission = ApplicationModel.Instance.ChapterMissionSwitch;
        icon.SetSprite(IconType.MissionIcon, picture);
        words.Value = GameText.Of(textKey);
        claim.Active = canClaim;
        if (DropHelper.GetReqBaseDatas(dropId) is [var first, ..]) reward.Init(first);
    }
}
