namespace Tessaroon.Rows;

/// <summary>What the windows of the titan hunt say, and the line that its end writes into the alliance's room.</summary>
public sealed class TitanTexts : RowSet
{
    protected override void Write()
    {
        Hunt();
        Darts();
        Results();
        var news = Text(
            "alliancenotice_titanattacker_notice", "The titan hunt is over. The damage:", "Die Titanenjagd ist vorbei. Der Schaden:");
        Add(new ConfAllianceNotice(AllianceNotices.TitanAttacker, news));
    }

    private void Hunt()
    {
        Text("titan_hunt_title", "Titan hunt", "Titanenjagd");
        Text("titan_rare", "Rare", "Selten");
        Text("titan_next", "The next one gets up in", "Nächster Titan in");
        Text("titan_next_map", "Next titan", "Nächster Titan");
        Text("titan_next_soon", "The next one is stirring.", "Der nächste regt sich schon.");
        Text("titan_none", "All titans are asleep. Long may it last.", "Alle Titanen schlafen. Hoffentlich noch lange.");
        Text("titan_most_damage", "Most damage", "Größter Schaden");
        Text("titan_most_attacks", "Most attacks", "Meiste Angriffe");
        Text("titan_nobody_yet", "Nobody yet", "Noch niemand");
        Text("titan_log", "Latest attacks", "Letzte Angriffe");
        Text("titan_log_empty", "Nobody has said good night to him yet.", "Noch niemand hat ihm gute Nacht gesagt.");
        Text("titan_hunt_panel_desc_003", "{0}: {1}, {2} damage", "{0}: {1}, {2} Schaden");
        Text("titan_to_bed", "To bed!", "Ab ins Bett!");
        Text("titan_no_horn", "Out of breath", "Außer Puste");
        Text("titan_no_horn_desc", "Every attack takes a horn. You can blow the next one in {0}.",
            "Jeder Angriff kostet ein Horn. Ins nächste kannst du in {0} blasen.");
        Text("titan_later", "Later", "Später");
        Text("titan_map_button", "Titan", "Titan");
        Text("titan_defeated_desc_001", "Tucked in", "Im Bett");
        Text("titan_escaped_desc_001", "Got away", "Entwischt");
        Text("player_info_panel_btn_001", "View", "Ansehen");
    }

    private void Darts()
    {
        Text("titan_harpoon_hit_number_txt", "Dart hits: {0}", "Pfeiltreffer: {0}");
        Text("titan_harpoon_tips_title", "Dart hits: {0}", "Pfeiltreffer: {0}");
        Text("titan_harpoon_tips_desc",
            "At {0}, {1} and {2} hits the reward grows by a quarter of its bread and iron.",
            "Bei {0}, {1} und {2} Treffern gibt es jeweils ein Viertel mehr Brot und Eisen.");
        Text("titan_darts_note", "Up to 3 darts fly along, the best first.", "Bis zu 3 Pfeile fliegen mit, die besten zuerst.");
    }

    private void Results()
    {
        Text("titan_battle_title", "Good night?", "Gute Nacht?");
        Text("titan_battle_won", "Good night!", "Gute Nacht!");
        Text("titan_battle_result_desc_002", "Your damage: ", "Dein Schaden: ");
        Text("titan_battle_result_desc_003", "Most damage: ", "Größter Schaden: ");
        Text("titan_escaped_time_desc_001", "Gets away in: ", "Entwischt in: ");
        Text("titan_asleep", "He is asleep. Tiptoe.", "Er schläft. Jetzt leise, auf Zehenspitzen.");
        Text("titan_still_up", "He is still up.", "Er ist noch wach.");
        Text("titan_too_late",
            "The hunt was over before your attack was. You get your horn back, and the damage does not count.",
            "Die Jagd war vor deinem Angriff vorbei. Dein Horn ist zurück, und der Schaden zählt nicht.");
        Text("titan_once_more", "Once more", "Noch einmal");
        Text("titan_to_map", "To the map", "Zur Karte");
        Text("titan_results_title", "Hunt over", "Jagd vorbei");
        Text("titan_your_place", "Your place", "Platz");
        Text("titan_your_damage", "Your damage", "Schaden");
        Text("ui_tips_title_titan_results", "Hunt reward", "Jagdbeute");
        Text("titan_hunt_results_desc_004", "Consolation prize", "Trostpreis");
        Text("ui_tips_content_titan_results_002",
            "Its grade is the number of the titan's stars. Less than half of the average damage costs one.",
            "Ihre Stufe ist die Sternzahl des Titanen. Weniger als der halbe mittlere Schaden kostet eine.");
        Text("ui_tips_content_titan_results_001",
            "He got away, which costs one grade. Less than half of the average damage costs another.",
            "Er ist entwischt, das kostet eine Stufe. Weniger als der halbe mittlere Schaden kostet noch eine.");
        Text("titan_rewards_title", "Hunt rewards", "Jagdbeute");
        Text("titan_rewards_note", "The more stars he has, the higher the grade and the bigger each pile. If he gets away, it is one lower.",
            "Mehr Sterne, höhere Stufe, mehr Beute. Entwischt er, ist es eine Stufe weniger.");
        Text("reward_Titan_title_002", "Grade {0}", "Stufe {0}");
    }
}
