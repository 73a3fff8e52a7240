using System.Collections;

namespace Tessaroon.Client;

public sealed partial class ScreenHome
{
    private Routine? filling;

    /// <summary>Everything that belongs to the open city stands.</summary>
    public bool IsFilled => filling is not { IsDone: false };

    /// <summary>Under the title picture each group gets a frame of its own, so that the picture keeps moving.</summary>
    private void Fill()
    {
        var groups = Groups();
        if (TitleCurtain.IsClosed) filling = StartRoutine(groups);
        else while (groups.MoveNext()) { }
    }

    private IEnumerator Groups()
    {
        // The frame that opens the screen has enough to do.
        yield return Wait.NextFrame;
        buildingMgr!.InitBuild();
        screenMoveCtl.OnOpen();
        gridLockMgr.OnOpen();
        yield return Wait.NextFrame;
        personMgr.OnOpen();
        zombieMgr.OnOpen();
        yield return Wait.NextFrame;
        homeRoleMgr.OnOpen();
        homeVipReceive.OnOpen();
        homeAdvert.OnOpen();
        homeRailMgr.OnOpen();
        yield return Wait.NextFrame;
        Birds.OnOpen();
        Dragon.OnOpen();
        ShowWaterfall();
        yield return Wait.NextFrame;
        JumpManager.Instance.CheckHomeJump();
        SDKManager.Instance.GetServeceUnReadMsg();
        homeGasonlineMgr.OnOpen();
        homeGasonlineMgr.SetGasVisible(false);
        SetSchoolBus(isBroken: GuideManager.Instance is { IsForceGuide: true, Id: < GuideSteps.BusRepaired });
    }
}
