namespace Tessaroon.Client;

/// <summary>The banner above the gems: the price of VIP, or how long it still lasts.</summary>
public sealed class ShopVipItemScript : ShopCell
{
    private const int FirstPack = 201;

    [Child("Rect_BuyContent")] private readonly SceneObject Rect_BuyContent = null!;
    [Child("Rect_VipTime")] private readonly SceneObject Rect_VipTime = null!;
    [Child("Rect_VipTime/Text")] private readonly TimeLeftText Text_VipTime = null!;
    [Child("StaticImage")] private readonly Image StaticImage = null!;
    [Child("Banner")] private readonly GameButton banner = null!;
    [Child("GameButton_Get")] private readonly GameButton GameButton_Get = null!;
    [Child("GameButton_Get/Face/Text")] private readonly Text Text_Price = null!;
    [Child("GameButton_More")] private readonly GameButton GameButton_More = null!;
    private Action? m_OnGetClick;

    private static PlayerModel Player => PlayerModel.Instance;

    private GameButton[] Buttons => [banner, GameButton_Get, GameButton_More];

    public void SetData(OpenShopType openShopType, Action? callback)
    {
        Show();
        foreach (var button in Buttons) button.SetButtonEnable(openShopType != OpenShopType.Gems1);
        m_OnGetClick = callback;
        UpdateView();
    }

    public void UpdateView()
    {
        var isVip = Player.IsVip;
        Rect_BuyContent.Active = GameButton_Get.SceneObject.Active = !isVip;
        Rect_VipTime.Active = GameButton_More.SceneObject.Active = isVip;
        Text_Price.Value = ShopModel.Instance.PriceOf(FirstPack);
        if (isVip && ConfVIP.Get(Player.VipSn) is { } pack) StaticImage.SetSprite(IconType.Shop, pack.staticImage);
        Tick();
    }

    protected override void Connect()
    {
        foreach (var button in Buttons) button.Clicked += () => m_OnGetClick?.Invoke();
    }

    protected override void Tick()
    {
        if (Player.IsVip != Rect_VipTime.Active) UpdateView();
        else if (Player.IsVip) Text_VipTime.Show(ShopModel.Instance.GetVipRemainTime());
    }
}
