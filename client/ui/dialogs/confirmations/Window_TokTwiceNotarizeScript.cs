namespace Tessaroon.Client;

/// <summary>Asks before serum is spent, or leads to the heroes instead. Confirming leaves the closing to its action.</summary>
[Window(WindowType.Window_TokTwiceNotarize, "Window_TokTwiceNotarize/Window_TokTwiceNotarize", Level = 2, Modal = true)]
public sealed class Window_TokTwiceNotarizeScript : ConfirmationWindow<Window_TokTwiceNotarizeScript.Param>
{
    private const int HeroList = 1202, TeamEditor = 1209;

    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_Notarize = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_GoHeroList")] private readonly GameButton GameButton_GoHeroList = null!;
    [Child("GameButton_Cancel/Text_Cancel")] private readonly Text Text_Cancel = null!;
    [Child("GameButton_Notarize/Text_NeedNum")] private readonly Text Text_NeedNum = null!;
    [Child("GameButton_Notarize/Text_NeedNum/Image_Token")] private readonly Image Image_Token = null!;
    [Child("GameButton_Notarize")] private readonly AdaptiveCostButton AdaptiveCostButton_ = null!;

    protected override int? BackdropOrder => AboveWindows;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Leave;
        GameButton_Cancel.Clicked += () => RunOrClose(Asked.CancelAc);
        GameButton_GoHeroList.Clicked += () => CloseAndRun(ShowHeroes);
        OnYes(GameButton_Notarize, () =>
        {
            if (PlayerModel.Instance.Serum >= Asked.TokenNum) EventHelper.Do(Asked.NotarizeAc);
            else CloseAndRun(TellOfTheLack);
        });
    }

    protected override void Leave() => CloseAndRun(Asked.CloseAc);

    protected override void initUI()
    {
        GameButton_GoHeroList.SceneObject.Active = Asked.IsGoHeroList;
        GameButton_Notarize.SceneObject.Active = !Asked.IsGoHeroList;
        Text_Cancel.Value = GameText.Of(Asked.CancelID);
        Image_Token.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.Token, Asked.TokenIcon);
        AdaptiveCostButton_.Init(GameText.Of(Asked.NotarizeID), NumHelper.ToNumberString(Asked.TokenNum));
        Text_NeedNum.Colour = PriceColour(PlayerModel.Instance.Serum, Asked.TokenNum);
        Say(GameText.Of(Asked.TitleID), GameText.Of(Asked.InfoID));
    }

    private static void ShowHeroes()
    {
        WindowManager.HideWindow(TeamEditor);
        WindowManager.ShowWindow(HeroList, windowLevel: 1);
    }

    private static void TellOfTheLack() => WindowManager.ShowWindow(
        WindowType.Window_TwiceNotarize,
        new Window_TwiceNotarizeScript.Param(
            GameText.Of("ui_free_hero_buy_info_title"), GameText.Of("ui_free_hero_no_token_info"),
            OKID: "UI_Window_HeroLevelUpResult_04", OpenType: OpenTwiceNotarizeType.OneOK));

    /// <summary>All four texts are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, Action? CloseAc = null, Action? NotarizeAc = null, Action? CancelAc = null,
        string? NotarizeID = null, string? CancelID = null, string? TokenIcon = null, int TokenNum = 0, bool IsGoHeroList = false,
        Action? ShopAc = null);
}
