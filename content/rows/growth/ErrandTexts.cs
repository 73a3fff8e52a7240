namespace Tessaroon.Rows;

/// <summary>What the windows of the errands say.</summary>
internal sealed class ErrandTexts : RowSet
{
    protected override void Write()
    {
        List();
        Team();
        Wishes();
        Levels();
    }

    private void List()
    {
        Text("dispatch_panel_title", "Errands", "Besorgungen");
        Text("dispatch_btn_01", "New list", "Neue Liste");
        Text("dispatch_btn_02", "Send", "Schicken");
        Text("reward_box_btn_001", "Collect", "Abholen");
        Text("completed_txt", "Done", "Fertig");
        Text("UI_Windows_Vurerev_mine_info_level", "Level {0}", "Stufe {0}");
        Text("UI_dispatch_refresh_001", "New in {0}", "Neu in {0}");
        Text("errand_renew_title", "New list?", "Neue Liste?");
        Text("UI_dispatch_refresh_002", "Swap the open errands for others? Those under way stay.",
            "Sollen die offenen Besorgungen getauscht werden? Laufende bleiben.");
        Text("UI_dispatch_tips_006", "Heroes on an errand still fight and keep their posts. The list is filled up every day.",
            "Helden auf Besorgung kämpfen weiter und behalten ihr Amt. Die Liste wird täglich aufgefüllt.");
        Text("errand_none", "All done for today. Tomorrow somebody will need something again.",
            "Für heute ist alles erledigt. Morgen braucht wieder jemand was.");
        Text("errand_no_room", "There was no room for all of it.", "Es war nicht für alles Platz.");
        Text("errand_no_bed_title", "No bed free", "Kein Bett frei");
        Text("errand_no_bed", "Every bed is taken, so nobody can stay. Collect all the same?",
            "Alle Betten sind belegt, also kann niemand bleiben. Trotzdem abholen?");
    }

    private void Team()
    {
        Text("dispatch_btn_03", "Quick pick", "Schnellwahl");
        Text("errand_wanted", "Wanted", "Gesucht");
        Text("errand_hint", "Tap an empty place and choose who goes.", "Tipp auf einen freien Platz und wähl, wer geht.");
        Text("UI_dispatch_desc_001", "Grade {0}", "Note {0}");
        Text("UI_dispatch_tips_001", "Experience in errands. It decides the level of your list.",
            "Erfahrung mit Besorgungen. Sie bestimmt die Stufe deiner Liste.");
        Text("UI_dispatch_tips_002", "Every place is taken.", "Alle Plätze sind besetzt.");
        Text("UI_dispatch_tips_004", "More power earns a better grade, and a better grade more experience.",
            "Mehr Stärke bringt eine bessere Note, eine bessere Note mehr Erfahrung.");
        Text("UI_dispatch_tips_008", "Your free heroes don't fit this one.", "Deine freien Helden passen hier nicht.");
    }

    private void Wishes()
    {
        Text("dispatch_ui_title_red", "It takes a Fire hero.", "Ein Feuer-Held muss dabei sein.");
        Text("dispatch_ui_title_green", "It takes a Nature hero.", "Ein Natur-Held muss dabei sein.");
        Text("dispatch_ui_title_blue", "It takes a Water hero.", "Ein Wasser-Held muss dabei sein.");
        Text("dispatch_ui_title_purple", "It takes a Dark hero.", "Ein Nacht-Held muss dabei sein.");
        Text("dispatch_ui_title_gold", "It takes a Light hero.", "Ein Licht-Held muss dabei sein.");
        Text("UI_dispatch_conditions_001", "One star is enough: anybody will do.", "Ein Stern genügt: Das kann jeder.");
        for (var stars = 2; stars <= 5; stars++)
        {
            Text($"UI_dispatch_conditions_00{stars}",
                $"One of them needs at least {stars} stars.", $"Einer braucht mindestens {stars} Sterne.");
        }

        for (var rank = 1; rank <= 4; rank++)
        {
            Text($"UI_dispatch_conditions_00{rank + 5}",
                $"One of them needs at least rank {rank}.", $"Einer braucht mindestens Rang {rank}.");
        }
    }

    private void Levels()
    {
        Text("UI_dispatch_update_001", "Word gets around", "Guter Ruf");
        Text("UI_dispatch_update_002", "{0} a day: one hard, the others have", "{0} am Tag: eine schwere, die anderen haben");
        Text("UI_dispatch_update_003", "Experience", "Erfahrung");
        Text("UI_dispatch_update_004", "Every errand that you collect brings some.", "Jede Besorgung bringt Erfahrung, sobald du sie abholst.");
        Text("UI_dispatch_update_005", "From the next list on, people ask for more.", "Ab der nächsten Liste traut man dir mehr zu.");
    }
}
