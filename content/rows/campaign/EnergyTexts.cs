/*
 * Writes the fixed English and German wording for refilling world energy, raid flags, tower keys
 * and titan breath, and for sweeping levels. Everything happens in Write, where each text stands
 * alone under its key, so the order of the calls only groups them for the reader.
 */
namespace Tessaroon.Rows;

/// <summary>The words of the windows that refill an energy, and of the sweep.</summary>
internal sealed class EnergyTexts : RowSet
{
    protected override void Write()
    {
        Text("energy_out_panel_title_world_energy", "Energy", "Energie");
        Text("energy_out_panel_title_raid_energy", "Raid flags", "Raubzugfahnen");
        Text("energy_out_panel_desc_world_energy_001", "This fills up by itself. A drink or the shop is quicker.",
            "Das füllt sich von allein. Schneller hilft ein Getränk oder der Laden.");
        Text("out_of_tower_energy_title", "Tower keys", "Turmschlüssel");
        Text("out_of_tower_energy_desc", "Each door of the tower takes a key.", "Jede Tür im Turm kostet einen Schlüssel.");
        Text("energy_drink", "Drink", "Trinken");
        Text("energy_to_shop", "To the shop", "Zum Laden");
        // The first number is what one drink adds, the second how many are left to use.
        Text("energy_owned", "+{0}, you have {1}", "+{0}, du hast {1}");
        Text("energy_full", "Full", "Voll");
        Text("energy_full_in", "Full in {0}", "Voll in {0}");

        // The numbered keys go in pairs of title and sentence: 11 with 12, 13 with 14, 15 with 16.
        Text("UI_Window_BagScript_11", "Coffee break", "Kaffeepause");
        // The 20 is plain wording while {0} is filled in, so a new amount has to be changed here
        // in both languages.
        Text("UI_Window_BagScript_12", "A cup gives 20 energy, also beyond your {0}.",
            "Eine Tasse gibt 20 Energie, auch über deine {0} hinaus.");
        Text("UI_Window_BagScript_13", "Juice break", "Saftpause");
        Text("UI_Window_BagScript_14", "A glass gives one raid flag.", "Ein Glas gibt eine Raubzugfahne.");
        Text("UI_Window_BagScript_15", "Wake-Up Can", "Weckdose");
        Text("UI_Window_BagScript_16", "A can gives the breath for one titan horn.", "Eine Dose gibt Puste für ein Titanenhorn.");
        Text("item_name_4005", "Golden Cup", "Goldbecher");
        Text("item_desc_4005", "A cup gives one tower key.", "Ein Becher gibt einen Turmschlüssel.");

        Text("sweep_times", "How often", "Wie oft");
        Text("sweep_most", "That is the most at a time. Then sweep again.", "Mehr geht nicht auf einmal. Danach gern noch mal.");
        Text("loot_no_room", "Not enough room for: {0}", "Zu wenig Platz für: {0}");
        Text("UI_Window_TwiceNotarize_10", "Tickets, please", "Fahrkarten, bitte");
        Text("UI_Window_TwiceNotarize_11", "Each sweep takes an Express Ticket. Chapter boxes and daily missions bring more.",
            "Jede Eilrunde kostet ein Eilticket. Kapiteltruhen und Tagesaufträge bringen neue.");

        // Only numbers and a slash, so both languages share one pattern.
        Text("raids_rank_panel_desc_002", "{0}/{1}", "{0}/{1}");
    }
}
