namespace Tessaroon.Client;

/// <summary>Hands what the server says of packs, orders and grants to the shop.</summary>
public sealed class SCRechargeHandler : MessageHandler
{
    private static ShopModel Shop => ShopModel.Instance;

    [Receives]
    public void OnSCRequestOrderId(SCRequestOrderId message) => Shop.SCRequestOrderId(message);

    [Receives]
    public void OnSCRechargePackageList(SCRechargePackageList message) => Shop.SCRechargePackageList(message);

    [Receives]
    public void OnSCRechargeSuccess(SCRechargeSuccess message) => Shop.SCRechargeSuccess(message);

    [Receives]
    public void OnSCRechargeSuccessVipAndGift(SCRechargeSuccessVipAndGift message) => Shop.SCRechargeSuccessVipAndGift(message);

    [Receives]
    public void OnSCRechargeSuccessBuildingQueue(SCRechargeSuccessBuildingQueue message) => Shop.OnSCRechargeSuccessBuildingQueue(message);
}
