namespace Tessaroon.Client;

/// <summary>A row of the list of missions: either the signpost to the next boss, or a mission with its rewards.</summary>
public sealed class MissionItemScript : Component
{
    public const string Template = "Window_Mission/MissionItem";

    private const int Signpost = 1, UncountedGroup = 5;

    [Child("MainTask")] private readonly SceneObject MainTask = null!;
    [Child("MainTask/Icon")] private readonly Image Image_MainTaskIcon = null!;
    [Child("MainTask/Title")] private readonly Text Text_MainTaskTitle = null!;
    [Child("MainTask/Desc")] private readonly Text Text_MainTaskDesc = null!;
    [Child("MainTask/Progress")] private readonly MissionProgress mainProgress = null!;
    [Child("MainTask/GameButton_Go")] private readonly GameButton GameButton_Go = null!;
    [Child("NomalTask")] private readonly SceneObject NomalTask = null!;
    [Child("NomalTask/Icon")] private readonly Image Image_NormalIcon = null!;
    [Child("NomalTask/Name")] private readonly Text Text_NormalTaskName = null!;
    [Child("NomalTask/Title")] private readonly Text Text_NormalTaskTitle = null!;
    [Child("NomalTask/Desc")] private readonly Text Text_NormalTaskDesc = null!;
    [Child("NomalTask/Progress")] private readonly MissionProgress normalProgress = null!;
    [Child("NomalTask/GameButton_GetAward")] private readonly GameButton GameButton_GetAward = null!;
    [Child("NomalTask/Rect_Reward")] private readonly MissionRewards Rect_Reward = null!;

    public MissionData? MissionData { get; private set; }

    private static GuideManager Guide => GuideManager.Instance;

    public void InitUI(MissionData data)
    {
        MissionData = data;
        SceneObject.Name = $"{data.MissionSn}";
        MainTask.Active = data.ConfTask.isFixed == Signpost;
        NomalTask.Active = !MainTask.Active;
        if (MainTask.Active) ShowSignpost(data, data.ConfTask);
        else ShowMission(data, data.ConfTask);
    }

    protected override void OnAwake()
    {
        GameButton_Go.Clicked += Go;
        GameButton_GetAward.Clicked += Claim;
    }

    private static void getAward(int sn)
    {
        if (!GuideDataManager.IsUseLocalData())
        {
            MissionModel.Instance.CSMissionComplete(sn);
            return;
        }

        MissionModel.Instance.SCMissionComplete(GuideOfflineManager.GetSCMissionComplete(sn));
        SCMissionHandler.OnSCMissionUpdate(GuideOfflineManager.GetCompleteSCMissionUpdate(sn));
    }

    private void ShowSignpost(MissionData data, ConfTask row)
    {
        Image_MainTaskIcon.SetSprite(IconType.MissionIcon, row.iconBg);
        Text_MainTaskTitle.Value = GameText.Of(row.taskTitle);
        Text_MainTaskDesc.Value = GameText.Of(row.taskDesc);
        mainProgress.Show(data.Progress, ConfLevelInfo.Get(row.taskPara1)?.stage ?? 0);
    }

    private void ShowMission(MissionData data, ConfTask row)
    {
        Image_NormalIcon.SetSprite(IconType.MissionIcon, row.iconBg);
        Text_NormalTaskName.Value = GameText.Of(row.taskName);
        Text_NormalTaskTitle.Value = GameText.Of(row.taskTitle);
        Text_NormalTaskDesc.Value = GameText.Of(row.taskDesc, row.targetNum);
        GameButton_GetAward.SceneObject.Active = data.IsCanGet;
        normalProgress.SceneObject.Active = !data.IsCanGet;
        if (row.taskGroup == UncountedGroup) normalProgress.Show(0, GameText.Of("mission_list_desc_003"));
        else normalProgress.Show(data.Progress, row.targetNum);
        Rect_Reward.Show(row.dropID);
    }

    private void Go()
    {
        if (Guide.IsGuide)
        {
            Guide.Next();
            return;
        }

        var map = MissionData!.ConfTask.taskPara3.FirstOrDefault();
        var chapter = WorldMapModel.Instance.GetCurChapterInfo(map)?.Id ?? 0;
        JumpManager.Instance.Jump(JumpManager.ChaptersOf(map), chapter, true);
        NotificationManager.Instance.Notify(ApplicationCMD.MainUiUpdate, true);
    }

    private void Claim()
    {
        // An update may give this cell another mission while the question is open.
        var sn = MissionData!.MissionSn;
        WindowManager.ShowWindow(
            WindowType.Window_MissionGetReward, new Window_MissionGetRewardScript.Param(() => getAward(sn), Rect_Reward.Shown, sn));
        if (Guide.IsGuide) Guide.Next();
    }
}
