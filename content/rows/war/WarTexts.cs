namespace Tessaroon.Rows;

/// <summary>What the alliance's War tab and the windows of a war say. The map has its own.</summary>
internal sealed class WarTexts : RowSet
{
    private const string
        ChestEnglish = "Each war in which you attack adds points: {0} for a victory, {1} for a draw, {2} for a defeat. A full chest is yours.",
        ChestGerman = "Jeder Krieg, in dem du angreifst, bringt Punkte: {0} für einen Sieg, {1} für ein Unentschieden, {2} für eine Niederlage. Eine volle Truhe gehört dir.";

    protected override void Write()
    {
        Text("alliance_war_leave_name_txt", "Has left", "Nicht mehr da");
        Text("alliance_war_player_online", "At home right now", "Gerade zu Hause");
        Text("alliance_war_player_offline", "Out", "Unterwegs");
        Tab();
        Teams();
        Windows();
    }

    private void Teams()
    {
        Text("alliance_war_player_score_001", "Points left: {0}", "Punkte übrig: {0}");
        Text("alliance_war_player_score_002", "{0} as a bonus", "{0} als Zugabe");
        Text(
            "alliance_war_hint_defence",
            "They guard your camp for a whole war. You can still send them to attack.",
            "Sie bewachen dein Lager einen ganzen Krieg lang. Angreifen dürfen sie trotzdem.");
        Text(
            "alliance_war_defence_late",
            "The war has already begun. This team defends in the next one.",
            "Der Krieg läuft schon. Dieses Team verteidigt im nächsten.");
        Text("alliance_war_hint_attack", "Each hero attacks once in a war.", "Jeder Held greift im Krieg nur einmal an.");
    }

    private void Tab()
    {
        Text("alliance_war_chest_open", "Open it!", "Aufmachen!");

        // The client picks one by how many of the points are the player's. All of them are, so the three say the same.
        for (var kind = 1; kind <= 3; kind++) Text($"alliance_war_chest_desc_00{kind}", ChestEnglish, ChestGerman);
        Text("alliance_war_match_in", "Your alliance looks for an opponent in", "Deine Allianz sucht einen Gegner in");
        Text("alliance_war_matching", "Looking for an opponent", "Suche nach einem Gegner");
        Text("alliance_war_next", "No war in sight.", "Kein Krieg in Sicht.");
        Text(
            "alliance_war_brief",
            "Two alliances, one day. Whoever puts more opponents to bed wins.",
            "Zwei Allianzen, ein Tag. Wer mehr Gegner ins Bett bringt, gewinnt.");
        Text("alliance_war_start_in", "War begins in", "Krieg beginnt in");
        Text("alliance_war_end_in", "War ends in", "Krieg endet in");
        Text(
            "alliance_war_finish",
            "Over. The next one comes in 2 to 3 days",
            "Vorbei. Der nächste kommt in 2 bis 3 Tagen");
        Text("alliance_war_battlefield", "To the war", "Zum Krieg");
        Text(
            "alliance_war_out_tips_desc_001",
            "You will watch the next wars instead of fighting in them. Your defence team can go home.",
            "Bei den nächsten Kriegen schaust du nur zu. Dein Abwehrteam kann nach Hause gehen.");
        Text("alliance_war_out_tips_btn", "Stay out", "Aussetzen");
    }

    private void Windows()
    {
        Text("alliance_war_opponent", "Opponent", "Gegner");
        Text("alliance_war_companion", "Companion", "Mitstreiter");
        Text("alliance_war_hero_asleep", "Asleep", "Schläft");
        Text("alliance_war_not_now", "You cannot attack this camp right now.", "Dieses Lager kannst du gerade nicht angreifen.");
        Text("alliance_war_attacks", "Attacks", "Angriffe");
        Text("alliance_war_history", "History", "Verlauf");
        Text("alliance_war_best", "Best", "Beste");
        Text("alliance_war_no_attacks", "Nobody has attacked yet.", "Noch hat niemand angegriffen.");
        Text("alliance_war_rules", "War", "Krieg");
        Text("alliance_war_how", "Rules", "Regeln");
        Text("alliance_war_support", "Support", "Beistand");
        Rules();
        Text("alliance_war_victory_draw_txt", "For your victory", "Für euren Sieg");
        Text("alliance_war_defeat_draw_txt", "For your effort", "Für eure Mühe");
        Text("alliance_war_result_draw_txt", "For holding out", "Fürs Durchhalten");
        Text("alliance_war_best_member", "Most points", "Meiste Punkte");
        Text("alliance_war_nobody", "Nobody got a point.", "Niemand holte einen Punkt.");
    }

    private void Rules()
    {
        Text(
            "alliance_war_rule_1",
            "You have three attacks, and three more after half of the day. Each hero attacks only once.",
            "Du hast drei Angriffe und nach dem halben Tag noch drei. Jeder Held greift nur einmal an.");
        Text(
            "alliance_war_rule_2",
            "Whoever puts a whole camp to bed earns all of its points. Part of the team brings part of the points.",
            "Wer ein ganzes Lager ins Bett bringt, bekommt alle seine Punkte. Ein Teil des Teams bringt einen Teil der Punkte.");
        Text(
            "alliance_war_rule_3",
            "A camp gets up again after half an hour. Until then, whoever is hurt stays hurt.",
            "Nach einer halben Stunde steht ein Lager wieder auf. Bis dahin bleibt müde, wer müde ist.");
        Text(
            "alliance_war_rule_4",
            "The side with more points wins. Everybody who has attacked gets gems, and something for the war chest.",
            "Wer mehr Punkte hat, gewinnt. Wer angegriffen hat, bekommt Edelsteine und etwas für die Kriegstruhe.");
    }
}
