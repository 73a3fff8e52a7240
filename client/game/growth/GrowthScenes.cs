namespace Tessaroon.Client;

/// <summary>Training, ascent, talents and farewell, for a made-up player.</summary>
public static class GrowthScenes
{
    private static HeroData Hero(int level, int rank, int skillLevel) =>
        HeroData.From(MadeUpHeroes.Record(1, HeroIds.Brunna, level, rank, skillLevel));

    private static HeroData[] LogIn(SceneContext scene, int heroes = 20)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 12_400, Iron = 3200, Bag = { [ItemIds.Rune(1)] = 18, [ItemIds.Handbook(2)] = 12 } }.LogIn();
        MadeUpCity.Grown();
        return MadeUpHeroes.Load(heroes);
    }

    private static void Choose(UIWindow window, Func<HeroData, bool> wanted, int count)
    {
        var cards = window.ViewRoot!.Find("Window/List")!.GetAllBelow<HeroCard>();
        foreach (var card in cards.Where(card => card.Reason is null && wanted(card.HeroData!)).Take(count).ToList()) card.OnClickHero();
    }

    [Scene("growth/train")]
    private static void ShowTraining(SceneContext scene)
    {
        var opening = new Window_HeroLevelUpScript.Param(LogIn(scene)[0], OpenHeroInfoType.FromHeroLevelUp);
        Choose(scene.ShowWindow(WindowType.WINDOW_HEROLEVELUP, opening), hero => hero.ConfContract.star < 3, count: 3);
    }

    [Scene("growth/train-alone")]
    private static void ShowNoHelpers(SceneContext scene) => scene.ShowWindow(
        WindowType.WINDOW_HEROLEVELUP, new Window_HeroLevelUpScript.Param(LogIn(scene, heroes: 1)[0], OpenHeroInfoType.FromHeroLevelUp));

    [Scene("growth/ascend")]
    private static void ShowAscent(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_HeroAscended, new Window_HeroAscendedScript.Param(Hero(level: 17, rank: 2, skillLevel: 3)));
    }

    [Scene("growth/film")]
    private static void ShowFilm(SceneContext scene)
    {
        var heroes = LogIn(scene);
        scene.ShowWindow(
            WindowType.Window_HeroAnimation,
            new Window_HeroAnimationScriptNew.Param(heroes[0], [.. heroes[1..]], null, OpenHeroAnimationType.HeroLevelUp));
    }

    [Scene("growth/trained")]
    private static void ShowTrained(SceneContext scene)
    {
        var before = LogIn(scene)[0];
        scene.ShowWindow(WindowType.Window_HeroLevelUpResult, new Window_HeroLevelUpResult.Param(before, Hero(27, 3, 4)));
    }

    [Scene("growth/trained-token-hero")]
    private static void ShowTrainedToken(SceneContext scene)
    {
        var hero = LogIn(scene)[5];
        scene.ShowWindow(WindowType.Window_HeroLevelUpResultNFT, new Window_HeroLevelUpResultNFT.Param(hero, hero));
    }

    [Scene("growth/ascended")]
    private static void ShowAscended(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(WindowType.Window_HeroAscendResult, new Window_HeroAscendResultScript.Param(Hero(1, 3, 4), 3, Hero(20, 2, 3)));
    }

    [Scene("growth/talents")]
    private static void ShowTalents(SceneContext scene) => Tree(scene);

    [Scene("growth/talent-note")]
    private static void ShowNote(SceneContext scene) => Press(Tree(scene), "Talent42");

    [Scene("growth/talent-shut")]
    private static void ShowShut(SceneContext scene) => Press(Tree(scene), "Talent22");

    [Scene("growth/handbooks")]
    private static void ShowHandbooks(SceneContext scene) => Press(Tree(scene), "GameButton_TalentItem");

    [Scene("growth/talent-reset")]
    private static void ShowReset(SceneContext scene) => Press(Tree(scene), "GameButton_Reset");

    [Scene("growth/farewell")]
    private static void ShowFarewell(SceneContext scene)
    {
        LogIn(scene);
        MadeUpHeroes.Load([.. HeroModel.Instance.All.Select(hero => MadeUpHeroes.Record(hero.ID, hero.ConfContract.sn))]);
        Choose(scene.ShowWindow(WindowType.Window_HeroBreakUp), _ => true, count: 3);
    }

    private static UIWindow Tree(SceneContext scene)
    {
        LogIn(scene);
        var record = MadeUpHeroes.Record(1, HeroIds.Brunna, level: 14, rank: 2);
        record.talents.AddRange([2010, 2021, 2030]);
        return scene.ShowWindow(WindowType.Window_Talent, new Window_Talent.Param(MadeUpHeroes.Load(record)[0]));
    }

    private static void Press(UIWindow window, string name) => window.FindChild(name)!.GetBelow<GameButton>()!.ExecuteClickEvent();
}
