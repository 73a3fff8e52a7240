namespace Tessaroon.Rows;

/// <summary>What the alliance's windows and another player's profile say.</summary>
internal sealed class AllianceTexts : RowSet
{
    protected override void Write()
    {
        Page();
        Forms();
        Joining();
        Board();
        Profile();
        Officers();
    }

    private void Page()
    {
        Text("alliance_title", "Alliance", "Allianz");
        Text("alliance_tab_members", "Members", "Mitglieder");
        Text("alliance_tab_titan", "Titan", "Titan");
        Text("alliance_main_panel_pag_003", "War", "Krieg");
        Text("alliance_tab_search", "Search", "Suche");
        Text("alliance_ranking", "Ranking", "Rangliste");
        Text("alliance_main_panel_leader_001", "{0}", "{0}");
        Text("alliance_main_panel_members_001", "Members {0}", "Mitglieder {0}");
        Text("alliance_main_panel_score_001", "{0} points", "{0} Punkte");
        Text("alliance_main_panel_required_001", "from {0}", "ab {0}");
        Text("alliance_main_panel_type_001", "{0}", "{0}");
        Text("alliance_panel_open_desc_001", "Open", "Offen");
        Text("alliance_panel_invite_only_desc_001", "On request", "Auf Anfrage");
        Text("alliance_leader_name_001", "Led by {0}", "Leitung: {0}");
        Text("alliance_score_number_001", "{0} points", "{0} Punkte");
        Text("alliance_tips_title_001", "Points", "Punkte");
        Text(
            "alliance_score_tips_desc_artifact_001",
            "Medals of all members: {0}\nTitans: {1}\nWars: {2}",
            "Medaillen aller Mitglieder: {0}\nTitanen: {1}\nKriege: {2}");
        Text("ui_tips_title_alliance_language", "Language", "Sprache");
        Text("ui_tips_content_alliance_language", "What is spoken in this alliance's chat.", "Was im Chat dieser Allianz gesprochen wird.");
        Text("alliance_rights_title", "Ranks and rights", "Wer darf was");
        Text("alliance_unlock_panel_desc_001", "Alliances take you in from level {0}.", "Allianzen nehmen dich ab Stufe\u00A0{0}\u00A0auf.");
        Text("alliance_main_panel_btn_002", "Leave", "Austreten");
        Text(
            "alliance_leave_panel_desc_001",
            "Leave {0}? They will keep your mug. If players founded the alliance, it ends with the last of them.",
            "Aus {0} austreten? Deine Tasse bleibt dort. Haben Spieler die Allianz gegründet, endet sie mit dem letzten.");
        Text(
            "alliance_leave_panel_desc_002",
            "You are the last one in {0}. If you leave, the alliance ends.",
            "Außer dir ist niemand in {0}. Wenn du gehst, endet die Allianz.");
        Text(
            "alliance_leave_panel_desc_003",
            "Somebody has to lead {0}. Hand the lead to a co-leader first.",
            "Jemand muss {0} leiten. Übergib die Leitung erst an einen Vize.");
        Text("alliance_leave_war", "Leaving also ends your attacks in this war.", "Mit dem Austritt enden auch deine Angriffe in diesem Krieg.");
    }

    private void Forms()
    {
        Text("alliance_list_title", "Alliances", "Allianzen");
        Text("alliance_tab_join", "Join", "Beitreten");
        Text("alliance_tab_create", "Create", "Gründen");
        Text("alliance_form_name", "Name", "Name");
        Text("alliance_form_name_hint", "What are you called?", "Wie heißt ihr?");
        Text("alliance_form_desc", "What you stand for", "Wofür ihr steht");
        Text("alliance_form_desc_hint", "We start at five. Bring a spoon.", "Wir fangen um fünf an. Bring einen Löffel mit.");
        Text("alliance_form_cloth", "Cloth", "Tuch");
        Text("alliance_form_sign", "Sign", "Zeichen");
        Text("alliance_form_type", "Joining", "Beitritt");
        Text("alliance_form_medals", "Medals needed", "Medaillen nötig");
        Text("alliance_form_war", "Take part in wars", "An Kriegen teilnehmen");
        Text("alliance_save", "Save", "Speichern");
        Text(
            "alliance_create_completion_desc_001",
            "Your banner is up. Others can find your name under \"Join\".",
            "Euer Banner hängt. Wer mitmachen will, findet euren Namen unter „Beitreten“.");
        Text("alliance_options_title", "Manage", "Verwalten");
        Text("alliance_settings_title", "Settings", "Einstellungen");
        Text("alliance_labels_title", "Labels", "Merkmale");
        Text("alliance_labels_desc", "What should others know of you?", "Was sollen andere über euch wissen?");
        Text("alliance_creat_panel_desc_002", "Labels left: {0}", "Noch wählbar: {0}");
    }

