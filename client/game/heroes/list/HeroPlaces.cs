namespace Tessaroon.Client;

/// <summary>How many of the places for heroes are taken. Its plus leads to the shop, which sells more.</summary>
public sealed class HeroPlaces : Component
{
    [Child("Text")] private readonly Text count = null!;

    /// <summary>For a window over a page, as the shop by itself leads back to the page alone.</summary>
    public Action? OnShopClose { get; set; }

    public void Refresh()
    {
        count.Value = $"{HeroModel.Instance.Length}/{PlayerModel.Instance.MaxHeroBagNum}";
        count.Colour = HeroModel.Instance.HeroBagIsEnough() ? UIColor.red3 : Colour.White;
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () =>
        WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources, OnShopClose));
}
