namespace Tessaroon.Client;

/// <summary>The list of missions: the road through the campaign on top, then what can be claimed, then the rest.</summary>
[Window(WindowType.Window_Mission, "Window_Mission/Window_Mission")]
[SideButton("Mission", rank: 1, Badge = RedDotType.Task, FromGuideStep = GuideSteps.FirstMission)]
public sealed class Window_MissionScript : UIWindow
{
    private const int UrgentCondition = 26, Pinned = 2;

    [Child("Window/Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Window/Scroll_Task")] private readonly ScrollViewLoop Scroll_Task = null!;
    [Child("Window/Empty")] private readonly SceneObject empty = null!;

    public override bool IsFullScreen => true;

    private static MissionModel Missions => MissionModel.Instance;

    public static List<MissionData> Sorted(IEnumerable<MissionData> missions) =>
    [
        .. from mission in missions
           let row = mission.ConfTask
           orderby !mission.IsAboutLevel, row.taskConditon != UrgentCondition, row.isFixed != Pinned, !mission.IsCanGet, row.taskGroup
           select mission,
    ];

    protected override void OnInit() => GameButton_Close.Clicked += Close;

    protected override void OnOpen()
    {
        base.OnOpen();
        Missions.MissionModelUpdate += Refresh;
        Fill(fromTop: true);
    }

    protected override void OnClose()
    {
        base.OnClose();
        Missions.MissionModelUpdate -= Refresh;
    }

    protected override void OnDispose() => Missions.MissionModelUpdate -= Refresh;

    private void Refresh() => Fill(fromTop: false);

    private void Fill(bool fromTop)
    {
        var missionDatas = Sorted(Missions.All);
        empty.Active = missionDatas.Count == 0;
        Scroll_Task.Show<MissionData, MissionItemScript>(
            missionDatas, MissionItemScript.Template, (cell, data) => cell.InitUI(data), fromTop);
    }
}
