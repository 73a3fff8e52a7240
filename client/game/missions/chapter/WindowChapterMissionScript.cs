namespace Tessaroon.Client;

/// <summary>The current chapter: a scene of its story, its missions, and the reward for all of them.</summary>
[Window(
    WindowType.Window_ChapterMission, "Window_ChapterMission/Window_ChapterMission",
    Level = 2, Align = AlignType.None, ManualCloseOnly = true)]
public sealed class WindowChapterMissionScript : UIWindow
{
    [Child("Window/RectTop")] private readonly ChapterMissionTop _top = null!;
    [Child("Window/Close")] private readonly GameButton _gameButtonClose = null!;
    [Child("Window/Scroll_Task")] private readonly ScrollViewLoop _scrollTask = null!;
    [Child("Window/Bottom/ClaimBtn")] private readonly GameButton _gameButtonClaim = null!;
    [Child("Window/Bottom/Complete")] private readonly SceneObject completeObj = null!;
    [Child("Window/Bottom/RewardTitle")] private readonly Text _rewardTitle = null!;
    [Child("Window/Bottom/Rect_Rewards")] private readonly MissionRewards _rewardScript = null!;

    public override bool IsFullScreen => true;

    private static ChapterMissionModel Chapter => ChapterMissionModel.Instance;

    /// <summary>What keeps the reward from being claimed, in a tip. The title also counts missions that are done but not claimed.</summary>
    private static string Missing =>
        Chapter.CompleteMissionNum < Chapter.Tasks.Count ? "mission_not_done" : "chapter_mission_claim_first";

    protected override void OnInit()
    {
        _gameButtonClose.Clicked += Close;
        _gameButtonClaim.Clicked += Chapter.CSChapterAward;
        _gameButtonClaim.onUnEnableClick += () => TipManager.Instance.ShowErrorTip(Missing);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.OnChapterMissionSync, () => SetUI(fromTop: false));
        SetUI(fromTop: true);
    }

    private void SetUI(bool fromTop)
    {
        if (Chapter.ChapterInfo is not { } chapter) return;
        _top.SetData(chapter.chapterId, Chapter.CompleteMissionNum);
        _scrollTask.Show<DChapterTaskInfo, ChapterMissionItemScript>(
            Chapter.Ordered(), ChapterMissionItemScript.Template, (cell, task) => cell.InitUI(task), fromTop);
        var reward = ConfChapterReward.Get(chapter.chapterId);
        _rewardTitle.Value = reward is null ? "" : GameText.Of(reward.text, Chapter.CompleteMissionNum, Chapter.Tasks.Count);
        _rewardScript.Show(reward?.dropId ?? 0);
        _gameButtonClaim.SetButtonEnable(Chapter.CanClaimChapter);

        // Only the last chapter stays when its reward is claimed.
        _gameButtonClaim.SceneObject.Active = !chapter.isAward;
        completeObj.Active = chapter.isAward;
    }
}
