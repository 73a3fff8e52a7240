namespace Tessaroon.Client;

/// <summary>A counter that follows the player's amount by itself and leads to the shop.</summary>
public sealed class ResourcesItem : StockCounter
{
    public ResourcesItem() => Type = ResourceType.Gem;

    public enum ResourceType
    {
        Gem,
        Food,
        Iron,
    }

    public ResourceType Type
    {
        get;
        set
        {
            field = value;
            Resource = value switch
            {
                ResourceType.Food => ResourceIds.Bread,
                ResourceType.Iron => ResourceIds.Iron,
                _ => ResourceIds.Gems,
            };
        }
    }

    public Slider? slider { get => Store; set => Store = value; }
    public Text txtValue { get => Amount; set => Amount = value; }
    public GameButton? btnBuy { get; set; }

    /// <summary>Opens again when the shop closes, unless <see cref="OnShopClose"/> is set.</summary>
    public int HostWindowId { get; set; }

    public Action? OnShopClose { get; set; }

    public void UpdateValue() => Refresh();

    protected override void OnAwake()
    {
        base.OnAwake();
        btnBuy?.Clicked += () => WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems, ComeBack));
        NotificationManager.Instance.Add(ApplicationCMD.REFRESH_TOKEN, _ => UpdateValue(), this);
    }

    protected override void OnEnable() => UpdateValue();

    private void ComeBack()
    {
        if (OnShopClose is not null) OnShopClose();
        else if (HostWindowId != 0) WindowManager.ShowWindow(HostWindowId);
    }
}
