/*
 * Writes the English and German words for the hero windows, split into one method per part of the
 * screen. Write calls them in turn; they share no state, so a new text only has to go into the
 * method where a reader would look for it. Tip saves spelling out both keys of a tip that has a
 * title and a content. Numbers in braces are filled in when a text is shown, so their meaning and
 * count must match what the caller passes.
 */
namespace Tessaroon.Rows;

/// <summary>The words of the hero list, a hero's own window and its tips, the guests' page and the posts at buildings.</summary>
internal sealed class HeroWindowTexts : RowSet
{
    /// <summary>
    /// A method left out here would leave its whole group of texts unwritten.
    /// </summary>
    protected override void Write()
    {
        List();
        Info();
        Values();
        Skills();
        Guests();
        Posts();
    }

    /// <summary>
    /// The questions are headings for when the list is opened to pick a hero, and the hero_order
    /// texts name ways to sort it.
    /// </summary>
    private void List()
    {
        Text("hero_list_team", "Team", "Team");
        Text("hero_list_who_learns", "Who is to learn a talent?", "Wer soll ein Talent lernen?");
        Text("hero_list_who_trains", "Who is to be trained?", "Wer soll trainieren?");
        Text("hero_order_power", "Power", "Stärke");
        Text("hero_order_class", "Class", "Klasse");
        Text("hero_places_title", "More heroes", "Mehr Helden");
        Text("hero_place_empty", "Free", "Frei");
        Text("hero_on_sale", "On sale", "Im Handel");
        // Takes two values, while the line after it takes the threshold of the next step;
        // MagicFindRows holds such steps, with borders at 100 and 1000.
        Text("ui_mf_information_text", "Finder's luck: {0} of {1}.", "Finderglück: {0} von {1}.");
        Text("ui_mf_max_information_text", "The next step begins at {0}.", "Die nächste Stufe beginnt bei {0}.");
    }

    /// <summary>
    /// Button words are kept short, while the sentences further down explain why a hero can or
    /// cannot go on.
    /// </summary>
    private void Info()
    {
        Text("hero_button_talents", "Talents", "Talente");
        Text("hero_button_train", "Train", "Trainieren");
        Text("hero_button_ascend", "Ascend", "Aufsteigen");
        Text("hero_button_good", "OK", "OK");
        Text("hero_button_all", "Show all", "Alle zeigen");
        Text("hero_button_back", "Back", "Zurück");
        Text("hero_level_max", "Max", "Max");
        Text("hero_shown_grown", "Shown fully grown", "So stark wird dieser Held");
        Text("hero_of_the_month", "Hero of the month", "Held des Monats");
        // For a hero whose levels are done but whose skill is not, in contrast to the next text,
        // where nothing is left to raise.
        Text("hero_skill_still_grows", "Training still raises the skill", "Training stärkt noch die Fähigkeit");
        Text("hero_fully_grown", "Fully grown. Nothing left to learn.", "Ausgelernt. Mehr geht nicht.");
        // Fits the end of a rank that has another above it, for example level 10 at rank 1. The
        // text after it is for the last rank, where HeroGrowthRows has no further ascent.
        Text("hero_ascend_first", "Top level of this rank. Time to ascend.", "Höchststufe im Rang. Jetzt aufsteigen.");
        Text("hero_at_top_rank", "This is the highest rank.", "Einen höheren Rang gibt es nicht.");
        Text("hero_locked_tip", "Locked. This hero stays for good.", "Gesperrt. Dieser Held bleibt.");
        Text("hero_unlocked_tip", "Unlocked.", "Entsperrt.");
    }

    /// <summary>
    /// Tip writes a title and a content together. Power and Rarity get only a content here and
    /// TeamCost only a title, so these go through Text directly.
    /// </summary>
    private void Values()
    {
        Tip("Level", ("Level", "Stufe"), (
            "Each level adds attack, defence and health. Training with other heroes fills the bar.",
            "Jede Stufe bringt Angriff, Abwehr und Gesundheit. Training mit anderen Helden füllt den Balken."));
        // Says in words what HeroGrowthRows sets in numbers: the ascent waits at the rank's cap,
        // costs runes and opens a longer run of levels.
        Tip("Ascension", ("Rank", "Rang"), (
            "At the top level of a rank a hero ascends with runes. That opens more levels and raises the skill.",
            "Auf der Höchststufe steigt ein Held mit Runen auf. Das öffnet neue Stufen und stärkt die Fähigkeit."));
        Text("ui_tips_content_Power",
            "Values, stars, skill and talents in one number. Every level names the power it asks of a team.",
            "Werte, Sterne, Fähigkeit und Talente in einer Zahl. Jede Etappe nennt die nötige Teamstärke.");
        Text("ui_tips_content_Rarity",
            "More stars mean better values and more ranks. Nobody gains stars; they come with them.",
            "Mehr Sterne bedeuten bessere Werte und mehr Ränge. Verdienen kann man sie nicht, man bringt sie mit.");
        Text("ui_tips_title_TeamCost", "Team cost", "Teamkosten");
        // The first value is the element struck, the second the surplus. For the 130 in
        // ElementRows the number that fits is 30, not 130.
        Text("hero_element_tip", "Strikes {0} {1}% harder.", "Trifft {0} um {1} % härter.");
    }

