namespace Tessaroon.Rows;

/// <summary>Texts on the way to the login: the start window, updates, the notice and the platform's own windows.</summary>
internal sealed class StartWindowTexts : RowSet
{
    protected override void Write()
    {
        Text("SDK_Logging in_tips", "Waking up the city", "Die Stadt wird geweckt");
        Text("start_version", "Version {0}", "Version {0}");
        Text("start_who_is_there", "Good morning. Who is there?", "Guten Morgen. Wer ist da?");
        Text("start_log_in", "I have a city", "Ich habe eine Stadt");
        Text("start_register", "New by e-mail", "Neu per E-Mail");
        Text("start_guest", "Guest", "Gast");
        Text("start_agree", "I agree to the terms and the privacy notes.", "Ich stimme den Regeln und den Hinweisen zum Datenschutz zu.");
        Text("must_choose_user_book", "Please tick the box first.", "Bitte setz zuerst das Häkchen.");
        Text("email_bind_success", "Your city now knows your e-mail.", "Deine Stadt kennt jetzt deine E-Mail.");
        Text("email_bind_failed", "This e-mail could not be linked.", "Diese E-Mail ließ sich nicht verknüpfen.");

        Text("system_download_file_txt", "Fresh delivery    {0} / {1}", "Frische Lieferung    {0} / {1}");
        Text("battle_download_progress_tips", "Fetching what is missing", "Was fehlt, wird geholt");
        Text(
            "start_answer_unreadable",
            "The server talks in its sleep: we cannot read its answer. We ask again.",
            "Der Server redet im Schlaf: Wir verstehen seine Antwort nicht. Wir fragen noch mal.");
        Text(
            "start_download_failed",
            "Some of the update did not arrive whole. Check your network and free space. We fetch the rest.",
            "Ein Teil des Updates kam nicht heil an. Prüf Netz und Speicherplatz. Wir holen den Rest.");
        Text("notice_update_available_title", "Different versions", "Verschiedene Versionen");
        Text(
            "notice_update_available_desc",
            "This server plays with another version. Fetch that one, and your city will be waiting.",
            "Dieser Server spielt mit einer anderen Version. Hol sie dir, deine Stadt wartet auf dich.");
        Text("mail_main_panel_btn_003", "Update", "Update");
        Text("system_download_file_panel_title_002", "Update ready", "Update bereit");
        Text(
            "system_download_filee_panel_desc_002",
            "A delivery is waiting at the gate. Close the game and start it again to let it in.",
            "Am Tor wartet eine Lieferung. Beende das Spiel und starte es neu, dann kommt sie herein.");
        Text("system_download_filee_panel_btn", "Close game", "Beenden");

        Text("notice_system_update", "Notice", "Aushang");
        Text("mail_main_panel_btn_001", "Read more", "Mehr lesen");

        Text("platform_close", "Close", "Schließen");
        Text("platform_store_title", "Store page", "Seite im Store");
        Text("platform_store", "This copy came from no store, so there is no page to rate it on.", "Dieses Spiel kam aus keinem Store.");
        Text("platform_help_title", "Help", "Hilfe");
        Text("platform_help", "Nobody sits here, but most answers are in:", "Hier sitzt niemand, aber die meisten Antworten sind da:");
        Text("platform_account_title", "Accounts", "Konten");
        Text(
            "platform_account",
            "Each account has a city of its own, and keeps it.",
            "Jedes Konto hat seine eigene Stadt und behält sie.");
        Text("platform_account_guest", "Guest {0}", "Gast {0}");
        Text("platform_account_new", "New account", "Neues Konto");
    }
}
