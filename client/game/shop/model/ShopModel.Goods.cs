namespace Tessaroon.Client;

// Purchases for gems. The answer says only yes or no, so the model remembers what was asked for.
public sealed partial class ShopModel
{
    private const float AboveTheMiddle = 200;

    public IconType iconType;
    public string iconName = "";
    public int count, shopSn, costgemcount;

    /// <summary>One purchase for gems at a time: goods, a gift bag, or a level of the season pass.</summary>
    internal PaymentGuard PurchaseGuard { get; } = new();

    public void CSBuyShopItem(int sn, IconType iconType, string iconName, int num, int count, int costGemcount)
    {
        if (!PurchaseGuard.PassesOrTells()) return;
        shopSn = sn;
        this.iconType = iconType;
        this.iconName = iconName;
        this.count = num;
        costgemcount = costGemcount;
        Net.Send(new CSBuyShopItem { sn = sn, count = count }, true);
    }

    public void SCBuyShopItemResult()
    {
        if (ConfShop.Get(shopSn) is not { } goods) return;
        SDKManager.Instance.CurrencyChange(
            -costgemcount, goods.shopName is { Length: > 0 } name ? name : ConfItem.Get(goods.value)?.name ?? "");
        switch ((GoodsKind)goods.typeId)
        {
            case GoodsKind.HeroPlaces:
                var places = Player.MaxHeroBagNum;
                WindowManager.ShowWindow(
                    WindowType.Window_ExtenHeroBag, new Window_ExtenHeroBagScript.Param(places, places + GoodsOffer.HeroPlaces));
                break;
            case GoodsKind.Team:
                var teams = EditTeamNewModel.Instance.normalTeamList.Count;
                TipManager.Instance.ShowErrorTip(
                    GameText.Of("shop_extra_team_tips_001", teams - 1, teams), AboveTheMiddle, isKey: false);
                break;
            case GoodsKind.BattleItem:
                WindowManager.ShowWindow(WindowType.Window_GetAward, new Window_GetAwardScript.Param(
                    GameText.Of("putchase_completed_txt"), iconType, iconName, NumHelper.ToNumberString(count),
                    Name: GameText.Of(ConfItem.Get(goods.value)?.name)));
                break;
            default:
                SoundManager.Instance.PlaySound(ShopDialogs.BoughtSound);
                break;
        }
    }
}
