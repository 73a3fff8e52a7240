using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>The result window over a fight that has really been played, and all of its cells.</summary>
internal static class ResultScenes
{
    private const int Level = 706, Boss = 710;
    private const int Troop = 30103, Artifact = 40101;

    [Scene("result/victory")]
    private static void Victory(SceneContext scene) =>
        Show(scene, percent: 130, new(0, Level, true, [.. Usual(), Bonus(RootType.HERO, HeroIds.Maud)], true, 1));

    [Scene("result/rich")]
    private static void Rich(SceneContext scene) => Show(scene, percent: 85, new(0, Boss, true,
        [.. Usual(), Bonus(RootType.ITEM, ItemIds.MoonTea, 2), Bonus(RootType.TROOP, Troop), Bonus(RootType.ARTIFACT, Artifact)],
        false, 1, IsFirst: true));

    [Scene("result/area")]
    private static void Area(SceneContext scene) => Show(scene, percent: 130, new(0, 9002, true, [], true, 1));

    [Scene("result/lookout")]
    private static void Lookout(SceneContext scene) => Show(scene, percent: 130, new(0, 511, true, Usual(), false, 1, IsFirst: true));

    [Scene("result/defeat")]
    private static void Defeat(SceneContext scene) =>
        Show(scene, percent: 45, new(0, Level, false, [Bonus(RootType.RESOURCE, Energy, 4)], true, 1));

    [Scene("result/raid")]
    private static void Raid(SceneContext scene) =>
        Show(scene, percent: 130, new(0, 0, true, [.. Usual().Take(2)], false, (int)BattleType.Raid) { Medals = 25 });

    [Scene("result/raid-lost")]
    private static void RaidLost(SceneContext scene) =>
        Show(scene, percent: 30, new(0, 0, false, [], true, (int)BattleType.Raid) { Medals = -15 });

    [Scene("result/war")]
    private static void War(SceneContext scene) =>
        Show(scene, percent: 130, new(0, 0, true, [], false, (int)BattleType.War) { WarPoints = 28 });

    [Scene("result/war-lost")]
    private static void WarLost(SceneContext scene) =>
        Show(scene, percent: 30, new(0, 0, false, [], true, (int)BattleType.War) { WarPoints = 6 });

    /// <summary>The cells that the window has no use for, and a full store.</summary>
    [Scene("result/cells")]
    private static void Cells(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 1_000_000 }.LogIn();
        var row = scene.Show("Window_BattleResult/CellSheet").Find("Cells")!;
        TokenForBattleResult.GetTokenItem(row).InitUI("icon_resource_food", 0, isshoweffect: false, showNum: false);
        TokenForPvpBattleResult.GetTokenItem(row).InitUI("icon_resource_ore", 12, isshoweffect: false);
        ItemForMineBattleResultScript.GetItemForBattleResult(row).InitUI(new(ItemIds.MoonTea, 3, IconType.Item), isshoweffect: false);
        HeroExpItemForBattleResult.GetItemForBattleResult(row).InitUI(new(Gems, 5, IconType.Token), isshoweffect: false);
        ItemForBattleResultScript.GetItemForBattleResult(row).InitUI(new(201, 1, IconType.HeroPhoto), isshoweffect: false, showNum: false);
    }

    private static DBonus Bonus(RootType type, int id, int amount = 1) => new() { type = (int)type, amountType = id, amount = amount };

    private static List<DBonus> Usual() =>
    [
        Bonus(RootType.RESOURCE, Bread, 270), Bonus(RootType.RESOURCE, Iron, 270), Bonus(RootType.RESOURCE, People, 3),
        Bonus(RootType.RESOURCE, Gems, 2), Bonus(RootType.RESOURCE, Experience, 25),
    ];

    private static void Show(SceneContext scene, int percent, Window_BattleResultScript.Param result)
    {
        scene.Boot();
        CampaignScenes.Reach(Math.Clamp(result.MissonID, Level, Boss));
        MadeUpCity.Grown();
        MadeUpHeroes.Load();
        MadeUpArmy.Load();
        PlayerModel.Instance.SetExp(PlayerModel.Instance.MaxExp * 7 / 10);
        var rows = LoadedRows.Instance;
        var start = result.Medals is null
            ? FightStarts.Of(rows, SampleFights.Level(rows, Level, seed: 1, percent))
            : FightStarts.Of(rows, SampleFights.Raid(rows, power: 1200, seed: 1, defendersPercent: 10_000 / percent));
        BattleServerModel.Instance.Take(start, isLocal: true);
        scene.ShowWindow(ScreenType.BATTLE_SCREEN);
        AutoPlayer.PlayToEnd(BattleServerModel.Instance.Fight!);
        scene.ShowWindow(WindowType.Window_BattleResult, result);
    }
}
