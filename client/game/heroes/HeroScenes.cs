/*
 * Opens the hero windows, tips and panels on made-up data, with one method for each named scene.
 * Every scene goes through LogIn first, directly or by way of Post, then adds what its window
 * needs and shows it last. The heroes and guests pass through the message handlers into shared
 * models, so data has to be loaded before the window that shows it is opened. Info and Post hold
 * the steps that several scenes have in common.
 */
namespace Tessaroon.Client;

/// <summary>The hero windows, for a made-up player who has the whole cast.</summary>
public static class HeroScenes
{
    private const long Hour = TimeSpan.MillisecondsPerHour;

    /// <summary>
    /// Boots only while there is no root of the interface yet. The player is logged in before the
    /// heroes are loaded, because MadeUpHeroes expects a player to be there.
    /// </summary>
    public static HeroData[] LogIn(SceneContext scene, int heroes = 20)
    {
        if (LayerManager.UIRootObject is null) scene.Boot();
        new MadeUpPlayer().LogIn();
        return MadeUpHeroes.Load(heroes);
    }

    [Scene("heroes/list")]
    private static void ShowList(SceneContext scene)
    {
        // The mark is set before the window opens, so that the list finds it when it is first
        // filled.
        LogIn(scene, heroes: 37)[4].IsNew = true;
        scene.ShowWindow(WindowType.WINDOW_HEROLIST);
    }

    [Scene("heroes/guests")]
    private static void ShowGuests(SceneContext scene)
    {
        LogIn(scene);
        var list = new SCZombieInit();
        // One guest for each row, with ids from 1 on. Their ages lie five hours apart: the first
        // came a second ago, the second five hours and a second ago, the third ten hours and a
        // second ago. Only the first is new.
        list.zombies.AddRange(ConfZombie.array.Select((row, index) => new DZombie
        {
            id = index + 1,
            confId = row.sn,
            createTime = MadeUpPlayer.Now - (index * 5 * Hour) - 1000,
            isNew = index == 0,
        }));
        new SCCzombieHandler().OnSCZombieInit(list);
        scene.ShowWindow(WindowType.WINDOW_HEROLIST, new Window_HeroList.Param(OnClickHeroType.ShowInfo, ShowType.Zombie));
    }

