namespace Tessaroon.Client;

// Where the map lies, and who moves it: the player's hand, or a zoom.
public abstract partial class WorldMapScreen
{
    private const float ZoomSeconds = 0.5f;

    private Tween? flight;

    /// <summary>The screen outlives a change of account, and each player's first visit begins at their own chapter.</summary>
    private Session? visitor;

    protected ScreenMoveCtl m_ScreenMoveCtl { get; private set; } = null!;

    /// <summary>The share of the camera's range that is used, zoomed out and in: enough to reach the shores and little more.</summary>
    protected virtual Vector2 Reach => new(1.15f, 1.2f);

    /// <summary>Further south, the strip at the top would cut through a name at the player's first look.</summary>
    protected virtual float South => float.MaxValue;

    protected override void OnDispose()
    {
        if (!IsInitialized) return;
        if (GlobalConstants.ScreenMoveCtl == m_ScreenMoveCtl) GlobalConstants.ScreenMoveCtl = null;
        m_ScreenMoveCtl.Dispose();
        visitor = null;
    }

    /// <summary>Takes the map somewhere. The camera rests meanwhile, or the two would pull at it in turns.</summary>
    protected void MoveMap(Vector2 point, float scale, bool play)
    {
        flight?.Kill();
        m_ScreenMoveCtl.OnClose();
        if (play)
        {
            flight = new Sequence(WhileOpen)
                .Append(Rect_MapRoot.MoveAnchored(point, ZoomSeconds).Eased(Ease.OutSine))
                .Join(Rect_MapRoot.ScaleTo(scale, ZoomSeconds).Eased(Ease.OutSine))
                .Then(Landed);
            return;
        }

        Rect_MapRoot.AnchoredPosition = point;
        Rect_MapRoot.Scale = new(scale);
        flight = null;
    }

    /// <summary>Brings a place of the map to the middle, or as near to it as the camera's range allows.</summary>
    protected void FlyTo(Vector2 place)
    {
        var here = Rect_MapRoot.AnchoredPosition;
        var point = SetScreenPoint(-place * m_ScreenMoveCtl.CurrentScale);
        Rect_MapRoot.AnchoredPosition = here;
        MoveMap(point, m_ScreenMoveCtl.CurrentScale, play: true);
    }

    /// <summary>Where the map lies when it shows a chapter, which is usually where the chapter is in the middle.</summary>
    private Vector2 LookAt(Vector2 chapter) => chapter with { Y = Math.Min(chapter.Y, South) };

    private void MakeCamera()
    {
        m_ScreenMoveCtl = new(Rect_MapRoot, new(1, 1.5f), new(-900, 900), new(-700, 800), 1.6f);
        m_ScreenMoveCtl.moveParam.rectLimitScaleRateRange = Reach;
    }

    private void Landed()
    {
        if (m_ScreenMoveCtl.IsCanMove) m_ScreenMoveCtl.OnOpen();
    }

    private void SetScreenMove(bool value)
    {
        m_ScreenMoveCtl.IsCanMove = m_ScreenMoveCtl.IsScale = value;
        if (value) m_ScreenMoveCtl.OnOpen();
        else m_ScreenMoveCtl.OnClose();
    }

    /// <summary>Puts the map there at once, as far as its range allows, and says where that is.</summary>
    private Vector2 SetScreenPoint(Vector2 point)
    {
        m_ScreenMoveCtl.Point = point;
        m_ScreenMoveCtl.UpdatePosition(isMove: false, isInnerLimit: true);
        return m_ScreenMoveCtl.Point;
    }

    private Vector2 PointToRestore()
    {
        if (visitor == Session.Instance && !Model.IsMapSwitch) return Model.PointOf(mapId);
        visitor = Session.Instance;
        Model.IsMapSwitch = false;
        return LookAt(Model.GetCurChapterInfo(mapId)?.Pos ?? default) * m_ScreenMoveCtl.CurrentScale;
    }

    private void RecordScreenPoint()
    {
        if (m_WorldMapState != WorldMapState.WorldMap) return;

        // During a zoom the map is on its way to the camera's point.
        var isFlying = flight is { IsPlaying: true };
        Model.SetPointOf(mapId, isFlying ? m_ScreenMoveCtl.Point : SetScreenPoint(Rect_MapRoot.AnchoredPosition));
    }
}
