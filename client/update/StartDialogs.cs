namespace Tessaroon.Client;

/// <summary>The dialogs that halt the way to the login. Their button is the only way out.</summary>
internal static class StartDialogs
{
    public const string NoAnswer = "reconnect_message_sign_error_desc", Unreadable = "start_answer_unreadable";
    public const string DownloadFailed = "start_download_failed";

    /// <summary>Where the game's own server is in trouble, that is told in place of the message.</summary>
    public static void Retry(string message, Action again)
    {
        if (!TellTrouble(again)) Ask(message, "UI_Window_HeroLevelUpResult_04", again);
    }

    /// <summary>Says what is wrong with the game's own server, which then tries again too. False if nothing is.</summary>
    public static bool TellTrouble(Action again)
    {
        if (AppServices.Instance.OwnServer is not { Trouble: { } trouble } server) return false;

        Ask(trouble, server.Remedy, server.TryAgain + (Settings.ReadAgain + again));
        return true;
    }

    public static void Ask(string message, string buttonKey, Action pressed)
    {
        var tips = TipManager.Instance;
        var title = GameText.Of("reconnect_message_sign_error");
        tips.Dialog(title, message, GameText.Of(buttonKey), tips.HideDialog + pressed, isClose: false);
    }

    /// <summary>It stays open after its button: this client goes no further.</summary>
    public static void Stop(string titleKey, string messageKey, string buttonKey, Action pressed) => TipManager.Instance.Dialog(
        GameText.Of(titleKey), GameText.Of(messageKey), GameText.Of(buttonKey), pressed, isClose: false);
}
