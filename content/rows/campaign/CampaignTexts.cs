/*
 * Writes the fixed wording of the campaign windows in English and German; Write does the box and a
 * few single texts itself and leaves the rest to Maps and Levels. The strings are not
 * interpolated, so {0} and {1} stay in them as placeholders and need the same numbers in both
 * languages.
 */
namespace Tessaroon.Rows;

/// <summary>The words of the world maps and of the windows of chapters, levels and boxes.</summary>
internal sealed class CampaignTexts : RowSet
{
    protected override void Write()
    {
        Maps();
        Levels();
        Text("campaign_box_title", "Chapter box", "Kapiteltruhe");
        Text("campaign_box_open", "Open", "Öffnen");
        Text("campaign_box_ready", "The boss sleeps on. All this is yours.", "Der Boss schläft weiter. Das alles gehört dir.");
        // CampaignRows sets chapterBoxUnlock to the boss stage, so this sentence has to follow if
        // that rule changes.
        Text("campaign_box_waiting", "Tuck in the boss of this chapter, and all this is yours.",
            "Bring den Boss dieses Kapitels ins Bett, und das alles gehört dir.");
        Text("campaign_new_chapter", "A new chapter", "Ein neues Kapitel");
        Text("campaign_tap_to_go_on", "Tap to go on", "Tipp, um weiterzumachen");
        Text("quest_menu_info", "Details", "Einzelheiten");
    }

    private void Maps()
    {
        Text("campaign_map", "Map", "Karte");
        Text("campaign_city", "City", "Stadt");
        Text("campaign_play", "Play", "Los");
        // The number in the key matches Chapter.Map, which counts from 1, so a fourth map would
        // need its own text.
        Text("campaign_map_1", "The Morning Side", "Die Morgenseite");
        Text("campaign_map_2", "Sand and Cold Feet", "Sand und kalte Füße");
        Text("campaign_map_3", "The Bad Dream", "Der schlechte Traum");
        Text("campaign_map_locked", "Win \"{0}\" first.", "Gewinne zuerst „{0}“.");
        Text("campaign_map_closed", "This map is closed for now.", "Diese Karte ist gerade geschlossen.");
        Text("campaign_level_of", "Level {0} of {1}", "Etappe {0} von {1}");
        Text("campaign_all_won", "All won", "Alles gewonnen");
        // This state can occur because stage 7 opens after stage 6, whether or not the lookout is
        // won.
        Text("campaign_lookout_left", "All but the lookout", "Bis auf den Ausguck");
        Text("campaign_chapters", "Chapters", "Kapitel");
        Text("campaign_chapters_won", "{0} of {1} won", "{0} von {1} gewonnen");
        Text("campaign_chapters_line",
            "A chapter is won once its boss is in bed.", "Ein Kapitel ist gewonnen, sobald sein Boss im Bett liegt.");
        Text("chapter_unlock_coming", "Opens in", "Öffnet in");
    }

    private void Levels()
    {
        Text("campaign_fight", "Fight", "Kämpfen");
        Text("campaign_sweep", "Sweep", "Eilrunde");
        Text("campaign_strong_here", "Strong here", "Hier stark");
        Text("campaign_power", "Power {0}", "Stärke {0}");
        // Fights in CampaignRows have two waves, so the plural is enough.
        Text("campaign_waves", "{0} waves", "{0} Wellen");
        Text("campaign_first_win", "First win", "Erster Sieg");
        Text("campaign_every_win", "Later wins", "Weitere Siege");
        Text("campaign_for_good", "For good", "Für immer");
        // The percent sign is part of the text, after a space in German, so the value has to come
        // without one.
        Text("campaign_lookout_gain", "Watchtower: {0}% more bread and iron.", "Wachturm: {0} % mehr Brot und Eisen.");
        Text("campaign_area_gain", "New plots to build on: {0}.", "Neue Bauplätze: {0}.");
        Text("campaign_area_swept", "The sleepwalkers move out, and Grete sweeps.", "Die Schlafwandler ziehen aus, und Grete fegt.");
        // The order is fixed by the placeholders: attack, defence, health.
        Text("campaign_enemy_numbers", "Attack {0}, defence {1}, health {2}", "Angriff {0}, Abwehr {1}, Gesundheit {2}");
        Text("outpost_unlock_title_001", "Lookout", "Ausguck");
        Text("outpost_unlock_desc_001", "A lookout needs somebody to wave to. Build the Watchtower first.",
            "Ein Ausguck braucht jemanden zum Zuwinken. Bau zuerst den Wachturm.");
    }
}
