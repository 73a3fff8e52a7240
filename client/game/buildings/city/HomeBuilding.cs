namespace Tessaroon.Client;

/// <summary>A building on its plot.</summary>
public sealed class HomeBuilding : HomeScreenElement
{
    public Transform mTransform => Transform;
    public HomeGrid? homeGrid { get; private set; }
    public HomeBuildingData? buildingData { get; private set; }
    public BuildingEffectMgr buildingEffectMgr => field ??= new(Transform, Transform);

    public static HomeBuilding? Create() => new SceneObject("HomeBuilding").Add<HomeBuilding>();

    public static void OpenWindowAppointTrainNFT(HomeBuildingData record, OpenHeroInfoType type) { }

    public void SetData(HomeGrid plot, HomeBuildingData record, Action<HomeBuilding> onClick, Action<HomeBuilding> onLongPress)
    {
        (homeGrid, buildingData) = (plot, record);
        Transform.SetParent(plot.mTransform);
        Transform.LocalPosition = default;
    }

    public void SetBright(bool isBright) { }

    public void SetFlicker() { }

    public void HarvestRes(int value) { }

    public void HideScreen() => buildingEffectMgr.RemoveBuildingEffect();

    public void Dispose() => SceneObject.Destroy();
}
