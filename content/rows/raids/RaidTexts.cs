/*
 * Holds the texts for finding an opponent, for the raid box, for the report on visitors and for
 * the log. Write hands each key to Text with both languages and does nothing else. Some texts are
 * only the end of a sentence or a frame for a number, so they make sense only together with what
 * is shown beside them.
 */
namespace Tessaroon.Rows;

/// <summary>The words of the raid windows and of the raid log.</summary>
internal sealed class RaidTexts : RowSet
{
    protected override void Write()
    {
        Text("raid_title", "Raid", "Raubzug");
        Text("raid_looking", "Looking around", "Wir sehen uns um");
        Text("raid_nobody", "Nobody to raid here.", "Hier gibt es keinen Gegner.");
        Text("raid_no_alliance", "No alliance", "Ohne Allianz");
        Text("raid_if_won", "If you win", "Wenn du gewinnst");
        Text("raid_if_lost", "If not", "Sonst");
        Text("raid_another", "Another", "Wechseln");
        // Reads like raid_title but has a key of its own, so the two can change separately.
        Text("raid_go", "Raid", "Raubzug");
        Text("raid_box_open", "Open!", "Auf!");
        Text("raid_fight_line", "They were just having breakfast.", "Dort saß man gerade beim Frühstück.");
        Text("result_next_raid", "Next raid", "Nächster Raubzug");

        Text("raid_boxes_title", "Raid boxes", "Raubzugtruhen");
        // The five raids are fixed in the words, so a box of another size needs new texts in both
        // languages.
        Text("raid_boxes_note", "Five raids won fill the box of your rank. Luck picks the troop and the artifact.",
            "Fünf gewonnene Raubzüge füllen die Truhe deines Rangs. Truppe und Artefakt wählt das Glück.");

        Text("raid_report_title", "You had visitors", "Du hattest Besuch");
        // Starts in the middle of a sentence, as the next text does: the number of medals goes in
        // front.
        Text("raid_land_report_desc_008", "medals. Chin up!", "Medaillen. Kopf hoch!");
        Text("raid_land_report_desc_009", "medals. Do come again!", "Medaillen. Gerne wieder!");

        Text("raid_revenge", "Revenge", "Rache");
        Text("raid_already_paid_back", "You two are even already.", "Ihr beide seid schon quitt.");
        Text("raid_land_report_desc_001", "Lost", "Verloren");
        Text("raid_land_report_desc_002", "Won", "Gewonnen");
        Text("raid_land_report_desc_003", "Your raid", "Dein Raubzug");
        Text("raid_land_report_desc_004", "Came to you", "War bei dir");
        Text("raid_land_report_desc_005", "Your revenge", "Deine Rache");
        Text("raid_land_report_desc_006", "Their revenge", "Wollte Rache");
        // The sign is part of the text, so {0} has to come without one.
        Text("raid_battle_report_desc_002", "+{0}", "+{0}");
        Text("raid_battle_report_desc_003", "±{0}", "±{0}");
    }
}
