namespace Tessaroon.Client;

/// <summary>The dialogs that halt the way to the login. Their button is the only way out.</summary>
internal static class StartDialogs
{
    public const string NoAnswer = "reconnect_message_sign_error_desc", Unreadable = "start_answer_unreadable";
    public const string DownloadFailed = "start_download_failed";

    public static void Retry(string message, Action again)
    {
        var tips = TipManager.Instance;
        var (title, button) = (CommonUtil.TextOf("reconnect_message_sign_error"), CommonUtil.TextOf("UI_Window_HeroLevelUpResult_04"));
        tips.Dialog(title, message, button, tips.HideDialog + again, isClose: false);
    }

    /// <summary>It stays open after its button: this client goes no further.</summary>
    public static void Stop(string titleKey, string messageKey, string buttonKey, Action pressed) => TipManager.Instance.Dialog(
        CommonUtil.TextOf(titleKey), CommonUtil.TextOf(messageKey), CommonUtil.TextOf(buttonKey), pressed, isClose: false);
}