    private void Joining()
    {
        Text("alliance_search_hint", "Name of an alliance", "Name einer Allianz");
        Text(
            "alliance_search_nothing",
            "No alliance to be found.\nTry another name, or found your own.",
            "Keine Allianz zu finden.\nVersuch einen anderen Namen oder gründe selbst eine.");
        Text("alliance_search_no_other", "No alliance to be found.\nTry another name.",
            "Keine Allianz zu finden.\nVersuch einen anderen Namen.");
        Text("alliance_medals_missing", "{0} <sprite=icons/Medal> missing", "Noch {0} <sprite=icons/Medal>");
        Text("alliance_ask", "Ask to join", "Anfragen");
        Text("alliance_asked", "Asked", "Angefragt");
        Text("alliance_ask_words", "A few words about you", "Ein paar Worte über dich");
        Text("alliance_request_join_desc_001", "Room for one more? I bring my own mug.", "Ist noch Platz? Ich bringe meine Tasse mit.");
        Text("alliance_application_tips_001", "Your request is on their table.", "Deine Anfrage liegt auf dem Tisch.");
        Text("alliance_join_completion_desc_001", "Welcome to {0}. Pull up a chair.", "Willkommen bei {0}. Nimm dir einen Stuhl.");
        Text("alliance_requests_title", "Requests", "Anfragen");
        Text("alliance_requests_none", "Nobody is waiting at the door.", "Niemand wartet vor der Tür.");
        Text("alliance_accept", "Accept", "Annehmen");
        Text("alliance_reject", "Decline", "Ablehnen");
    }

    private void Board()
    {
        Text("alliance_featured_tips_title_001", "Notice", "Aushang");
        Text(
            "alliance_featured_tips_desc_001",
            "Only members see the notice. Leader and co-leaders write it.",
            "Den Aushang sehen nur Mitglieder. Leitung und Vizes schreiben ihn.");
        Text("alliance_board_empty", "Nothing is pinned up.", "Es hängt nichts aus.");
        Text("alliance_board_edit", "Edit", "Bearbeiten");
        Text("alliance_board_hint", "What all members should know", "Was alle Mitglieder wissen sollen");
    }

    private void Profile()
    {
        Text("player_info_title", "Profile", "Steckbrief");
        Text("player_info_panel_desc_001", "Last awake: ", "Zuletzt wach: ");
        Text("player_info_team_cost", "Cost {0}", "Kosten {0}");
        Text("player_info_no_team", "No team stands guard.", "Kein Team hält Wache.");
        Text("player_info_no_alliance", "In no alliance.", "In keiner Allianz.");
        Text("player_info_not_found", "That player cannot be found just now.", "Diese Person ist gerade nicht zu finden.");
        Text("player_info_alliance_join_desc_001", "Joined: {0}", "Beitritt: {0}");
        Text("UI_Window_EditTeamScript_04", "Defence team", "Abwehrteam");
        Text("special_team_title_txt_001", "Team", "Team");
        Text("ui_tips_title_TeamPower", "Power", "Stärke");
        Text("ui_tips_content_TeamPower", "Heroes, troops and artifacts together.", "Helden, Truppen und Artefakte zusammen.");
    }

    private void Officers()
    {
        Text("player_info_alliance_officer_btn_001", "Dismiss", "Entlassen");
        Text("player_info_alliance_officer_btn_002", "Promote", "Befördern");
        Text("player_info_alliance_officer_btn_003", "Demote", "Abstufen");
        Text("player_info_alliance_officer_btn_004", "Recall", "Ablösen");
        Text("alliance_kick_panel_desc_001", "Dismiss {0} from the alliance?", "{0} aus der Allianz entlassen?");
        Text("alliance_kick_panel_desc_002", "{1} has dismissed you from {0}.", "{1} hat dich aus {0} entlassen.");
        Text("alliance_member_demote_desc_001", "Demote {0} to {1}?", "{0} auf den Rang {1} abstufen?");
        Text("alliance_member_promote_desc_001", "Promote {0} to {1}?", "{0} auf den Rang {1} befördern?");
        Text("alliance_member_promote_desc_002", "Make {0} the {1}? You will be {2}.", "{0} die {1} übergeben? Du bist dann {2}.");
        Text("alliance_recall_panel_desc_001", "{0} has been asleep for ages. Take over the lead?",
            "{0} schläft schon lange. Leitung übernehmen?");
        Text(
            "alliance_recall_panel_desc_002",
            "You were away for a long time, so {0} leads the alliance now.",
            "Du warst lange fort, darum leitet jetzt {0} die Allianz.");
        Text("alliance_kick_tips_001", "Dismissed.", "Entlassen.");
        Text("alliance_promote_tips_001", "Promoted. The chair is softer there.", "Befördert. Der Stuhl dort ist weicher.");
        Text("alliance_demote_tips_001", "Demoted.", "Abgestuft.");
        Text("alliance_transfer_tips_001", "You have handed over the lead.", "Du hast die Leitung übergeben.");
        Text("alliance_recall_tips_001", "You lead the alliance now.", "Du leitest jetzt die Allianz.");
        Text("alliance_accept_tips_001", "Accepted.", "Angenommen.");
        Text("alliance_reject_tips_001", "Declined.", "Abgelehnt.");
    }
}
