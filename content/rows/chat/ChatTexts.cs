/*
 * Registers the texts of the chat by key, each with its English wording first and its German
 * wording second. Write runs four groups in turn: the window with its room picker and house rules,
 * then blocking, reporting, and the messages for something refused. The groups share no state, and
 * what Text returns is dropped here, so the calls count only for what they register. Code that
 * shows a text has to use the key exactly as it is spelled here.
 */
namespace Tessaroon.Rows;

/// <summary>What the chat, its menus and its side windows say.</summary>
internal sealed class ChatTexts : RowSet
{
    protected override void Write()
    {
        Window();
        Blocking();
        Reporting();
        Refusals();
    }

    /// <summary>
    /// Placeholders such as {0} must stand in both languages with the same numbers, because one
    /// caller fills either wording with the same values.
    /// </summary>
    private void Window()
    {
        Text("chat_title", "Chat", "Chat");
        Text("chat_tab_town", "Town", "Stadt");
        Text("chat_tab_alliance", "Alliance", "Allianz");
        Text("chat_hint", "Say something nice", "Sag etwas Nettes");
        Text("chat_send", "Send", "Senden");
        Text(
            "chat_empty",
            "Nobody has said a word yet.\nGood morning is a fine start.",
            "Noch hat niemand etwas gesagt.\nGuten Morgen ist ein Anfang.");
        Text("chat_strip_empty", "All quiet. Say hello.", "Alles still. Sag Hallo.");
        // The wording ends in a space, in both languages, so whatever is shown after it stands
        // apart. Trimming it would change the title.
        Text("chat_main_panel_room_title_001", "{0} · {1} ", "{0} · {1} ");
        Text("chat_player_title_001", "{0}: {1}", "{0}: {1}");
        Text("chat_system_title_001", "News: {0}", "Neuigkeit: {0}");
        // {0} takes a number here, while the title above takes a piece of news. The number stands
        // last, so neither language needs a plural form that depends on it.
        Text("alliance_creat_panel_desc_001", "Letters left: {0}", "Zeichen übrig: {0}");
        Text("player_info_panel_desc_005", "Alliance", "Allianz");
        Text(
            "alliance_chat_error_desc_001",
            "Join an alliance, and you have a room of your own.",
            "Tritt einer Allianz bei, dann habt ihr einen eigenen Raum.");
        Text("chat_room_awaited", "Looking for the room…", "Der Raum wird gesucht …");
        Text("chat_rooms_title", "Change room", "Raum wechseln");
        Text("chat_rooms_language", "Language", "Sprache");
        Text("chat_rooms_room", "Room", "Raum");
        Text("chat_rooms_enter", "Enter", "Eintreten");
        Text("chat_view", "View", "Ansehen");
        Text("chat_rules_title", "House rules", "Hausordnung");
        Text("chat_rules_line", "Be a good neighbour. Tap to read how.", "Auf gute Nachbarschaft. Hier steht, wie.");
        Text("chat_rules_heading", "Rufus keeps order here", "Rufus sorgt für Ordnung");
        Text("chat_rule_1", "Be kind. Everybody has just got up.", "Sei nett. Alle sind eben erst wach.");
        Text("chat_rule_2", "Say it once. We heard you.", "Einmal sagen reicht.");
        Text("chat_rule_3", "Keep passwords and addresses to yourself.", "Passwörter und Adressen behältst du für dich.");
        // This rule tells players where blocking and reporting are found, so it has to change if
        // tapping a face no longer leads there.
        Text("chat_rule_4", "Somebody bothers you? Tap their face to block or report them.",
            "Jemand stört? Tipp auf das Gesicht zum Blockieren oder Melden.");
        Text("chat_rules_ok", "Promised", "Versprochen");
    }

