namespace Tessaroon.Client;

/// <summary>The shop: gift bags, gems, supplies and battle items, below what the player owns.</summary>
[Window(WindowType.Window_Shop, "Window_Shop/Window_Shop")]
[DockButton("Shop", "shop_main_ui_title_001", rank: 50, Badge = RedDotType.ShopGiftBagButton, Opener = nameof(OpenFromDock))]
[PlacedButton(MainPlace.GemsPlus, Opener = nameof(OpenAtGems))]
public sealed partial class Window_ShopScript : UIWindow
{
    /// <summary>In the order of the tabs, each with its list and its analytics event.</summary>
    private static readonly (OpenShopType Type, string List, int Event)[] Pages =
    [
        (OpenShopType.Featured, "scrollViewLoop_FeaturedList", 50400),
        (OpenShopType.Gems, "scrollViewLoop_GemList", 50100),
        (OpenShopType.Resources, "scrollViewLoop_ResList", 50200),
        (OpenShopType.BattleItems, "scrollViewLoop_BattleList", 50300),
        (OpenShopType.FirstPay, "scrollViewLoop_GiftList", 50600),
    ];

    [Child("Rect_Top/gameButton_Close")] private readonly GameButton _closeButton = null!;
    [Child("Rect_Top/ResourceGroup")] private readonly ShopCounters counters = null!;
    [Child("Toggle_Group_Top")] private readonly Toggle[] tabs = null!;
    [Child("Empty")] private readonly SceneObject empty = null!;
    private Param _param;
    private OpenShopType page;
    private bool IsCheckFeatured;
    private WindowMemoryManager.WindowData covered;

    /// <summary>The shop, while it is open.</summary>
    public static Window_ShopScript? Shown =>
        WindowManager.IsOpen(WindowType.Window_Shop) ? WindowManager.GetWindow(WindowType.Window_Shop) as Window_ShopScript : null;

    public override bool IsFullScreen => true;

    /// <summary>The gems, with the VIP offers on top of them.</summary>
    public static void OpenAtVip()
    {
        if (Shown is not null) WindowManager.ShowWindow(WindowType.Window_BuyVip);
        else WindowManager.ShowWindow(WindowType.Window_Shop, new Param(OpenShopType.Gems) { ShowsVip = true });
    }

    /// <summary>Remembers the page that the shop is about to close, to come back to it.</summary>
    public override void Prepare(Action<bool> onComplete, object? data)
    {
        var navigator = WindowManager.Navigator;
        var below = navigator.ActiveWindows.Select(navigator.GetWindowData).LastOrDefault(each =>
            each is { IsOpen: true, Content: BuildingPage or Window_BuildingConvertScript or Window_ConstrustListScript }
                or { IsOpen: true, Level: 1 } and ({ HasModal: true } or { Content: UIWindow { IsFullScreen: true } }));
        covered = below is null ? default : new(below.Id, below.Data);
        base.Prepare(onComplete, data);
    }

    public override void OnBack() => OnCloseUI();

    public void OnCloseUI()
    {
        // The last gems may still be on their way to the counter that goes now.
        WindowManager.HideWindow(WindowType.Window_GetDiamond);
        var asked = _param;
        var back = WindowManager.Navigator.ActiveWindows.Count == 1 ? covered : default;
        if (asked is { CloseCallBack: null, CloseCallBack2: null })
        {
            WindowMemoryManager.HideWindow(Id, back);
            return;
        }

        GiveWay(() =>
        {
            if (back.WindowId > 0) WindowManager.ShowWindow(back.WindowId, back.Data);
            EventHelper.Do(asked.CloseCallBack);
            EventHelper.Do(asked.CloseCallBack2);
        });
    }

    public void GoGem()
    {
        WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
        RefreshView(OpenShopType.Gems);
    }

    public Vector2 GetDiamondPos() => counters.GemPosition;

