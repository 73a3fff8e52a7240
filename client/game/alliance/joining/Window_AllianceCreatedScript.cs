namespace Tessaroon.Client;

/// <summary>The page of a player without an alliance: search one, or found one.</summary>
[Window(WindowType.Window_AllianceCreated, "Window_Alliance/Window_AllianceCreated")]
public sealed class Window_AllianceCreatedScript : AlliancePage
{
    [Child("Rect_Top/Rect_Gem")] private readonly GameButton GameButton_Gem = null!;
    [Child("Rect_Top/Rect_Gem/Text")] private readonly Text Text_GemNum = null!;
    [Child("Rect_Top/Toggle_Menu/Content/Item1")] private readonly Toggle Toggle_Join = null!;
    [Child("Rect_Top/Toggle_Menu/Content/Item2")] private readonly Toggle Toggle_Create = null!;
    [Child("Rect_Join")] private readonly SceneObject Rect_Join = null!;
    [Child("Rect_Create")] private readonly SceneObject Rect_Create = null!;
    [Child("Rect_Create/GameButton_Create")] private readonly GameButton GameButton_Create = null!;
    [Child("Rect_Create/GameButton_Create/Face/Price/Text")] private readonly Text Text_NeedGemNum = null!;

    private AllianceSearchScript m_AllianceSearch = null!;
    private AllianceForm form = null!;

    /// <summary>The tabs, from left to right.</summary>
    public enum MenuType
    {
        Join = 1,
        Create = 2,
    }

    protected override IEnumerable<UIInlineView> Views => [m_AllianceSearch];

    private static bool CanPay => PlayerModel.Instance.Serum >= Model.GetAllianceCreateCost();

    public void SetMenuState(MenuType menuType)
    {
        Rect_Join.Active = menuType == MenuType.Join;
        Rect_Create.Active = menuType == MenuType.Create;
        (Rect_Join.Active ? Toggle_Join : Toggle_Create).SetSilently(true);
        if (Rect_Create.Active) form.Refresh();
    }

    protected override void OnInit()
    {
        m_AllianceSearch = new(Rect_Join, Id);
        form = new(Rect_Create);
        base.OnInit();
        Toggle_Join.Chosen += () => SetMenuState(MenuType.Join);
        Toggle_Create.Chosen += () => SetMenuState(MenuType.Create);
        GameButton_Gem.Clicked += () => SignTip.ShowResource(GameButton_Gem.Transform, ResourceIds.Zest);
        GameButton_Create.Clicked += OnCreatedClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, UpdateTokenView);
        Listen(ApplicationCMD.ALLIANCE_CREARED, OnAllianceCreate);
        form.Show(AllianceChoices.ForNew());
        SetMenuState(MenuType.Join);
        m_AllianceSearch.ShowAll();
        UpdateTokenView();
    }

    private static void OnAllianceCreate() =>
        AllianceNotificationModel.Instance.TellOnPage(GameText.Of("alliance_create_completion_desc_001"));

    private static void TellOfShortage() => Window_TwiceNotarizeScript.Tell(
        GameText.Of("ui_free_hero_buy_info_title"), GameText.Of("ui_free_hero_no_token_info"));

    private void UpdateTokenView()
    {
        var price = NumHelper.ToNumberString(Model.GetAllianceCreateCost());
        Text_GemNum.Value = NumHelper.ToNumberString(PlayerModel.Instance.Serum);
        Text_NeedGemNum.Value = CanPay ? price : $"<color=#f65356>{price}</color>";
    }

    private void OnCreatedClick()
    {
        var authority = PlayerAuthorityModel.Instance;
        if (authority.NoAuthority(PlayerAuthority.ALLIANCE_CHANGE)) return;
        if (authority.NoStudioAuthority(PlayerAuthority.STUDIO_CREATE_ALLIANCE)) return;
        if (!form.CheckName()) return;
        if (!CanPay)
        {
            TellOfShortage();
            return;
        }

        var choices = form.Choices;
        WindowManager.ShowWindow(
            WindowType.Window_TwiceTokenConfirm,
            new Window_TwiceTokenConfirmScript.Param(null, choices.Found, Model.GetAllianceCreateCost(), PaysZest: true));
    }
}
