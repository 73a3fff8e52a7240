namespace Tessaroon.Art;

/// <summary>The world maps, and what stands on them. Each map is a set of its own, so that only the one on the screen is loaded.</summary>
internal static class CampaignPictures
{
    [PictureSet("worldmap")]
    public static IEnumerable<Drawing> FirstMap => new WorldMap(1, Moods.Meadow).Drawings();

    [PictureSet("worldmap_s2")]
    public static IEnumerable<Drawing> SecondMap => new WorldMap(2, Moods.Desert, Moods.Snow).Drawings();

    [PictureSet("worldmap_s3")]
    public static IEnumerable<Drawing> ThirdMap => new WorldMap(3, Moods.Blight).Drawings();

    [PictureSet("mainui")]
    public static Drawing[] Signs =>
    [
        Icons.Flag.Drawing with { Name = "Ui_main_face_btn_raid" }, Icons.Map.Drawing with { Name = "Ui_main_face_btn_events" },
        Icons.ChestWood.Drawing, Icons.ChestSilver.Drawing, Icons.ChestGold.Drawing,
    ];

    [PictureSet("levelstage")]
    public static IEnumerable<Drawing> LevelStages =>
        BattleStages.All.Select((stage, index) => Glimpse(stage, 942, 486, top: 596, $"stage_{index + 1}"));

    [PictureSet("raidstage")]
    public static IEnumerable<Drawing> RaidStages =>
        BattleStages.All.Select((stage, index) => Glimpse(stage, 976, 780, top: 430, $"stage_{index + 1}"));

    /// <summary>Energies under the names by which their windows ask for them.</summary>
    [PictureSet("token")]
    public static Drawing[] Energies =>
    [
        Icons.Energy.Drawing with { Name = "icon_token_pve" },
        Icons.Horn.Drawing with { Name = "icon_token_alliance_boss" },
        Icons.Key.Drawing with { Name = "icon_token_babel" },
    ];

    [PictureSet("battleui")]
    public static Drawing Loot => Icons.Supplies.Drawing with { Name = "battle_frame_top_loot_resources" };

    /// <summary>The place of the fighters on a battle stage, in a rounded frame. What stands beside them would be cut off.</summary>
    private static Drawing Glimpse(BattleStage stage, int width, int height, int top, string name) => new(width, height, pen =>
    {
        var frame = Shapes.Rect(3, 3, width - 6, height - 6, 30);
        pen.Inside(frame, () => pen.Place(-60, -top, () => (stage with { Beside = [] }).Draw(pen)));
        pen.Line(frame);
    }, name) { Density = 1 };
}
