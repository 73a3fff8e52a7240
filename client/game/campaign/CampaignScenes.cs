namespace Tessaroon.Client;

/// <summary>The maps, chapters and windows of the campaign, for a made-up player who has come so far.</summary>
public static class CampaignScenes
{
    private const int Usual = 706;

    /// <summary>Logs in a player who has won the road up to a level, and has taken all boxes but the last.</summary>
    public static void Reach(int level, int energy = 48)
    {
        new MadeUpPlayer { Level = 24, Energy = energy, Bag = { [ItemIds.Coffee] = 3, [ItemIds.ExpressTicket] = 8 } }.LogIn();
        var progress = new SCStageLevelInfoInit();
        var won = ConfLevelInfo.array.Where(row => row.chapter > 0 && row.sn <= level);
        progress.stageLevels.AddRange(won.Select(row => new DStageLevel { levelId = row.sn }));
        progress.chapterBoxRewards.AddRange(Enumerable.Range(1, Math.Max(level / 100 - 2, 0)));
        WorldMapModel.Instance.SCStageLevelInfoInit(progress);
    }

    [Scene("campaign/map")]
    private static void ShowMap(SceneContext scene) => ShowMap(scene, ScreenType.SELECT_GATE, Usual);

    [Scene("campaign/map-start")]
    private static void ShowStart(SceneContext scene) => ShowMap(scene, ScreenType.SELECT_GATE, level: 0);

    [Scene("campaign/map-sand")]
    private static void ShowSand(SceneContext scene) => ShowMap(scene, ScreenType.SELECT_GATE_S2, level: 2603);

    [Scene("campaign/map-dream")]
    private static void ShowDream(SceneContext scene) => ShowMap(scene, ScreenType.SELECT_GATE_S3, level: 4703);

    [Scene("campaign/chapter")]
    private static void ShowChapter(SceneContext scene) => ShowChapter(scene, Usual);

    [Scene("campaign/chapter-boss")]
    private static void ShowBossNext(SceneContext scene) => ShowChapter(scene, level: 109);

    [Scene("campaign/chapter-won")]
    private static void ShowWon(SceneContext scene) => ShowChapter(scene, level: 2711);

    [Scene("campaign/level")]
    private static void ShowLevel(SceneContext scene) => ShowLevel(scene, 705);

    [Scene("campaign/level-boss")]
    private static void ShowBoss(SceneContext scene) => ShowLevel(scene, 710);

    [Scene("campaign/area")]
    private static void ShowArea(SceneContext scene) => ShowLevel(scene, 9002);

    [Scene("campaign/lookout")]
    private static void ShowLookout(SceneContext scene) =>
        ShowOverChapter(scene, WindowType.WINDOW_STAGEPVP, () => new Window_StagePvpScript.Param(ConfLevelInfo.Get(711)!, false, default));

    [Scene("campaign/no-watchtower")]
    private static void ShowNoWatchtower(SceneContext scene) => ShowOverChapter(
        scene, WindowType.Window_FunctionOpenTip, () => new Window_FunctionOpenTip.Param(
            "outpost_unlock_title_001", "outpost_unlock_desc_001", "insufficient_gems_panel_btn_001",
            IconType.MainUI, "Ui_main_face_btn_raid"));

    [Scene("campaign/box")]
    private static void ShowBox(SceneContext scene) => ShowOverChapter(
        scene, WindowType.Window_ChapterBox, () => new Window_ChapterBoxScript.Param(WorldMapModel.Instance.GetChapterInfo(6), true));

    [Scene("campaign/sweep")]
    private static void ShowSweep(SceneContext scene) =>
        ShowOverChapter(scene, WindowType.Window_UseLootTickets, () => new Window_UseLootTicketsScript.Param(Usual, default));

    [Scene("campaign/sweep-full")]
    private static void ShowSweepWithoutRoom(SceneContext scene) => ShowOverChapter(scene, WindowType.Window_UseLootTickets, () =>
    {
        PlayerModel.Instance.SetFood(PlayerModel.Instance.Max_Food);
        PlayerModel.Instance.SetMineral(PlayerModel.Instance.Max_Mineral);
        return new Window_UseLootTicketsScript.Param(Usual, default);
    });

    [Scene("campaign/energy")]
    private static void ShowEnergy(SceneContext scene) =>
        ShowOverChapter(scene, WindowType.Window_OutOfPveEnergy, () => new Window_OutOfPveEnergyScript.Param(EnergyType.PveEnergy));

    [Scene("campaign/coffee")]
    private static void ShowCoffee(SceneContext scene) =>
        ShowOverChapter(scene, WindowType.Window_AddVit, () => new Window_AddVitScript.Param(ItemIds.Coffee));

    [Scene("campaign/keys-short")]
    private static void ShowKeysShort(SceneContext scene) => ShowOverChapter(
        scene, WindowType.Window_CommonOutOfEnergy, () => new Window_CommonOutOfEnergy.Param(
            MineTwiceNotarizeType.Two, GameText.Of("out_of_tower_energy_title"), GameText.Of("out_of_tower_energy_desc"),
            GameText.Of("energy_drink"), RightText1: GameText.Of("energy_to_shop"), energyType: EnergyType.BTEnergy));

    [Scene("campaign/new-chapter")]
    private static void ShowNewChapter(SceneContext scene)
    {
        ShowMap(scene);
        ChapterMissionModel.Instance.ChapterInfo = new() { chapterId = 7 };
        scene.ShowWindow(WindowType.Window_NewChapterOpen);
    }

    /// <summary>What belongs to modes that the game does not have, and the strip of the raid report.</summary>
    [Scene("campaign/tips")]
    private static void ShowTips(SceneContext scene)
    {
        scene.Boot();
        Reach(Usual);
        WindowScenes.ShowBackdrop();
        var layer = LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject;
        scene.Show(PlayerEnergyScript.Template, layer).Get<PlayerEnergyScript>()!.Init();
        BabylonTowerModel.Instance.GetBlessList().AddRange(ConfContractHero.array.Take(3).Select(hero => hero.specialSkill));
        TipManager.Instance.ShowBTBlessTip(GameText.Of("out_of_tower_energy_title"), new(0, 2), TipBubble.NoLeaning);
        TipManager.Instance.ShowQuestMenuTips(new(0, -3), null, null);
    }

    private static void ShowMap(SceneContext scene, int screen, int level)
    {
        scene.Boot();
        Reach(level);
        scene.ShowWindow(screen);
    }

    private static void ShowChapter(SceneContext scene, int level)
    {
        scene.Boot();
        Reach(level);
        var chapter = WorldMapModel.Instance.GetChapterInfo(level / 100)!;
        scene.ShowWindow(WindowType.Window_ChapterInfo, new Window_ChapterInfoScript.Param(chapter, IsEffect: false));
    }

    private static void ShowLevel(SceneContext scene, int level) =>
        ShowOverChapter(scene, WindowType.Window_LevelInfo, () => new Window_LevelInfoScript.Param(level));

    private static void ShowOverChapter(SceneContext scene, int window, Func<object> data)
    {
        ShowChapter(scene, Usual);
        TeamScenes.TakeTeam();
        scene.ShowWindow(window, data());
    }
}
