namespace Tessaroon.Rows;

/// <summary>Texts of teams and their editor.</summary>
internal sealed class TeamTexts : RowSet
{
    protected override void Write()
    {
        Refusals();
        Names();
        Editor();
        Widgets();
    }

    private void Refusals()
    {
        Text(TeamRefusals.Unknown, "You have no such team.", "Dieses Team hast du nicht.");
        Text(TeamRefusals.Empty, "This team needs at least one hero.", "Dieses Team braucht mindestens einen Helden.");
        Text(TeamRefusals.TooCostly, "The team cost is too high.", "Die Teamkosten sind zu hoch.");
        Text(TeamRefusals.GearTwice, "Two heroes cannot share a troop or an artifact.", "Zwei Helden teilen sich weder Truppe noch Artefakt.");
        Text(TeamRefusals.TroopUnfit, "That troop does not suit this hero.", "Diese Truppe passt nicht zu diesem Helden.");
        Text(TeamRefusals.ArtifactUnfit, "That artifact does not suit this hero.", "Dieses Artefakt passt nicht zu diesem Helden.");
        Text(TeamRefusals.BadName, "A team cannot have that name.", "So kann ein Team nicht heißen.");
        Text(TeamRefusals.AllBought, "You have all the teams there are.", "Du hast schon alle Teams.");
    }

    private void Names()
    {
        Text("UI_Window_EditTeamScript_03", "Team {0}", "Team {0}");
        Text("alliance_war_def_team_title_001", "War defence", "Kriegsabwehr");
        Text("alliance_war_atk_team_title_001", "War attack", "Kriegsangriff");
        Text("UI_Window_TwiceNotarize_05", "Yes", "Ja");
        Text("UI_Window_TwiceNotarize_08", "No", "Nein");
        Text("UI_Window_Artifact_TwiceNotarize_05", "Too few stars", "Zu wenig Sterne");
        Text("UI_Window_Artifact_TwiceNotarize_04", "One hero has too few stars for the artifact, so it comes off. Swap all the same?",
            "Ein Held hat zu wenig Sterne für das Artefakt, es wird abgelegt. Trotzdem tauschen?");
    }

    private void Editor()
    {
        Text("team_auto", "Auto", "Auto");
        Text("team_save", "Save", "Speichern");
        Text("team_fight", "Fight", "Kämpfen");
        Text("team_discard", "Discard", "Verwerfen");
        Text("team_unsaved_title", "Not saved", "Nicht gespeichert");
        Text("team_unsaved", "You have changed a team. Keep it that way?", "Du hast ein Team geändert. Soll es so bleiben?");
        Text("team_cost", "Team cost {0}/{1}", "Teamkosten {0}/{1}");
        Text("team_auto_full", "Nobody stronger fits into this team.", "Niemand Stärkeres passt in dieses Team.");
        Text("team_power_short", "{0} advised", "{0} empfohlen");
        Text("team_power_enough", "{0} should do", "{0} reicht meist");
        Text("team_strong_here", "Strong here", "Hier stark");
        Text("team_defends", "Defends the city", "Verteidigt die Stadt");
        Text("team_one_defends", "One team always defends. Tick another.", "Ein Team verteidigt immer. Hak ein anderes an.");
        Text("team_full", "All places are taken. First tap who goes, then who comes.",
            "Alle Plätze sind besetzt. Tipp erst an, wer geht, dann, wer kommt.");
        Text("team_too_costly", "{0} costs {1}. That is too much.", "{0} kostet {1}. Das ist zu viel.");
        Text("team_troop_for", "Troop for {0}", "Truppe für {0}");
        Text("team_artifact_for", "Artifact for {0}", "Artefakt für {0}");
        Text("team_take_off", "Take off", "Ablegen");
        Text("team_no_heroes", "Nobody waits here. The Training Camp makes more heroes.",
            "Hier wartet niemand. Der Übungsplatz bildet Helden aus.");
        Text("team_no_troops", "No other troop of this hero's colour is free. Raid boxes and titans bring them.",
            "Für diesen Helden ist keine andere Truppe frei. Raubzugtruhen und Titanen bringen welche.");
        Text("team_no_artifacts", "No artifact of this hero's colour is free.", "Für diesen Helden ist kein Artefakt frei.");
        Text("team_no_items", "No other potions. The Forge brews them.", "Keine weiteren Tränke. Die Schmiede braut sie.");
    }

    private void Widgets()
    {
        Text("team_choose_item", "Choose a potion for this place.", "Wähl einen Trank für diesen Platz.");
        Text("team_bare_hands", "No artifact", "Kein Artefakt");
        Text("UI_Window_EditTeamScript_17", "{0}/{1}", "{0}/{1}");
        Text(
            "Artifact_Unlock_txt",
            $"Heroes carry artifacts from City Hall {ConstantRows.ArtifactHall} on.",
            $"Helden tragen Artefakte ab Rathaus {ConstantRows.ArtifactHall}.");
        Text("special_team_condition_001", "Heroes", "Helden");
        Text("special_team_condition_002", "Troops", "Truppen");
        Text("special_team_condition_006", "Potions", "Tränke");
        Text("UI_Window_BagScript_19", "Artifacts", "Artefakte");
        Text("special_team_desc_003", "Special team", "Besonderes Team");
        Text("special_team_tips_desc_002", "Nothing with more stars than these may come along.", "Nichts mit mehr Sternen darf mit.");
    }
}
