namespace Tessaroon.Client;

/// <summary>The player's city. It builds the camera and those who look after the scene, and starts and stops them with itself.</summary>
[Window(ScreenType.HOME_SCREEN, "Home/Screen_Home")]
public sealed partial class ScreenHome : UIScreen
{
    private const string Near = "ScreenContainer/NearGroup/", Waterfall = "effect_city_waterfall_001";

    [Child("ScreenContainer")] private readonly SceneObject screenContainerGo = null!;
    [Child("ScreenContainer/MiddleGroup")] private readonly Transform middleGroup = null!;
    [Child("ScreenContainer/DistantGroup")] private readonly Transform distantGroup = null!;
    [Child("ScreenContainer/NearGroup")] private readonly SceneObject nearGroup = null!;
    [Child(Near + "PersonContainer")] private readonly SceneObject personContainer = null!;
    [Child(Near + "ZombieContainer")] private readonly SceneObject zombieContainerObj = null!;
    [Child(Near + "RoleContainer")] private readonly SceneObject roleContainer = null!;
    [Child(Near + "Near_Bg/RailContainer")] private readonly SceneObject railContainer = null!;
    [Child(Near + "Near_Bg/WaterEffectContainer")] private readonly Transform waterEffectContainer = null!;
    [Child(Near + "OtherPos/Pos2001")] private readonly SceneObject advertPlace = null!;
    [Child(Near + "OtherPos/Pos2003")] private readonly SceneObject vipPlace = null!;
    [Child(Near + "OtherPos/Pos2004")] private readonly SceneObject gasPlace = null!;
    [Child(Near + "Overhead/BirdContainer")] private readonly SceneObject birdContainer = null!;
    [Child(Near + "Overhead/DragonContainer")] private readonly SceneObject dragonContainer = null!;
    [Child("Daylight")] private readonly SceneObject daylight = null!;

    private ScreenMoveCtl screenMoveCtl = null!;
    private HomeGridLockMgr gridLockMgr = null!;
    private HomePersonMgr personMgr = null!;
    private HomeZombieMgr zombieMgr = null!;
    private HomeRoleMgr homeRoleMgr = null!;
    private HomeRailMgr homeRailMgr = null!;
    private HomeVipReceive homeVipReceive = null!;
    private HomeAdvert homeAdvert = null!;
    private HomeGasonlineMgr homeGasonlineMgr = null!;
    private BuildingMgr? buildingMgr;
    private SceneObject? balloonContainerGo, waterEffectGo;
    private Session? cameraSession;
    private KeptPictures? covered;
    private RememberedPictures? seenLast;

    public HomeBirdFlockLogic Birds { get; private set; } = null!;
    public HomeDragon Dragon { get; private set; } = null!;

    /// <summary>Buildings, people and balloons are made when the city opens, so their pictures are known only from the last visit.</summary>
    internal override bool IsReadyToShow => base.IsReadyToShow & seenLast?.AreBack() != false;

    /// <summary>Null while the screen is closed.</summary>
    public BuildingMgr? GetBuildingMgr() => buildingMgr;

    /// <summary>Under a window that covers it the city rests and is not drawn.</summary>
    public void SetScreenActive(object? value)
    {
        var shown = value is not false;
        if (!shown && screenContainerGo.Active && covered is null)
        {
            covered = new();
            seenLast = new();
        }

        // The kept pictures go a moment later: when one window follows another, the city is covered again before it is drawn.
        if (shown && covered is not null) MainThread.Post(this, UncoverIfShown);
        screenContainerGo.Active = daylight.Active = shown;
        if (shown) homeVipReceive.VipUpdate();
        balloonContainerGo?.Active = shown;
        if (shown)
        {
            UIFaceManager.Show();
            return;
        }

        UIFaceManager.Hide();
        buildingMgr?.HideScreen();
    }

    /// <summary>The place for a hall of fame, which a patch may bring.</summary>
    public void InitHalloFame()
    {
    }

    protected override void OnInit()
    {
        screenMoveCtl = new(screenContainerGo.Transform, new(1.4f, 2.4f), new(-600, 600), new(-400, 350), 1.5f);
        screenMoveCtl.SetDepthOfField(middleGroup, distantGroup);
        ResetCamera();
        gridLockMgr = new(nearGroup);
        personMgr = new(personContainer);
        zombieMgr = new(zombieContainerObj);
        homeRoleMgr = new(roleContainer);
        homeRailMgr = new(railContainer);
        InitService();
        homeVipReceive = new(vipPlace);
        homeAdvert = new(advertPlace);
        homeGasonlineMgr = new(gasPlace);
        Birds = new(birdContainer);
        Dragon = new(dragonContainer);
        ListenToGuide();
        ListenToPatches();
        InitHalloFame();
    }

