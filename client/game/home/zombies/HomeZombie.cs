/*
 * Builds a sleepwalker named after its area and index and sets it off on its path, which the
 * inherited step then follows.
 */
namespace Tessaroon.Client;

/// <summary>One of the sleepwalkers who hold an area.</summary>
public sealed class HomeZombie : HomeWalker
{
    private readonly string viewName;
    private readonly float mScale;

    public HomeZombie(Transform containerTf, ConfZombiesPosDic confPath, int areaId, string zombieName, int index, float scale)
        : base(containerTf, zombieName, confPath.pointList, confPath.playstartIndex, confPath.moveSpeed)
    {
        viewName = $"HomeZombie_Area_{areaId}_{index}";
        mScale = scale;
        Createzombie();
        Next();
        StartMove();
    }

    public void Createzombie()
    {
        Build();
        View.Name = viewName;
        // The size goes on the whole view while AnimScale stays 1, so it counts once.
        View.Transform.Scale = new(mScale);
        View.Find("Touch")?.Active = false;
        // The sides of a new body start hidden, so without this a rebuilt figure would stay unseen
        // until its next stretch.
        ShowDoing();
    }

    [Uncalled]
    public void OnClose() => StopWave();

    [Uncalled]
    public void Clickzombie(SceneObject obj) => StartWave();

    protected override Vector2? FindPoint(int sn) => ConfZombiesPos.Get(sn) is { } point ? new(point.posX, point.posY) : null;
}
