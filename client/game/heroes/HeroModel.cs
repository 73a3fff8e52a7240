namespace Tessaroon.Client;

/// <summary>The player's heroes.</summary>
public sealed class HeroModel : DataDictionary<long, HeroData>
{
    public static HeroModel Instance => Singleton<HeroModel>.Instance;

    /// <summary>A zombie is being hatched, which the back key must not interrupt.</summary>
    public bool isFuhuaingZombie { get; set; }

    /// <summary>How many of the heroes are tokens that can be traded; 0 until they have arrived.</summary>
    [Placeholder] public int TradableCount => 0;

    [Placeholder] public void RefreshHeroData() { }

    /// <summary>Leads to the offers, among them that of a second builder.</summary>
    public void OpenWindowShopNFT() => WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Featured));

    /// <summary>Null also before the heroes have arrived.</summary>
    public HeroData? Find(long id) => IsInit ? GetDataByKey(id) : null;

    [Placeholder] public static void OpenHeroList(OnClickHeroType clickHeroType, ShowType pageType) { }

    [Placeholder] public static void OpenWindowIncubate() { }
}
