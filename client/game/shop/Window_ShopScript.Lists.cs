namespace Tessaroon.Client;

// The four lists.
public sealed partial class Window_ShopScript
{
    public const int ItemCountPerRow = 3;

    [Child("scrollViewLoop_FeaturedList")] private readonly RecyclingList _listViewFeaturedList = null!;
    [Child("scrollViewLoop_GemList")] private readonly RecyclingList _listViewGemList = null!;
    [Child("scrollViewLoop_ResList")] private readonly ScrollViewLoop _listViewResourceList = null!;
    [Child("scrollViewLoop_BattleList")] private readonly ScrollViewLoop _listViewBattleList = null!;
    private List<ShopGemsItem> _rechargeList = [];
    private List<DiamondGiftBagInfo> _diamondGiftBagInfos = [];
    private List<ConfShop> _confShopsRes = [], _confShopsBattleItem = [];

    /// <summary>1 if the gems begin with the VIP offer.</summary>
    private int vipRows;

    /// <summary>1 if the offers begin with the stalls of decorations.</summary>
    private int avatarRows;

    /// <summary>Which row of packs offers the season pass, if any does.</summary>
    private int? passRow;

    private void InitData()
    {
        var sellsTeams = ApplicationModel.Instance.TeamShopSwitch;
        var onSale = ConfShop.array.FindAll(goods => goods.sell != 0 && (sellsTeams || (GoodsKind)goods.typeId != GoodsKind.Team));
        _confShopsBattleItem = onSale.FindAll(goods => (GoodsKind)goods.typeId == GoodsKind.BattleItem);
        _confShopsRes = onSale.FindAll(goods => (GoodsKind)goods.typeId != GoodsKind.BattleItem);
    }

    private void ShowShopGemsList(bool fromTop)
    {
        _rechargeList = ShopModel.Instance.GetShopGemsItems();
        vipRows = ApplicationModel.Instance.GetSwitch(SwitchConstants.VIP_SWITCH) == "0" ? 1 : 0;

        // The pass is as wide as two packs, and stands in the first row that has room for it.
        passRow = BattlePassModel.Instance.IsOnSale ? (_rechargeList.Count + 1) / ItemCountPerRow : null;
        var packRows = (_rechargeList.Count + ItemCountPerRow - 1) / ItemCountPerRow;
        _listViewGemList.SetCount(vipRows + Math.Max(packRows, passRow + 1 ?? 0), fromTop);
        ShowEmptiness();
    }

    private RecyclingItem OnGetItemByIndex(RecyclingList list, int index)
    {
        var row = index - vipRows;
        var item = list.NewItem(row < 0 ? "Item2" : "Item1");
        if (row < 0) item.Get<ShopVipItemScript>()!.SetData(_param.OpenShopType, OpenAtVip);
        else item.Get<ShopGemsRowScript>()!.SetData(_rechargeList, row * ItemCountPerRow, offersPass: row == passRow);
        return item;
    }

    private void UpdateFeaturedData(bool fromTop)
    {
        _diamondGiftBagInfos = ShopGiftModel.Instance.GetDiamondGiftBagInfos().FindAll(bag => bag.ConfGiftBag is not null);
        var sellsAvatars = ApplicationModel.Instance.GetSwitch(SwitchConstants.AVATAR_SHOP_FUNC_OPEN) == "1";
        avatarRows = sellsAvatars && (GiftModel.Instance.AvatarGiftInfo1 ?? GiftModel.Instance.AvatarGiftInfo2) is not null ? 1 : 0;
        _listViewFeaturedList.SetCount(avatarRows + _diamondGiftBagInfos.Count, fromTop);
        ShowEmptiness();
    }

    private RecyclingItem OnGetFeaturedItemByIndex(RecyclingList list, int index)
    {
        if (index < avatarRows) return NewStalls(list);
        var item = list.NewItem("Item2");
        var cell = item.Get<ShopGiftItemScript>()!;
        cell.SetData(_diamondGiftBagInfos[index - avatarRows], ShopGiftModel.Instance.CSUserShopInfo);
        cell.UpdateView();
        return item;
    }

    private static RecyclingItem NewStalls(RecyclingList list)
    {
        var item = list.NewItem("Item1");
        item.Get<ShopStalls>()!.Show();
        return item;
    }

    private void InitResUi() => Fill(_listViewResourceList, _confShopsRes);

    private void InitBattleItemUi() => Fill(_listViewBattleList, _confShopsBattleItem);

    private void Fill(ScrollViewLoop grid, List<ConfShop> goods) => grid.Show<ConfShop, GeneralShopItemScript>(
        goods, GeneralShopItemScript.Template, (cell, row) => cell.InitUI(row, GoGem), fromTop: false);

    private void ShowEmptiness() => empty.Active = page switch
    {
        OpenShopType.Featured => avatarRows + _diamondGiftBagInfos.Count == 0,
        OpenShopType.Gems => _rechargeList.Count == 0,
        OpenShopType.Resources => _confShopsRes.Count == 0,
        OpenShopType.BattleItems => _confShopsBattleItem.Count == 0,
        _ => true,
    };
}
