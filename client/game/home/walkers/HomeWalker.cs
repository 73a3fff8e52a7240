namespace Tessaroon.Client;

/// <summary>A figure of the city that walks its path to and fro and faces where it goes.</summary>
public abstract class HomeWalker : IOwner
{
    private const float WaveSeconds = 1.5f;

    private readonly Transform container;
    private readonly string body;
    private readonly int[] pointList;
    private readonly float ownSpeed;
    private readonly int dirNum;
    private Facings walking = null!;
    private SceneObject? waveAnimGo;
    private Vector2 startPos, endPos;
    private float alreadyTime, moveSumTime, waveTime;
    private int currentIndex, nextIndex;
    private bool reverse, isMirrored;

    /// <summary>An heir calls <see cref="Build"/> before the figure does anything.</summary>
    /// <param name="body">The name of its template. Without that the figure is not seen, and the log says why.</param>
    /// <param name="dirNum">How many ways it can face.</param>
    private protected HomeWalker(Transform container, string body, int[] pointList, int startIndex, float speed, int dirNum = 8)
    {
        this.container = container;
        this.body = body;
        this.dirNum = dirNum;
        this.pointList = pointList;
        ownSpeed = speed;
        nextIndex = Math.Clamp(startIndex, 0, Math.Max(pointList.Length - 1, 0));
    }

    public SceneObject View { get; private set; } = null!;
    public bool IsDestroyed => View.IsDestroyed;
    public HomeRoleParam? homeRoleParam { get; set; }
    public float MoveSpeed => homeRoleParam?.personMoveSpeed ?? ownSpeed;

    /// <summary>The side that is shown, from 1 for straight up.</summary>
    protected int Facing { get; set; } = 1;

    protected bool IsBoundForLastPoint => nextIndex >= pointList.Length - 1;
    protected bool IsWave => waveTime > 0;
    protected float AnimScale { get; init; } = 1;

    /// <summary>In degrees with the clock from straight up, between -180 and 180.</summary>
    public static float GetAngle(Vector2 p) => float.RadiansToDegrees(MathF.Atan2(p.X, p.Y));

    public static void GetDirection(out int dir, out bool isFlip, Vector2 direction, int dirNum)
    {
        var angle = GetAngle(direction);
        dir = (int)MathF.Round((360 - (angle < 0 ? angle + 360 : angle)) / (360f / dirNum)) + 1;
        isFlip = dir > dirNum / 2 + 1;
        if (isFlip) dir = dirNum + 2 - dir;
    }

    [Uncalled]
    public void OnOpen() => View.Active = true;

    public virtual void Dispose() => View.Destroy();

    public virtual void OnUpdate(float delte)
    {
        if (!IsWave)
        {
            Advance(delte);
            return;
        }

        waveTime -= delte;
        if (waveTime <= 0) StopWave();
    }

    public void Next()
    {
        currentIndex = nextIndex;
        if (pointList.Length < 2) return;
        reverse = reverse ? currentIndex > 0 : currentIndex == pointList.Length - 1;
        nextIndex += reverse ? -1 : 1;
    }

    public void StartMove()
    {
        startPos = PointAt(currentIndex) ?? startPos;
        endPos = PointAt(nextIndex) ?? endPos;
        alreadyTime = 0;
        moveSumTime = MoveSpeed > 0 ? Vector2.Distance(startPos, endPos) / MoveSpeed : float.PositiveInfinity;
        View.Transform.LocalPosition = startPos;
        SetAnim(endPos - startPos);
    }

    public void SetAnim(Vector2 direction)
    {
        GetDirection(out var key, out isMirrored, direction, dirNum);
        Facing = key;
        ShowDoing();
    }

    public void StopWave()
    {
        waveTime = 0;
        ShowDoing();
    }

    protected void Build() => Build(body);

    /// <summary>Gives it a body, in place of one that it has.</summary>
    protected void Build(string name)
    {
        if (View.IsAlive) View.Destroy();
        View = EngineUtil.CreateObject(ResourcePath.GetUITemplatePath($"Home/{name}"), container) ?? new(name, container);
        walking = new(View, "Walk", dirNum / 2 + 1);
        waveAnimGo = View.Find("Wave");
    }

    protected abstract Vector2? FindPoint(int sn);

    protected virtual void Advance(float seconds)
    {
        alreadyTime += seconds;
        if (alreadyTime < moveSumTime)
        {
            View.Transform.LocalPosition = Vector2.Lerp(startPos, endPos, alreadyTime / moveSumTime);
            return;
        }

        Arrive();
    }

    /// <summary>At the end of a stretch.</summary>
    protected virtual void Arrive()
    {
        Next();
        StartMove();
    }

    protected void StartWave()
    {
        if (IsWave) return;
        waveTime = WaveSeconds;
        ShowDoing();
    }

    protected virtual void ShowDoing() => ShowWalking(true);

    /// <summary>Waving comes before all else.</summary>
    protected void ShowWalking(bool walks)
    {
        if (walks && !IsWave) walking.Show(Facing, new(isMirrored ? -AnimScale : AnimScale, AnimScale));
        else walking.Hide();
        waveAnimGo?.Active = IsWave;
        waveAnimGo?.Transform.Scale = new(AnimScale);
    }

    private Vector2? PointAt(int index) => index < pointList.Length ? FindPoint(pointList[index]) : null;
}
