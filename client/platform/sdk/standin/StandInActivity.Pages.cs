namespace Tessaroon.Client;

// The help desk and the pages of the game's site, which does not exist: their texts come with the game.
internal sealed partial class StandInActivity
{
    private const int TermsLink = 101, PrivacyLink = 201;

    private static readonly string[] Articles = ["help_city", "help_account", "help_payment", "help_tarot", "help_gifts"];

    /// <summary>Null for a call that is not about a page.</summary>
    private static Action? PageWork(string method, object?[] arguments) => (method, arguments) switch
    {
        ("ShowAllFaqs", _) or ("ShowGameHelper", []) => ShowArticles,
        ("ShowSingleFaq", [.., string id]) => () => ShowArticle(id == GameConstants.COMMON_HELP_ID.Value ? "help_payment" : "help_tarot"),
        ("ShowConversation", _) => () => PlatformSheet.Show("platform_help", ToArticles()),
        ("ShowCSFaqSection", _) => () => PlatformSheet.Show("platform_news"),
        ("SDKUserProfile", []) => ProfilePage.Show,
        ("OpenLink", [string link]) => () => OpenLink(link),
        ("SDKUpdateUserName", [string name]) => () => Net.Send(new CSChangeName { name = name }, true),
        ("SetHeadPicture", [int sn]) => () => Net.Send(new CSChangeAvatar { avatarSn = sn }, true),
        _ => null,
    };

    private static void ShowArticles() => PlatformSheet.Show(
        "platform_questions", [.. Articles.Select(key => (GameText.Of($"{key}_title"), (Action)(() => ShowArticle(key))))]);

    private static void ShowArticle(string key) => PlatformSheet.Show(key, ToArticles());

    private static (string, Action) ToArticles() => (GameText.Of("platform_all_questions"), ShowArticles);

    private static void OpenLink(string link)
    {
        if (link == GameConstants.RENAME_TURN_TO_WEB_HTTP.Value) ProfilePage.Show();
        else if (link == ConfGameSupport.Get(TermsLink)?.link) PlatformSheet.Show("platform_terms");
        else if (link == ConfGameSupport.Get(PrivacyLink)?.link) PlatformSheet.Show("platform_privacy");
        else if (link == GameConstants.TESSAROON_WEB_ADDRESS_NAME.Value) PlatformSheet.Show("platform_site");
        else Device.OpenLink(link);
    }
}
