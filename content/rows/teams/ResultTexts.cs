namespace Tessaroon.Rows;

/// <summary>Texts of the window that follows a fight, and of its cells.</summary>
internal sealed class ResultTexts : RowSet
{
    protected override void Write()
    {
        Ways();
        Result();
        Advice();
        Cells();
    }

    private void Ways()
    {
        Text("result_not_true", "This fight does not count. You got back what it cost.",
            "Dieser Kampf zählt nicht. Dein Einsatz ist zurück.");
        Text("result_not_true_again", "This fight does not count. What it cost is gone this time.",
            "Dieser Kampf zählt nicht. Diesmal ist dein Einsatz weg.");
        Text("result_overdue", "That took over a quarter of an hour. By then a fight counts as left.",
            "Das hat über eine Viertelstunde gedauert. Dann gilt ein Kampf als verlassen.");
        Text("result_refused", "Not counted", "Nicht gewertet");
        Text("result_unknown", "This fight could not be counted.", "Dieser Kampf konnte nicht gewertet werden.");
        Text("result_to_city", "City", "Stadt");
        Text("result_to_map", "Map", "Karte");
        Text("result_try_again", "Try again", "Noch einmal");
        Text("result_next_level", "Next level", "Nächste Etappe");
        Text("result_open_box", "Open box", "Truhe öffnen");
    }

    private void Result()
    {
        Text("result_won", "Victory!", "Sieg!");
        Text("result_lost", "Not this time", "Diesmal nicht");
        Text("result_found", "You found", "Gefunden");
        Text("result_hero_double", "Another {0}, for training.", "{0} noch einmal. Hilft beim Training.");
        Text("result_hero_stays", "{0} stays for breakfast.", "{0} bleibt zum Frühstück.");
        Text("result_first", "Your first win here.", "Dein erster Sieg hier.");
        Text("result_nothing", "Only fluff this time.", "Diesmal nur Flusen.");
        Text("result_war_points", "Points for your alliance", "Punkte für deine Allianz");
        Text("result_medals", "Medals", "Medaillen");
        Text("result_health_left", "{0}% left", "noch {0} %");
        Text("result_came_back", "came back", "zurück");
        Text("result_helps", "This will help", "Das hilft");
        Text("result_go", "Go", "Los");
    }

    private void Advice()
    {
        Advice("fill", ("Fill your team", "Füll dein Team auf"), ("{0} wants to come along", "{0} will mit"));
        Advice("train", ("Train heroes", "Helden trainieren"), ("{0} can reach level {1}", "{0} schafft Stufe {1}"));
        Advice("ascend", ("Let a hero ascend", "Helden aufsteigen lassen"), ("{0} is ready for it", "{0} ist so weit"));
        Advice("artifacts", ("Better artifacts", "Bessere Artefakte"), ("You have {0} in the Rail Mine", "In der Grubenbahn hast du {0}"));
        Advice("troops", ("Stronger troops", "Stärkere Truppen"), ("{0}, up to level {1}", "{0}, bis Stufe {1}"));
        Advice("recruit", ("New heroes", "Neue Helden"), ("Recruit them at the Training Camp", "Der Übungsplatz bildet sie aus"));
        Advice("potions", ("Take potions", "Tränke mitnehmen"), ("The Forge brews them", "Die Schmiede braut sie"));
        Advice("colours", ("Try other colours", "Andere Farben probieren"),
            ("Each element beats another", "Jedes Element schlägt ein anderes"));
    }

    private void Advice(string name, Words title, Words line)
    {
        Text($"advice_{name}", title);
        Text($"advice_{name}_text", line);
    }

    private void Cells()
    {
        Text("result_store_share", "{0} full", "{0} voll");
        Text("result_store_full", "Full", "Voll");
        Text("ui_pve_reward_exp_bag_full", "Bag full", "Tasche voll");
    }
}
