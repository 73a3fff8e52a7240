namespace Tessaroon.Client;

/// <summary>Sends something across the sky now and then, from the child "StartPos" of a container to beyond "EndPos".</summary>
public abstract class SkyCrossing : IOwner
{
    private const float RandomShift = 10;

    private readonly SceneObject container;
    private readonly Vector2 startPos, endPos;
    private readonly float heading, moveSpeed, intervalTime;
    private float createTime;
    private float? closeLogicTime;

    /// <param name="heading">1 to the right, -1 to the left.</param>
    private protected SkyCrossing(SceneObject container, float heading, float moveSpeed, float appearTime, float intervalTime)
    {
        this.container = container;
        this.heading = heading;
        this.moveSpeed = moveSpeed;
        this.intervalTime = intervalTime;
        startPos = container.Find("StartPos")!.Transform.LocalPosition;
        endPos = container.Find("EndPos")!.Transform.LocalPosition;
        createTime = RunTimer.NowTime - intervalTime + appearTime + float.Lerp(-RandomShift, RandomShift, Random.Shared.NextSingle());
    }

    /// <summary>Null between two crossings.</summary>
    public SceneObject? InFlight { get; private set; }

    public HomeRoleParam? homeRoleParam { get; set; }
    public bool IsDestroyed => container.IsDestroyed;
    public float MoveSpeed => homeRoleParam is { } trial ? SpeedOf(trial) : moveSpeed;
    public float DeltaTime => RunTimer.NowTime - closeLogicTime ?? RunTimer.DeltaTime;

    public void OnOpen()
    {
        SetPosition();
        closeLogicTime = null;
        RunTimer.Instance.OnUpdate += OnUpdate;
    }

    public void OnClose()
    {
        closeLogicTime = RunTimer.NowTime;
        RunTimer.Instance.OnUpdate -= OnUpdate;
    }

    public void OnUpdate()
    {
        if (InFlight is null && RunTimer.NowTime - createTime > intervalTime) Create();
        else SetPosition();
    }

    public void SetPosition()
    {
        if (InFlight is not { Transform: var flier }) return;
        flier.LocalPosition += new Vector2(heading * DeltaTime * MoveSpeed, 0);
        if (heading * (flier.LocalPosition.X - endPos.X) > 0) Dispose();
    }

    public void Dispose()
    {
        if (InFlight.IsAlive) InFlight.Destroy();
        InFlight = null;
        homeRoleParam = null;
    }

    /// <summary>Starts a crossing now, in place of one that is under way.</summary>
    protected abstract void Create();

    protected SceneObject? SetOff(string template)
    {
        InFlight?.Destroy();
        createTime = RunTimer.NowTime;
        InFlight = EngineUtil.CreateObject(ResourcePath.GetUITemplatePath(template), container.Transform);
        InFlight?.Transform.LocalPosition = startPos;
        return InFlight;
    }

    protected abstract float SpeedOf(HomeRoleParam trial);
}