    /// <summary>
    /// The question and its explanation are separate keys, once for blocking and once for
    /// unblocking. A change to one pair usually needs the same change in the other.
    /// </summary>
    private void Blocking()
    {
        Text("chat_block", "Block", "Blockieren");
        Text("chat_unblock", "Unblock", "Freigeben");
        Text("chat_blocked_title", "Blocked players", "Blockierte");
        Text(
            "chat_blocked_empty",
            "You have blocked nobody.\nWhat a pleasant town.",
            "Du hast niemanden blockiert.\nWas für eine nette Stadt.");
        Text("block_player_panel_title_001", "Block?", "Blockieren?");
        // {0} is the name of the player. It stands in the middle of the sentence, so the word
        // order around it differs by language and the sentence can't be glued together from
        // pieces.
        Text("block_player_panel_desc_001", "You will no longer see what {0} writes.", "Du siehst dann nicht mehr, was {0} schreibt.");
        Text("unblock_player_panel_title_001", "Unblock?", "Freigeben?");
        Text("unblock_player_panel_desc_001", "You will see again what {0} writes.", "Du siehst dann wieder, was {0} schreibt.");
    }

    /// <summary>
    /// The four reasons are spam, harassment, inappropriate and serious. Each has a short label
    /// here and a line of explanation in the tips further down.
    /// </summary>
    private void Reporting()
    {
        Text("chat_report", "Report", "Melden");
        Text("chat_report_cancel", "Cancel", "Abbrechen");
        Text("chat_report_wrote", "{0} wrote this:", "{0} hat geschrieben:");
        Text("chat_report_why", "What is wrong with it?", "Was stimmt damit nicht?");
        Text("chat_report_spam", "Spam", "Spam");
        Text("chat_report_harassment", "Harassment", "Belästigung");
        Text("chat_report_inappropriate", "Not fit for this place", "Gehört nicht hierher");
        Text("chat_report_serious", "Something serious", "Etwas Ernstes");
        Text("chat_report_choose", "Choose a reason first.", "Wähle zuerst einen Grund.");
        // This promises that a report blocks the player as well, so it holds only as long as
        // reporting does both.
        Text("chat_report_blocks", "Reporting also blocks the player.", "Wen du meldest, blockierst du auch.");
        Text("report_user_panel_desc_001", "The reasons", "Die Gründe");
        // One text holds four lines, in the order of the four labels above. A new reason needs a
        // line in both languages. The newline that ends the first piece keeps the fourth line
        // apart from the third when the pieces are joined.
        Text(
            "report_user_panel_tips_000",
            "Spam: adverts, or the same again and again.\nHarassment: picking on somebody.\nNot fit: rude or indecent.\n" +
            "Serious: threats, hate or fraud.",
            "Spam: Werbung oder immer dasselbe.\nBelästigung: jemanden piesacken.\nGehört nicht hierher: grob oder anstößig.\n" +
            "Ernstes: Drohung, Hass oder Betrug.");
        Text("report_user_tips_desc_001", "Thank you. Your report is in.", "Danke. Deine Meldung ist angekommen.");
        Text("chat_report_failed", "The report did not go through.", "Die Meldung ist nicht angekommen.");
    }

    /// <summary>
    /// These keys don't share one prefix, so a search for chat_ misses the first of them.
    /// </summary>
    private void Refusals()
    {
        // The key is two words with a space, and a lookup must match it as it is. The wording
        // speaks of a room that is not open to the player, and does not say that it is full.
        Text("already full", "That room is not open to you just now.", "Dieser Raum steht dir gerade nicht offen.");
        Text("chat_room_not_open", "This room is closed.", "Dieser Raum ist geschlossen.");
        Text("chat_too_fast", "Take a breath. Then go on.", "Hol kurz Luft. Dann schreib weiter.");
        Text("chat_too_long", "That is too long for one line.", "Das ist zu lang für eine Nachricht.");
        Text("chat_block_list_full", "Your list is full. Unblock somebody first.", "Deine Liste ist voll. Gib erst jemanden frei.");
    }
}
