namespace Tessaroon.Rows;

/// <summary>The records of the profile, and the texts of profile, portrait and name.</summary>
internal sealed class ProfileRows : RowSet
{
    protected override void Write()
    {
        WriteRecords();
        WriteProfile();
        WriteNames();
    }

    private void WriteRecords()
    {
        // The game has no hard levels, so their records 3, 18 and 20 have no row and no line.
        Record(1, ("Campaign", "Kampagne"));
        Record(2, ("Levels won on the first map", "Etappen der ersten Karte"));
        Record(4, ("Alliance", "Allianz"));
        Record(5, ("Strongest hero", "Stärkster Held"));
        Record(6, ("City Hall", "Rathaus"));
        Record(7, ("Power of the defence", "Stärke der Abwehr"));
        Record(8, ("Longest chain", "Längste Kette"));
        Record(9, ("Medals", "Medaillen"));
        Record(10, ("Most medals", "Meiste Medaillen"));
        Record(11, ("Raids won", "Gewonnene Raubzüge"));
        Record(12, ("Raids won in a row", "Raubzug-Siege in Folge"));
        Record(13, ("Titans beaten", "Besiegte Titanen"));
        Record(14, ("Strongest titan", "Stärkster Titan"));
        Record(15, ("Most damage to a titan", "Höchster Titanenschaden"));
        Record(16, ("Last strikes on titans", "Letzte Schläge auf Titanen"));
        Record(17, ("Second map", "Zweite Karte"), shownFrom: LevelIds.Of(12, LevelIds.BossStage - 1));
        Record(19, ("Third map", "Dritte Karte"), shownFrom: LevelIds.Of(37, 1));
        Text("human_attribute_desc_001", "{0}-{1}", "{0}-{1}");
    }

    private void WriteProfile()
    {
        Text("profile_title", "Profile", "Profil");
        Text("profile_tab_info", "Info", "Info");
        Text("player_profile_panel_desc_001", "{0}", "{0}");
        Text("player_profile_panel_desc_002", "{0} to the next level", "Noch {0} Erfahrung");
        Text("avatar_tab_picture", "Portrait", "Porträt");
        Text("avatar_tab_frame", "Background", "Hintergrund");
        Text("avatar_tab_pin", "Pin", "Anstecker");
        Text(
            "avatar_none",
            "Nothing here yet. VIP and the season pass bring more.",
            "Hier ist noch nichts. VIP und Saisonpass bringen mehr.");
        Text("avatar_more", "More", "Mehr");
        Text("avatar_done", "Done", "Fertig");
        Text("avatar_not_owned", "That one is not yours yet.", "Das gehört dir noch nicht.");
    }

    private void WriteNames()
    {
        Text("name_before_chosen", "Mayor {0}", "Oberhaupt {0}");
        Text("name_hint", "Your name", "Dein Name");
        Text("name_first_title", "Who are you?", "Wer bist du?");
        Text("name_first_confirm", "That's me", "Das bin ich");
        Text("name_change_title", "A new name", "Ein neuer Name");
        Text("name_change_text", "What shall we call you? It is free.", "Wie sollen wir dich nennen? Kostet nichts.");
        Text("name_change_confirm", "Rename", "Umbenennen");
        Text("new_player_name_txt_001", "Letters left: {0}", "Zeichen übrig: {0}");
        Text("invalit_name_error_title_001", "Not this name", "So nicht");
        Text(
            "invalit_name_error_desc_001",
            "There is a word in it that nobody needs at breakfast.",
            "Darin steckt ein Wort, das beim Frühstück niemand braucht.");
        Text("invalit_name_error_desc_002", "This word is not allowed in a name.", "Dieses Wort darf in keinem Namen stehen.");
        Text("invalit_name_error_desc_003", "That is too short for a name.", "Das ist zu kurz für einen Namen.");
        Text("name_too_long", "That name does not fit on the door.", "Der Name passt nicht an die Tür.");
        Text(
            "name_forbidden_sign",
            "Stars, pointed brackets and invisible signs are not allowed in a name.",
            "Sternchen, spitze Klammern und unsichtbare Zeichen gehören in keinen Namen.");
    }

    private void Record(int sn, Words name, int shownFrom = 0) =>
        Add(new ConfHumanAttribute { sn = sn, sort = sn, attribute = Text($"humanattribute_{sn}_attribute", name), display = shownFrom });
}