    protected override void OnOpen()
    {
        // Asked to open while it is open, it would leave a second set of buildings on the plots.
        if (buildingMgr is not null) OnClose();
        if (cameraSession != Session.Instance) ResetCamera();

        // A building uses the container and ScreenMoveCtl as soon as it is created.
        SetScreenContainer();
        GlobalConstants.ScreenMoveCtl = screenMoveCtl;

        CloseTimeLine();
        MainUIModel.Instance.SetCheckMapEffect();
        SetScreenActive(true);
        serviceBuilding.SceneObject.Active = !GuideManager.Instance.IsGuide;
        NotificationManager.Instance.Add(ApplicationCMD.SET_SCREEN_ACTIVE, SetScreenActive);
        SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
        buildingMgr = new(screenMoveCtl, ViewRoot!.Transform);
        buildingMgr.InitGrid(nearGroup);
        Fill();
    }

    protected override void OnClose()
    {
        filling?.Stop();
        if (covered is null) seenLast = new();
        Uncover();
        NotificationManager.Instance.Remove(ApplicationCMD.SET_SCREEN_ACTIVE, SetScreenActive);
        screenMoveCtl.OnClose();
        gridLockMgr.OnClose();
        personMgr.OnClose();
        zombieMgr.OnClose();
        homeRoleMgr.OnClose();
        homeVipReceive.OnClose();
        homeAdvert.OnClose();
        buildingMgr?.Dispose();
        buildingMgr = null;
        homeRailMgr.OnClose();
        Birds.OnClose();
        Dragon.OnClose();
        if (WindowManager.IsOpen(WindowType.Window_BuildingOperate)) WindowManager.HideWindow(WindowType.Window_BuildingOperate);
        DestroyEffect();
    }

    protected override void OnDispose()
    {
        if (!IsInitialized) return;
        if (GlobalConstants.ScreenMoveCtl == screenMoveCtl) GlobalConstants.ScreenMoveCtl = null;
        screenMoveCtl.Dispose();
        gridLockMgr.Dispose();
        personMgr.Dispose();
        zombieMgr.Dispose();
        homeRoleMgr.Dispose();
        homeGasonlineMgr.Dispose();
        Birds.Dispose();
    }

    /// <summary>The screen outlives a change of account, and the next player must not start where the last one was looking.</summary>
    private void ResetCamera()
    {
        cameraSession = Session.Instance;
        screenMoveCtl.SetScale(1.5f);
        screenMoveCtl.Point = new(635, -699);
        screenMoveCtl.UpdatePosition(false, false);
    }

    private void UncoverIfShown()
    {
        if (screenContainerGo.Active) Uncover();
    }

    private void Uncover()
    {
        covered?.Dispose();
        covered = null;
    }

    private void ShowWaterfall()
    {
        waterEffectGo = PoolInstantiater.GetPoolObject(Waterfall, default, isUI: true);
        if (waterEffectGo is not { Transform: var fall }) return;
        fall.SetParent(waterEffectContainer);
        fall.LocalPosition = default;
        fall.Scale = Vector2.One;
        fall.Rotation = 0;
    }

    private void DestroyEffect()
    {
        if (waterEffectGo.IsAlive) PoolInstantiater.UnSpawn(true, waterEffectGo);
        waterEffectGo = null;
    }

    /// <summary>Timers, balloons and flying goods keep their size at any zoom, so they lie beside the city and not in it.</summary>
    private void SetScreenContainer()
    {
        var layer = LayerManager.GetLayerContainer(LayerType.ScreenLayer);
        if (layer.SceneObject.Find("ScreenContainer") is not { } container)
        {
            container = new("ScreenContainer", layer);
            _ = new SceneObject("BuildingTimeContainer", container.Transform);
            _ = new SceneObject("BuildingBalloonContainer", container.Transform);
            new SceneObject("ResourceHarveContainer", container.Transform).Add(new Canvas { OverrideOrder = true, Order = 30 });
            container.Add(new Canvas { OverrideOrder = true, Order = 7 });
            container.Add<HitTester>();
        }

        balloonContainerGo = container.Find("BuildingBalloonContainer");
    }
}
