/*
 * Keeps two tables, plots by plot id and building objects by building id, and turns city events
 * into calls on them. InitGrid has to fill the plots before InitBuild, because a building is only
 * made for a record whose plot is known. After that the events arrive through the handlers added
 * in the constructor, which unpack the value, look the building up and pass the work on to it. An
 * id without a building is ignored. Clicks on plots and buildings go to clickLogic, and the ring
 * is opened through buildingOperate.
 */
namespace Tessaroon.Client;

/// <summary>Owns the plots and the building objects of the open city, and sends the camera to them.</summary>
public sealed partial class BuildingMgr : IOwner
{
    private const int FirstPlot = 1001, TalentPlot = 1037;

    private readonly ScreenMoveCtl moveCtl;
    private readonly Transform viewRootTf;
    private readonly Dictionary<int, HomeGrid> gridDic = [];
    private readonly Dictionary<int, HomeBuilding> buildingDict = [];
    private readonly BuildingClickLogic clickLogic;
    private readonly BuildingOperate buildingOperate;

    public BuildingMgr(ScreenMoveCtl moveCtl, Transform viewRootTf)
    {
        this.moveCtl = moveCtl;
        this.viewRootTf = viewRootTf;
        clickLogic = new(this);
        buildingOperate = new(this);
        var bus = NotificationManager.Instance;
        bus.Add(ApplicationCMD.SET_BUILDING, RefreshBuilding);
        bus.Add(ApplicationCMD.HARVEST_RES, HarvestRes);
        bus.Add(ApplicationCMD.SHOW_BUILD_OPERATE, ShowBuildOperate);
        bus.Add(ApplicationCMD.BUILDING_UP_LV, BuildingUpLv);
        bus.Add(ApplicationCMD.MOVE_TO_BUILDING, MoveToBuilding);
        bus.Add(ApplicationCMD.MOVE_TO_GRID, MoveToGrid);
        bus.Add(ApplicationCMD.MOVE_TO_POS, MoveToPos);
        bus.Add(ApplicationCMD.CONVERT_SUCESS_ADD, ConvertBuildingSucessAdd);
        bus.Add(ApplicationCMD.CONVERT_SUCESS_DEL, ConvertBuildingSucessDel);
        bus.Add(ApplicationCMD.SCREEN_DOWN_EVENT, ForgetGlide);
    }

    /// <summary>Once disposed, which also ends its subscriptions.</summary>
    public bool IsDestroyed { get => field || !viewRootTf.IsAlive; private set; }

    public HomeGrid? GetGrid(int gridId) => gridDic.GetValueOrDefault(gridId);

    public HomeBuilding? GetBuilding(int buildingId) => buildingDict.GetValueOrDefault(buildingId);

    public void InitGrid(SceneObject nearGroup)
    {
        // Without a ScenePos the loop ends at once and the city has no plots.
        var plots = nearGroup.Find("ScenePos");
        // The ids must follow each other without a gap. If Pos1005 were absent, the loop would end
        // there, and Pos1006 would never enter gridDic.
        for (var id = FirstPlot; plots?.Find($"Pos{id}") is { } plot; id++)
        {
            if (id == TalentPlot) plot.Active = TalentModel.Instance.TalentSwitch;
            // A plot that already has its HomeGrid keeps it, so a second call gives it new data
            // and adds no second component.
            gridDic[id] = plot.Get<HomeGrid>() ?? plot.Add<HomeGrid>();
            gridDic[id].SetData(id, clickLogic.ClickGrid);
        }
    }

    public void InitBuild()
    {
        foreach (var record in HomeModel.Instance.GetBuildings()) EventHelper.Do(SetBuilding, record);
    }

    /// <summary>Makes, moves or refreshes the object of a record.</summary>
    public void SetBuilding(HomeBuildingData record)
    {
        // The plot is checked first, so a record without one makes no object. A known id gets its
        // existing object back, which SetData then moves or refreshes.
        if (GetGrid(record.gridId) is not { } plot || (GetBuilding(record.buildingId) ?? HomeBuilding.Create()) is not { } building) return;
        buildingDict[record.buildingId] = building;
        building.SetData(plot, record, clickLogic.ClickBuilding, clickLogic.LongPressBuilding);
    }

    public void RefreshBuilding(object? value) => EventValue.Unpack<HomeBuildingData>(ApplicationCMD.SET_BUILDING, value, Refresh);

    public void HideScreen()
    {
        foreach (var building in buildingDict.Values) building.HideScreen();
    }

    public void ShowBuildOperate(object? value) => WithBuilding(ApplicationCMD.SHOW_BUILD_OPERATE, value, buildingOperate.SetOperate);