    /// <summary>
    /// The keys follow several naming styles, so look a text up by its full key rather than by a
    /// common prefix.
    /// </summary>
    private void Skills()
    {
        Text("UI_Window_HeroInfoScript_03", "Special skill", "Spezialfähigkeit");
        Text("UI_Window_HeroInfo_TALENTS", "Gift of the class", "Gabe der Klasse");
        // The next three differ in what they are given: level and highest level, the same with a
        // speed, or the level alone.
        Text("hero_skill_level", "Level {0} of {1}", "Stufe {0} von {1}");
        Text("hero_skill_level_and_speed", "Level {0} of {1}, {2}", "Stufe {0} von {1}, {2}");
        Text("hero_skill_at_level", "Level {0}", "Stufe {0}");
        Text("hero_gift_inactive", "Asleep until a talent wakes it", "Schläft, bis ein Talent sie weckt");
        Text("hero_skill_to_market", "To the market", "Zum Markt");
        Text("monster_tips_special_skill_desc_001", "Special skill: {0}", "Spezialfähigkeit: {0}");
        // The six speeds run from fastest to slowest. They begin with a small letter in both
        // languages so that they can follow a comma, as in "Level 3 of 8, charges fast".
        Text("skill_manaspeed_charge", "charges at once", "lädt im Nu");
        Text("skill_manaspeed_vfast", "charges very fast", "lädt sehr schnell");
        Text("skill_manaspeed_fast", "charges fast", "lädt schnell");
        Text("skill_manaspeed_avg", "charges steadily", "lädt stetig");
        Text("skill_manaspeed_slow", "charges slowly", "lädt langsam");
        Text("skill_manaspeed_vslow", "charges very slowly", "lädt sehr langsam");
    }

    /// <summary>
    /// The texts speak of guests where the rows speak of zombies; the sleepwalkers' own names come
    /// from SleepwalkerRows.
    /// </summary>
    private void Guests()
    {
        Text("guest_none",
            "No guests. Sleepwalkers come along from titan hunts.", "Keine Gäste. Schlafwandler kommen von der Titanenjagd mit.");
        Text("guest_help",
            "Guests leave zest when they wake up. In a better Snooze House they are rested sooner.",
            "Gäste lassen Schwung da, wenn sie aufwachen. Im besseren Schlummerhaus geht das schneller.");
        Text("guest_thanks", "Slept well, and left {0} zest.", "Gut geschlafen, {0} Schwung dagelassen.");
    }

    /// <summary>
    /// Two kinds of post are told apart: those that yield something per hour and the camp, where
    /// classes are taught. Each has its own gain and rule.
    /// </summary>
    private void Posts()
    {
        Text("appoint_title", "In charge: {0}", "Leitung: {0}");
        Text("appoint_nobody", "Nobody is in charge", "Hier hat niemand die Leitung");
        // Holds nothing but the placeholder, so the value is shown bare in both languages.
        Text("appoint_leads", "{0}", "{0}");
        // The hero comes first and the building second, in both languages.
        Text("appoint_has_post", "{0} is in charge already: {1}.", "{0} leitet schon ein Gebäude: {1}.");
        Text("appoint_plain_yield", "{0} per hour: {1}", "{0} pro Stunde: {1}");
        // Adds the bonus to the line before it. The plus and the percent sign belong to the text,
        // with a space before the sign in German only, so the third value has to be a bare number.
        Text("appoint_gain_yield", "{0} per hour: {1} (+{2}%)", "{0} pro Stunde: {1} (+{2} %)");
        Text("appoint_no_class", "No class starts without a teacher.", "Ohne Leitung beginnt kein Kurs.");
        // The second value is a bare number of seconds, since the s is part of the text.
        Text("appoint_gain_camp",
            "Each pupil needs {0}% less bread and {1}s less time.", "Pro Schüler {0} % weniger Brot und {1}s weniger Zeit.");
        Text("appoint_rule_yield",
            "Tap a hero. More stars yield more, and fighting is still allowed.",
            "Tipp einen Helden an. Mehr Sterne, mehr Ertrag. Kämpfen bleibt erlaubt.");
        Text("appoint_rule_camp",
            "Tap a hero. More stars bring better pupils, more often of the same element.",
            "Tipp einen Helden an. Mehr Sterne, bessere Schüler, öfter vom selben Element.");
    }

    /// <summary>
    /// The topic becomes the end of both keys: "Level" gives ui_tips_title_Level and
    /// ui_tips_content_Level. Its capital letter is part of the key.
    /// </summary>
    private void Tip(string topic, Words title, Words content)
    {
        Text($"ui_tips_title_{topic}", title);
        Text($"ui_tips_content_{topic}", content);
    }
}
