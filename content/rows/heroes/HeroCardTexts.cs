/*
 * Writes the short texts around hero cards in English and German. The first group gives words to
 * the keys in HeroRefusals, and each constant there has its line here. The rest covers labels,
 * reasons why a card cannot be picked, and a few lines on naps, ascending and buildings, under
 * keys spelled out in place. The calls do not depend on one another, so their order carries no
 * meaning beyond grouping.
 */
namespace Tessaroon.Rows;

/// <summary>What hero cards say, and why a hero cannot be taken.</summary>
internal sealed class HeroCardTexts : RowSet
{
    /// <summary>
    /// A key is followed by the English and then the German words. Both languages must use the same
    /// placeholders, or one of them loses a value.
    /// </summary>
    protected override void Write()
    {
        // The refusals go through constants, so a renamed key stays the same here and wherever
        // else the constant is used.
        Text(HeroRefusals.Unknown, "That hero is not here any more.", "Dieser Held ist nicht mehr da.");
        Text(HeroRefusals.Twice, "A hero can only go once.", "Jeder Held kann nur einmal gehen.");
        Text(HeroRefusals.InTeam, "That hero is needed in a team.", "Dieser Held wird im Team gebraucht.");
        Text(HeroRefusals.InCharge, "That hero is in charge of a building.", "Dieser Held leitet ein Gebäude.");
        Text(HeroRefusals.OnErrand, "That hero is out on an errand.", "Dieser Held macht eine Besorgung.");
        Text(HeroRefusals.ClassRuns, "The class is still running.", "Der Kurs läuft noch.");
        Text(HeroRefusals.GuestGone, "That guest has left already.", "Dieser Gast ist schon abgereist.");
        Text(HeroRefusals.GuestAsleep, "That guest is still asleep.", "Dieser Gast schläft noch.");
        Text(HeroRefusals.NoPlace, "No room for heroes. Use some for training.", "Kein Platz für Helden. Trainiere mit einigen.");
        Text(HeroRefusals.AllPlacesBought, "There are no more places to buy.", "Mehr Plätze gibt es nicht zu kaufen.");

        Text("hero_list_title", "Heroes", "Helden");
        Text("hero_card_new", "New", "Neu");
        // The limit is written out as a word in both languages, so it does not follow a change of
        // the number elsewhere.
        Text("select_hero_max_desc_001", "Ten helpers at most.", "Höchstens zehn Helfer.");
        Text("alliance_war_hero_in_war_team_txt", "In the war team", "Im Kriegsteam");
        Text("alliance_war_hero_already_use_txt", "Has fought", "War schon dran");
        Text("tournament_hero_in_team_txt", "In a contest", "Im Turnier");
        Text("special_team_hero_allowed_txt", "Not for this", "Nicht hierfür");
        // The number or name of the party goes into {0}; the words around it already say what it
        // is.
        Text("UI_Window_Vurerev_hero_in_other_party", "In party {0}", "In Trupp {0}");
        Text("UI_Window_disenchant_select_reason_under4star", "Below 4 stars", "Unter 4 Sternen");
        // Cards start at rank 1, so a hero who has ascended is at rank 2 or higher, which is how
        // the German text puts it.
        Text("UI_Window_disenchant_select_reason_leveled_002", "Ascended", "Schon Rang 2+");
        Text("UI_dispatch_desc_003", "On an errand", "Unterwegs");
        Text("ui_hero_on_assignment", "In charge", "Hat ein Amt");
        Text("free_hero_function_tips_title", "Token heroes only", "Nur Token-Helden");
        Text("hero_id_fetching_text", "# to come", "# folgt");
        Text("game_market_filter_fighter_text_037", "For {0}", "Für {0}");
        // The remaining time goes into {0} as finished text, since no unit stands beside it.
        Text("ui_hero_tired_cd_time_text", "Has a nap for another {0}.", "Macht noch {0} ein Nickerchen.");
        Text("hero_evolve_select_notice_001", "All places are taken.", "Alle Plätze sind besetzt.");
        Text("hero_evolve_select_notice_002", "Now it takes a twin of the hero.", "Jetzt fehlt noch ein Zwilling.");
        Text("UI_hero_evolve_tips_desc",
            "This hero has ascended and would leave for good.", "Dieser Held ist aufgestiegen und wäre fort.");

        Text("building_name_011", "College", "Akademie");
        // Level 5 is part of the words in both languages and has to be changed together with the
        // rule it describes.
        Text("UI_Window_talent_unlock_reason", "Talents are taught from City Hall level 5 on.", "Talente gibt es ab Rathaus 5.");
    }
}
