namespace Tessaroon.Client;

/// <summary>Shows an energy and the way to more: its drink if the bag holds one, else the shop.</summary>
[Window(WindowType.Window_OutOfPveEnergy, "WorldMap/Window_OutOfPveEnergy", Level = 2, Modal = true, TapCloses = true)]
[PlacedButton(MainPlace.EnergyPlus, Opener = nameof(ShowEnergy))]
public sealed class Window_OutOfPveEnergyScript : UIWindow
{
    /// <summary>Above the windows of a level, a sweep and a team, which stay open under it.</summary>
    internal const int OverAskers = 4;

    private const float WatchPause = 10;

    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("GameButton_Buy/Text")] private readonly Text buyText = null!;
    [Child("GameButton_Use")] private readonly GameButton GameButton_Use = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_Watch = null!;
    [Child("Text_Title")] private readonly Text titleText = null!;
    [Child("Image/Text_Info")] private readonly Text infoText = null!;
    [Child("Image/Stock")] private readonly EnergyStock stock = null!;
    [Child("Image/Drink/Icon")] private readonly Image drinkIcon = null!;
    [Child("Image/Drink/Name")] private readonly Text drinkName = null!;
    [Child("Image/Drink/Owned")] private readonly Text drinkOwned = null!;

    private Param param;
    private float clickWatchTime;

    private EnergyType energyType => param.energyType;

    private EnergyKind Kind => EnergyKind.Of(energyType);

    /// <summary>The shop sells energy and raid flags.</summary>
    private bool IsSold => energyType is EnergyType.PveEnergy or EnergyType.PvpEnergy;

    /// <summary>Opens it over the window that lacks the energy.</summary>
    public static void Show(Param asked) => WindowManager.ShowWindow(WindowType.Window_OutOfPveEnergy, asked, windowLevel: OverAskers);

    /// <summary>No film refills an energy. A patch may bring one, and shows the button for a kind of its own.</summary>
    public void OnPlayRewardVideo() { }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Buy.Clicked += OnClickButtonBuy;
        GameButton_Use.Clicked += () => Window_AddVitScript.Show(Kind.Drink);
        GameButton_Watch.Clicked += OnClickButtonWatch;
        GameButton_Watch.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("video_lose_notice_desc_001");
    }

    protected override void OnData()
    {
        param = Data as Param? ?? default;
        titleText.Value = GameText.Of(energyType switch
        {
            EnergyType.PvpEnergy or EnergyType.MineEnergy => "energy_out_panel_title_raid_energy",
            EnergyType.TitanEnergy => "ui_tips_title_TitanEnergy",
            EnergyType.BTEnergy => "out_of_tower_energy_title",
            _ => "energy_out_panel_title_world_energy",
        });
        infoText.Value = GameText.Of(energyType switch
        {
            EnergyType.TitanEnergy => "ui_tips_content_TitanEnergy",
            EnergyType.BTEnergy => "out_of_tower_energy_desc",
            _ => "energy_out_panel_desc_world_energy_001",
        });
        buyText.Value = GameText.Of(IsSold ? "energy_to_shop" : "UI_Window_HeroLevelUpResult_04");
        stock.Show(Kind);
        PlaceButtons(offersFilm: !Enum.IsDefined(energyType));
        ShowDrink();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        clickWatchTime = 0;
        Listen(ApplicationCMD.SCItemChange, ShowDrink);
    }

    private static void ShowEnergy() => Show(new(EnergyType.PveEnergy));

    private void PlaceButtons(bool offersFilm)
    {
        GameButton_Watch.SceneObject.Active = offersFilm;
        foreach (var button in (ReadOnlySpan<Transform>)[GameButton_Buy.Transform, GameButton_Use.Transform])
        {
            button.LocalPosition = button.LocalPosition with { X = offersFilm ? -GameButton_Watch.Transform.LocalPosition.X : 0 };
        }
    }

    private void ShowDrink()
    {
        var owned = energyType == EnergyType.MineEnergy ? 0 : ItemModel.Instance.GetItemNumber(Kind.Drink);
        var look = RewardLook.Of(RootType.ITEM, Kind.Drink);
        drinkIcon.Sprite = look?.Icon;
        drinkName.Value = look?.Name ?? "";
        drinkOwned.Value = GameText.Of("energy_owned", ConfItem.Get(Kind.Drink)?.addNum ?? 0, NumHelper.ToNumberString(owned));
        GameButton_Use.SceneObject.Active = owned > 0;
        GameButton_Buy.SceneObject.Active = owned == 0;
    }

    private void OnClickButtonBuy()
    {
        Close();
        if (!IsSold) return;
        WindowMemoryManager.ShowWindow(
            param.goBackWindow, param.Data, WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources));
    }

    private void OnClickButtonWatch()
    {
        if (clickWatchTime > 0 && Time.Real - clickWatchTime < WatchPause)
        {
            Log.Info("防止连点");
            return;
        }

        clickWatchTime = Time.Real;
        OnPlayRewardVideo();
    }

    /// <param name="goBackWindow">With <paramref name="Data"/> the window that asked. It stays open, and the shop leads back to it.</param>
    public readonly record struct Param(EnergyType energyType, int goBackWindow = 0, object? Data = null);
}
