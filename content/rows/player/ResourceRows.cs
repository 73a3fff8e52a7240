namespace Tessaroon.Rows;

/// <summary>What the player counts, each with the tip behind its icon.</summary>
internal sealed class ResourceRows : RowSet
{
    protected override void Write()
    {
        Resource(ResourceIds.Gems, "Gem", "Gem", ("Gems", "Edelsteine"),
            ("Gems shorten any wait. You never need them to go on.", "Edelsteine kürzen jedes Warten ab. Nötig sind sie nie."));
        Resource(ResourceIds.Bread, "Food", "Food", ("Bread", "Brot"),
            ("Bread feeds everybody who works here. A bigger Pantry keeps more of it.",
                "Brot ernährt alle, die hier arbeiten. Eine größere Speisekammer fasst mehr davon."));
        Resource(ResourceIds.Iron, "Mineral", "Iron", ("Iron", "Eisen"),
            ("Iron holds the city together. A bigger Iron Store keeps more of it.",
                "Eisen hält die Stadt zusammen. Ein größeres Eisenlager fasst mehr davon."));
        Resource(ResourceIds.People, "Recruit", "People", ("People", "Leute"),
            ("The Training Camp makes heroes of them. They come for breakfast and stay for a trade.",
                "Der Übungsplatz macht Helden aus ihnen. Sie kommen zum Frühstück und bleiben zur Lehre."));
        Resource(ResourceIds.Ore, "Ore", "Ore", ("Ore", "Erz"),
            ("Clever buildings want ore to grow. Errands and big sleepwalkers bring it.",
                "Kluge Gebäude brauchen Erz zum Wachsen. Besorgungen und große Schlafwandler bringen es."));
        Resource(ResourceIds.Zest, "Serum", "Serum", ("Zest", "Schwung"),
            ("Zest evolves artifacts and founds alliances. It comes from titans and chapter boxes.",
                "Schwung veredelt Artefakte und gründet Allianzen. Er kommt von Titanen und aus Kapiteltruhen."));
        Resource(ResourceIds.SunCoin, "Qorb", "Coin", ("Sun coin", "Sonnentaler"),
            ("A token to trade. Nothing in the city asks for it.", "Ein Taler zum Tauschen. In der Stadt verlangt ihn niemand."));
        Resource(ResourceIds.Energy, "PveEnergy", "Energy", ("Energy", "Energie"),
            ("Every fight on the map takes energy. One comes back every 6 minutes.",
                "Jeder Kampf auf der Karte kostet Energie. Alle 6 Minuten kommt eine zurück."));
        Resource(ResourceIds.RaidFlags, "RaidEnergy", "Flag", ("Raid flags", "Raubzugfahnen"),
            ("A raid takes one flag. A new one is sewn every 2 hours.", "Ein Raubzug kostet eine Fahne. Alle 2 Stunden ist eine genäht."));
        Resource(ResourceIds.TitanHorns, "BossEnergy", "Horn", ("Titan horns", "Titanenhörner"),
            ("An attack on a titan takes one horn. You get your breath back in 8 hours.",
                "Ein Angriff auf einen Titanen kostet ein Horn. Nach 8 Stunden hast du wieder Puste."));
        Resource(ResourceIds.TowerKeys, "BabylonTower", "Key", ("Tower keys", "Turmschlüssel"),
            ("Each key opens one door of the tower.", "Jeder Schlüssel öffnet eine Tür im Turm."));
        Resource(ResourceIds.Experience, "Exp", "Experience", ("Experience", "Erfahrung"),
            ("Fights bring experience. A new level fills your energy and makes room in the team.",
                "Kämpfe bringen Erfahrung. Eine neue Stufe füllt die Energie und schafft Platz im Team."));
    }

    private void Resource(int sn, string counter, string icon, Words name, Words tip)
    {
        var nameKey = Text($"gameresource_{sn}_name", name);
        var tipsId = $"resource_{sn}";
        Add(new ConfGameResource { sn = sn, resType = counter, name = nameKey, resIcon = icon, tipsId = tipsId });
        Add(new ConfUiHelp { sn = tipsId, title = nameKey, content = Text($"uihelp_{tipsId}_content", tip) });
    }
}
