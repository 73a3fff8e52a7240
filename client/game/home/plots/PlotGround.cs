namespace Tessaroon.Client;

/// <summary>The bare ground of a plot: staked out when free, overgrown while locked, a ruin while sleepwalkers hold it.</summary>
public sealed class PlotGround : Image
{
    private static readonly Vector2 Reach = new(135, 80), Middle = new(0, 10);

    public int Plot { get; set; }

    /// <summary>By <see cref="eBuildingGrid"/>, so that a plot shows what it takes.</summary>
    public Sprite[] Free { get; set; } = [];

    public Sprite? Locked { get; set; }
    public Sprite? Held { get; set; }

    public override bool Hits(Vector2 local) => ((local - Middle) / Reach).LengthSquared() <= 1;

    public override void Draw(Brush brush)
    {
        if (Sprite is not null) brush.Quad(Sprite, Sprite.Rect);
    }

    protected override void OnAwake() => NotificationManager.Instance.Add(ApplicationCMD.SET_GRID_LOCK, Refresh);

    protected override void OnEnable() => Refresh();

    private void Refresh()
    {
        if (!HomeGridLockModel.Instance.IsUnlockGrid(Plot)) Sprite = Locked;
        else if (HomeGridMonsterModel.Instance.IsZombieGrid(Plot)) Sprite = Held;
        else Sprite = Free.ElementAtOrDefault(ConfBuildingDefaultSpace.Get(Plot)!.spaceType);
    }
}
