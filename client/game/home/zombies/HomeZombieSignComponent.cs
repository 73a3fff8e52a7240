namespace Tessaroon.Client;

/// <summary>Opens the fight for an area when its sign is tapped.</summary>
public sealed class HomeZombieSignComponent : HomeScreenElement
{
    public int mAreaId;

    public void SetData(int areaId) => mAreaId = areaId;

    public void ClickObject(SceneObject obj)
    {
        if (!GuideManager.Instance.IsForceGuide) OpenFight();
    }

    internal void OpenFight()
    {
        Log.Info($"HomeZombie====areaId==={mAreaId}");
        if (ConfBuildingZombies.Get(mAreaId) is { } row)
            WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param { LevelId = row.levelId });
    }

    protected override void OnAwake()
    {
        OnClick = ClickObject;
        base.OnAwake();
    }
}
