namespace Tessaroon.Rows;

/// <summary>Texts of the windows that build, explain, upgrade and convert a building, and of their questions about gems.</summary>
internal sealed class BuildingWindowTexts : RowSet
{
    protected override void Write()
    {
        Lists();
        Pages();
        Questions();
    }

    private void Lists()
    {
        Text("building_build_title", "Build", "Bauen");
        Text("building_build_btn", "Build", "Bauen");
        Text("building_build_empty",
            "All that fits this plot stands already. The weeds may stay.",
            "Was hierher passt, steht schon alles. Das Unkraut darf bleiben.");
        Text("building_missing", "{0} missing", "Noch {0} nötig");
        Text("UI_Window_Construst_02", "You have {0}. City Hall {1} allows one more.", "Du hast {0}. Mehr gibt es ab Rathaus {1}.");
        Text("building_convert_title", "Convert", "Umbauen");
        Text("building_convert_btn", "Convert", "Umbauen");
        Text("building_convert_empty",
            "There is nothing it could become just now. A higher City Hall may help.",
            "Daraus lässt sich gerade nichts machen. Ein höheres Rathaus kann helfen.");
        Text("building_convert_desc_001",
            "Henk packs it away with its level and makes room for something else. You can have it back any time.",
            "Henk packt es samt Stufe ein und macht Platz für etwas anderes. Du bekommst es jederzeit zurück.");
        Text("building_convert_desc_002",
            "Henk packs it away with its level and unpacks an old one. He has kept every nail.",
            "Henk packt es samt Stufe ein und ein altes wieder aus. Er hat jeden Nagel aufgehoben.");
        Text("building_upgrade_convert_desc_001", "Upgrade to level {0} first.", "Möglich ab Stufe {0}.");
        Text("building_upgrade_convert_desc_002", "Needs City Hall {0}.", "Ab Rathaus {0}.");
        Text("building_convert_loss", "{0}: {1} → {2}", "{0}: {1} → {2}");
        Text("building_convert_loss_question", "{0}. Convert all the same?", "{0}. Trotzdem umbauen?");
        Text("building_convert_loss_recipes", "The old recipes rest.", "Die alten Rezepte ruhen.");
        Text("building_convert_panel_title", "Really convert?", "Wirklich umbauen?");
        Text("convert_resource_food_error",
            "Afterwards there is less room for bread. Convert all the same?", "Danach ist weniger Platz für Brot. Trotzdem umbauen?");
        Text("convert_resource_iron_error",
            "Afterwards there is less room for iron. Convert all the same?", "Danach ist weniger Platz für Eisen. Trotzdem umbauen?");
        Text("convert_resource_human_error",
            "Afterwards there are fewer beds. Convert all the same?", "Danach gibt es weniger Betten. Trotzdem umbauen?");
        Text("block_player_panel_btn_001", "No", "Nein");
        Text("block_player_panel_btn_002", "Yes", "Ja");
    }

