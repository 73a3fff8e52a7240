namespace Tessaroon.Rows;

/// <summary>Why something cannot be done in an alliance.</summary>
internal sealed class AllianceRefusalTexts : RowSet
{
    protected override void Write()
    {
        Texts();
        Joining();
        Offices();
        WarAndTitans();
    }

    private void Texts()
    {
        Text("alliance_name_erroe_desc_001", "That name is too short for a banner.", "Der Name ist zu kurz für ein Banner.");
        Text(
            "alliance_name_erroe_desc_002",
            "That name will not go on a banner. Mind its length and your manners.",
            "Der Name kommt auf kein Banner. Achte auf Länge und Manieren.");
        Text("alliance_name_erroe_desc_003", "Another alliance has that name already.", "So heißt schon eine andere Allianz.");
        Text("alliance_description_erroe_desc_001", "The description is too long.", "Die Beschreibung ist zu lang.");
        Text("alliance_setting_featured_error_001", "The notice is too long.", "Der Aushang ist zu lang.");
        Text("alliance_join_message_erroe_desc_001", "Your request did not arrive. Try fewer words.",
            "Die Anfrage kam nicht an. Fass dich kürzer.");
        Text("alliance_too_little_zest", "Too little zest. Chapter boxes bring more.", "Zu wenig Schwung. Kapiteltruhen bringen mehr.");
    }

    private void Joining()
    {
        Text(
            "alliance_too_young",
            $"Alliances take you in from level {StartRows.AllianceLevel}.",
            $"Allianzen nehmen dich ab Stufe {StartRows.AllianceLevel} auf.");
        Text("alliance_join_error_tips_001", "They ask for more medals than you have.", "Dafür fehlen dir noch Medaillen.");
        Text("alliance_join_error_tips_002", "The alliance is full.", "Die Allianz ist voll.");
        Text("alliance_join_error_tips_003", "This alliance no longer exists.", "Diese Allianz gibt es nicht mehr.");
        Text("alliance_join_error_tips_004", "You are in an alliance already.", "Du bist schon in einer Allianz.");
        Text("alliance_request_join_tips_003", "You have asked already. Give them time.", "Du hast schon gefragt. Gib ihnen Zeit.");
        Text("alliance_request_join_tips_004", "Too many are waiting there. Ask later.", "Dort warten zu viele. Frag später.");
        Text("alliance_accept_error_tips_001", "They are in an alliance by now.", "Die Person hat inzwischen eine Allianz.");
        Text("alliance_application_error_001", "That request is no longer open.", "Diese Anfrage ist nicht mehr offen.");
    }

    private void Offices()
    {
        Text("without_permission_tips_001", "Your rank does not allow that.", "Das erlaubt dein Rang nicht.");
        Text("alliance_operation_error_tips_001", "You are not in this alliance.", "Du bist nicht in dieser Allianz.");
        Text("alliance_meaber_error_tips_001", "They no longer hold that place.", "Die Person hat diesen Platz nicht mehr.");
        Text("alliance_promote_error_tips_001", "All places of that rank are taken.", "Alle Plätze dieses Rangs sind besetzt.");
        Text("alliance_transfer_error_tips_001", "Hand the lead to a co-leader first.", "Übergib die Leitung erst an einen Vize.");
        Text("alliance_recall_panel_desc_003", "Be a member for a day first.", "Sei erst einen Tag lang Mitglied.");
        Text("alliance_recall_error_tips_001", "You lead the alliance already.", "Du leitest die Allianz schon.");
        Text("alliance_recall_error_tips_002", "The leader has been awake lately.", "Die Leitung war kürzlich wach.");
    }

    private void WarAndTitans()
    {
        Text("alliance_kick_txt", "You are no longer in the alliance.", "Du bist nicht mehr in der Allianz.");
        Text("titan_active_close_txt", "The hunt is over.", "Die Jagd ist vorbei.");
        Text("titan_active_open_txt", "A titan is up.", "Ein Titan ist wach.");
        Text("alliance_war_energy_title", "Attacks", "Angriffe");
        Text("alliance_war_energy_desc", "How often you can still attack in this war.", "So oft darfst du in diesem Krieg noch angreifen.");
        Text("alliance_war_total_war_energy_txt", "Attacks left: {0}", "Angriffe übrig: {0}");
        Text("alliance_war_not_open_tips_001", "Update the game to take part.", "Aktualisiere das Spiel, um mitzumachen.");
        Text("alliance_war_join_error_001", "Wars are fought from level {0}.", "Kriege gibt es ab Stufe {0}.");
        Text("alliance_war_join_error_002", "Your alliance needs {0} war points first.", "Deine Allianz braucht erst {0} Kriegspunkte.");
        Text("alliance_war_join_error_003", "Your alliance is too large for a war.", "Deine Allianz ist zu groß für einen Krieg.");
        Text("alliance_war_out_desc", "Your alliance stays out of wars.", "Deine Allianz hält sich aus Kriegen heraus.");
        Text("alliance_war_out_tips_title", "War", "Krieg");
        Text("alliance_war_out_tips_desc_002", "You are about to miss the war. Have a look?", "Du verpasst gleich den Krieg. Nachsehen?");
        Text("alliance_setting_panel_btn_001", "Yes", "Ja");
        Text("alliance_war_chest_title", "War chest", "Kriegstruhe");
        Text("alliance_war_chest_level_txt", "It is all yours.", "Alles für dich.");
    }
}
