using System.Collections;

namespace Tessaroon.Client;

/// <summary>Points at one button of the city when the player has not touched anything for a while. It blocks no tap.</summary>
public sealed class GuideSupport : SingletonComponent<GuideSupport>, ISessionState
{
    private const int MostLooks = 1000, UsualWordsY = -160, LastLevelWithHint = 105;

    private GuideSupportType _lastGuideSupportType;
    private ConfGuideSupport? _curConfGuideSupport;
    private Routine? search;
    private Transform? _btnRectTf;
    private bool _hasInvoke, isInCity, isShown;

    private static GuideManager Guide => GuideManager.Instance;

    public void StartSupport(GuideSupportType supportType)
    {
        Clear();
        Prepare(supportType);
    }

    /// <summary>Waits again, and leaves what is shown.</summary>
    public void ResetSupport(GuideSupportType supportType)
    {
        StopWaiting();
        Prepare(supportType);
    }

    public void Clear()
    {
        StopWaiting();
        if (isShown && !Guide.IsGuide) Guide.GuideMask?.Clear();
        isShown = false;
    }

    public void OnSupport()
    {
        _hasInvoke = false;
        if (!CanRealShowSupportGuide(_lastGuideSupportType))
        {
            ResetSupport(_lastGuideSupportType);
            return;
        }

        if (!_btnRectTf.IsAlive || _curConfGuideSupport is not { } row || Guide.GuideMask is not { } mask) return;
        _btnRectTf.SceneObject.Active = isShown = true;
        mask.SetMask(_btnRectTf, row.isBlack == 1, new(ScaleOr1(row.maskScaleX), ScaleOr1(row.maskScaleY)), isRayPenetration: false,
            eGuideFingerOperate.None, isRaycast: false, chapterGuide: true, RestartSupport);
        mask.SetArrow(_btnRectTf, row.arrowRotate);
        if (row.msg == "") return;
        mask.SetText1(row.msg, row.msgPosY == 0 ? UsualWordsY : row.msgPosY);
        if (ConfGuideDialog.Get(row.sn) is { } speaker) mask.SetSpeaker(speaker);
    }

    public void RestartSupport() => StartSupport(_lastGuideSupportType);

    /// <summary>In the city, after the first tutorial and until the fifth level of the campaign is won.</summary>
    public bool CanStartSupportGuide(GuideSupportType supportType) => supportType == GuideSupportType.Slot
        && Guide.HasFinishedTutorial && isInCity && !WorldMapModel.Instance.IsPassLevel(LastLevelWithHint);

    public bool CanRealShowSupportGuide(GuideSupportType supportType) =>
        supportType == GuideSupportType.Slot && !Guide.IsGuide && WindowManager.Navigator.ActiveWindows.Count == 0;

    public void OnWindowOpen(object? value)
    {
        if (isShown || _hasInvoke) RestartSupport();
    }

    public void OnSessionEnded()
    {
        isInCity = false;
        StopWaiting();
    }

    /// <summary>Starts when the player has come into the city or a guide has ended, and stops when the city closes.</summary>
    internal void Watch()
    {
        var isThere = ScreenManager.IsOpen(ScreenType.HOME_SCREEN);
        if (isThere == isInCity) return;
        isInCity = isThere;
        if (isThere) StartSupport(GuideSupportType.Slot);
        else Clear();
    }

    /// <summary>While a guide runs. Afterwards the wait begins anew.</summary>
    internal void Pause()
    {
        isInCity = false;
        Clear();
    }

    /// <summary>A tap, a drag or the wheel hides the hint and starts the wait anew.</summary>
    protected override void OnFrame()
    {
        if ((isShown || _hasInvoke) && (Input.WasPressed(PointerButton.Primary) || Input.Wheel != default)) RestartSupport();
    }

    protected override void OnStart() => NotificationManager.Instance.Add(ApplicationCMD.OnWindowOpen, OnWindowOpen, this);

    private static float ScaleOr1(float scale) => MathF.Abs(scale) > float.Epsilon ? scale : 1;

    private void Prepare(GuideSupportType supportType)
    {
        if (!CanStartSupportGuide(supportType)) return;
        if (supportType == _lastGuideSupportType && _btnRectTf.IsAlive)
        {
            ShowLater();
            return;
        }

        _curConfGuideSupport = ConfGuideSupport.Get((int)supportType);
        if (_curConfGuideSupport is not null) search = StartRoutine(Search(_curConfGuideSupport));
    }

    private IEnumerator Search(ConfGuideSupport row)
    {
        _btnRectTf = null;
        for (var looks = 0; looks <= MostLooks; looks++)
        {
            if (LayerManager.UIRootObject?.Find(row.kickUiBtn) is { } button)
            {
                _lastGuideSupportType = (GuideSupportType)row.sn;
                _btnRectTf = button.Transform;
                ShowLater();
                yield break;
            }

            yield return Wait.EndOfFrame;
        }

        Log.Error($"rect transform is null guide support type：{row.sn}kickUiBtn:{row.kickUiBtn}");
    }

    private void ShowLater()
    {
        DelayedCalls.Add(this, _curConfGuideSupport!.startDelay, OnSupport);
        _hasInvoke = true;
    }

    private void StopWaiting()
    {
        search?.Stop();
        search = null;
        DelayedCalls.Cancel(this, OnSupport);
        _hasInvoke = false;
    }
}