    [Scene("heroes/no-guests")]
    private static void ShowNoGuests(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.WINDOW_HEROLIST, new Window_HeroList.Param(OnClickHeroType.ShowInfo, ShowType.Zombie));
    }

    [Scene("heroes/info")]
    private static void ShowInfo(SceneContext scene) => Info(scene, LogIn(scene)[0], OpenHeroInfoType.FromHeroList);

    [Scene("heroes/info-capped")]
    private static void ShowCapped(SceneContext scene)
    {
        LogIn(scene);
        // The record has id 1, which LogIn has already given to its own first hero, and fixes
        // level and rank instead of taking the varied ones.
        Info(
            scene, MadeUpHeroes.Load(MadeUpHeroes.Record(1, HeroIds.Odo, level: 20, rank: 2, skillLevel: 3))[0], OpenHeroInfoType.FromHeroList);
    }

    [Scene("heroes/info-promised")]
    private static void ShowPromised(SceneContext scene)
    {
        LogIn(scene);
        // This hero comes from Preview and not from the loaded ones, so its level and rank are
        // just the numbers given here.
        Info(scene, HeroData.Preview(HeroIds.Morwen, level: 40, rank: 4), OpenHeroInfoType.FromSummonNormal);
    }

    [Scene("heroes/info-enlarged")]
    private static void ShowEnlarged(SceneContext scene) => Info(scene, LogIn(scene)[1], OpenHeroInfoType.FromHeroList).onHandleMagnify();

    [Scene("heroes/skill-tip")]
    private static void ShowSkillTip(SceneContext scene)
    {
        var hero = LogIn(scene)[0];
        Info(scene, hero, OpenHeroInfoType.FromHeroList);
        // The scene needs a hero whose special skill has a row; without one it fails at the name
        // below.
        var skill = ConfSkill.Get(hero.ConfContract.specialSkill)!;
        var name = GameText.Of(skill.name);
        TipManager.Instance.ShowBigSkillTip(name, SkillTexts.EffectsOf(skill), 3, new(-1.9f, -1.6f), false, hero);
    }

    [Scene("heroes/other-tips")]
    private static void ShowOtherTips(SceneContext scene)
    {
        var hero = LogIn(scene)[3];
        var skill = ConfSkill.Get(hero.ConfContract.specialSkill)!;
        var effects = SkillTexts.EffectsOf(skill);
        var tips = TipManager.Instance;
        tips.ShowSmallSkillTip(skill.sn, GameText.Of(skill.name), effects, 2, new(0, 2), true, hero);
        // This tip is given the names as the rows hold them, while the small one above gets text
        // already looked up. The three positions differ in height, at 2, -1 and -3, to keep the
        // tips apart.
        tips.ShowMonsterBigSkillTip(ConfZombie.array[0].name, skill.name, effects, 0, new(0, -1), 240);
        tips.ShowMFRateNFTTips(new(0, -3));
    }

    [Scene("heroes/skill-panel")]
    private static void ShowSkillPanel(SceneContext scene)
    {
        var hero = LogIn(scene)[0];
        var window = Info(scene, hero, OpenHeroInfoType.None);
        // The panel is built by hand from a copy of its template, inside the view of a window that
        // is already open. Open hands it the hero before ClickTalent acts on it.
        var root = CellTemplates.Load(HeroInfoSkillHandle.Template).Copy(window.ViewRoot!.Transform);
        root.Transform.SetAnchorPositionY(-594);
        var panel = new HeroInfoSkillHandle(window, root, window.closeUI);
        panel.Open(hero, OpenHeroInfoType.None);
        panel.ClickTalent();
    }

    [Scene("heroes/picker")]
    private static void ShowPicker(SceneContext scene)
    {
        LogIn(scene);
        var view = scene.Show("Window_Hero/PickerSheet");
        // The choice is ignored, since only the look matters here. Opening without animation lets
        // the click on the sort menu follow at once.
        new Window_HeroSelect(view, _ => { }).Open(animated: false);
        view.GetBelow<SortMenu>()!.Opener.ExecuteClickEvent();
    }

    [Scene("heroes/more-beds")]
    private static void ShowMoreBeds(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_ExtenHeroBag, new Window_ExtenHeroBagScript.Param(84, 89));
    }

    [Scene("heroes/appoint-farm")]
    private static void ShowFarmPost(SceneContext scene) => Post(scene, eBuildingType.Farm, leader: HeroIds.Brunna);

    [Scene("heroes/appoint-camp")]
    private static void ShowCampPost(SceneContext scene) => Post(scene, eBuildingType.TrainingCamp, leader: 0);

    private static void Post(SceneContext scene, eBuildingType type, int leader)
    {
        LogIn(scene);
        MadeUpCity.Grown();
        // The city must have been grown by now, because the first building of the type is taken
        // without a check.
        var building = HomeModel.Instance.GetBuildings(type)[0];
        // When no hero is found for the leader, the building gets heroId 0.
        building.heroId = HeroModel.Instance.GetGuideHero(leader)?.ID ?? 0;
        var post = new Window_HeroAppointTrainNFT.Param(building.buildingId, HomeBuilding.PostOf(building)!.Value);
        scene.ShowWindow(WindowType.Window_HeroAppointTrainNFT, post);
    }

    private static Window_HeroInfoScript Info(SceneContext scene, HeroData hero, OpenHeroInfoType context) =>
        (Window_HeroInfoScript)scene.ShowWindow(WindowType.WINDOW_HEROINFO, new Window_HeroInfoScript.Param(hero, context));
}
