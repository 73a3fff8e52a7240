namespace Tessaroon.Client;

/// <summary>Shows one pack of gems that the store has granted, and lets them fly to the counter.</summary>
[Window(WindowType.Window_GetDiamond, "Window_Shop/Window_GetAward", Level = 2)]
public sealed class Window_GetDiamondScript : UIWindow
{
    private const string GemIcon = "icon_resource_gem";
    private const int FlyingGems = 15;
    private const float SecondsBetweenPacks = 2;

    [Child("Rect_Top/Text_Title")] private readonly Text Text_Title = null!;
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Image_Bg/Text_Nums")] private readonly Text Text_Nums = null!;
    [Child("GameButton_Claim")] private readonly GameButton GameButton_Claim = null!;
    private int gemNum;
    private bool isFlying;

    private static Queue<int> Owed => ShopModel.Instance.gemQueue;

    private CanvasGroup Veil => ViewRoot!.GetOrAdd<CanvasGroup>();

    /// <summary>The queue may have been emptied since the pop-up or the next showing was asked for.</summary>
    [PopUp(MessageQueueType.BuyGemSuccess)]
    public static void ShowIfOwed()
    {
        if (Owed.Count > 0 && !WindowManager.IsActive(WindowType.Window_GetDiamond)) WindowManager.ShowWindow(WindowType.Window_GetDiamond);
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Claim.Clicked += OnClickClamEvent;
    }

    protected override void OnData()
    {
        if (IsOpen) return;
        isFlying = false;
        Veil.Alpha = 1;
        Veil.Touchable = true;
        Owed.TryDequeue(out gemNum);
        Text_Title.Value = GameText.Of("putchase_completed_txt");
        Image_Icon.SetSprite(IconType.Token, GemIcon);
        Text_Nums.Value = $"x{NumHelper.ToNumberString(gemNum)}";
        Window_ShopScript.Shown?.HoldGems(gemNum);
    }

    protected override void OnClose()
    {
        base.OnClose();
        if (isFlying) ResourceHarvestManager.Instance.Clear();
        Window_ShopScript.Shown?.HoldGems(0);
        if (Owed.Count == 0) MessageQueueManager.Instance.RemoveMessage(MessageQueueType.BuyGemSuccess);
        else EngineUtil.SetTimeOut(SecondsBetweenPacks, ShowIfOwed);
    }

    private void OnClickClamEvent()
    {
        if (isFlying) return;
        isFlying = true;
        var flights = ResourceHarvestManager.Instance;
        if (flights.TargetOf(eHarvestTarget.MainGem) is { } counter) GlobalConstants.MainGemPos = counter.WorldPosition;
        var shop = Window_ShopScript.Shown;
        flights.Play(
            Image_Icon.Transform.WorldPosition, shop?.GetDiamondPos() ?? GlobalConstants.MainGemPos, IconType.Token, GemIcon, FlyingGems,
            () => shop?.UpdateTokenText(FlyingGems, gemNum), Close);

        // The counter lies behind this window. So do buttons, which work as soon as they are seen.
        Veil.FadeTo(0, 0.3f).Then(() => Veil.Touchable = false);
    }
}
