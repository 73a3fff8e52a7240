namespace Tessaroon.Rows;

/// <summary>What the stand-ins of the platform's services show, and the notifications.</summary>
internal sealed class PlatformTexts : RowSet
{
    protected override void Write()
    {
        WriteNotifications();
        WritePages();
        WriteArticles();
    }

    private void WriteNotifications()
    {
        Text("notificationInfo_fram_full", "The farms are full. The bread is getting cold.", "Die Höfe sind voll. Das Brot wird kalt.");
        Text("notificationInfo_iron_full", "The mines are full. Come and fetch the iron.", "Die Minen sind voll. Hol das Eisen ab.");
        Text("notificationInfo_tower_full", "The Watchtower has no room left.", "Im Wachturm ist kein Platz mehr.");
        Text("notificationInfo_train_hero_done", "Your new heroes are ready.", "Deine neuen Helden sind bereit.");
        Text("notificationInfo_battle_item_done", "The Forge has finished.", "Die Schmiede ist fertig.");
    }

    private void WritePages()
    {
        Text("platform_note", "A stand-in, for trying out.", "Ein Platzhalter zum Ausprobieren.");
        Text(
            "platform_link",
            "Who are you? These people are made up, and none has a password.",
            "Wer bist du? Diese Leute sind erfunden, und niemand hat ein Passwort.");
        Text("platform_account_new_of", "{0} (new city)", "{0} (neue Stadt)");
        Text("platform_account_begin_title", "A new city?", "Eine neue Stadt?");
        Text(
            "platform_account_begin",
            "{0} has no city yet and would start from the very first morning. All other cities stay as they are.",
            "{0} hat noch keine Stadt und finge ganz von vorn an. Alle anderen Städte bleiben, wie sie sind.");
        Text("platform_account_begin_yes", "Start anew", "Neu anfangen");
        Text("platform_account_begin_no", "Stay here", "Hierbleiben");
        Text("platform_profile_title", "Your account", "Dein Konto");
        Text("platform_profile", "Tap a face to make it yours.", "Tipp auf ein Gesicht, und es ist deins.");
        Text("platform_profile_rename", "Change name", "Namen ändern");
        Text("platform_news_title", "Announcements", "Neuigkeiten");
        Text(
            "platform_news",
            "The city is awake! To celebrate, the gift code BREAKFAST brings a present.",
            "Die Stadt ist wach! Zur Feier gibt es ein Geschenk. Der Code dafür: BREAKFAST.");
        Text("platform_terms_title", "Terms of use", "Nutzung");
        Text(
            "platform_terms",
            "This copy has no site and no terms of its own. Be kind in the chat.",
            "Dieses Spiel hat keine Webseite und keine eigenen Bedingungen. Sei nett im Chat.");
        Text("platform_privacy_title", "Privacy", "Datenschutz");
        Text(
            "platform_privacy",
            "Your city is kept by the server that you play on. Statistics never leave this computer.",
            "Deine Stadt liegt auf dem Server, auf dem du spielst. Statistiken verlassen diesen Rechner nie.");
        Text("platform_site_title", "Website", "Webseite");
        Text("platform_site", "The game has no site yet.", "Das Spiel hat noch keine Webseite.");
        Text("wallet_title", "Wallet", "Geldbörse");
        Text("wallet_renew", "Renew the access", "Zugang erneuern");
        Text("wallet_reload", "Load the page again", "Seite neu laden");
        Text("wallet_leave", "Back to the game", "Zurück zum Spiel");
    }

    private void WriteArticles()
    {
        Text("platform_questions_title", "Questions", "Fragen");
        Text("platform_questions", "What would you like to know?", "Was möchtest du wissen?");
        Text("platform_all_questions", "All questions", "Alle Fragen");
        Text("help_city_title", "Growing the city", "Die Stadt ausbauen");
        Text(
            "help_city",
            "Collect bread and iron, and upgrade the City Hall. It brings new buildings and lets the old ones grow.",
            "Hol Brot und Eisen ab und bau das Rathaus aus. Es bringt neue Gebäude und lässt die alten wachsen.");
        Text("help_account_title", "Keeping your city", "Die Stadt sichern");
        Text(
            "help_account",
            "Add an e-mail or link an account in the settings. Then \"I have a city\" at the start leads you back.",
            "Gib in den Einstellungen eine E-Mail an oder kopple ein Konto. Dann führt dich beim Start „Ich habe eine Stadt“ zurück.");
        Text("help_payment_title", "Purchases", "Käufe");
        Text(
            "help_payment",
            "If a purchase fails, just try it again. What you have bought comes by itself, also after a break.",
            "Schlägt ein Kauf fehl, versuch es einfach noch einmal. Was du gekauft hast, kommt von allein, auch nach einer Pause.");
        Text("help_tarot_title", "Tarot", "Tarot");
        Text(
            "help_tarot",
            $"City Hall {TarotTerms.HallLevel} brings the cards. They lie under the moon, and each takes a key. Keys come as an extra with the first gems of each day.",
            $"Mit Rathaus {TarotTerms.HallLevel} kommen die Karten. Sie liegen unter dem Mond, und jede kostet einen Schlüssel. Schlüssel gibt es als Zugabe zu den ersten Edelsteinen des Tages.");
        Text("help_gifts_title", "Gift codes", "Geschenkcodes");
        Text(
            "help_gifts",
            "Enter them under Support in the settings. Each works once. Try WAKEUP.",
            "Gib sie in den Einstellungen unter Hilfe ein. Jeder gilt einmal. Versuch es mit WAKEUP.");
    }
}
