namespace Tessaroon.Client;

/// <summary>A counter at the top of a window: follows the player's amount, explains itself and leads to the shop.</summary>
public sealed class ResourcesItem : Component
{
    public ResourceType Type;
    public Slider? slider;
    public Text? txtValue;
    public GameButton? btnBuy;

    /// <summary>Opens again when the shop closes, unless <see cref="OnShopClose"/> is set.</summary>
    public int HostWindowId;

    public enum ResourceType
    {
        Gem,
        Food,
        Iron,
    }

    public Action? OnShopClose { get; set; }

    private (string Name, long Value, long Most) Reading => Type switch
    {
        ResourceType.Food => ("Food", PlayerModel.Instance.Food, PlayerModel.Instance.Max_Food),
        ResourceType.Iron => ("Iron", PlayerModel.Instance.Mineral, PlayerModel.Instance.Max_Mineral),
        _ => ("Gems", PlayerModel.Instance.Gem, long.MaxValue),
    };

    public void UpdateValue()
    {
        var (_, value, most) = Reading;
        slider?.Value = most > 0 ? (float)value / most : 0;
        txtValue?.Value = NumHelper.ToNumberString(value);
    }

    protected override void OnAwake()
    {
        if (Get<GameButton>() is { } button) button.Clicked += Explain;
        else Log.Warn("没有找到gamebutton组建，将不会响应点击,显示tips");
        btnBuy?.Clicked += () => WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems, ComeBack));
        NotificationManager.Instance.Add(ApplicationCMD.REFRESH_TOKEN, _ => UpdateValue(), this);
    }

    protected override void OnEnable() => UpdateValue();

    private void Explain()
    {
        UpdateValue();
        var (name, _, most) = Reading;
        var point = Transform.WorldPosition - new Vector2(0.4f, 0.7f);
        RewardDetails.ShowWords($"ui_tips_title_{name}", $"ui_tips_content_{name}", point, most);
    }

    private void ComeBack()
    {
        if (OnShopClose is not null) OnShopClose();
        else if (HostWindowId != 0) WindowManager.ShowWindow(HostWindowId);
    }
}