    /// <summary>The counter leaves out granted gems until they have flown to it.</summary>
    public void HoldGems(int amount) => counters.HeldGems = amount;

    /// <summary>One of so many flying gems has arrived.</summary>
    public void UpdateTokenText(int showCount, int totalNum) => counters.HeldGems -= totalNum / showCount;

    public void RefreshUi()
    {
        counters.Refresh();
        InitResUi();
        InitBattleItemUi();
    }

    public void HideGiftToggle() => tabs[^1].SceneObject.Active = false;

    [Uncalled]
    public void ShowGiftToggle() => tabs[^1].SceneObject.Active = true;

    public void RefreshView(OpenShopType type)
    {
        var index = Array.FindIndex(Pages, each => each.Type == (type == OpenShopType.Gems1 ? OpenShopType.Gems : type));
        for (var tab = 0; tab < tabs.Length; tab++) tabs[tab].SetSilently(tab == index);
        if (type == OpenShopType.Gems1 || index < 0) return;
        page = type;
        foreach (var (kind, list, _) in Pages) ViewRoot!.Find<Canvas>(list)!.Enabled = kind == type;
        IsCheckFeatured |= type == OpenShopType.Featured;
        ShowEmptiness();
        DataCollectionManager.Instance.EnterPayDataCollection(Pages[index].Event);
    }

    protected override void OnInit()
    {
        _closeButton.Clicked += OnCloseUI;
        foreach (var (index, tab) in tabs.Index())
        {
            tab.Chosen += () =>
            {
                if (IsOpen) RefreshView(Pages[index].Type);
            };
        }

        _listViewGemList.Init(0, OnGetItemByIndex);
        _listViewFeaturedList.Init(0, OnGetFeaturedItemByIndex);
        HideGiftToggle();
    }

    protected override void OnData()
    {
        _param = Data as Param? ?? new(OpenShopType.Gems);
        InitData();
        if (Shown is not null) RefreshView(_param.OpenShopType);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, RefreshUi);
        Listen(ApplicationCMD.SCHumanUpdate, RefreshUi);
        Listen(ApplicationCMD.SHOP_GIFTBAG_UPDATE, () => UpdateFeaturedData(fromTop: false));
        Listen(ApplicationCMD.SCAvatarGiftUpdate, () => UpdateFeaturedData(fromTop: false));
        foreach (var key in (string[])[ApplicationCMD.VIPUPDATE, ApplicationCMD.SCActivityBattlepassUpdate, ShopModel.PacksChanged])
            Listen(key, () => ShowShopGemsList(fromTop: false));

        counters.HeldGems = 0;
        ShowShopGemsList(fromTop: true);
        UpdateFeaturedData(fromTop: true);
        RefreshUi();
        RefreshView(_param.OpenShopType);
    }

    // Only now: if the VIP window were loaded first, the shop would cover it.
    protected override void OnLaterOpen()
    {
        if (_param.ShowsVip) WindowManager.ShowWindow(WindowType.Window_BuyVip);
    }

    protected override void OnClose()
    {
        base.OnClose();
        WindowMemoryManager.Forget(Id);
        NotificationManager.Instance.Notify(ApplicationCMD.SHOP_GIFTBAG_CLOSE);
        MessageQueueManager.Instance.CheckMessageQueue(Id);
        if (IsCheckFeatured) ShopGiftModel.MarkAsSeen();
        IsCheckFeatured = false;
    }

    private static void OpenAtGems() => WindowManager.ShowWindow(WindowType.Window_Shop, new Param(OpenShopType.Gems));

    private static void OpenFromDock() => WindowManager.ShowWindow(WindowType.Window_Shop, new Param(OpenShopType.Featured));

    /// <summary>The callbacks follow the page that the shop has covered and leads back to.</summary>
    public record struct Param(OpenShopType OpenShopType, Action? CloseCallBack = null, Action? CloseCallBack2 = null)
    {
        public bool ShowsVip { get; init; }
    }
}
