namespace Tessaroon.Rows;

/// <summary>Texts of the settings and of the small windows behind them.</summary>
internal sealed class SettingsTexts : RowSet
{
    protected override void Write()
    {
        WritePages();
        WriteAccount();
        WriteFeedback();
    }

    private void WritePages()
    {
        Text("setting_title", "Settings", "Einstellungen");
        Text("setting_tab_game", "Game", "Spiel");
        Text("setting_tab_support", "Support", "Hilfe");
        Text("setting_tab_about", "About", "Über");
        Text("setting_music", "Music", "Musik");
        Text("setting_sounds", "Sounds", "Geräusche");
        Text("setting_push", "Notifications", "Mitteilungen");
        Text("setting_language", "Language", "Sprache");
        Text("setting_colours", "Colour help", "Farbhilfe");
        Text(
            "setting_colours_text",
            "Clearer signs for the elements, in fights and on hero cards.",
            "Deutlichere Zeichen für die Elemente, im Kampf und auf Heldenkarten.");
        Text("setting_colours_switch", "Clearer signs", "Deutlichere Zeichen");
        Text("setting_blocked", "Blocked in chat", "Im Chat blockiert");
        Text("setting_on", "On", "An");
        Text("setting_off", "Off", "Aus");
        Text(
            "setting_support_words",
            "Stuck? Most answers are under Questions.",
            "Kommst du nicht weiter? Das meiste steht unter „Fragen“.");
        Text("setting_desk", "Help desk", "Auskunft");
        Text("setting_recent", "Recent rewards", "Letzte Belohnungen");
        Text("game_about_desc_002", "A city wakes up after a long night.", "Eine Stadt erwacht nach langer Nacht.");
        Text(
            "game_about_desc_003",
            "Build it up, gather heroes, and bring the sleepwalkers home for breakfast.",
            "Bau sie auf, sammle Helden und hol die Schlafwandler zum Frühstück heim.");
        Text("game_about_desc_004", "Thank you for playing.", "Danke, dass du spielst.");
    }

    private void WriteAccount()
    {
        Text("setting_player", "Player {0}", "Nummer {0}");
        Text("setting_email", "E-mail", "E-Mail");
        Text("setting_email_why", "Finds your city again.", "Für den Weg zurück.");
        Text("setting_email_add", "Add", "Eintragen");
        Text("email_bind_displaytitle", "{0}", "{0}");
        Text("setting_switch", "Switch account", "Konto wechseln");
        Text("setting_log_out", "Log out", "Abmelden");
        Text(
            "log_out_guest",
            "This city has no e-mail and no linked account. Only this device can find it again. Log out anyway?",
            "Diese Stadt hat kein Konto und keine E-Mail. Nur dieses Gerät findet sie wieder. Trotzdem abmelden?");
        Text("log_out_stay", "Stay", "Bleiben");
        Text("provider_0", "Store account", "Store-Konto");
        Text("provider_1", "Social account", "Soziales Netzwerk");
        Text("provider_2", "Players' club", "Spielerclub");
        Text("game_setting_desc_006", "Linked to {0}.", "Gekoppelt mit {0}.");
        Text("game_setting_desc_006_gamecenter", "Club member {0}", "Clubmitglied {0}");
        Text("game_setting_desc_007", "Account", "Konto");
        Text("game_setting_desc_008", "Linked to {0}.", "Gekoppelt mit {0}.");
        Text("game_setting_btn_googleplay_signin", "Link", "Koppeln");
        Text("game_setting_btn_googleplay_signout", "Unlink", "Trennen");
        Text("game_setting_btn_facebook_connect", "Link", "Koppeln");
        Text("game_setting_btn_facebook_disconnect", "Unlink", "Trennen");
        Text("game_setting_btn_facebook_status_disconnected", "Not linked.", "Nicht gekoppelt.");
        Text("game_setting_btn_facebook_getrewards", "Gems for the first one.", "Einmalig Edelsteine.");
        Text(
            "game_setting_signout_warning",
            "One account always stays linked, even beside an e-mail. Link another one first.",
            "Ein Konto bleibt immer gekoppelt, auch neben einer E-Mail. Kopple erst ein anderes.");
        Text(
            "ui_tips_content_save_device_android_001",
            "An e-mail or a linked account leads back to this city after you log out.",
            "Eine E-Mail oder ein gekoppeltes Konto führt nach dem Abmelden zurück in diese Stadt.");
        Text("link_reward_title", "Keep your city", "Stadt sichern");
        Text(
            "link_reward_text",
            "Link a social account, and you always find your way back. The first time brings gems.",
            "Kopple ein soziales Netzwerk, dann findest du immer zurück. Beim ersten Mal gibt es Edelsteine.");
        Text(
            "link_reward_earned",
            "Your account is linked, so you always find your way back. Your gems are ready.",
            "Dein Konto ist gekoppelt, du findest also immer zurück. Deine Edelsteine liegen bereit.");
        Text("link_reward_taken", "These gems are yours already.", "Diese Edelsteine hast du schon.");
        Text(
            "link_taken",
            "That account has a city already. Switch to it, or take another.",
            "Dieses Konto hat schon eine Stadt. Wechsle hin oder nimm ein anderes.");
        Text("link_failed", "That did not work. Try again in a moment.", "Das hat nicht geklappt. Versuch es gleich noch einmal.");
        Text(
            "switch_account_text",
            "Each account has its own city. To play as a guest or by e-mail, tap your portrait, then Game, and log out.",
            "Jedes Konto hat seine eigene Stadt. Willst du als Gast oder mit E-Mail spielen? Tipp auf dein Porträt, dann auf „Spiel“, und melde dich ab.");
        Text(
            "switch_account_guest",
            "This city has no e-mail and no linked account. To come back, tap your portrait, then Game, log out, and start as a guest on this device.",
            "Diese Stadt hat kein Konto und keine E-Mail. Zurück geht es so: Tipp auf dein Porträt, dann auf „Spiel“, melde dich ab und starte auf diesem Gerät als Gast.");
        Text("refusal_banned", "You are barred from this for now.", "Dafür bist du gerade gesperrt.");
        Text("console_not_understood", "The server does not know this command.", "Diesen Befehl kennt der Server nicht.");
    }

    private void WriteFeedback()
    {
        Text("gift_code_title", "Gift code", "Geschenkcode");
        Text("gift_code_text", "Got a code? Let us see it.", "Du hast einen Code? Zeig her.");
        Text("gift_code_hint", "Your code", "Dein Code");
        Text("gift_code_confirm", "Unwrap", "Auspacken");
        Text("rate_title", "Having fun?", "Macht es Spaß?");
        Text(
            "rate_text",
            "Three chapters already! Would you tell others how you like it here?",
            "Schon drei Kapitel! Sagst du anderen, wie es dir hier gefällt?");
        Text("rate_no", "No, thanks", "Nein, danke");
        Text("rate_yes", "Rate it", "Bewerten");
        Text("survey_title", "A few questions", "Ein paar Fragen");
        Text("survey_text", "Tell us what you like and what you miss.", "Sag uns, was dir gefällt und was dir fehlt.");
        Text("survey_open", "To the survey", "Zur Umfrage");
    }
}
