namespace Tessaroon.Client;

public sealed partial class HomeBuilding
{
    [Child("Icon/Appointment")] private readonly HomeScreenElement _appointmentElement = null!;
    [Child("Icon/Appointment/NoAppointmentImage")] private readonly SceneObject _noAppointment = null!;
    [Child("Icon/Appointment/Image")] private readonly SceneObject _hasAppointment = null!;
    [Child("Icon/Appointment/Image/HasAppointmentImage")] private readonly Image _heroAppointmentImage = null!;
    [Child("Icon/Appointment/RedDotItem")] private readonly RedDot _appointmentRedDot = null!;

    private long _setHeroId = -1;

    public static void OpenWindowAppointTrainNFT(HomeBuildingData record, OpenHeroInfoType type) =>
        WindowManager.ShowWindow(WindowType.Window_HeroAppointTrainNFT, new Window_HeroAppointTrainNFT.Param(record.buildingId, type));

    public void OnAppointmentClick(SceneObject obj)
    {
        // While the player looks for a building to swap with, the medallion is only a part of its building.
        if (WindowManager.IsOpen(WindowType.Window_BuildingRelocate))
        {
            ClickBuilding(obj);
        }
        else if (buildingData is { } record && PostOf(record) is { } post)
        {
            SoundManager.Instance.PlaySound(CitySounds.Tap);
            OpenWindowAppointTrainNFT(record, post);
        }
    }

    /// <summary>Null for a building that no hero can be in charge of.</summary>
    public static OpenHeroInfoType? PostOf(HomeBuildingData record) => record switch
    {
        { config: null } => null,
        { config: var row } when !Abilities.HasPost(row) => null,
        { Harvest: ResourceIds.Bread } => OpenHeroInfoType.FromAppointFarm,
        { Harvest: ResourceIds.Iron } => OpenHeroInfoType.FromAppointMine,
        _ => OpenHeroInfoType.FromAppointTrain,
    };

    /// <summary>A player without heroes sees no mark. Nor does one with an open ring, among whose options it would stand.</summary>
    private void CheckHeroAppointment(HomeBuildingData record)
    {
        var isShown = HeroModel.Instance.Length > 0 && PostOf(record) is not null && record.State != eBuildingState.Construct
            && HomeModel.Instance.operateBuildingData is null
            && GuideManager.Instance is { IsForceGuide: false } or { Id: GuideSteps.HeroInCharge };
        _appointmentElement.SceneObject.Active = isShown;
        if (!isShown) return;
        _appointmentRedDot.RefreshBuildingPoint(record);
        _noAppointment.Active = record.heroId < 1;
        _hasAppointment.Active = record.heroId >= 1;
        if (record.heroId == _setHeroId || HeroModel.Instance.Find(record.heroId) is not { } hero) return;
        _heroAppointmentImage.SetSprite(IconType.HeroIcon, hero.GetHeroIcon());
        _setHeroId = record.heroId;
    }
}
