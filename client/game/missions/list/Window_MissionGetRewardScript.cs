namespace Tessaroon.Client;

/// <summary>Shows what a mission pays, and every way out of it claims.</summary>
[Window(WindowType.Window_MissionGetReward, "Window_Mission/Window_MissionGetReward", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_MissionGetRewardScript : UIWindow
{
    [Child(".")] private readonly QuestionBox box = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("Rect_Rewards")] private readonly Transform Rect_Rewards = null!;

    private static MissionModel Missions => MissionModel.Instance;

    private Param Offer => Data as Param? ?? default;

    public override void OnBack() => EventHelper.Do(Offer.OK ?? Close);

    protected internal override bool OnTapBeside()
    {
        ClaimAndClose();
        return true;
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += ClaimAndClose;
        GameButton_OK.Clicked += ClaimAndClose;
    }

    protected override void OnData()
    {
        box.Say(GameText.Of("mission_reward_title"), GameText.Of("mission_reward_line"));
        EngineUtil.ClearChildrenImmediate(Rect_Rewards);
        foreach (var reward in Offer.ReqBaseDatas ?? []) ItemBoxForMission.GetItemBoxForMission(Rect_Rewards.SceneObject).Init(reward);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Missions.MissionModelUpdate += CloseIfTooLate;
    }

    protected override void OnClose()
    {
        base.OnClose();
        Missions.MissionModelUpdate -= CloseIfTooLate;
    }

    protected override void OnDispose() => Missions.MissionModelUpdate -= CloseIfTooLate;

    /// <summary>At midnight the daily missions begin anew, and yesterday's pay nothing any more.</summary>
    private void CloseIfTooLate()
    {
        if (Offer.MissionSn is { } sn && Missions.GetDataByKey(sn) is not { IsCanGet: true }) Close();
    }

    /// <summary>Also closes when the server refuses, so that nobody is held here.</summary>
    private void ClaimAndClose()
    {
        EventHelper.Do(Offer.OK);
        Close();
    }

    public record struct Param(Action? OK, List<ReqBaseData>? ReqBaseDatas, int? MissionSn = null);
}
