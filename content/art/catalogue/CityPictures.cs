namespace Tessaroon.Art;

/// <summary>The pictures of balloons and flying goods, under the names by which the game asks for them.</summary>
internal static class CityPictures
{
    public static IEnumerable<Drawing> Tokens =>
    [
        Icons.Food.Drawing with { Name = "icon_resource_food" },
        Icons.Iron.Drawing with { Name = "icon_resource_iron" },
        Icons.People.Drawing with { Name = "icon_resource_human" },
        Icons.Gem.Drawing with { Name = "icon_resource_gem" },
        Icons.Ore.Drawing with { Name = "icon_resource_ore" },
        Icons.Gas.Drawing with { Name = "icon_token_gas" },
        Icons.Flag.Drawing with { Name = "Ui_mine_war_frame_024" },
    ];

    public static IEnumerable<Drawing> Balloons =>
    [
        Theme.BalloonFull with { Name = "Ui_building_btn_res_full" },
        Theme.Balloon with { Name = "Ui_building_btn_res_gray" },
        Theme.Balloon with { Name = "Ui_building_btn_res_gray_side" },
        Icons.Hero.Drawing with { Name = "Ui_building_btn_training_collect" },
        Icons.Artifact.Drawing with { Name = "Ui_building_btn_artifact_collect" },
        Icons.Map.Drawing with { Name = "Ui_building_btn_send_86" },
    ];
}
