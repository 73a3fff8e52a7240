namespace Tessaroon.Client;

/// <summary>The player's city. It builds the camera and those who look after the scene, and starts and stops them with itself.</summary>
[Window(ScreenType.HOME_SCREEN)]
public sealed partial class ScreenHome : UIScreen
{
    private const string Near = "ScreenContainer/NearGroup";

    [Child("ScreenContainer")] private readonly SceneObject screenContainerGo = null!;
    [Child("ScreenContainer/MiddleGroup")] private readonly Transform middleGroup = null!;
    [Child("ScreenContainer/DistantGroup")] private readonly Transform distantGroup = null!;
    [Child(Near)] private readonly SceneObject nearGroup = null!;

    private ScreenMoveCtl screenMoveCtl = null!;
    private HomeGridLockMgr gridLockMgr = null!;
    private BuildingMgr? buildingMgr;
    private SceneObject? balloonContainerGo;

    /// <summary>Null while the screen is closed.</summary>
    public BuildingMgr? GetBuildingMgr() => buildingMgr;

    protected override void OnInit()
    {
        screenMoveCtl = new(screenContainerGo.Transform, new(1.4f, 2.4f), new(-600, 600), new(-400, 350), 1.5f);
        screenMoveCtl.SetDepthOfField(middleGroup, distantGroup);
        screenMoveCtl.SetScale(1.5f);
        screenMoveCtl.Point = new(635, -699);
        screenMoveCtl.UpdatePosition(false, false);
        gridLockMgr = new(nearGroup);
    }

    protected override void OnOpen()
    {
        SetScreenContainer();
        GlobalConstants.ScreenMoveCtl = screenMoveCtl;
        buildingMgr = new(screenMoveCtl, ViewRoot!.Transform);
        buildingMgr.InitGrid(nearGroup);
        buildingMgr.InitBuild();
        screenMoveCtl.OnOpen();
        gridLockMgr.OnOpen();
    }

    protected override void OnClose()
    {
        screenMoveCtl.OnClose();
        gridLockMgr.OnClose();
        buildingMgr?.Dispose();
        buildingMgr = null;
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
        balloonContainerGo?.Active = true;
    }
}
