namespace Tessaroon.Client;

/// <summary>A counter that follows the player's amount by itself and leads to the shop.</summary>
public sealed class ResourcesItem : StockCounter
{
    public ResourceType Type;
    public Slider? slider;
    public Text txtValue = null!;
    public GameButton? btnBuy;

    /// <summary>Opens again when the shop closes, unless <see cref="OnShopClose"/> is set.</summary>
    public int HostWindowId;

    private bool isHeld;

    public enum ResourceType
    {
        Gem,
        Food,
        Iron,
    }

    public Action? OnShopClose { get; set; }

    public void UpdateValue()
    {
        if (!isHeld) Refresh();
    }

    /// <summary>Keeps its amount while a film has yet to tell what is new.</summary>
    public void Hold() => isHeld = true;

    public void Release()
    {
        isHeld = false;
        UpdateValue();
    }

    protected override void OnAwake()
    {
        Store = slider;
        Amount = txtValue;
        Resource = Type switch
        {
            ResourceType.Food => ResourceIds.Bread,
            ResourceType.Iron => ResourceIds.Iron,
            _ => ResourceIds.Gems,
        };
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
