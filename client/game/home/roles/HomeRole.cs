namespace Tessaroon.Client;

/// <summary>A hero in the city who waits at the start of his path, walks it once when told to, and rests at its end.</summary>
public sealed class HomeRole : HomeWalker
{
    private const int DrawnSides = 5;

    private readonly ConfHeroPath confPath;
    private readonly string viewName;
    private readonly float mScale;
    private Facings resting = null!;
    private RoleStatus roleStatus = RoleStatus.Idle;
    private Vector2 mOriPos;
    private bool restsMirrored;

    /// <param name="dir">From 1 for up, over 3 for left, to 5 for down; 6 to 9 are 4 to 1 mirrored.</param>
    public HomeRole(Transform containerTf, ConfHeroPath confHeroPath, string heroName, int index, float scale, int dir, int groupId)
        : base(containerTf, heroName, confHeroPath.pointList, confHeroPath.playstartIndex, confHeroPath.moveSpeed)
    {
        confPath = confHeroPath;
        viewName = $"HomeRole_Group_{groupId}_{index}";
        mScale = scale;
        restsMirrored = dir > DrawnSides;
        Facing = Math.Clamp(restsMirrored ? 2 * DrawnSides - dir : dir, 1, DrawnSides);
        CreateRole();
    }

    public void CreateRole()
    {
        Build();
        View.Name = viewName;
        View.Transform.Scale = new(mScale);
        resting = new(View, "Idle");
        SetRoleStatue(RoleStatus.Idle, confPath.pointList.FirstOrDefault(), dir: 1);
    }

    /// <param name="index">The path point to rest at. Without such a point he rests where he did before.</param>
    /// <param name="dir">Not used: he keeps his facing.</param>
    public void SetRoleStatue(RoleStatus status, int index, int dir)
    {
        roleStatus = status;
        if (status == RoleStatus.Idle)
        {
            mOriPos = FindPoint(index) ?? mOriPos;
            View.Transform.LocalPosition = mOriPos;
        }

        ShowDoing();
    }

    protected override Vector2? FindPoint(int sn) => ConfHeroPathPoint.Get(sn) is { } point ? new(point.posX, point.posY) : null;

    protected override void Advance(float seconds)
    {
        if (roleStatus == RoleStatus.Walk) base.Advance(seconds);
    }

    protected override void Arrive()
    {
        restsMirrored = false;
        if (IsBoundForLastPoint) SetRoleStatue(RoleStatus.Idle, confPath.pointList.LastOrDefault(), 1);
        else base.Arrive();
    }

    protected override void ShowDoing()
    {
        ShowWalking(roleStatus == RoleStatus.Walk);
        if (roleStatus == RoleStatus.Idle) resting.Show(Facing, new(restsMirrored ? -1 : 1, 1));
        else resting.Hide();
    }
}