    private void Pages()
    {
        Text("building_more_panel_title_001", "Level {0}", "Stufe {0}");
        Text("building_remove_btn_001", "Swap", "Tauschen");
        Text("building_castle_max_level_txt", "It can grow up to level {0}.", "Es kann bis Stufe {0} wachsen.");
        Text("building_top_level", "Top level. Henk has run out of ladder.", "Höchste Stufe. Henks Leiter ist zu Ende.");
        Text("building_top_level_convert", "Top level. It can still be converted.", "Höchste Stufe. Ein Umbau geht noch.");
        Text("building_grows_after_work",
            "It can grow once the work here is done and collected.", "Ausbau möglich, sobald hier alles fertig und abgeholt ist.");
        Text("building_converts_later", "Can be converted from level {0}: {1}", "Umbau ab Stufe {0}: {1}");
        Text("building_converts_with_hall", "Can be converted from City Hall {0}: {1}", "Umbau ab Rathaus {0}: {1}");
        Text("building_line_areas", "Areas", "Stadtviertel");
        Text("building_line_top_level", "Top building level", "Höchste Baustufe");
        Text("building_next_opens", "Level {0} opens: {1}", "Stufe {0} öffnet: {1}");
        Text("building_next_area", "a new area", "ein neues Viertel");
        Text("building_next_farewells", "more handbooks from farewells", "mehr Handbücher bei Abschieden");
        Text("building_next_levels", "Other buildings can grow one level more.", "Andere Gebäude können eine Stufe höher wachsen.");
        Text("building_next_nothing", "Higher levels open nothing new here.", "Höhere Stufen öffnen hier nichts Neues.");
        Text("building_line_recipe_count", "Recipes", "Rezepte");
        Text("building_line_class_count", "Classes", "Kurse");
        Text("building_line_troop_steps", "Extra troop levels", "Weitere Truppenstufen");
        Text("building_work_construct", "Henk is building", "Henk baut");
        Text("building_work_upgrade", "Level {0} is on its way", "Stufe {0} ist in Arbeit");
        Text("building_work_convert", "Henk is converting", "Henk baut um");
        Text("UI_Window_BuildingUpGrade_01", "Needed for level {0}", "Nötig für Stufe {0}");
        Text("building_need_hall", "City Hall level {0}", "Rathaus Stufe {0}");
        Text("building_need_hall_btn", "Go", "Los");
        Text("building_need_builder", "A free builder", "Ein freier Bautrupp");
        Text("building_need_builder_in", "Builder free in {0}", "Bautrupp frei in {0}");
        Text("building_need_cost", "{0} {1}", "{0} {1}");
        Text("building_need_cost_short", "{0} <style=Body>of {1} {2}</style>", "{0} <style=Body>von {1} {2}</style>");
        Text(
            "building_need_bigger_store",
            "{0} <style=Body>of {1} {2}</style><br><style=Small>Your stores hold only {3}.</style>",
            "{0} <style=Body>von {1} {2}</style><br><style=Small>Deine Lager fassen nur {3}.</style>");
        Text("building_upgrade_btn", "Upgrade", "Ausbauen");
        Text("building_finish_btn", "Finish now", "Sofort fertig");
        Text("building_finish_needs_tip", "First see to what has no tick on the list.", "Erledige erst, was auf der Liste keinen Haken hat.");
    }

    private void Questions()
    {
        Text("insufficient_castle_level_title_001", "City Hall first", "Erst das Rathaus");
        Text("insufficient_castle_level_desc_001",
            "This takes City Hall level {0}. Henk insists.", "Dafür braucht das Rathaus Stufe {0}. Henk besteht darauf.");
        Text("building_finish_title", "Finish now?", "Sofort fertig?");
        Text("building_finish_desc",
            "{0}, level {1}, without the wait. The gems come on top of the usual price.",
            "{0}, Stufe {1}, ganz ohne Warten. Du zahlst den üblichen Preis und dazu Edelsteine.");
        Text("building_hurry_desc", "Shall Henk finish the {0} at once?", "{0}: Soll Henk sofort fertig werden?");
        Text("builder_busy_title", "Henk is busy", "Henk baut noch");
        Text("builder_busy_desc",
            "The {0} has to be done first. Shall Henk finish it at once?",
            "Das muss erst fertig werden: {0}. Soll Henk damit sofort fertig werden?");
        Text("builder_busy_wait_btn", "Wait", "Warten");
        Text("builder_done_title", "Henk is free", "Henk hat Zeit");
        Text("builder_done_desc", "The {0} is done. Shall Henk go on with the next job?", "„{0}“ ist fertig. Soll Henk gleich weitermachen?");
        Text("builder_done_later_btn", "Later", "Später");
        Text("builder_done_go_on_btn", "Go on", "Weiter");
        Text("Btn_Name_Skip", "Finish", "Fertigstellen");
        Text("builder_second_desc", "Two builders work on two buildings at once.", "Zwei Bautrupps schaffen zwei Gebäude zugleich.");
        Text("builder_second_btn", "Hire", "Anheuern");
        Text("shortfall_title", "A little short", "Da fehlt etwas");
        Text("UI_TwiceTokenConfirmForConstrust_02",
            "{0} is short. Shall gems make up the rest, so that we can start?",
            "Es fehlt an {0}. Den Rest mit Edelsteinen zahlen und loslegen?");
        Text("UI_TwiceTokenConfirmForConstrust_05", "Pay", "Bezahlen");
        Text("shortfall_not_now_btn", "Not now", "Jetzt nicht");
    }
}
