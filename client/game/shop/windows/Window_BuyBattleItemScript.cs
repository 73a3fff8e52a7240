namespace Tessaroon.Client;

/// <summary>Asks how many of a battle item to buy, as far as the gems reach.</summary>
[Window(WindowId, "Window_Shop/Window_BuyBattleItem", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuyBattleItemScript : GoodsWindow<Window_BuyBattleItemScript.Param>
{
    public const int WindowId = 2302;

    [Child("Image_Bg/Text_Max")] private readonly Text Text_Max = null!;
    [Child("Rect_Choose/Image/Text_PitchOnNum")] private readonly Text Text_PitchOnNum = null!;
    [Child("Rect_Choose/GameButton_AddNum")] private readonly UIButton GameButton_AddNum = null!;
    [Child("Rect_Choose/GameButton_AddNumUnEnable")] private readonly SceneObject GameButton_AddNumUnEnable = null!;
    [Child("Rect_Choose/GameButton_RemoveNum")] private readonly UIButton GameButton_RemoveNum = null!;
    [Child("Rect_Choose/GameButton_RemoveNumUnEnable")] private readonly SceneObject GameButton_RemoveNumUnEnable = null!;
    private long haveGem;
    private int pitchNum;

    private ConfItem? Item => ConfItem.Get(Asked.ItemSn);

    private long Cost => (long)pitchNum * Asked.NeedGem;

    public bool isCanAdd() => haveGem >= Cost + Asked.NeedGem && Cost + Asked.NeedGem <= int.MaxValue;

    public bool isCanRemove() => pitchNum > 1;

    protected override void bindingData()
    {
        base.bindingData();
        GameButton_AddNum.Repeat(() => Choose(isCanAdd() ? pitchNum + 1 : pitchNum));
        GameButton_RemoveNum.Repeat(() => Choose(isCanRemove() ? pitchNum - 1 : pitchNum));
    }

    protected override void initUI()
    {
        haveGem = PlayerModel.Instance.Gem;
        Say(GameText.Of(Item?.name), GameText.Of(Item?.tips));
        Text_Max.Value =
            GameText.Of("shop_buy_item_have_num_001", NumHelper.ToNumberString(ItemModel.Instance.GetItemNumber(Asked.ItemSn)));
        Choose(1);
    }

    protected override void onHandleClickBuy()
    {
        if (isEnoughGem)
        {
            ShopModel.Instance.CSBuyShopItem(Asked.Sn, IconType.Item, Item?.icon ?? "", pitchNum, pitchNum, (int)Cost);
            return;
        }

        Close();
        GemShop.OfferGems(Asked.ShopAc);
    }

    private void Choose(int count)
    {
        pitchNum = count;
        Text_PitchOnNum.Value = $"{count}";
        GameButton_AddNum.SceneObject.Active = isCanAdd();
        GameButton_AddNumUnEnable.Active = !isCanAdd();
        GameButton_RemoveNum.SceneObject.Active = isCanRemove();
        GameButton_RemoveNumUnEnable.Active = !isCanRemove();
        ShowOffer(RewardLook.Of(RootType.ITEM, Asked.ItemSn) ?? RewardLook.Plain(null, null), Cost, haveGem);
    }

    /// <param name="NeedGem">The price of one.</param>
    /// <param name="ShopAc">What the dialog about missing gems leads to.</param>
    public record struct Param(int Sn, int ItemSn, int NeedGem, Action? ShopAc = null);
}
