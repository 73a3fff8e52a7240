namespace Tessaroon.Client;

/// <summary>The VIP offers, below the state of the membership.</summary>
[Window(WindowType.Window_BuyVip, "Window_Shop/Window_BuyVip", Level = 2)]
public sealed class Window_BuyVipScript : UIWindow
{
    private const int Entered = 50500, InviteLevel = 10;
    private const string Green = "#ADFF31", Orange = "#F9951B";

    private static readonly Colour[] OfferColours = [CommonUtil.GetColorFromHtml("#9A5BE3"), CommonUtil.GetColorFromHtml("#FF9D2E")];

    [Child("Title/GameButton_Help")] private readonly GameButton GameButton_Help = null!;
    [Child("Title/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image")] private readonly GameButton GameButton_ImageClose = null!;
    [Child("Title/State/Text")] private readonly TimeLeftText Text_State = null!;
    [Child("Content/Scroll View")] private readonly RecyclingList offers = null!;
    [Child("invite_rect")] private readonly SceneObject mVipGoInviteObj = null!;
    [Child("invite_rect/GameButton_Ok")] private readonly GameButton mGoInviteBtn = null!;

    private static bool CanInvite => ApplicationModel.Instance.GetSwitch(SwitchConstants.INVITE_FUNCTION_CLOSE) != "1";

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_ImageClose.Clicked += Close;
        GameButton_Help.Clicked += () => RewardDetails.ShowWords(
            "vip_function_tips_title_001", "vip_function_tips_desc_001", GameButton_Help.Transform.WorldPosition - new Vector2(0, 1.8f),
            ShopModel.Instance.VipMaxDays);
        mGoInviteBtn.Clicked += OnGoInvite;
    }

    protected override void OnData()
    {
        offers.Show<ConfVIP, ShopBuyVipItemScript>(ConfVIP.array, (row, offer, index) =>
        {
            row.Ground.Colour = OfferColours[index % OfferColours.Length];
            row.SetData(offer);
        });
        mVipGoInviteObj.Active = PlayerModel.Instance.Level >= InviteLevel && CanInvite;
        SetVipTime();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        RunTimer.Instance.AddClock(SetVipTime, WhileOpen);
        DataCollectionManager.Instance.EnterPayDataCollection(Entered);
    }

    private void SetVipTime()
    {
        if (!PlayerModel.Instance.IsVip)
        {
            Text_State.Say($"<color={Orange}>{GameText.Of("vip_shop_inactive_time_txt")}</color>");
            return;
        }

        Text_State.Show(
            ShopModel.Instance.GetVipRemainTime(),
            static time => $"<color={Green}>{GameText.Of("vip_shop_active_time_txt")}</color>  <color={Orange}>{time}</color>");
    }

    private void OnGoInvite()
    {
        if (!CanInvite) return;
        WindowManager.ShowWindow(WindowType.Window_Email, new Window_EmailScript.Param(Window_EmailScript.InviteTab));
        Close();
    }
}
