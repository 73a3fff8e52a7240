namespace Tessaroon.Rows;

/// <summary>What the buildings say in the city, and why a request does not leave it.</summary>
internal sealed class BuildingTexts : RowSet
{
    protected override void Write()
    {
        Text("ui_no_food_to_level_up_building", "Not enough in the stores for that.", "Dafür reichen die Vorräte nicht.");
        Text("ui_no_food_to_level_up_hero", "Not enough bread. The farms have more.", "Zu wenig Brot. Die Höfe backen nach.");
        Text("collect_food_full_tips", "No room for more bread. A bigger Pantry helps.", "Kein Platz für Brot. Bau die Speisekammer aus.");
        Text("collect_iron_full_tips", "No room for more iron. A bigger Iron Store helps.", "Kein Platz für Eisen. Bau das Lager aus.");
        Text("trainee_storage_full_txt", "Every bed is taken. A House helps.", "Alle Betten sind belegt. Ein Wohnhaus hilft.");
        Text("ui_have_building_team_text", "Both builders have their hands full.", "Beide Bauleute haben alle Hände voll zu tun.");
        Text("UI_Window_TwiceNotarize_12", "Not enough gems", "Zu wenig Edelsteine");
        Text("UI_Window_TwiceNotarize_13",
            "That takes more gems than you have. Waiting is free.", "Dafür reichen deine Edelsteine nicht. Warten kostet nichts.");
        Text("insufficient_gems_panel_btn_001", "Go there", "Hingehen");
        Text("building_Idle_craft", "Craft", "Herstellen");
        Text("building_Idle_train", "Train", "Ausbilden");
        Text("building_idle_learn", "Learn", "Lernen");
        Text("building_Idle_artifact", "Dig", "Graben");
    }
}
