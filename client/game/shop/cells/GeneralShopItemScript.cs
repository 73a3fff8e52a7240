namespace Tessaroon.Client;

/// <summary>Supplies or a battle item with the price in gems.</summary>
public sealed class GeneralShopItemScript : ShopCell
{
    public const string Template = GameUINames.GeneralShopItem;
    private const int SupplyChosen = 50201, BattleItemChosen = 50301;
    private const int WithSign = 1;

    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("GameButton_Info")] private readonly GameButton GameButton_Info = null!;
    [Child("GameButton_Info/Face")] private readonly RewardFace face = null!;
    [Child("GameButton_Info/Amount")] private readonly Text amount = null!;
    [Child("GameButton_Info/Image_Add")] private readonly SceneObject Image_Add = null!;
    [Child("GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("GameButton_Buy/Face/Text")] private readonly Text Text_Buy = null!;
    [Child("Rect_Stop")] private readonly Text Rect_Stop = null!;
    private ConfShop? confShop;
    private GoodsOffer offer;
    private Action? shopac;

    private GoodsKind Kind => (GoodsKind)(confShop?.typeId ?? 0);

    private bool IsLasting => Kind is GoodsKind.HeroPlaces or GoodsKind.Team;

    private IconType IconSet => Kind switch
    {
        GoodsKind.Bread or GoodsKind.Iron => IconType.Token,
        GoodsKind.Energy or GoodsKind.RaidFlags => IconType.Item,
        _ => IconType.Shop,
    };

    [Uncalled]
    public static GeneralShopItemScript GetGeneralShopItem(SceneObject parent) =>
        CellTemplates.Add<GeneralShopItemScript>(Template, parent);

    /// <param name="goToGems">What the dialog about missing gems leads to.</param>
    public void InitUI(ConfShop goods, Action? goToGems)
    {
        Show();
        confShop = goods;
        shopac = goToGems;
        offer = GoodsOffer.Of(goods);
        var look = string.IsNullOrEmpty(goods.shopName)
            ? RewardLook.Of(RootType.ITEM, goods.value) ?? RewardLook.Plain(null, null)
            : ShopIcons.Supplies(IconSet, goods.shopImage, goods.shopName);
        face.Show(look);
        Text_Name.Value = look.Name;
        amount.Value = offer is { IsStopped: false } && offer.After > offer.Now
            ? $"+{NumHelper.ToBoxNumberString(offer.After - offer.Now)}"
            : "";
        Image_Add.Active = goods.signType == WithSign;
        Image_Add.Transform.Scale = new(goods.signImage);
        Text_Buy.Value = NumHelper.ToNumberString(offer.Price);
        GameButton_Buy.SceneObject.Active = !offer.IsStopped;
        var stopKey = IsLasting ? "shop_goods_all" : "shop_goods_full";
        Rect_Stop.Value = offer.IsStopped ? GameText.Of(stopKey) : "";
    }

    public void onHandleClickBuy()
    {
        if (confShop is not { } goods) return;
        if (Kind == GoodsKind.Team && !ApplicationModel.Instance.TeamShopSwitch)
            Window_TwiceNotarizeScript.Tell(GameText.Of("Function_close_title"), GameText.Of("Function_close_text_tips"));
        else if (offer.IsStopped) TipManager.Instance.ShowErrorTip(IsLasting ? "sell_error_002" : "shop_refusal_full");
        else if (Kind == GoodsKind.BattleItem) OfferBattleItem(goods);
        else OfferSupplies(goods);
    }

    protected override void Connect()
    {
        GameButton_Buy.Clicked += onHandleClickBuy;
        GameButton_Info.Clicked += onHandleClickBuy;
    }

    private void OfferBattleItem(ConfShop goods)
    {
        DataCollectionManager.Instance.EnterPayDataCollection(BattleItemChosen, $"{goods.sn}");
        WindowManager.ShowWindow(
            Window_BuyBattleItemScript.WindowId, new Window_BuyBattleItemScript.Param(goods.sn, goods.value, goods.price, shopac));
    }

    private void OfferSupplies(ConfShop goods)
    {
        DataCollectionManager.Instance.EnterPayDataCollection(SupplyChosen, $"{goods.sn}");

        // The cell may show other goods by the time the player says yes.
        var set = IconSet;
        var price = offer.Price;
        var goToGems = shopac;
        WindowManager.ShowWindow(WindowType.Window_BuyResItem, new Window_BuyResItemScript.Param(
            set, goods.shopImage, goods.shopName, GameText.Of(goods.shopDesc), offer.Now, offer.After, price, TokenNames.Gem,
            EnoughAction: () => ShopModel.Instance.CSBuyShopItem(goods.sn, set, goods.shopImage, 1, 1, price),
            NotEnoughAction: () => GemShop.OfferGems(goToGems)));
    }
}
