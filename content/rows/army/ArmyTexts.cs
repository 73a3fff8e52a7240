namespace Tessaroon.Rows;

/// <summary>Texts of the cells and windows of troops and artifacts.</summary>
internal sealed class ArmyTexts : RowSet
{
    protected override void Write()
    {
        Cells();
        Bonuses();
    }

    private void Cells()
    {
        Text("UI_Window_EditTeamScript_15", "Lv {0}", "St. {0}");
        Text("UI_Window_EditTeamScript_16", "+{0}%", "+{0} %");
        Text("UI_Window_HeroListScript_02", "{0}", "{0}");
        Text("UI_Window_HeroLevelUp_10", "In a team", "Im Team");
        Text("UI_Window_HeroLevelUp_11", "Locked", "Gesperrt");
        Text("UI_Window_HeroLevelUp_12", "+{0}", "+{0}");
        Text("barracks_level_up_panel_desc_003", "Locked", "Gesperrt");
        Text("special_team_troop_allowed_txt", "Too many stars", "Zu viele Sterne");
        Text("UI_Window_Artifact_Not_Use", "Too many stars", "Zu viele Sterne");
        Text("army_more_stars_than_hero", "No hero carries more stars than their own.",
            "Niemand trägt mehr Sterne, als er selbst hat.");
        Text("UI_Window_Artifact_Not_Same", "Other kind", "Andere Art");
        Text("alliance_war_troop_in_war_team_txt", "At war", "Im Krieg");
        Text("alliance_war_artifact_in_war_team_txt", "At war", "Im Krieg");
    }

    private void Bonuses()
    {
        Tip("Attack", ("Attack", "Angriff"), ("How hard a hero strikes.", "Wie fest ein Held zuschlägt."));
        Tip("Defense", ("Defence", "Abwehr"), ("Takes the edge off every blow.", "Nimmt jedem Schlag die Wucht."));
        Tip("Health", ("Health", "Gesundheit"),
            ("How much a hero takes before nodding off.", "So viel hält ein Held aus, bevor er einnickt."));
        Tip("HealingBonus", ("Healing", "Heilung"), ("How much more the hero heals.", "So viel mehr heilt der Held."));
        Tip("Critical", ("Critical hits", "Volltreffer"),
            ("The chance of a blow that is half again as hard.", "Die Chance auf einen Schlag mit anderthalbfacher Wucht."));
        Tip("ManaBonus", ("Charge", "Ladung"), ("The hero's skill is ready sooner.", "Die Fähigkeit des Helden ist früher bereit."));
        Text("bypass_def_buff_tips_title", "Piercing", "Durchschlag");
        Text("bypass_def_buff_tips_desc", "Blows ignore this much of the defence.", "So viel Abwehr umgeht jeder Schlag.");
    }

    private void Tip(string name, Words title, Words content)
    {
        Text($"ui_tips_title_{name}", title);
        Text($"ui_tips_content_{name}", content);
    }
}
