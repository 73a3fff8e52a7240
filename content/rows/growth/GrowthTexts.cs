namespace Tessaroon.Rows;

/// <summary>What the windows say in which heroes train, ascend, learn talents and leave.</summary>
internal sealed class GrowthTexts : RowSet
{
    protected override void Write()
    {
        Training();
        Talents();
        Farewell();
    }

    private void Training()
    {
        Text("growth_helpers_chosen", "helpers chosen.\nThey leave for good.", "Helfer gewählt.\nSie gehen für immer.");
        Text("growth_no_helpers", "A hero learns from others, who then go home. The Training Camp brings new ones.",
            "Ein Held lernt von anderen, die danach heimgehen. Neue bringt der Übungsplatz.");
        Text("level_up_high_rarity_desc_001", "Valuable, and gone for good afterwards: {0}. Go on?",
            "Wertvoll und danach für immer fort: {0}. Weiter?");
        Text("UI_Window_HeroLevelUp_06", "At its top level", "Auf Höchststufe");
        Text("UI_Window_HeroLevelUp_07", "Chance of the next skill level: {0}%", "Chance auf die nächste Stufe: {0} %");
        Text("UI_Window_HeroLevelUpResult_02", "\"{0}\" rises to level {1}", "„{0}“ steigt auf Stufe {1}");
        Text("UI_Window_HeroLevelUpResult_03", "\"{0}\" stays at level {1}", "„{0}“ bleibt auf Stufe {1}");
        Text("UI_Window_HeroAscension_02", "Level {0}", "Stufe {0}");
        Text("UI_Window_HeroAscension_05", "Train to level {0} first.", "Trainiere vorher bis Stufe {0}.");
        Text("growth_needed", "Needed", "Benötigt");
        Text("growth_have_of", "{0} of {1}", "{0} von {1}");
        Text("growth_runes_missing", "Not enough runes. Fights and the Forge bring more.",
            "Zu wenig Runen. Kämpfe und die Schmiede bringen mehr.");
    }

    private void Talents()
    {
        Text("talent_learn", "Learn", "Lernen");
        Text("talent_reset", "Reset", "Von vorn");
        Text("talent_rests", "It rests until all this is met again.", "Es ruht, bis all das wieder erfüllt ist.");
        Text("talent_excluded", "The other talent of this row was chosen.", "Das andere Talent der Reihe ist gewählt.");
        Text("talent_one_of_two", "You can learn only one talent of this row.", "Aus dieser Reihe lernst du nur ein Talent.");
        Text("talent_not_reached", "Learn a talent of the row above first.", "Lern erst ein Talent der Reihe darüber.");
        Text("talent_beyond_hero", "This hero rises no higher than rank {0}.", "Höher als Rang {0} kommt dieser Held nicht.");
        Text("talent_books_title", "Your handbooks", "Deine Handbücher");
        Text("UI_Window_talentgrid_info_require_ascension", "Rank now / needed", "Rang jetzt / nötig");
        Text("UI_Window_talentgrid_info_require_level", "Level now / needed", "Stufe jetzt / nötig");
        Text("UI_Window_talentgrid_info_require_skill_level", "Skill level now / needed", "Fähigkeit jetzt / nötig");
        Text("UI_Window_talentgrid_ascension_leak_msg", "Ascend to rank {0} first.", "Erst auf Rang {0} aufsteigen.");
        Text("UI_Window_talentgrid_level_leak_msg", "Train to level {0} first.", "Trainiere vorher bis Stufe {0}.");
        Text("UI_Window_talentgrid_skilllevel_leak_msg", "The skill needs level {0} first.", "Die Fähigkeit braucht erst Stufe {0}.");
        Text("insufficient_resources_desc_001", "Missing: {0}. \"{1}\" has some: win a level there again.",
            "Zu wenig: {0}. Das gibt es in „{1}“: Gewinne dort noch einmal.");
        Text("talent_books_missing", "Errands bring handbooks, and so do heroes who say farewell.",
            "Handbücher gibt es für Besorgungen und von Helden, die Abschied nehmen.");
        Text("not_enough_materials_desc_001", "Not enough iron. The mine is at it.", "Zu wenig Eisen. Die Mine fördert nach.");
        Text("not_enough_materials_desc_002", "Not enough bread. The farm is at it.", "Zu wenig Brot. Der Hof backt nach.");
        Text("ui_not_engouh_qorb_title", "Too few coins", "Zu wenig Taler");
        Text("ui_free_hero_no_qorb_info", "That takes more sun coins than you have.", "Das kostet mehr Sonnentaler, als du hast.");
        Text("talents_reset_title", "Start over?", "Von vorn?");
        Text("talents_reset_yes", "Reset", "Zurücksetzen");
        Text("talents_reset_panel_desc", "The hero forgets all talents.\n{0}% of their cost comes back:",
            "Der Held vergisst alle Talente.\n{0} % der Kosten kommen zurück:");
        Text("talents_reset_no_room", "The hero forgets all talents. Your stores are too full, so only this comes back:",
            "Der Held vergisst alle Talente. Deine Lager sind zu voll, nur das kommt zurück:");
        Text("talents_reset_tips_title", "What comes back", "Was zurückkommt");
        Text("talents_reset_tips_desc", "{0}% of the handbooks, the bread and the iron. Bread and iron stop at a full store.",
            "{0} % der Handbücher, des Brots und des Eisens. Brot und Eisen nur, bis die Lager voll sind.");
    }

    private void Farewell()
    {
        Text("UI_Window_disenchant_title", "Farewell", "Abschied");
        Text("farewell_button", "Say farewell", "Verabschieden");
        Text("farewell_chosen", "chosen.\nThey leave for good.", "gewählt.\nSie gehen für immer.");
        Text("farewell_help", "Heroes of 4 stars and more leave handbooks of their class, and take bread and iron for the road.",
            "Helden ab 4 Sternen lassen Handbücher ihrer Klasse da und nehmen Brot und Eisen mit auf den Weg.");
        Text("farewell_done", "A last wave. The handbooks are yours.", "Ein Winken, und die Bücher sind deine.");
        Text("farewell_nobody", "Nobody can leave just now. Each card says why.", "Gerade kann niemand gehen. Jede Karte sagt, warum.");
        Text("UI_Window_disenchant_desc_002", "With levels or talents that will be lost: {0}. Go on?",
            "Mit Stufen oder Talenten, die verloren gehen: {0}. Weiter?");
        Text("farewell_question", "Gone for good afterwards: {0}. Go on?", "Danach für immer fort: {0}. Weiter?");
        Text("alliance_war_chosen_war_hero_talent_txt", "In your war team: {0}. Go on?",
            "In deinem Kriegsteam: {0}. Weiter?");
    }
}
