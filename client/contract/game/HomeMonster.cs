namespace Tessaroon.Client;

/// <summary>A monster that walks a citizen's path to and fro, faces sixteen ways, and waves when it is tapped.</summary>
public sealed class HomeMonster : HomeWalker
{
    public HomeMonster(Transform containerTf, ConfPersonPath confPath)
        : base(containerTf, "HomePerson", confPath.pointList, confPath.playstartIndex, confPath.moveSpeed, dirNum: 16)
    {
        CreateMonster();
        Next();
        StartMove();
    }

    public void CreateMonster()
    {
        Build();
        if (View.Find("Walk") is { } walk) UIEventListener.Get(walk).onClick = Clickmonster;
    }

    public void Clickmonster(SceneObject obj)
    {
        SoundManager.Instance.PlaySound(CitySounds.Tap);
        StartWave();
    }

    public void OnClose() => StopWave();

    public override void Dispose() => View.Active = false;

    protected override Vector2? FindPoint(int sn) => ConfPathPoint.Get(sn) is { } point ? new(point.posX, point.posY) : null;
}
