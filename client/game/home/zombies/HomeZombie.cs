namespace Tessaroon.Client;

/// <summary>One of the sleepwalkers who hold an area.</summary>
public sealed class HomeZombie : HomeWalker
{
    public HomeZombie(Transform containerTf, ConfZombiesPosDic confPath, int areaId, string zombieName, int index, float scale)
        : base(containerTf, zombieName, confPath.pointList, confPath.playstartIndex, confPath.moveSpeed)
    {
        View.Name = $"HomeZombie_Area_{areaId}_{index}";
        View.Transform.Scale = new(scale);
        View.Find("Touch")?.Active = false;
        Next();
        StartMove();
    }

    public void OnClose() => StopWave();

    public void Clickzombie(SceneObject obj) => StartWave();

    protected override Vector2? FindPoint(int sn) => ConfZombiesPos.Get(sn) is { } point ? new(point.posX, point.posY) : null;
}
