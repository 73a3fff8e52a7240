namespace Tessaroon.Rows;

/// <summary>What the windows of forge, lodge and camp say.</summary>
internal sealed class WorkshopTexts : RowSet
{
    protected override void Write()
    {
        WriteRefusals();
        WriteLists();
        WriteQuestions();
        WriteCamp();
    }

    private void WriteRefusals()
    {
        Text(WorkshopRefusals.InUse, "One job at a time. Finish and collect first.", "Erst fertig machen und abholen.");
        Text(WorkshopRefusals.Idle, "Nothing is under way here any more.", "Hier ist nichts mehr in Arbeit.");
        Text(WorkshopRefusals.Full, "No more fits into one batch.", "Mehr passt nicht in einen Auftrag.");
        Text(WorkshopRefusals.NoSuchFormula, "That is not made here.", "Das wird hier nicht gemacht.");
        Text(WorkshopRefusals.LevelTooLow, "This building needs an upgrade first.", "Dafür muss erst ausgebaut werden.");
        Text(WorkshopRefusals.NotResearched, "That needs research first.", "Das muss erst erforscht werden.");
        Text(WorkshopRefusals.Known, "That is researched already.", "Das ist schon erforscht.");
        Text(WorkshopRefusals.Elsewhere, "Being researched next door.", "Wird nebenan erforscht.");
        Text(WorkshopRefusals.NothingReady, "Nothing is ready yet.", "Noch ist nichts fertig.");
        Text(WorkshopRefusals.NoPlace, "The hero list is full. They wait in the camp.", "Die Heldenliste ist voll. Die Neuen warten hier.");
        Text(WorkshopRefusals.NoTeacher, "A class needs a teacher. Appoint a hero.", "Ein Kurs braucht eine Leitung. Ernenne jemanden.");
        Text("ui_no_food_to_craft_exp_item_text", "Not enough bread or people for that.", "Dafür fehlen Brot oder Leute.");
    }

    private void WriteLists()
    {
        Text("UI_Window_BagScript_07", "Craft", "Herstellen");
        Text("Btn_Name_Train", "Recruit", "Ausbilden");
        Text("Btn_Name_Collect", "Collect", "Abholen");
        Text("train_collect_txt", "Collect {0}/{1}", "Abholen {0}/{1}");
        Text("blacksmith_craft_panel_btn_002", "Research", "Erforschen");
        Text("blacksmith_craft_panel_desc_003", "<size=58>{0}</size>\nto go", "<size=58>{0}</size>\nin Arbeit");
        Text("training_ground_train_panel_desc_001", "<size=58>{0}</size>\nin class", "<size=58>{0}</size>\nim Kurs");
        Text("blacksmith_craft_panel_desc_006", "From building level {0}", "Ab Gebäudestufe {0}");
        Text("workshop_finish", "Finish", "Sofort");
        Text("workshop_researching", "Being researched. Please do not touch.", "Wird erforscht. Bitte nichts anfassen.");
        Text("workshop_research_done", "The research is done. It even works.", "Fertig erforscht. Es klappt sogar.");
        Text("workshop_batch_done", "Ready: {0}", "Fertig: {0}");
        Text("workshop_preview", "Some day", "Irgendwann");
    }

    private void WriteQuestions()
    {
        Text("blacksmith_research_panel_desc_001", "You have {0}", "Du hast {0}");
        Text("blacksmith_research_panel_desc_002", "Research: {0}", "Forschung: {0}");
        Text("blacksmith_craft_panel_desc_007", "Each takes {0}", "Je Stück {0}");
        Text("training_ground_train_panel_desc_003", "Each takes {0}", "Je Held {0}");
        Text("workshop_no_materials", "Paid only once, and without materials.", "Nur einmal zu zahlen, ohne Material.");
        Text("workshop_one_more_title", "One more?", "Noch mehr?");
        Text("workshop_one_more", "Missing for one more: {0}.", "Noch nötig: {0}.");
        Text("workshop_researched_title", "Researched", "Erforscht");
        Text("workshop_recipe_known", "A new recipe", "Ein neues Rezept");
        Text("workshop_class_known", "A new class", "Ein neuer Kurs");
        Text("workshop_crafted_title", "Freshly made", "Frisch gemacht");
        Text("workshop_in_the_bag", "Now in your bag", "Jetzt in deiner Tasche");
        Text("workshop_material_later", "Missing: {0}. Levels that are still ahead of you have some.",
            "Zu wenig: {0}. Das gibt es in Etappen, die noch vor dir liegen.");
        Text("harpoons_not_enough_txt", "Materials are missing. Better darts are made of the darts before them.",
            "Es fehlt Material. Bessere Pfeile entstehen aus den Pfeilen davor.");
        Text("stop_crafting_title_001", "Stop crafting?", "Aufhören?");
        Text("stop_crafting_desc_001", "This is the last one. Its price comes back, as far as the stores hold it.",
            "Das ist das letzte Stück. Sein Preis kommt zurück, soweit die Lager ihn fassen.");
        Text("stop_training_title_001", "End the class?", "Kurs beenden?");
        Text("stop_training_desc_001", "This is the last pupil. The price comes back, as far as there is room.",
            "Es lernt nur noch eine Person. Der Preis kommt zurück, soweit Platz ist.");
        Text("stop_crafting_btn_001", "Stop", "Aufhören");
        Text("remove_from_queue_title_001", "One less?", "Eins weniger?");
        Text("remove_from_queue_desc_001", "Part of the price would not come back, as there is no room for it.",
            "Ein Teil des Preises käme nicht zurück. Dafür ist kein Platz.");
        Text("remove_from_queue_btn_001", "Remove", "Entfernen");
    }

    private void WriteCamp()
    {
        Text("workshop_teacher", "Teacher", "Leitung");
        Text("workshop_odds_stars", "Stars", "Sterne");
        Text("workshop_odds_elements", "Elements", "Elemente");
        Text("workshop_new_heroes", "New heroes", "Neue Helden");
        Text("decimal_separator", ".", ",");
        Text("ui_produce_star_weight", "{0}%", "{0} %");
        Text("ui_produce_color_weight", "{0}%", "{0} %");
        Text("ui_produce_color_weight_simple", "{0}%", "{0} %");
        Text("ui_exp_bag_not_have_space_title", "No room", "Kein Platz");
        Text("ui_exp_bag_not_have_space_text", "There is no room for more lessons. Use some to train a hero.",
            "Für mehr Lehrstoff ist kein Platz. Trainiere damit einen Helden.");
        Text("hero_full_btn_002", "More room", "Mehr Platz");
    }
}
