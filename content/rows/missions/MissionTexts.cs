/*
 * Registers the English and German wording for the mission windows, their refusals and the list of
 * recent rewards. Write covers the windows and then calls WriteRecord for the list. Nothing is
 * computed and the order of the entries has no effect, so what matters is that keys stay exact and
 * both languages keep the same placeholders.
 */
namespace Tessaroon.Rows;

/// <summary>The texts of the two mission windows and of the record of rewards.</summary>
internal sealed class MissionTexts : RowSet
{
    protected override void Write()
    {
        Text("mission_title", "Missions", "Aufträge");
        Text("chapter_mission_title", "Chapter missions", "Kapitelaufträge");
        Text("mission_go", "Go", "Los");
        Text("mission_claim", "Claim", "Abholen");
        Text("mission_reward_title", "Well done", "Gut gemacht");
        Text("mission_reward_line", "Henk has ticked it off.", "Henk hat es abgehakt.");
        Text("mission_reward_thanks", "Nice!", "Schön!");
        Text("mission_none", "All done. New missions come every day.", "Alles erledigt. Neue Aufträge kommen jeden Tag.");
        // The number in such a key says nothing about the content, so look a text up by its whole
        // key and not by its neighbours.
        Text("mission_list_desc_003", "Not yet", "Noch nicht");
        Text("mission_chest_skip", "Hurry", "Beeilen");
        Text("mission_chest_next", "The next chest is on its way", "Die nächste Truhe ist unterwegs");
        // The name of the building is left open in both languages and has to be supplied when the
        // text is shown.
        Text("mission_build_first", "Build this first: {0}", "Baue zuerst: {0}");
        Text("mission_no_plot", "There is no free plot for that yet.", "Dafür ist noch kein Bauplatz frei.");
        Text("chapter_mission_all_done", "Claim the chapter's reward", "Hol die Kapitelbelohnung ab");
        Text("chapter_mission_claim_first", "Claim the rewards above first.", "Hol erst die Belohnungen darüber ab.");
        Text("outpost_unlock_title_002", "Raids", "Raubzüge");
        Text("outpost_unlock_desc_002", "Raids start at the Watchtower. Build it first.",
            "Raubzüge beginnen am Wachturm. Bau ihn zuerst.");
        // The key comes from a constant, so the refusal and its wording cannot drift apart when
        // the key is renamed. The refusal for a second morning gift has its text in SignInRows.
        Text(MissionRefusals.NotDone, "That is not done yet.", "Das ist noch nicht erledigt.");
        Text(MissionRefusals.Gone, "That mission is no longer on the list.", "Dieser Auftrag steht nicht mehr auf der Liste.");
        WriteRecord();
    }

    private void WriteRecord()
    {
        Text("setting_reward_show_panel_title", "Recent rewards", "Letzte Belohnungen");
        Text("setting_reward_show_panel_tips_desc_2", "What you received last and where it came from, newest first.",
            "Was du zuletzt bekommen hast und woher, das Neueste zuerst.");
        Text("setting_reward_show_panel_gained_txt", "Received", "Erhalten");
        Text("setting_reward_show_panel_none", "Nothing yet. The day is young.", "Noch nichts. Der Tag ist jung.");
        // From here on, most entries name the source of a reward, such as a hunt, a mission or a
        // present. They are short nouns without a full stop, unlike the sentences above.
        Text("setting_reward_show_panel_titan_reward_desc", "Titan hunt", "Titanenjagd");
        Text("setting_reward_show_panel_reward_desc_001", "Campaign", "Kampagne");
        Text("setting_reward_show_panel_reward_desc_002", "Alliance war", "Allianzkrieg");
        Text("setting_reward_show_panel_reward_desc_003", "Mission", "Auftrag");
        Text("setting_reward_show_panel_reward_desc_004", "Morning gift", "Morgengeschenk");
        Text("setting_reward_show_panel_reward_desc_005", "Present", "Geschenk");
        Text("setting_reward_show_panel_reward_desc_006", "Shop and pass", "Laden und Pass");
        Text("setting_reward_show_panel_reward_desc_007", "Tarot", "Tarot");
        Text("setting_reward_show_panel_reward_desc_008", "Errand", "Besorgung");
        // Here the key speaks of a defeat panel and the text only of the city: a change of wording
        // shows wherever this key is used.
        Text("defeated_panel_btn_001", "City", "Stadt");
        Text("summon_artifact_name_001", "Artifacts", "Artefakte");
        Text("recent_activity_source_receivedpvpeventrewards", "Raid", "Raubzug");
        Text("setting_reward_show_mythic_titan_reward_desc", "Rare titan", "Seltener Titan");
    }
}
