namespace Tessaroon.Client;

/// <summary>The errands of a made-up player: open, under way and done.</summary>
public static class ErrandScenes
{
    private const long Hour = TimeSpan.MillisecondsPerHour;

    private static List<DispatchTask> Load(SceneContext scene, int level = 5)
    {
        HeroScenes.LogIn(scene);
        Net.SendWait = (_, _) => { };
        var wishful = Errand(32, RootType.ITEM, 1003, 3);
        wishful.conditionTypes.AddRange([1, 3, 4]);
        wishful.conditionValues.AddRange([2, 3, 2]);
        var underWay = Errand(21, RootType.RESOURCE, 6, 16, MadeUpPlayer.Now + (Hour / 3));
        underWay.heroes.AddRange([1, 2]);
        DispatchModel.Instance.Load(new()
        {
            level = level,
            exp = 120,
            resetTime = MadeUpPlayer.Now + (Hour * 26 / 5),
            errands =
            {
                wishful, underWay, Errand(13, RootType.RESOURCE, 4, 5, MadeUpPlayer.Now - Hour),
                Errand(41, RootType.RESOURCE, 6, 32), Errand(42, RootType.ITEM, 1005, 4),
            },
        });
        return DispatchModel.Instance.TaskList;
    }

    private static DErrand Errand(int sn, RootType kind, int id, int amount, long end = 0) =>
        new() { id = sn, sn = sn, endTime = end, reward = new() { type = (int)kind, amountType = id, amount = amount } };

    [Scene("errands/list")]
    private static void ShowList(SceneContext scene)
    {
        Load(scene);
        scene.ShowWindow(WindowType.Window_HeroDispatch);
    }

    [Scene("errands/none")]
    private static void ShowNone(SceneContext scene)
    {
        Load(scene).Clear();
        scene.ShowWindow(WindowType.Window_HeroDispatch);
    }

    [Scene("errands/team")]
    private static void ShowTeam(SceneContext scene) => scene.ShowWindow(WindowType.Window_HeroDispatchDetail, Load(scene)[0]);

    [Scene("errands/picker")]
    private static void ShowPicker(SceneContext scene)
    {
        var window = scene.ShowWindow(WindowType.Window_HeroDispatchDetail, Load(scene)[0]);
        window.FindChild("Place1")!.Get<RaidsHeroItemInfoScript>()!.showHeroInfo();
        window.FindChildComponent<GameButton>("GameButton_OneKey")!.ExecuteClickEvent();
    }

    [Scene("errands/level")]
    private static void ShowLevel(SceneContext scene)
    {
        Load(scene, level: 3);
        scene.ShowWindow(WindowType.Window_HeroDispatchTaskLevel);
    }

    [Scene("errands/level-up")]
    private static void ShowLevelUp(SceneContext scene)
    {
        Load(scene, level: 3);
        scene.ShowWindow(WindowType.Window_HeroDispatchLevelUP);
    }
}
