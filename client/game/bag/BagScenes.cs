namespace Tessaroon.Client;

/// <summary>The bag and the windows that use its items, for a made-up player whose requests are answered on the spot.</summary>
public static class BagScenes
{
    private const int Coffee = 4001, BreadSack = 6001, BigIronCrate = 6004, BreadClock = 7001, DoubleDay = 7005;

    [Scene("gallery/bag", Icon = "icons/Bag", Rank = 2)]
    private static void ShowPage(SceneContext scene)
    {
        var bag = ShowFull(scene);
        scene.Root.Add(new GalleryExit(scene, () => !bag.IsOpen));
    }

    private static UIWindow ShowFull(SceneContext scene)
    {
        LogIn(scene, bag: null);
        Change(new() { sn = Coffee, count = 14, newAmount = 2 });
        Change(new() { sn = BreadSack, count = 1200, newAmount = 1 });
        return scene.ShowWindow(WindowType.WINDOW_BAG);
    }

    [Scene("bag/note")]
    private static void ShowNote(SceneContext scene)
    {
        LogIn(scene, new()
        {
            [Coffee] = 14, [4002] = 3, [4003] = 2, [4005] = 1, [5005] = 6, [BreadClock] = 9, [7003] = 4, [DoubleDay] = 2,
            [BreadSack] = 22, [6003] = 5, [3001] = 31, [3002] = 12, [3004] = 3, [3005] = 1, [1001] = 40, [1002] = 17, [1004] = 4,
            [2001] = 8, [2002] = 12, [2003] = 5, [2005] = 2, [9002] = 140, [9104] = 11, [9203] = 36, [9302] = 58,
            [9401] = 96, [9403] = 25, [9502] = 64, [9505] = 3, [9005] = 1, [9101] = 210, [9201] = 88,
        });
        ShowWithNote(scene, DoubleDay);
    }

    [Scene("bag/few")]
    private static void ShowFew(SceneContext scene)
    {
        LogIn(scene, new() { [Coffee] = 1, [BreadSack] = int.MaxValue, [BigIronCrate] = 12_345, [DoubleDay] = 9999 });
        ShowWithNote(scene, BigIronCrate);
    }

    [Scene("bag/empty")]
    private static void ShowEmpty(SceneContext scene)
    {
        LogIn(scene, []);
        scene.ShowWindow(WindowType.WINDOW_BAG);
    }

    [Scene("bag/amounts")]
    private static void ShowAmounts(SceneContext scene) =>
        ShowOverBag(scene, WindowType.Window_BagUseItem1, new Window_BagUseItem1Script.Param(BreadSack));

    [Scene("bag/hours")]
    private static void ShowHours(SceneContext scene) =>
        ShowOverBag(scene, WindowType.Window_BagUseItem3, new Window_BagUseItem3Script.Param(BreadClock));

    [Scene("bag/single")]
    private static void ShowSingle(SceneContext scene) =>
        ShowOverBag(scene, WindowType.Window_AddItem, new Window_AddItemScript.Param(Coffee));

    [Scene("bag/overflow")]
    private static void ShowOverflow(SceneContext scene)
    {
        scene.Boot();
        ShowOverBag(scene, WindowType.Window_BagUseItem2, Window_BagUseItem2Script.Warning(lost: 8620, useAnyway: null, goBack: null));
    }

    private static void ShowWithNote(SceneContext scene, int item) =>
        scene.ShowWindow(WindowType.WINDOW_BAG).ViewRoot!.GetAllBelow<BagCell>().Find(cell => cell.Item?.ID == item)!
            .Get<GameButton>()!.Click();

    private static void ShowOverBag(SceneContext scene, int window, object data)
    {
        ShowFull(scene);
        scene.ShowWindow(window, data);
    }

    /// <summary>Takes the server's place for the use of items.</summary>
    internal static void AnswerUses(SceneContext scene) => Net.SendWait = (request, _) =>
    {
        if (request is CSItemUse use) MainThread.Post(scene, () => Answer(use));
    };

    private static void LogIn(SceneContext scene, Dictionary<int, int>? bag)
    {
        if (LayerManager.UIRootObject is null) scene.Boot();
        new MadeUpPlayer { Bag = bag ?? MadeUpPlayer.EveryItem }.LogIn();
        MadeUpCity.Grown();
        AnswerUses(scene);
    }

    private static void Answer(CSItemUse use)
    {
        Change(new() { sn = use.sn, count = ItemModel.Instance.GetItemNumber(use.sn) - use.count });
        if (ConfItem.Get(use.sn) is not { } item || ItemUse.YieldOf(item) is not { } each) return;
        var gain = each.Amount * use.count - (StoreFilling.Of(item)?.LostOf(use.count) ?? 0);
        var token = ConfGameResource.Get(each.Resource)!.resType;
        PlayerModel.Instance.UpDateTokNum(token, PlayerModel.Instance.GetTokForString(token) + gain);
        new SCItemHandler().OnSCUseItemResChange(new() { sn = use.sn, resType = each.Resource, resNum = gain });
    }

    private static void Change(DItemInfo stack) =>
        new SCItemHandler().OnSCItemChange(stack.count > 0 ? new() { mod = { stack } } : new() { del = { stack.sn } });
}