    public void BuildingUpLv(object? value) => WithBuilding(ApplicationCMD.BUILDING_UP_LV, value, building =>
    {
        // The effect and the notification come with each level, but the sound only while
        // CurrentWindow is negative.
        building.buildingEffectMgr.SetBuildDoneEffect();
        NotificationManager.Instance.Notify(ApplicationCMD.UPDATE_PERSON_DATA);
        if (WindowManager.CurrentWindow < 0) SoundManager.Instance.PlaySound(CitySounds.Done);
    });

    public void HarvestRes(object? value) =>
        EventValue.Unpack<eHarvestType, int, int, int>(ApplicationCMD.HARVEST_RES, value, Harvest);

    public void StartRelocate(int selectId)
    {
        // The chosen building is lit, and its id is passed on as the one to leave out of the
        // flicker.
        SetBuildingBright(selectId, true);
        BuildingFlicker(selectId);
    }

    public void SetBuildingBright(int selectId, bool isBright) => GetBuilding(selectId)?.SetBright(isBright);

    /// <summary>Shows where the building that is being moved can go.</summary>
    public void BuildingFlicker(int filterId)
    {
        foreach (var (id, building) in buildingDict)
        {
            // SetFlicker starts by switching the brightness off, so without the id check the
            // chosen building could lose its light.
            if (id != filterId && building.buildingData is { IsRelocate: true }) building.SetFlicker();
        }
    }

    public void EndRelocate()
    {
        // SetBright(false) takes away the light, the flicker and the target mark together, so one
        // call per building is enough.
        foreach (var building in buildingDict.Values.Where(each => each.buildingData is { IsRelocate: true })) building.SetBright(false);
    }

    public void RelocateSucess(HomeBuildingData? from, HomeBuildingData? target)
    {
        // Either record may be null, and is then passed over.
        foreach (var record in new[] { from, target })
        {
            if (record is null) continue;
            // The refresh comes first, so the building already stands on its new plot when the
            // arrival effect starts.
            Refresh(record);
            GetBuilding(record.buildingId)?.buildingEffectMgr.SetArrivalEffect();
        }
    }

    public void ConvertBuildingSucessAdd(object? value) =>
        WithBuilding(ApplicationCMD.CONVERT_SUCESS_ADD, value, building => building.buildingEffectMgr.SetBuildDoneEffect());

    public void ConvertBuildingSucessDel(object? value) => EventValue.Unpack<int>(ApplicationCMD.CONVERT_SUCESS_DEL, value, id =>
    {
        // An id that is no longer in the table does nothing, so a repeated event can't dispose a
        // building twice.
        if (buildingDict.Remove(id, out var building)) building.Dispose();
    });

    public void Dispose()
    {
        IsDestroyed = true;
        clickLogic.Dispose();
        buildingOperate.Dispose();
        // The plots and buildings are disposed while the tables still list them; only then are the
        // tables cleared.
        foreach (var plot in gridDic.Values) plot.Dispose();
        foreach (var building in buildingDict.Values) building.Dispose();
        gridDic.Clear();
        buildingDict.Clear();
        nowBuild = null;
    }

    private static void AdvanceGuide()
    {
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    /// <summary>For an event that brings the id of a building.</summary>
    private void WithBuilding(string key, object? value, Action<HomeBuilding> act) => EventValue.Unpack<int>(key, value, id =>
    {
        if (GetBuilding(id) is { } building) act(building);
    });

    /// <summary>The event may have been queued, and a conversion may have taken the building away since.</summary>
    private void Refresh(HomeBuildingData record)
    {
        // The model must still hold this very record under its id. If it returns null or another
        // one, SetBuilding isn't called, so a building that was taken away isn't made anew.
        if (HomeModel.Instance.GetBuildingByBId(record.buildingId) == record) SetBuilding(record);
    }

    /// <summary>The watchtower's goods fly in its window instead.</summary>
    private void Harvest(eHarvestType type, int amount, int id, int icons)
    {
        // The pattern also fails for an unknown id and for a building without a record, and then
        // the guide doesn't advance either.
        if (GetBuilding(id) is not { buildingData.buildingType: not eBuildingType.Watchtower } building) return;
        // Whatever is neither iron nor people flies to the food counter.
        var counter = type switch
        {
            eHarvestType.Iron => eHarvestTarget.MainIron,
            eHarvestType.People => eHarvestTarget.MainPeople,
            _ => eHarvestTarget.MainFood,
        };
        ResourceHarvestManager.Instance.Play(counter, amount, building.mTransform, Vector2.UnitY, icons);
        building.HarvestRes(amount);
        AdvanceGuide();
    }
}
