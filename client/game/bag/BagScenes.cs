using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Client;

/// <summary>The bag and the windows that use its items, for a made-up player whose requests are answered on the spot.</summary>
public static class BagScenes
{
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
            [Coffee] = 14, [Juice] = 3, [WakeUpCan] = 2, [GoldenCup] = 1, [ExpressTicket] = 6,
            [BreadClock] = 9, [BigBreadClock] = 4, [DoubleDay] = 2, [BreadSack] = 22, [BigBreadSack] = 5,
            [SmallSip] = 31, [BigSip] = 12, [HeartSyrup] = 3, [Sunrise] = 1, [Handbook(1)] = 40, [Handbook(2)] = 17, [Handbook(4)] = 4,
            [Rune(1)] = 8, [Rune(2)] = 12, [Rune(3)] = 5, [Rune(5)] = 2, [Timber(2)] = 140, [Stone(4)] = 11, [Cloth(3)] = 36,
            [Leather(2)] = 58, [Gear(1)] = 96, [Gear(3)] = 25, [Crystal(2)] = 64, [Crystal(5)] = 3, [Timber(5)] = 1,
            [Stone(1)] = 210, [Cloth(1)] = 88,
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
        ShowOverBag(scene, WindowType.Window_BagUseItem2, Window_BagUseItem2Script.Warning(
            ResourceIds.Bread, lost: 8620, useAnyway: null, goBack: null));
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
