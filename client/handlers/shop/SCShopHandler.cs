namespace Tessaroon.Client;

/// <summary>Hands what the server says of goods, gift bags and decorations to their models.</summary>
public sealed class SCShopHandler : MessageHandler
{
    [Receives]
    public void OnSCBuyShopItemResult(SCBuyShopItemResult message)
    {
        ShopModel.Instance.PurchaseGuard.Release();
        if (Granted(message.result)) ShopModel.Instance.SCBuyShopItemResult();
    }

    [Receives]
    public void OnSCUserShopInfo(SCUserShopInfo message) => ShopGiftModel.Instance.OnSCUserShopInfo(message);

    [Receives]
    public void OnSCUserShopDiamondGiftbagUpdate(SCUserShopDiamondGiftbagUpdate message) =>
        ShopGiftModel.Instance.OnSCUserShopDiamondGiftbagUpdate(message);

    [Receives]
    public void OnSCBuyDiamondGiftbag(SCBuyDiamondGiftbag message) => ShopGiftModel.Instance.OnSCBuyDiamondGiftbag(message);

    [Receives]
    public void OnSCAvatarGiftUpdate(SCAvatarGiftUpdate message) => GiftModel.Instance.OnSCAvatarGiftUpdate(message);

    [Receives]
    public void OnSCBuyAvatarGift(SCBuyAvatarGift message)
    {
        if (Granted(message.ret == 0)) GiftModel.Instance.OnSCBuyAvatarGift(message);
    }
}
