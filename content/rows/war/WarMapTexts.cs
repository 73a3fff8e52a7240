namespace Tessaroon.Rows;

/// <summary>What the map of an alliance's war says.</summary>
internal sealed class WarMapTexts : RowSet
{
    protected override void Write()
    {
        Stages();
        Buttons();
        Hints();
    }

    private void Stages()
    {
        Text("alliance_war_preparation_title", "War begins in", "Krieg beginnt in");
        Text("alliance_war_time_of_war_title", "War ends in", "Krieg endet in");
        Text("alliance_war_finish_title", "The war is over", "Der Krieg ist vorbei");
        Text("alliance_war_start_soon", "Any moment", "Gleich");
        Text("event_quest_processing_txt", "Counting", "Auszählung");
        Text("alliance_war_victory_txt", "Victory", "Sieg");
        Text("alliance_war_defeated_txt", "Defeat", "Niederlage");
        Text("alliance_war_draw_txt", "Draw", "Unentschieden");
        Text("alliance_war_more_attacks", "more in {0}", "weitere in {0}");
        Text("alliance_war_tug_title", "Who is ahead", "Wer vorn liegt");
        Text(
            "alliance_war_tug_desc",
            "Whoever puts an opponent to bed earns points. More points win the war.",
            "Wer einen Gegner ins Bett bringt, bekommt Punkte. Mehr Punkte gewinnen den Krieg.");
    }

    private void Buttons()
    {
        Text("alliance_war_btn_find_opponent", "Find", "Suchen");
        Text("alliance_war_btn_edit_def_team", "My team", "Mein Team");
        Text("raids_ready_fight_panel_btn_002", "Attack", "Angreifen");
        Text("alliance_war_info", "Info", "Info");
        Text("alliance_war_menu_chat", "Chat on or off", "Chat an/aus");
        Text("alliance_war_menu_rules", "Rules", "Regeln");
        Text("alliance_war_menu_team", "Attack team", "Angriffsteam");
    }

    private void Hints()
    {
        Text("alliance_war_hint_before", "The others hide until the war begins.", "Bis zum Beginn verstecken sich die anderen.");
        Text("alliance_war_hint_pick", "Tap a camp to see who lives there.", "Tipp auf ein Lager, um zu sehen, wer dort wohnt.");
        Text("alliance_war_hint_after", "All camps are packed up. Good night!", "Alle Lager sind abgebaut. Gute Nacht!");
        Text("alliance_war_you", "You", "Du");
        Text("alliance_war_no_team", "Nobody stands guard here.", "Hier hält niemand Wache.");
        Text("alliance_war_team_gap", "Your defence team has room.", "Deine Abwehr hat noch Platz.");
        Text("alliance_war_spectator", "You are watching this war.", "Du schaust bei diesem Krieg zu.");
        Text("alliance_war_all_asleep", "Everybody over there is asleep.", "Drüben schlafen schon alle.");
        Text("alliance_war_preparation_tips", "Fill your defence team before they come.", "Füll deine Abwehr, bevor sie kommen.");
        Text("alliance_war_attack_opponents_tips", "Pick an opponent and attack.", "Such dir einen Gegner und greif an.");
        Text("alliance_war_finish_tips", "The war is over.", "Der Krieg ist vorbei.");
        Text("alliance_war_get_point_txt", "Points for your alliance: +{0}", "Punkte für deine Allianz: +{0}");
        Text("alliance_war_attack_error_001", "Somebody is at that door already.", "Vor der Tür steht schon jemand.");
        Text("alliance_war_attack_error_005", "Somebody has just left that door. Give it a moment.", "Da war gerade jemand. Warte kurz.");
    }
}
