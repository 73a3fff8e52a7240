/*
 * Fills the tarot's tables and words. Write adds the rows for groups and rounds and a few shared
 * texts, then hands over to WriteChoice and WriteDraw, which hold only texts. These two follow the
 * player's day: first choosing rewards, then earning keys and turning cards. Each text goes in as
 * a key with its English and German words, and both languages have to use the same placeholders.
 */
namespace Tessaroon.Rows;

/// <summary>The tarot's groups, the rounds of its light, and its texts. What the pools hold is the server's to say.</summary>
internal sealed class TarotRows : RowSet
{
    protected override void Write()
    {
        // Text writes the words and hands back the string that the row keeps as its name, so the
        // key stands in one place only.
        Add(new ConfTarotGroupCount { sn = 1, icon = "Crown", name = Text("tarot_group_great", "Great", "Großartig") });
        Add(new ConfTarotGroupCount { sn = 2, icon = "Star", name = Text("tarot_group_good", "Good", "Gut") });
        Add(new ConfTarotGroupCount { sn = 3, icon = "Gift", name = Text("tarot_group_plain", "Plain", "Einfach") });
        // Index counts from 0 and sn from 1, so the six entries become sn 1 to 6 with the rounds
        // 0, 1, 1, 2, 2, 2. An entry put in earlier than the end moves the sn of all that follow.
        foreach (var (index, rounds) in ((int[])[0, 1, 1, 2, 2, 2]).Index())
        {
            Add(new ConfTarotAnimation { sn = index + 1, roundNum = rounds });
        }

        Text("tarot_title", "Tarot", "Tarot");
        Text("UI_Window_tarot_tip_help_new",
            "Choose what lies in the cards, then have them shuffled. Gems that you gain today earn keys, and each key turns a card. "
            + "Keys and cards are new every day.",
            "Wähle, was in den Karten liegt, und lass sie mischen. Edelsteine, die du heute bekommst, bringen Schlüssel, "
            + "und jeder Schlüssel deckt eine Karte auf. Schlüssel und Karten sind jeden Tag neu.");
        // The space at the end, in both languages, keeps the words apart from the time that goes
        // behind them.
        Text("summon_main_panel_desc_002", "New rewards in ", "Neue Belohnungen in ");
        WriteChoice();
        WriteDraw();
    }

    private void WriteChoice()
    {
        Text("tarot_suit_title_txt", "Choose {0}", "Wähle {0}");
        Text("tarot_suit_select_desc_txt", "Choose {0} rewards for today's cards.", "Wähle {0} Belohnungen für die heutigen Karten.");
        Text("tarot_suit_over_selected_msg", "Only {0} from this row. Take one back first.",
            "Nur {0} aus dieser Reihe. Nimm erst eine zurück.");
        Text("tarot_lay_cards", "Lay the cards", "Karten legen");
        Text("out_or_storage_title_001", "For your store", "Für dein Lager");
        // Three cases for a choice of resources: it fits, it is too much for the room left right
        // now, or it is more than the store can ever hold. Only the last one asks a question, so
        // it needs a yes or no from the player.
        Text("tarot_resource_overmax_msg", "This fits into your store. Keep some room free until the card turns.",
            "Das passt in dein Lager. Halte etwas Platz frei, bis die Karte kommt.");
        Text("tarot_store_too_full", "Right now your store has no room for all of this. Use some before the card turns, or the rest is lost.",
            "Gerade ist dein Lager dafür zu voll. Verbrauch etwas, bevor die Karte kommt, sonst geht der Rest verloren.");
        Text("tarot_resource_overmax_msg2", "This is more than your store can hold. Choose it anyway?",
            "Das ist mehr, als dein Lager fasst. Trotzdem wählen?");
        Text("commander_information_btn_001", "Confirm", "Bestätigen");
        Text(MissionRefusals.BadChoice, "The cards do not take this choice.", "Diese Wahl nehmen die Karten nicht an.");
    }

    private void WriteDraw()
    {
        Text("tarot_suit_reset_in_txt_002", "New cards in ", "Neue Karten in ");
        Text("tarot_suit_flopped_time_txt", "{0} of {1} turned", "{0} von {1} aufgedeckt");
        // The words use {0} and {2} but not {1}. The numbers follow the order of the values handed
        // in, so closing the gap would show a different value.
        Text("tarot_suit_flop_desc", "Today: {0} cards, one key each.\nGems that you gain bring up to {2} keys.",
            "Heute: {0} Karten für je einen Schlüssel.\nNeue Edelsteine bringen bis zu {2} Schlüssel.");
        Text("tarot_suit_task_gem_txt", "Gems that you gain earn keys: {0} of {1}", "Edelsteine bringen Schlüssel: {0} von {1}");
        Text("tarot_suit_task_video_txt", "Watch films for keys: {0} of {1}", "Filme bringen Schlüssel: {0} von {1}");
        Text("tarot_suit_all_task_complete", "All keys earned", "Alle Schlüssel verdient");
        Text(MissionRefusals.NoKey, "No key. Missions bring gems, and gems bring keys.",
            "Kein Schlüssel. Aufträge bringen Edelsteine, Edelsteine bringen Schlüssel.");
        Text("tarot_start", "Shuffle", "Mischen");
        Text("tarot_turn", "Turn a card", "Karte aufdecken");
        Text("tarot_card_tapped", "Only the cards know which one turns. Tap \"{0}\".", "Welche drankommt, wissen nur die Karten. Tipp auf „{0}“.");
        Text("tarot_complete", "The cards have said enough for today.", "Für heute haben die Karten genug gesagt.");
        Text("tarot_chances", "Chances", "Chancen");
        // German sets a space before the percent sign: 25 reads "25%" in English and "25 %" in
        // German.
        Text("tarot_chance", "{0}%", "{0} %");
        Text("tarot_gems_title", "Keys for today", "Tagesschlüssel");
        Text("tarot_gems_line", "Today's gems earn you keys. You keep the gems too.",
            "Für verdiente Edelsteine gibt es Schlüssel. Die Edelsteine selbst behältst du.");
        Text("tarot_gems_count", "Get keys", "Schlüssel holen");
        Text("video_panel_btn_001", "Watch", "Ansehen");
        Text("video_lose_notice_desc_002", "The next film is not ready yet.", "Der nächste Film ist noch nicht so weit.");
        Text("ad_video_error_001", "No more films today.", "Heute gibt es keine Filme mehr.");
    }
}
