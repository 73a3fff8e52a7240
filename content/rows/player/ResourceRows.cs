/*
 * Describes the player's counters and the help behind their icons. Write calls Resource for each
 * counter, and Resource turns the call into two rows, one for the counter and one for its help,
 * tied by an id made from the resource's number. Text runs while the arguments are put together,
 * so the words are written before the rows that use them. The texts at the end of Write belong to
 * no such pair.
 */
namespace Tessaroon.Rows;

/// <summary>What the player counts, each with the tip behind its icon. {0} is the room in the player's stores.</summary>
internal sealed class ResourceRows : RowSet
{
    protected override void Write()
    {
        // The second argument names the counter and the third the picture. They are alike here but
        // part ways below, as with Mineral and Iron, so one can't stand in for the other.
        Resource(ResourceIds.Gems, "Gem", "Gem",
            Text("ui_tips_title_Gems", "Gems", "Edelsteine"),
            Text("ui_tips_content_Gems", "Gems shorten the wait. You never need them to go on.",
                "Edelsteine verkürzen das Warten. Nötig sind sie nie."));
        Resource(ResourceIds.Bread, "Food", "Food",
            Text("ui_tips_title_Food", "Bread", "Brot"),
            Text("ui_tips_content_Food", "Bread feeds everybody who works here. Your stores hold {0}.",
                "Brot ernährt alle, die hier arbeiten. Deine Lager fassen {0}."));
        Resource(ResourceIds.Iron, "Mineral", "Iron",
            Text("ui_tips_title_Iron", "Iron", "Eisen"),
            Text("ui_tips_content_Iron", "Iron holds the city together. Your stores hold {0}.",
                "Eisen hält die Stadt zusammen. Deine Lager fassen {0}."));
        // {0} counts beds here, not room in a store.
        Resource(ResourceIds.People, "Recruit", "People",
            Text("ui_tips_title_Recruits", "People", "Leute"),
            Text("ui_tips_content_Recruits",
                "Fights on the map, errands and an Inn bring them, and the Training Camp makes heroes of them. You have {0} beds.",
                "Kämpfe auf der Karte, Besorgungen und ein Gasthof bringen sie, der Übungsplatz macht Helden aus ihnen. Du hast {0} Betten."));
        Resource(ResourceIds.Ore, "Ore", "Ore",
            Text("ui_tips_title_Ores", "Ore", "Erz"),
            Text("ui_tips_content_tips_ore", "Clever buildings want ore to grow. Errands and big sleepwalkers bring it.",
                "Kluge Gebäude brauchen Erz zum Wachsen. Besorgungen und große Schlafwandler bringen es."));
        // The key ui_tips_title_serum further down differs from this one only in the case of one
        // letter. Both carry the same words, so a new name for zest has to go into both.
        Resource(ResourceIds.Zest, "Serum", "Serum",
            Text("ui_tips_title_Serum", "Zest", "Schwung"),
            Text("ui_tips_text_Serum", "Zest evolves artifacts and founds alliances. It comes from titans and chapter boxes.",
                "Schwung veredelt Artefakte und gründet Allianzen. Er kommt von Titanen und aus Kapiteltruhen."));
        Resource(ResourceIds.SunCoin, "Qorb", "Coin",
            Text("ui_tips_title_Qorb", "Sun coin", "Sonnentaler"),
            Text("ui_tips_text_Qorb", "A token to trade. Nothing in the city asks for it.",
                "Ein Taler zum Tauschen. In der Stadt verlangt ihn niemand."));
        // {0} is the limit up to which energy comes back. The 6 minutes are fixed in the words of
        // both languages, so they have to be changed by hand together with the pace itself.
        Resource(ResourceIds.Energy, "PveEnergy", "Energy",
            Text("resource_energy", "Energy", "Energie"),
            Text("resource_energy_tip", "Every fight on the map takes energy. Up to {0}, one comes back every 6 minutes.",
                "Jeder Kampf auf der Karte kostet Energie. Bis {0} kommt alle 6 Minuten eine zurück."));
        // The 2 hours are part of the words, as are the 8 hours of the titan horns below.
        Resource(ResourceIds.RaidFlags, "RaidEnergy", "Flag",
            Text("ui_tips_title_RaidEnergy", "Raid flags", "Raubzugfahnen"),
            Text("ui_tips_content_RaidEnergy", "A raid takes one flag. A new one is sewn every 2 hours.",
                "Ein Raubzug kostet eine Fahne. Alle 2 Stunden ist eine genäht."));
        Resource(ResourceIds.TitanHorns, "BossEnergy", "Horn",
            Text("ui_tips_title_TitanEnergy", "Titan horns", "Titanenhörner"),
            Text("ui_tips_content_TitanEnergy", "An attack on a titan takes one horn. You get your breath back in 8 hours.",
                "Ein Angriff auf einen Titanen kostet ein Horn. Nach 8 Stunden hast du wieder Puste."));
        Resource(ResourceIds.TowerKeys, "BabylonTower", "Key",
            Text("resource_tower_keys", "Tower keys", "Turmschlüssel"),
            Text("resource_tower_keys_tip", "Each key opens one door of the tower.", "Jeder Schlüssel öffnet eine Tür im Turm."));
        Resource(ResourceIds.Experience, "Exp", "Experience",
            Text("ui_tips_title_Experience", "Experience", "Erfahrung"),
            Text("ui_tips_content_Experience", "Fights bring experience. A new level fills your energy and makes room in the team.",
                "Kämpfe bringen Erfahrung. Eine neue Stufe füllt die Energie und schafft Platz im Team."));

        // The strip above the raids and the end of a fight have texts of their own.
        Text("ui_tips_title_serum", "Zest", "Schwung");
        // Unlike the tip of the bread counter, this one has no {0}, so it needs no value from
        // whoever shows it.
        Text("ui_tips_content_tips_Food", "Bread feeds everybody who works here. A bigger store keeps more of it.",
            "Brot ernährt alle, die hier arbeiten. Ein größeres Lager fasst mehr davon.");
        Text("ui_tips_content_tips_Iron", "Iron holds the city together. A bigger store keeps more of it.",
            "Eisen hält die Stadt zusammen. Ein größeres Lager fasst mehr davon.");
        Text("ui_tips_content_tips_Recruits", "The Training Camp makes heroes of them. They come for breakfast and stay for a trade.",
            "Der Übungsplatz macht Helden aus ihnen. Sie kommen zum Frühstück und bleiben zur Lehre.");
        Text("ui_tips_title_Chest", "Chest", "Truhe");
        Text("ui_tips_content_Chest", "What the sleepwalkers carry is yours once you win.",
            "Was die Schlafwandler tragen, gehört dir nach dem Sieg.");
    }

    /// <summary>
    /// Expects name and tip as the strings that Text gave back, not as words to show. Both rows
    /// take their identity from sn, so no two resources may share one.
    /// </summary>
    private void Resource(int sn, string counter, string icon, string name, string tip)
    {
        // For a resource numbered 7 this gives resource_7, the sn of the help row and the tipsId
        // of the counter row. Both must be the same, or the counter points to no help.
        var tipsId = $"resource_{sn}";
        Add(new ConfGameResource { sn = sn, resType = counter, name = name, resIcon = icon, tipsId = tipsId });
        Add(new ConfUiHelp { sn = tipsId, title = name, content = tip });
    }
}
