namespace Tessaroon.Client;

/// <summary>Pans and zooms the content of a map screen. Its point is where the content lies, not where the player looks.</summary>
public sealed partial class ScreenMoveCtl : IOwner
{
    private const float InertiaRangeRate = 1.15f;

    private static readonly HostValues Values = new();

    private readonly Action lerpMove, inertiaMove;
    private Transform? targetTf, middleTf, distantTf;
    private Vector2 point, targetPoint;
    private float moveSpeed;
    private Action? moveFunction, movePositionCallBack;
    private bool isMovePosition;

    public ScreenMoveCtl(Transform target, Vector2 scaleRange, Vector2 xRange, Vector2 yRange, float outerRangeRate)
    {
        targetTf = target;
        lerpMove = LerpMove;
        inertiaMove = InertiaMove;
        moveParam.SetRange(scaleRange, xRange, yRange);
        moveParam.outerRangeRate = outerRangeRate;
        SetScale(scaleRange.X);
        UpdatePosition(false, false);
    }

    /// <summary>A press that began on the map is going on. Only then does the camera follow the pointer.</summary>
    public static bool isElementOperate { get => Values.Get(false); set => Values.Set(value); }

    /// <summary>The press ended as a click, which must not set the map gliding.</summary>
    public static bool isClickElement { get => Values.Get(false); set => Values.Set(value); }

    public ScreenMoveParam moveParam { get; set; } = new();
    public Transform TargetTf => targetTf ?? throw new ObjectDisposedException(nameof(ScreenMoveCtl));
    public bool IsDestroyed => !targetTf.IsAlive;

    /// <summary>Between <see cref="OnOpen"/> and <see cref="OnClose"/>.</summary>
    public bool IsListening { get; private set; }

    public bool IsCanMove { get; set; } = true;
    public bool IsScale { get; set; } = true;
    public float CurrentScale { get; set; }

    /// <summary>Writing it moves nothing until <see cref="UpdatePosition(bool, bool)"/>.</summary>
    public Vector2 Point { get => point; set => point = value; }

    public float RectRangeScaleRate => RangeRateAt(CurrentScale);

    public Vector2 XRange => moveParam.xRange * RectRangeScaleRate;
    public Vector2 YRange => moveParam.yRange * RectRangeScaleRate;
    public Vector2 XInertiaRange => XRange * InertiaRangeRate;
    public Vector2 YInertiaRange => YRange * InertiaRangeRate;
    public Vector2 XOuterRange => XRange * moveParam.outerRangeRate;
    public Vector2 YOuterRange => YRange * moveParam.outerRangeRate;
    public bool IsExceedMoveRangeX => IsOutside(point.X, XRange);
    public bool IsExceedMoveRangeY => IsOutside(point.Y, YRange);
    public bool IsExceedInertiaRangeX => IsOutside(point.X, XInertiaRange);
    public bool IsExceedInertiaRangeY => IsOutside(point.Y, YInertiaRange);

    public void OnOpen()
    {
        OnClose();
        IsListening = true;
        RunTimer.Instance.OnUpdate += OnUpdate;
        RunTimer.Instance.OnLateUpdate += OnLateUpdate;
    }

    public void OnClose()
    {
        IsListening = false;
        RunTimer.Instance.OnUpdate -= OnUpdate;
        RunTimer.Instance.OnLateUpdate -= OnLateUpdate;
    }

    public void Dispose()
    {
        movePositionCallBack = null;
        targetTf = null;
        middleTf = null;
        distantTf = null;
    }

    public void SetDepthOfField(Transform? middle, Transform? distant)
    {
        middleTf = middle;
        distantTf = distant;
    }

    public void SetScale(float scale)
    {
        if (!IsScale) return;
        CurrentScale = Clamp(scale, moveParam.scaleOuterRange);
        targetTf?.Scale = new(CurrentScale);
    }

    /// <summary>Takes one step of the running move, or else ends it and jumps to <see cref="Point"/>.</summary>
    public void UpdatePosition(bool isMove, bool isInnerLimit) => UpdatePosition(point, moveParam.operateMoveSpeed, isMove, isInnerLimit);

    public void UpdatePosition(Vector2 toPoint, float speed, bool isMove, bool isInnerLimit)
    {
        if (isMove)
        {
            moveFunction?.Invoke();
        }
        else
        {
            isMovePosition = false;
            targetPoint = toPoint;
            moveSpeed = speed;
        }
        SetTargetPosition(isInnerLimit);
        if (!isMovePosition) MoveCall();
    }

    /// <summary>Glides there, also beyond the range. The callback runs once, on arrival or when the glide was cut short.</summary>
    /// <param name="speed">The share of the way that is left, a second. 0 arrives within a frame.</param>
    public void SkipMoveTo(Vector2 position, Action? callback = null, float speed = 0)
    {
        // So that what stands there is decoded on the way, and not when it comes into sight.
        AssetPictures.AreReadyToShow(TargetTf.SceneObject);
        movePositionCallBack = callback;
        targetPoint = position;
        moveSpeed = speed == 0 ? moveParam.operateMoveSpeed : speed;
        springbackSpeed = default;
        SetMoveData(lerpMove);
    }

    public void SetMoveData(Action step)
    {
        moveFunction = step;
        isMovePosition = true;
    }

    /// <summary>The place nearest to this one that the hand could reach at a scale to come.</summary>
    public Vector2 NearestAt(float scale, Vector2 position)
    {
        var rate = RangeRateAt(scale);
        return new(Clamp(position.X, moveParam.xRange * rate), Clamp(position.Y, moveParam.yRange * rate));
    }

    public void StopMove(bool force)
    {
        if (force)
        {
            isMovePosition = false;
            moveSpeed = moveParam.operateMoveSpeed;
        }
        if (IsCanMove) targetPoint = point;
    }

    /// <summary>Ends whatever still moves or zooms the map, for somebody else who is about to.</summary>
    public void Halt()
    {
        StopMove(force: true);
        springbackSpeed = default;
        isSpringbackScale = false;
    }

    private static bool IsOutside(float value, Vector2 range) => value < range.X || value > range.Y;

    private static float Clamp(float value, Vector2 range) => Math.Min(Math.Max(value, range.X), range.Y);

    private float RangeRateAt(float scale)
    {
        var scales = moveParam.scaleRange;
        var rates = moveParam.rectLimitScaleRateRange;
        var share = scales.Y > scales.X ? (scale - scales.X) / (scales.Y - scales.X) : 0;
        return scale * float.Lerp(rates.X, rates.Y, share);
    }

    private Vector2 RectInnerLimit(Vector2 position) => NearestAt(CurrentScale, position);

    private Vector2 RectLimit(Vector2 position) => new(Clamp(position.X, XOuterRange), Clamp(position.Y, YOuterRange));

    private void SetTargetPosition(bool isInnerLimit)
    {
        if (isInnerLimit) targetPoint = point = RectInnerLimit(point);
        var shown = RectLimit(point);
        targetTf?.LocalPosition = shown;
        middleTf?.LocalPosition = -shown * moveParam.middleMoveRate * CurrentScale;
        distantTf?.LocalPosition = -shown * moveParam.distantMoveRate * CurrentScale;
    }

    private void MoveCall()
    {
        var callback = movePositionCallBack;
        movePositionCallBack = null;
        callback?.Invoke();
    }
}
