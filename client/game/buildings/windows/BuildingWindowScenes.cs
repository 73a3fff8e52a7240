using static Tessaroon.Client.eBuildingType;

namespace Tessaroon.Client;

/// <summary>The building windows in each of their states, in a made-up city.</summary>
public static class BuildingWindowScenes
{
    private const int Plot = 1004, OtherPlot = 1005;

    private static readonly MadeUpPlayer Rich = new() { Food = 60_000, Iron = 60_000 };

    /// <summary>Opens the information or the upgrade window of a building.</summary>
    public static void ShowPage(HomeBuildingData building, bool upgrade)
    {
        var type = building.buildingType;
        var row = building.config;
        var id = building.buildingId;
        if (upgrade) Open(WindowType.Window_BuildingUpGrade, new Window_BuildingUpGradeScript.Param(type, row, id));
        else Open(WindowType.Window_BuildingInfo, new Window_BuildingInfoScript.Param(type, row, id));
    }

    private static void Open(int window, object data) => WindowManager.Navigator.ShowWindowNow(window, data);

    private static HomeBuildingData City(SceneContext scene, int hall, eBuildingType type, int level, MadeUpPlayer? player = null)
    {
        scene.Boot();
        (player ?? Rich).LogIn();
        MadeUpCity.New();
        var cityHall = MadeUpCity.Put(1001, Stronghold, hall);
        return type == Stronghold ? cityHall : MadeUpCity.Put(Plot, type, level);
    }

    private static HomeBuildingData AtWork(HomeBuildingData building)
    {
        MadeUpCity.Work(building, building.config!.upgradeTime * 3 / 5);
        return building;
    }

    private static void ShowConversions(HomeBuildingData building) =>
        Open(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(building));

    private static void ShowOffers(eBuildingGrid kind) =>
        Open(WindowType.Window_ConstrustList, new Window_ConstrustListScript.Param(kind, 1008));

    [Scene("buildings/build")]
    private static void Build(SceneContext scene)
    {
        City(scene, 4, TrainingCamp, 1, new() { Iron = 22 });
        ShowOffers(eBuildingGrid.Other);
    }

    [Scene("buildings/build-empty")]
    private static void BuildNothing(SceneContext scene)
    {
        City(scene, 4, Watchtower, 1);
        ShowOffers(eBuildingGrid.Watchtower);
    }

    [Scene("buildings/upgrade")]
    private static void Upgrade(SceneContext scene) => ShowPage(City(scene, 5, Farm, 4), upgrade: true);

    [Scene("buildings/upgrade-missing")]
    private static void UpgradeWithNothing(SceneContext scene)
    {
        var inn = City(scene, 6, AdvancedHouse, 4, new());
        AtWork(MadeUpCity.Put(OtherPlot, Farm, 6));
        ShowPage(inn, upgrade: true);
    }

    [Scene("buildings/upgrade-busy")]
    private static void UpgradeBusy(SceneContext scene) => ShowPage(AtWork(City(scene, 12, House, 9)), upgrade: true);

    [Scene("buildings/upgrade-top")]
    private static void UpgradeAtTop(SceneContext scene) => ShowPage(City(scene, 20, Mine, 20), upgrade: true);

    [Scene("buildings/upgrade-hall")]
    private static void UpgradeHall(SceneContext scene) => ShowPage(City(scene, 8, Stronghold, 8), upgrade: true);

    [Scene("buildings/upgrade-watchtower")]
    private static void UpgradeWatchtower(SceneContext scene) => ShowPage(City(scene, 20, Watchtower, 19), upgrade: true);

    [Scene("buildings/rail-mine")]
    private static void ShowRailMine(SceneContext scene) => ShowPage(City(scene, 12, ArtifactFurnace, 1), upgrade: false);

    [Scene("buildings/upgrade-snooze-house")]
    private static void UpgradeSnoozeHouse(SceneContext scene) => ShowPage(City(scene, 12, BattleResearchLab, 3), upgrade: true);

    [Scene("buildings/info")]
    private static void Info(SceneContext scene) => ShowPage(City(scene, 12, AdvancedFarm, 2), upgrade: false);

    [Scene("buildings/info-hall")]
    private static void InfoHall(SceneContext scene) => ShowPage(City(scene, 12, Stronghold, 12), upgrade: false);

    [Scene("buildings/info-busy")]
    private static void InfoBusy(SceneContext scene) => ShowPage(AtWork(City(scene, 12, Forge, 7)), upgrade: false);

    [Scene("buildings/convert")]
    private static void Convert(SceneContext scene) => ShowConversions(WithStored(City(scene, 12, Farm, 9), AdvancedFarm, 3));

    [Scene("buildings/convert-house")]
    private static void ConvertHouse(SceneContext scene) => ShowConversions(City(scene, 12, House, 4));

    [Scene("buildings/convert-older")]
    private static void ConvertOlder(SceneContext scene) => ShowConversions(City(scene, 15, FoodStorage, 15));

    [Scene("buildings/convert-locked")]
    private static void ConvertLocked(SceneContext scene) => ShowConversions(City(scene, 4, House, 2));

    [Scene("buildings/convert-back")]
    private static void ConvertBack(SceneContext scene) => ShowConversions(WithStored(City(scene, 12, AdvancedHouse, 5), House, 4));

    [Scene("buildings/builder-busy")]
    private static void BuilderBusy(SceneContext scene)
    {
        AtWork(City(scene, 8, Farm, 7));
        BuildQueueModel.Instance.CheckBuildQueue(null);
    }

    [Scene("buildings/hurry")]
    private static void Hurry(SceneContext scene)
    {
        var farm = AtWork(City(scene, 8, Farm, 7));
        BuildQueueModel.Instance.JumpCDTwiceNotariz(farm.JumpCDGem, farm.buildingId, farm.timerEndTime);
    }

    [Scene("buildings/shortfall")]
    private static void ShortOfOre(SceneContext scene) => HomeModel.Instance.CSUpgradeBuilding(City(scene, 8, College, 6).buildingId);

    private static HomeBuildingData WithStored(HomeBuildingData building, eBuildingType type, int level)
    {
        var row = ConfBuilding.array.First(row => row.buildingClass == (int)type && row.level == level);
        HomeModel.Instance.SetBackupBuilding(new() { buildingId = 99, confId = row.sn });
        return building;
    }
}
