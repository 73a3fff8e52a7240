namespace Tessaroon.Rows;

/// <summary>What the buildings say in the city, and why a request does not leave it.</summary>
internal sealed class BuildingTexts : RowSet
{
    protected override void Write()
    {
        Text("ui_no_food_to_level_up_building", "Not enough in the stores for that.", "Dafür reichen die Vorräte nicht.");
        Text("ui_no_food_to_level_up_hero", "Not enough bread. The farms have more.", "Zu wenig Brot. Die Höfe backen nach.");
        Text("collect_food_full_tips", "No room for more bread. Time to build.", "Kein Platz für mehr Brot. Zeit zu bauen.");
        Text("collect_iron_full_tips", "No room for more iron. Time to build.", "Kein Platz für mehr Eisen. Zeit zu bauen.");
        Text("trainee_storage_full_txt", "Every bed is taken. Time for more.", "Alle Betten sind belegt. Zeit für neue.");
        Text("ui_have_building_team_text", "Both builders have their hands full.", "Beide Bautrupps haben alle Hände voll zu tun.");
        Text("UI_Window_TwiceNotarize_12", "Not enough gems", "Zu wenig Edelsteine");
        Text("UI_Window_TwiceNotarize_13",
            "That takes more gems than you have. Missions, wins and the shop bring some.",
            "Dafür reichen deine Edelsteine nicht. Aufträge, Siege und der Laden bringen welche.");
        Text("insufficient_gems_panel_btn_001", "Go there", "Hingehen");
        Text("building_Idle_craft", "Craft", "Rezepte");
        Text("building_Idle_train", "Recruit", "Kurse");
        Text("building_idle_learn", "Learn", "Lernen");

        Text(BuildingRefusals.Unknown, "Nobody here knows that building.", "Dieses Gebäude kennt hier niemand.");
        Text(BuildingRefusals.Busy, "The builder is still at work there.", "Dort wird noch gebaut.");
        Text(BuildingRefusals.NoBuilder, "No builder is free just now.", "Gerade hat niemand Zeit zum Bauen.");
        Text(BuildingRefusals.PlotTaken, "Something stands there already.", "Da steht schon etwas.");
        Text(BuildingRefusals.WrongPlot, "That belongs on another kind of plot.", "Das gehört auf einen anderen Bauplatz.");
        Text(BuildingRefusals.HallTooLow, "The City Hall has to grow first.", "Erst muss das Rathaus wachsen.");
        Text(BuildingRefusals.TooMany, "The City Hall allows no more of these.", "Mehr davon erlaubt das Rathaus nicht.");
        Text(BuildingRefusals.TopLevel, "It doesn't get any grander.", "Prächtiger wird es nicht.");
        Text(BuildingRefusals.LevelTooLow, "This building has to grow first.", "Dieses Gebäude muss erst wachsen.");
        Text(BuildingRefusals.Rooted, "That one stays where it is.", "Das bleibt, wo es ist.");
        Text(BuildingRefusals.TooEarly, "The watch is still counting. Come back later.", "Die Wache zählt noch. Komm später wieder.");
    }
}
