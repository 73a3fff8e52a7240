namespace Tessaroon.Rows;

/// <summary>Texts of teams and their editor.</summary>
internal sealed class TeamTexts : RowSet
{
    protected override void Write()
    {
        Refusals();
        Names();
    }

    private void Refusals()
    {
        Text(TeamRefusals.Unknown, "You have no such team.", "Dieses Team hast du nicht.");
        Text(TeamRefusals.Empty, "This team needs at least one hero.", "Dieses Team braucht mindestens einen Helden.");
        Text(TeamRefusals.TooCostly, "The team cost is too high.", "Die Teamkosten sind zu hoch.");
        Text(TeamRefusals.GearTwice, "Two heroes cannot share a troop or an artifact.", "Zwei Helden können sich nichts teilen.");
        Text(TeamRefusals.ArtifactUnfit, "That artifact does not suit this hero.", "Dieses Artefakt passt nicht zu diesem Helden.");
        Text(TeamRefusals.BadName, "A team cannot have that name.", "So kann ein Team nicht heißen.");
        Text(TeamRefusals.AllBought, "You have all the teams there are.", "Du hast schon alle Teams.");
    }

    private void Names()
    {
        Text("UI_Window_EditTeamScript_03", "Team {0}", "Team {0}");
        Text("alliance_war_def_team_title_001", "War defence", "Kriegsabwehr");
        Text("alliance_war_atk_team_title_001", "War attack", "Kriegsangriff");
        Text("UI_Window_Artifact_TwiceNotarize_05", "Too few stars", "Zu wenig Sterne");
        Text("UI_Window_Artifact_TwiceNotarize_04", "One hero has too few stars for the artifact, so it comes off. Swap all the same?",
            "Ein Held hat zu wenig Sterne für das Artefakt, es wird abgelegt. Trotzdem tauschen?");
    }
}
