namespace Tessaroon.Art;

/// <summary>The sets of the world maps. Each map has its own, so that only the one on the screen is loaded.</summary>
internal static class CampaignPictures
{
    public static DrawingSet[] Sets =>
    [
        new("worldmap", () => new WorldMap(1, Moods.Meadow).Drawings().Concat(Kit.Fields<Drawing>(typeof(MapSigns)))),
        new("worldmap_s2", () => new WorldMap(2, Moods.Desert, Moods.Snow).Drawings()),
        new("worldmap_s3", () => new WorldMap(3, Moods.Blight).Drawings()),
        new("chapterland", ChapterIsland.Drawings),
        new("mainui", () =>
        [
            Icons.Flag.Drawing with { Name = "Ui_main_face_btn_raid" }, Icons.Map.Drawing with { Name = "Ui_main_face_btn_events" },
            Icons.ChestWood.Drawing, Icons.ChestSilver.Drawing, Icons.ChestGold.Drawing,
        ]),
        new("levelstage", () => BattleStages.All.Select((stage, index) => Glimpse(stage, 942, 486, top: 596, $"stage_{index + 1}"))),
        new("raidstage", () => BattleStages.All.Select((stage, index) => Glimpse(stage, 976, 780, top: 430, $"stage_{index + 1}"))),
    ];

    /// <summary>Energies under the names by which their windows ask for them.</summary>
    public static Drawing[] Energies =>
    [
        Icons.Energy.Drawing with { Name = "icon_token_pve" },
        Icons.Horn.Drawing with { Name = "icon_token_alliance_boss" },
        Icons.Key.Drawing with { Name = "icon_token_babel" },
    ];

    /// <summary>The place of the fighters on a battle stage, in a rounded frame. What stands beside them would be cut off.</summary>
    private static Drawing Glimpse(BattleStage stage, int width, int height, int top, string name) => new(width, height, pen =>
    {
        var frame = Shapes.Rect(3, 3, width - 6, height - 6, 30);
        pen.Inside(frame, () => pen.Place(-60, -top, () => (stage with { Beside = [] }).Draw(pen)));
        pen.Line(frame);
    }, name) { Density = 1 };
}
