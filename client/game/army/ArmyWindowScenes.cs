namespace Tessaroon.Client;

/// <summary>The windows of troops and artifacts, for a made-up player.</summary>
public static class ArmyWindowScenes
{
    private const int Hammer = MadeUpArmy.FirstId, Boot = MadeUpArmy.FirstId + 18, BoarRiders = MadeUpArmy.FirstId + 13;

    [Scene("army/troops")]
    private static void ShowTroops(SceneContext scene) => Open(scene, WindowType.Window_TroopList);

    [Scene("army/no-troops")]
    private static void ShowNoTroops(SceneContext scene)
    {
        ArmyScenes.LogIn(scene);
        MadeUpArmy.Load(times: 0);
        scene.ShowWindow(WindowType.Window_TroopList);
    }

    [Scene("army/troop")]
    private static void ShowTroop(SceneContext scene)
    {
        ShowTroops(scene);
        var troop = Troop(MadeUpArmy.FirstId);
        scene.ShowWindow(WindowType.Window_TroopInfo, new Window_TroopInfoScript.Param(troop, OpenTroopInfoType.FromBag));
    }

    [Scene("army/troop-train")]
    private static void ShowTroopLevelUp(SceneContext scene)
    {
        var window = Open(scene, WindowType.Window_TroopLevelUp, () => new Window_TroopLevelUpScript.Param(Troop(BoarRiders)));
        foreach (var cell in window.ViewRoot!.GetAllBelow<TroopsItem_New>().Skip(2).Take(3)) cell.onHandleClick();
    }

    [Scene("army/troop-film")]
    private static void ShowTroopFilm(SceneContext scene) => Open(scene, WindowType.Window_TroopAnimation, () =>
        new Window_TroopAnimationScript.Param(Troop(BoarRiders), TroopModel.Instance.GetSameRelationTroops(1)));

    [Scene("army/troop-result")]
    private static void ShowTroopResult(SceneContext scene) => Open(scene, WindowType.Window_TroopLevelUpResult, () =>
    {
        TroopModel.Instance.LastFed = TroopModel.Instance.GetSameRelationTroops(1);
        var grown = TroopData.From(new() { id = BoarRiders, confId = Troop(BoarRiders).ConfTroops!.sn, level = 4, exp = 55 });
        return new Window_TroopLevelUpResultScript.Param(Troop(BoarRiders), grown);
    });

    [Scene("army/bag")]
    private static void ShowBag(SceneContext scene) =>
        Open(scene, WindowType.WINDOW_BAG).ViewRoot!.Find<Toggle>("Window/Tabs/Troops")!.IsOn = true;

    [Scene("army/artifacts")]
    private static void ShowArtifacts(SceneContext scene) => Open(scene, WindowType.Window_ArtifactInventory);

    [Scene("army/no-artifacts")]
    private static void ShowNoArtifacts(SceneContext scene)
    {
        ArmyScenes.LogIn(scene);
        MadeUpArmy.Load(times: 0);
        scene.ShowWindow(WindowType.Window_ArtifactInventory);
    }

    [Scene("army/artifact-alone")]
    private static void ShowArtifactAlone(SceneContext scene)
    {
        ArmyScenes.LogIn(scene);
        var hammer = Artifact(Hammer);
        MadeUpArmy.Load(times: 0);
        scene.ShowWindow(WindowType.Window_ArtifactEvolve, new Window_ArtifactEvolveScript.Param(hammer));
    }

    [Scene("army/artifact-orders")]
    private static void ShowOrders(SceneContext scene) =>
        Open(scene, WindowType.Window_ArtifactInventory).ViewRoot!.Find<SortMenu>("Window/Sort")!.Opener.Click();

    [Scene("army/artifact")]
    private static void ShowArtifact(SceneContext scene) => Open(scene, WindowType.Window_ArtifactInfo, () =>
        new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_Two, Artifact(Hammer), IsShowLock: true));

    [Scene("army/artifact-boot")]
    private static void ShowBoot(SceneContext scene) => Open(scene, WindowType.Window_ArtifactInfo, () =>
        new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, Artifact(Boot), IsFromSummon: true));

    [Scene("army/artifact-train")]
    private static void ShowArtifactLevelUp(SceneContext scene)
    {
        var window = Open(scene, WindowType.Window_ArtifactLevelUp, () => new Window_ArtifactLevelUpScript.Param(Artifact(Hammer)));
        foreach (var cell in window.ViewRoot!.GetAllBelow<ArtifactItem2Script>().Skip(11).Take(6)) cell.GameButton_Bg.Click();
    }

    [Scene("army/artifact-evolve")]
    private static void ShowEvolve(SceneContext scene) =>
        Open(scene, WindowType.Window_ArtifactEvolve, () => new Window_ArtifactEvolveScript.Param(Artifact(Hammer)))
            .ViewRoot!.GetAllBelow<ArtifactItem2Script>()[0].GameButton_Bg.Click();

    [Scene("army/artifact-film")]
    private static void ShowArtifactFilm(SceneContext scene) => Open(scene, WindowType.Window_ArtifactAnimation, () =>
        new Window_ArtifactAnimationScript.Param(Artifact(Hammer), ArtifactModel.Instance.GetArtifactDatas()[^10..]));

    [Scene("army/artifact-result")]
    private static void ShowArtifactResult(SceneContext scene) => Open(scene, WindowType.Window_ArtifactLevelUpResult, () =>
        new Window_ArtifactLevelUpResultScript.Param(Artifact(Hammer), GrownHammer(level: 9, rank: 2), []));

    [Scene("army/artifact-evolved")]
    private static void ShowEvolveResult(SceneContext scene) => Open(scene, WindowType.Window_ArtifactEvolveResult, () =>
        new Window_ArtifactEvolveResultScript.Param(Artifact(Hammer), GrownHammer(level: 7, rank: 3), []));

    private static TroopData Troop(int id) => TroopModel.Instance.GetDataByKey(id)!;

    private static ArtifactData Artifact(int id) => ArtifactModel.Instance.GetArtifactData(id)!;

    private static ArtifactData GrownHammer(int level, int rank) =>
        ArtifactData.From(new() { id = Hammer, confId = Artifact(Hammer).Sn, level = level, exp = 360, rank = rank });

    /// <param name="data">Is asked once the player has the army.</param>
    private static UIWindow Open(SceneContext scene, int window, Func<object>? data = null)
    {
        ArmyScenes.LogIn(scene);
        return scene.ShowWindow(window, data?.Invoke());
    }
}
