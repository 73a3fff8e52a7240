/*
 * Gives shared icons and balloons the names under which they are looked up. Catalogue finds the
 * properties by their PictureSet marks and reads them through Kit when the set is first listed.
 * Each entry is a copy made by "with", so the shared drawing keeps its own name while size, base
 * point and painting carry over.
 */
namespace Tessaroon.Art;

/// <summary>The pictures of balloons, flying goods and the values of buildings, under the names by which the game asks for them.</summary>
internal static class CityPictures
{
    /// <summary>
    /// One drawing may stand under several names, as Icons.Flag does here. The names are the lookup
    /// keys, compared exactly, so a changed letter makes Catalogue.Find return null.
    /// </summary>
    [PictureSet("token")]
    public static IEnumerable<Drawing> Tokens =>
    [
        Icons.Food.Drawing with { Name = "icon_resource_food" },
        Icons.Iron.Drawing with { Name = "icon_resource_iron" },
        Icons.People.Drawing with { Name = "icon_resource_human" },
        Icons.Experience.Drawing with { Name = "icon_resource_exp" },
        Icons.Gem.Drawing with { Name = "icon_resource_gem" },
        Icons.Ore.Drawing with { Name = "icon_resource_ore" },
        Icons.Moon.Drawing with { Name = "icon_resource_Battle_Research_Lab_Icon" },
        Icons.Map.Drawing with { Name = "icon_value_areas" },
        Icons.Hammer.Drawing with { Name = "icon_value_levels" },
        Icons.Scroll.Drawing with { Name = "icon_value_recipes" },
        Icons.Hero.Drawing with { Name = "icon_value_classes" },
        Icons.Troop.Drawing with { Name = "icon_value_troops" },
        Icons.Gas.Drawing with { Name = "icon_token_gas" },
        Icons.Serum.Drawing with { Name = "icon_token_serum" },
        Icons.Flag.Drawing with { Name = "icon_token_mine_war" },
        Icons.Flag.Drawing with { Name = "Ui_mine_war_frame_024" },
    ];

    /// <summary>
    /// Shares its set name with LevelPlates, and the catalogue joins both lists into one set. Names
    /// must therefore differ across the two, since Find returns the first match.
    /// </summary>
    [PictureSet("buildingfunction")]
    public static IEnumerable<Drawing> Balloons =>
    [
        Theme.BalloonFull with { Name = "Ui_building_btn_res_full" },
        Theme.Balloon with { Name = "Ui_building_btn_res_gray" },
        Theme.Balloon with { Name = "Ui_building_btn_res_gray_side" },
        Icons.Hero.Drawing with { Name = "Ui_building_btn_training_collect" },
        Icons.Artifact.Drawing with { Name = "Ui_building_btn_artifact_collect" },
        Icons.Map.Drawing with { Name = "Ui_building_btn_send_86" },
        Icons.Scroll.Drawing with { Name = "Ui_building_btn_talent" },
    ];

    /// <summary>The second is that of a converted building.</summary>
    [PictureSet("buildingfunction")]
    public static IEnumerable<Drawing> LevelPlates =>
    [
        Icons.LevelBadge.Drawing with { Name = "Ui_building_level_sign_bg" },
        new Icon(pen => pen.Body(Shapes.Star(50, 50, 47, 39, 8, 8), Palette.Violet, depth: 8), "Ui_building_level_sign_bg_2").Drawing,
    ];
}
