namespace Tessaroon.Rows;

/// <summary>Texts of the confirmations, the network tip and the ticker.</summary>
internal sealed class DialogTexts : RowSet
{
    protected override void Write()
    {
        Text("UI_Window_TwiceNotarize_04", "Cancel", "Abbrechen");
        Text("spend_gems_title", "Spend gems?", "Mit Edelsteinen?");
        Text(
            "spend_gems_desc",
            "A few gems will settle this at once. Shall we?",
            "Mit ein paar Edelsteinen ist das sofort erledigt. Sollen wir?");
        Text("spend_zest_title", "Spend zest?", "Schwung nutzen?");
        Text("spend_zest_desc", "This takes some zest. Shall we?", "Das kostet etwas Schwung. Wollen wir?");
        Text("spend_gems_balance", "You have", "Du hast");
        Text("spend_gems_btn", "Pay", "Bezahlen");
        Text("serum_go_heroes_btn", "To the heroes", "Zu den Helden");
        Text("ui_free_hero_buy_info_title", "Not enough zest", "Zu wenig Schwung");
        Text("ui_free_hero_no_token_info", "Chapter boxes bring more.", "Kapiteltruhen bringen mehr.");
        Text("storage_full_title", "No more room", "Kein Platz mehr");
        Text("storage_full_desc", "Your storage cannot hold that much.", "So viel passt nicht in dein Lager.");
        Text("storage_full_btn", "Build a store", "Lager bauen");
        Text(
            "out_or_food_storage_desc_001",
            "No room for that much bread yet. A bigger store helps.",
            "Für so viel Brot fehlt der Platz. Bau dein Lager aus.");
        Text("out_or_food_storage_btn_001", "Make room", "Platz schaffen");
        Text(
            "out_or_iron_storage_desc_001",
            "No room for that much iron yet. A bigger store helps.",
            "Für so viel Eisen fehlt der Platz. Bau dein Lager aus.");
        Text("out_or_iron_storage_btn_001", "Make room", "Platz schaffen");
        Text(
            "alliance_war_chosen_war_hero_txt",
            "One of these heroes is in your war defence.",
            "Einer dieser Helden steht in deiner Kriegsabwehr.");
        Text(
            "alliance_war_can_not_despiot_test",
            "Take that hero out of your war defence first.",
            "Nimm den Helden zuerst aus der Kriegsabwehr.");
        Text(
            "top_player_sign_in",
            "Hats off: <color=#FFC83A>{0}</color> has just come to town!",
            "Hut ab: <color=#FFC83A>{0}</color> ist gerade in die Stadt gekommen!");
        Text("event_quest_tier_completed_txt", "All levels cleared!", "Alle Stufen geschafft!");
        Text("network_tip_weak", "Calling your city", "Wir rufen deine Stadt");
    }
}
