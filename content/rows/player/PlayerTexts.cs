/*
 * Holds only texts about the player, in English and German, with placeholders where a value
 * belongs.
 */
namespace Tessaroon.Rows;

/// <summary>How long ago something was, and what the server has to tell about the player.</summary>
internal sealed class PlayerTexts : RowSet
{
    protected override void Write()
    {
        // This one has no number to fill in. The next three take minutes, hours and days.
        Text("player_info_panel_desc_007", "just now", "gerade eben");
        Text("player_info_panel_desc_002", "{0}m ago", "vor {0} Min.");
        Text("player_info_panel_desc_003", "{0}h ago", "vor {0} Std.");
        Text("player_info_panel_desc_004", "{0}d ago", "vor {0} Tg.");
        Text("raids_rank_panel_desc_004", "Rank {0}", "Platz {0}");
        // Both languages have the same pattern, since it is made of values and punctuation alone.
        Text("alliance_notice_damage_007", "{0}. {1}: {2}", "{0}. {1}: {2}");
        Text("Function_close_title", "Closed", "Geschlossen");
        Text("Function_close_text_tips", "This is closed for now. Look in again later.", "Hier ist gerade zu. Schau später wieder vorbei.");
        Text("use_relic_success", "It works. Your city makes more for a while.", "Es wirkt. Deine Stadt schafft eine Weile mehr.");
        Text("UI_Window_SetNameScript_01", "That name can't be had. Try another.", "Der Name ist nicht zu haben. Nimm einen anderen.");
    }
}
