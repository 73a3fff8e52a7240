namespace Tessaroon.Client;

/// <summary>Opens the fight for an area when its sign is tapped.</summary>
public sealed class HomeZombieSignComponent : HomeScreenElement
{
    [Child("npcImage")] private readonly SceneObject picture = null!;

    public int mAreaId;

    /// <summary>The fight of a sign that stands over no area.</summary>
    public int? OwnLevelId { get; set; }

    public void SetData(int areaId) => mAreaId = areaId;

    public void ClickObject(SceneObject obj)
    {
        if (!GuideManager.Instance.IsForceGuide) OpenFight();
    }

    internal void OpenFight()
    {
        Log.Info($"HomeZombie====areaId==={mAreaId}");
        var levelId = OwnLevelId ?? ConfBuildingZombies.Get(mAreaId)?.levelId ?? 0;
        if (levelId == 0) return;

        SoundManager.Instance.PlaySound(CitySounds.Tap);
        WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param { LevelId = levelId });
    }

    protected override void OnAwake()
    {
        OnClick = ClickObject;
        base.OnAwake();
    }

    /// <summary>An open ring may lie over it.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        picture.Active = HomeModel.Instance.operateBuildingData is null;
    }
}
