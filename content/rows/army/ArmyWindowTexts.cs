namespace Tessaroon.Rows;

/// <summary>Texts of the windows in which troops and artifacts are listed, looked at and grown.</summary>
internal sealed class ArmyWindowTexts : RowSet
{
    protected override void Write()
    {
        Lists();
        Details();
        Growth();
        Questions();
    }

    private void Lists()
    {
        Text("army_troops", "Troops", "Truppen");
        Text("army_artifacts", "Artifacts", "Artefakte");
        Text("army_no_troops", "Only the neighbours march along.\nTroops come from raid boxes, titans and the tarot.",
            "Nur die Nachbarschaft zieht mit.\nTruppen gibt es aus Raubzugtruhen, von Titanen und beim Tarot.");
        Text("army_no_artifacts", "The cart is still empty.\nArtifacts come from titans, wars and the tarot.",
            "Die Lore ist noch leer.\nArtefakte gibt es von Titanen, aus Kriegen und beim Tarot.");
        Text("army_sort_stars", "Stars", "Sterne");
        Text("army_sort_element", "Element", "Element");
        Text("army_sort_name", "Name", "Name");
    }

    private void Details()
    {
        Text("army_preview", "Preview", "Vorschau");
        Text("army_troop_preview", "This is what it can become.", "Das kann daraus werden.");
        Text("army_ok_all", "Show all", "Alle zeigen");
        Text("artifact_for_learning", "Nobody carries this one.\nOther artifacts learn a great deal from it when they train.",
            "Das trägt niemand.\nAndere Artefakte lernen beim Training eine Menge daraus.");
        Text("artifact_without_skills", "What you see is what it does.\nArtifacts of three stars and more have powers to wake.",
            "Mehr steckt nicht drin.\nIn Artefakten ab drei Sternen schlummern Kräfte.");
        Text("ui_tips_title_Power", "Power", "Stärke");
        Text("ui_tips_artifact_content_Power", "All its values in one number.", "Alle Werte in einer Zahl.");
        Text("ui_tips_title_Rarity", "Stars", "Sterne");
        Text("ui_tips_artifact_content_Rarity", "A hero of its element needs as many stars to carry it.",
            "Ein Held seines Elements braucht ebenso viele Sterne, um es zu tragen.");
        Text("UI_Window_HeroInfoScript_01", "Level", "Stufe");
        Text("ui_tips_content_artifact_Level", "Each level adds attack, defence and health.",
            "Jede Stufe bringt Angriff, Abwehr und Gesundheit.");
        Text("UI_Artifact_Panel_Evolution_txt", "Rank", "Rang");
        Text("ui_tips_content_artifact_Ascension", "Each rank wakes one power, and they all add up.",
            "Jeder Rang weckt eine Kraft, und alle zählen zusammen.");
    }

    private void Growth()
    {
        Text("barracks_level_up_panel_title_001", "Train", "Trainieren");
        Text("UI_Artifact_Panel_LevelUp_btn", "Train", "Trainieren");
        Text("UI_Artifact_Panel_Evolve_btn", "Evolve", "Veredeln");
        Text("barracks_level_up_panel_desc_001", "Up to level {0} with Alchemy Lab {1}", "Bis Stufe {0} mit Alchemielabor {1}");
        Text("army_needs_lab", "Troops need an Alchemy Lab to grow.", "Truppen wachsen nur mit Alchemielabor.");
        Text("Artifact_Evolve_Panel_title_2", "Wanted: {1} x {2}", "Gesucht: {1} x {2}");
        Text("army_troops_chosen", "troops chosen.\nThey leave for good.", "Truppen gewählt.\nSie gehen für immer.");
        Text("army_artifacts_chosen", "artifacts chosen.\nThey are used up.", "Artefakte gewählt.\nSie werden verbraucht.");
        Text("army_no_troop_material", "A troop learns from others of its element. You have no others yet.",
            "Eine Truppe lernt von anderen ihres Elements. Du hast noch keine weiteren.");
        Text("army_no_artifact_material", "An artifact grows by using up others. You have no others yet.",
            "Ein Artefakt wächst, indem es andere aufbraucht. Du hast noch keine weiteren.");
        Text("select_artifact_max_desc_001", "Ten at a time is plenty.", "Zehn auf einmal sind genug.");
        Text("artifact_evolve_total_select_txt", "It takes only {0}.", "Es braucht nur {0}.");
        Text("growth_choose_first", "Choose from the list first.", "Wähle erst aus der Liste.");
        Text("growth_nothing_fits", "Nothing in the list can be used for that.", "Aus der Liste lässt sich dafür nichts verwenden.");
        Text("growth_tap_to_skip", "Tap to skip", "Tippen zum Überspringen");
        Text("army_result_level", "Level {0}", "Stufe {0}");
        Text("army_result_rank", "Rank {0}", "Rang {0}");
        Text("army_result_learnt", "A bit wiser", "Dazugelernt");
    }

    private void Questions()
    {
        Text("level_up_high_rarity_desc_002", "Trained or rare, and gone for good afterwards: {0}. Go on?",
            "Geübt oder selten, und danach für immer fort: {0}. Weiter?");
        Text("level_up_high_rarity_artifact_desc_001", "Valuable, and gone for good afterwards: {0}. Go on?",
            "Wertvoll und danach für immer fort: {0}. Weiter?");
        Text("level_up_high_rarity_artifact_desc_002", "Trained or evolved, and gone for good afterwards: {0}. Go on?",
            "Trainiert oder veredelt und danach für immer fort: {0}. Weiter?");
        Text("alliance_war_chosen_war_troop_txt", "In your war team, and gone for good afterwards: {0}. Go on?",
            "In deinem Kriegsteam und danach für immer fort: {0}. Weiter?");
        Text("alliance_war_chosen_war_artifact_txt", "With your war team, and gone for good afterwards: {0}. Go on?",
            "Bei deinem Kriegsteam und danach für immer fort: {0}. Weiter?");
        Text("insufficient_resources_title_001", "Not enough", "Nicht genug");
        Text("insufficient_artifact_resources_desc_001", "Your stores don't cover that. Bread comes from the farms, zest from titans and chapter boxes.",
            "Dafür reicht dein Vorrat nicht. Brot kommt von den Höfen, Schwung von Titanen und aus Kapiteltruhen.");
    }
}
