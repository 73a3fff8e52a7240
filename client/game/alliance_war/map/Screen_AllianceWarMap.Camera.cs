namespace Tessaroon.Client;

// The camera follows the hand, and by itself only to a camp that is picked or let go.
public sealed partial class Screen_AllianceWarMap
{
    private const float PickedScale = 1.8f, ReleasedScale = 1.3f, NameScale = 1.25f;
    private const float PickSeconds = 0.2f, PickGuardSeconds = 0.3f, ReleaseSeconds = 0.6f;

    private ScreenMoveCtl m_ScreenMoveCtl = null!;
    private Tween? m_MapScaleTweener, m_MapLocalMoveTweener;
    private float goalScale;
    private bool areNamesShown;

    protected override void OnDispose()
    {
        if (!IsInitialized) return;
        if (GlobalConstants.ScreenMoveCtl == m_ScreenMoveCtl) GlobalConstants.ScreenMoveCtl = null;
        m_ScreenMoveCtl.Dispose();
    }

    /// <summary>Where the map has to lie so that a place on it is in the middle.</summary>
    private static Vector2 GetMapPos(Vector2 place, float scale) => -place * scale;

    private void MakeCamera()
    {
        m_ScreenMoveCtl = new(Rect_MapRoot, new(1, PickedScale), new(-180, 180), new(-440, 440), outerRangeRate: 2);
        m_ScreenMoveCtl.moveParam.springbackMoveMinSpeed = 3;
        m_ScreenMoveCtl.moveParam.springbackMoveSpeed = 6;
        m_ScreenMoveCtl.moveParam.rectLimitScaleRateRange = new(1.5f, 2);
    }

    private void OpenCamera()
    {
        SetMapScale(1, play: false);
        SetMapLocalMove(default, play: false);
        m_ScreenMoveCtl.OnOpen();
        GlobalConstants.ScreenMoveCtl = m_ScreenMoveCtl;
        Listen(ApplicationCMD.SCREEN_DOWN_EVENT, OnScreenDown);
        Listen(ApplicationCMD.HOME_SCREEN_MOVE, OnScreenMove);
    }

    private void CloseCamera()
    {
        m_MapScaleTweener?.Kill();
        m_MapLocalMoveTweener?.Kill();
        m_ScreenMoveCtl.OnClose();
    }

    private void SetMapScale(float value, bool play, float duration = 0)
    {
        m_MapScaleTweener?.Kill();
        goalScale = value;
        if (play) m_MapScaleTweener = Tweens.Value(WhileOpen, m_ScreenMoveCtl.CurrentScale, value, duration, m_ScreenMoveCtl.SetScale);
        else m_ScreenMoveCtl.SetScale(value);
    }

    /// <summary>The range grows with the scale, which is therefore set first.</summary>
    private void SetMapLocalMove(Vector2 to, bool play, float duration = 0)
    {
        m_MapLocalMoveTweener?.Kill();
        m_ScreenMoveCtl.Halt();
        m_ScreenMoveCtl.IsCanMove = false;
        if (play) m_MapLocalMoveTweener = Rect_MapRoot.MoveLocal(to, duration).Then(Arrive);
        else Arrive();

        void Arrive()
        {
            m_ScreenMoveCtl.IsCanMove = true;
            m_ScreenMoveCtl.Point = to;
            m_ScreenMoveCtl.UpdatePosition(isMove: false, isInnerLimit: false);
        }
    }

    private void LookPlayItem(AllianceWarMemberItemScript cell, bool play)
    {
        SetMapScale(PickedScale, play, PickSeconds);
        SetMapLocalMove(GetMapPos(cell.Seat, PickedScale), play, PickSeconds);
    }

    /// <summary>A tap on the table lets go of the camp and steps back a little.</summary>
    private void OnScreenDown()
    {
        if (m_TargetMemberItem is not { } cell) return;
        StepBack(cell.Seat);
        LetGo();
    }

    /// <summary>Beside a camp at the edge it ends where the hand could have moved the map.</summary>
    private void StepBack(Vector2 place)
    {
        SetMapScale(ReleasedScale, play: true, ReleaseSeconds);
        SetMapLocalMove(m_ScreenMoveCtl.NearestAt(ReleasedScale, GetMapPos(place, ReleasedScale)), play: true, ReleaseSeconds);
    }

    /// <summary>A drag takes the map over at once; what is left of the zoom goes on around the middle of the screen.</summary>
    private void OnScreenMove()
    {
        if (m_MapLocalMoveTweener is not { IsPlaying: true }) return;
        m_MapLocalMoveTweener.Kill();
        m_MapScaleTweener?.Kill();
        HandOver();
        if (Input.Touches is [_]) m_ScreenMoveCtl.ZoomTo(goalScale, Vector2.Zero);
    }

    /// <summary>From here on the hand moves the map, from where it lies.</summary>
    private void HandOver()
    {
        m_ScreenMoveCtl.IsCanMove = true;
        m_ScreenMoveCtl.Point = Rect_MapRoot.LocalPosition;
        m_ScreenMoveCtl.Halt();
    }

    private void ShowNames(bool always = false)
    {
        var areNear = m_ScreenMoveCtl.CurrentScale >= NameScale;
        if (areNear == areNamesShown && !always) return;
        areNamesShown = areNear;
        foreach (var cell in own.Taken.Concat(enemies.Taken)) cell.ShowNames(areNear);
    }
}
