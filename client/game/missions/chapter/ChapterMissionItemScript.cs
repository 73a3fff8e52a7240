namespace Tessaroon.Client;

/// <summary>A mission of the chapter, with Go, Claim or a tick.</summary>
public sealed class ChapterMissionItemScript : Component
{
    public const string Template = "Window_ChapterMission/ChapterMissionItem";

    [Child("Icon")] private readonly Image imageIcon = null!;
    [Child("Desc")] private readonly Text taskDesc = null!;
    [Child("Progress")] private readonly MissionProgress slider = null!;
    [Child("Rewards")] private readonly MissionRewards rectReward = null!;
    [Child("Go")] private readonly GameButton gameButtonGo = null!;
    [Child("GetAward")] private readonly GameButton gameButtonGetAward = null!;
    [Child("Complete")] private readonly SceneObject completeObj = null!;

    private int sn;

    [Uncalled]
    public static ChapterMissionItemScript GetChapterMissionItem(SceneObject parent, string templateName) =>
        CellTemplates.Add<ChapterMissionItemScript>(templateName, parent);

    public void InitUI(DChapterTaskInfo task)
    {
        sn = task.sn;
        var row = ConfChapterTask.Get(sn);
        var canGo = row is not null && GotoUtil.CanGo((eTurnToType)row.turnToType, row.turnTo);
        gameButtonGo.SceneObject.Active = canGo && !task.canAward && !task.isAward;
        gameButtonGetAward.SceneObject.Active = task.canAward && !task.isAward;
        completeObj.Active = task.isAward;
        rectReward.Show(row?.dropId ?? 0);
        if (row is null)
        {
            Log.Error($"_confChapterTask is null:{sn}");
            return;
        }

        imageIcon.SetSprite(IconType.MissionIcon, row.icon);
        taskDesc.Value = GameText.Of(row.description);
        slider.Show(task.currentValue, row.objectiveValue);
    }

    protected override void OnAwake()
    {
        gameButtonGo.Clicked += OnHandleClickGo;
        gameButtonGetAward.Clicked += () => ChapterMissionModel.Instance.CSChapterTaskAward(sn);
    }

    private void OnHandleClickGo()
    {
        if (ConfChapterTask.Get(sn) is not { } row) return;
        GotoUtil.GotoWindow(
            WindowType.Window_ChapterMission, (eTurnToType)row.turnToType, row.turnTo, row.triggerGuide, row.objectiveValue,
            row.objectiveParam2);
    }
}
