/*
 * Holds the battle stages as data: colours, props, buried shapes and the steps that paint lights
 * and far land. BattleStage.Draw turns them into a picture from the sky forward, so what a stage
 * paints in Far covers its Lights. Those steps run only when a picture is drawn, while the colours
 * outside them are parsed when the static fields are set. All gathers the stages, and Sets makes
 * one drawing set of each.
 */
namespace Tessaroon.Art;

/// <summary>Every battle stage. A new one is one more field and a place in <see cref="All"/>, made of pieces that exist already.</summary>
public static class BattleStages
{
    /// <summary>
    /// Props in Behind have a Y from 806 to 874, and the field, drawn after them, covers what
    /// reaches below its upper rim. BattleStage sorts props by Y, so their order here counts only
    /// where two share one. Props in Beside are drawn last, over the ground, with a Y from 1130 to
    /// 1530, short of the edge at 1570. The four buried shapes of a stage go to the four beds of
    /// BattleBuried in the order given.
    /// </summary>
    public static readonly BattleStage
        Meadow = new("bm_g_village_1")
        {
            Heaven = [C("#4FA8E0"), C("#8FD0EE"), C("#FFF0C4")], Land = C("#9CCB52"), Lane = C("#C6DC78"), Soil = C("#9A6844"),
            Lights = pen =>
            {
                // Glow and disc share one centre, so moving the sun means changing both lines. The
                // glow goes first and the disc on top of it.
                pen.Gleam(new(250, 330), 520, C("#FFF3C0"), 220);
                pen.Fill(Shapes.Oval(250, 330, 84), C("#FFF8DC"));
                CloudArt.Soft(pen, 800, 330, 1.7f, SKColors.White, C("#C4E2EE"));
                CloudArt.Soft(pen, 90, 560, 1.3f, SKColors.White, C("#D8ECEA"), 1);
                CloudArt.Soft(pen, 560, 160, 1.1f, SKColors.White, C("#A8D6EE"), 2);
            },
            Far = pen =>
            {
                // Heights are y values, so 540 is a hilltop and 700 a dip. The farther ridge comes
                // first, and the nearer one, which rises only to 650, covers its foot.
                pen.Hills(C("#8CC7C0"), C("#CBE6B8"), 700, 560, 640, 540, 660, 600, 700);
                pen.Hills(C("#8CC470"), C("#BFDD84"), 720, 760, 660, 700, 740, 650, 700);
            },
            Floor = BattleFloors.Grass,
            Buried = [BattleBuried.Clock, BattleBuried.Boot, BattleBuried.Bone, BattleBuried.Key],
            Behind =
            [
                new(860, 828, 1.6f, MillPlace.Draw), new(210, 848, 1.54f, s => HouseArt.Draw(s, 2)),
                new(540, 808, 1.41f, s => FarmArt.Draw(s, 2)),
                new(40, 828, 2.18f, s => s.Tree(0, 0, 1.3f)), new(385, 828, 2.05f, s => s.Pine(0, 0, 1.3f)),
                new(700, 838, 1.92f, s => s.Tree(0, 0, 1.2f, Palette.Orange)),
                new(1040, 858, 2.18f, s => s.Pine(0, 0, 1.4f)),
            ],
            Beside =
            [
                new(20, 1130, 2, s => s.Bush(0, 0, 1.3f, null, Palette.Red)),
                new(1070, 1200, 2, s => s.Bush(0, 0, 1.4f, null, Palette.Gold)),
                new(1050, 1530, 2, s => s.Rock(0, 0, 18)), new(30, 1520, 2, s => s.Bush(0, 0, 1.2f)),
            ],
        },
        Town = new("bm_g_ruins_1")
        {
            Heaven = [C("#5B4A8A"), C("#C5688A"), C("#FFB26B")], Land = C("#B7A9A6"), Lane = C("#CDBFB2"), Soil = C("#7A5A58"),
            Lights = pen =>
            {
                pen.Gleam(new(760, 640), 560, C("#FFD98A"), 230);
                // The disc reaches down to y 750, so the skyline and the hills, painted later, cut
                // into it.
                pen.Fill(Shapes.Oval(760, 640, 110), C("#FFE9B0"));
                CloudArt.Soft(pen, 230, 300, 1.7f, C("#E58FA0"), C("#8A5B9A"));
                CloudArt.Soft(pen, 930, 220, 1.3f, C("#D6809E"), C("#77528F"), 1);
            },
            Far = pen =>
            {
                // The houses stand on 800, below the ridge of the next line at 720 to 760. The
                // hills hide their feet and must therefore come second.
                pen.Skyline(C("#A65F86"), C("#FFD98A"), 800, true);
                pen.Hills(C("#8A5078"), C("#B9718A"), 740, 720, 750, 730, 760, 735, 750);
            },
            Floor = BattleFloors.Cobbles,
            Buried = [BattleBuried.Key, BattleBuried.Clock, BattleBuried.Boot, BattleBuried.Kettle],
            Behind =
            [
                new(170, 838, 1.75f, s => TownRuin.Draw(s, C("#EBC79A"), Palette.Red, 0)),
                new(545, 806, 1.9f, s => TownRuin.Draw(s, C("#B7C3D6"), C("#4B7FE0"), 1)),
                new(925, 840, 1.8f, s => TownRuin.Draw(s, C("#E8A48C"), C("#2FA79B"), 2)), new(352, 862, 1.6f, s => s.Lamp(0, 0, 44)),
                new(735, 858, 1.6f, s => { s.Crate(0, 0, 22); s.Barrel(-20, 14, 9, 20); }), new(40, 874, 1.6f, s => s.Lamp(0, 0, 40)),
            ],
            Beside =
            [
                new(30, 1150, 1.9f, s => { s.Crate(0, 0, 22); s.Barrel(24, 10, 10, 22); }),
                new(1060, 1190, 2, s => s.Rock(0, 0, 18, C("#8D84A0"))),
                new(1050, 1530, 1.9f, s => s.Barrel(0, 0, 10, 22)), new(30, 1530, 2, s => s.Rock(0, 0, 14, C("#8D84A0"))),
            ],
        },
        Desert = new("bm_y_oasis_1")
        {
            Heaven = [C("#2E9FBF"), C("#8FD8CC"), C("#FFE9A8")], Land = C("#EFC476"), Lane = C("#F9DB9A"), Soil = C("#B0683F"),
            Lights = pen =>
            {
                // Rays, glow and disc share a centre and are painted in that order, so the disc
                // hides the point where the rays meet. It ends at y 540, above the highest dune
                // height of 580, and so stays whole.
                pen.Beams(new(540, 420), 900, C("#FFF6C8").WithAlpha(90), 16);
                pen.Gleam(new(540, 420), 460, C("#FFF6C8"), 240);
                pen.Fill(Shapes.Oval(540, 420, 120), C("#FFFBE2"));
            },
            Far = pen =>
            {
                pen.Hills(C("#E8A070"), C("#F7CF90"), 700, 600, 690, 580, 670, 610, 700);
                pen.Hills(C("#F0B86C"), C("#F8D890"), 740, 700, 650, 720, 690, 740, 680);
            },
            Floor = BattleFloors.Ripples,
            Buried = [BattleBuried.Shell, BattleBuried.Bone, BattleBuried.Kettle, BattleBuried.Shell],
            Behind =
            [
                new(190, 838, 2.18f, s => s.Palm(0, 0, 1.5f)),
                new(330, 828, 1.92f, s => s.Tent(0, 0, 50, 46, 40, Palette.Cream, Palette.Red, Palette.Wood)),
                new(560, 808, 2.18f, s => s.Rock(0, 0, 30, C("#D9925E"), 1.5f)), new(730, 828, 2.18f, s => s.Cactus(0, 0, 1.4f)),
                new(910, 838, 1.66f, ShipPlace.Draw),
                new(40, 868, 2.18f, s => s.Cactus(0, 0, 1.1f)),
            ],
            Beside =
            [
                new(24, 1150, 2, s => s.Rock(0, 0, 20, C("#D9925E"))), new(1060, 1210, 2, s => s.Cactus(0, 0, 1)),
                new(1050, 1530, 2, s => s.Rock(0, 0, 16, C("#D9925E"))),
            ],
        },
        Snow = new("bm_b_snowforest_1")
        {
            Heaven = [C("#3F6FB5"), C("#93BFE6"), C("#F7E3EA")], Land = C("#E6F1F7"), Lane = C("#F8FCFF"), Soil = C("#5F86B8"),
            Lights = pen =>
            {
                pen.Gleam(new(800, 420), 460, C("#FFF2E2"), 220);
                pen.Fill(Shapes.Oval(800, 420, 80), C("#FFF9F0"));
                CloudArt.Soft(pen, 240, 260, 1.6f, C("#EAF4FC"), C("#9FC2E4"));
                CloudArt.Soft(pen, 900, 180, 1, C("#DDEBF8"), C("#86AEDA"), 1);
            },
            Far = pen =>
            {
                // Peaks are painted in the order given, so the middle one, which spans x 210 to
                // 870 at its foot, covers the inner slopes of the other two. The feet lie between
                // 838 and 849, where the hills of the next line, 680 to 740 high, cover them.
                pen.Mountains(C("#8FB0DA"), C("#FBFDFF"), (150, 500, 260), (930, 470, 290), (540, 420, 330));
                pen.Hills(C("#BFD8EE"), C("#E2EEF8"), 740, 690, 730, 680, 740, 700, 740);
            },
            Floor = BattleFloors.Drifts,
            Buried = [BattleBuried.Fish, BattleBuried.Boot, BattleBuried.Fish, BattleBuried.Clock],
            Behind =
            [
                new(120, 828, 2.3f, s => s.SnowPine(0, 0, 1.5f)), new(250, 848, 2.18f, s => s.SnowPine(0, 0, 1.2f)),
                new(480, 828, 1.79f, s => LodgeArt.Draw(s, 2)),
                new(690, 828, 2.18f, s => s.SnowPine(0, 0, 1.5f)), new(860, 838, 2.18f, s => s.Crystal(0, 0, 0, 34, C("#8FD3F2"))),
                new(1020, 848, 2.3f, s => s.SnowPine(0, 0, 1.5f)),
            ],
            Beside =
            [
                new(24, 1150, 2, s => s.Rock(0, 0, 20, C("#A9BFD8"))), new(1062, 1200, 1.9f, s => s.SnowPine(0, 0, 1.1f)),
                new(1050, 1530, 2, s => s.Rock(0, 0, 16, C("#A9BFD8"))),
            ],
        },
        Graveyard = new("bm_b_graveyard_1")
        {
            Heaven = [C("#1E2350"), C("#3D3A7C"), C("#7C5EA6")], Land = C("#5F6E86"), Lane = C("#7C86A0"), Soil = C("#54406A"),
            Lights = pen =>
            {
                // Stars come first, so that the moon and the clouds cover those behind them.
                pen.Stars(70, 700);
                pen.Gleam(new(770, 340), 480, C("#C9D8FF"), 170);
                pen.Fill(Shapes.Oval(770, 340, 128), C("#F4EFD2"));
                // Nothing clips the spots to the moon, so they have to fit its radius of 128: this
                // one reaches about 50 + 24 = 74 from the centre, the next about 53 + 32 = 85.
                pen.Fill(Shapes.Oval(new(730, 310), 24, 20), C("#DDD6B8"));
                pen.Fill(Shapes.Oval(new(812, 372), 32, 26), C("#DDD6B8"));
                // Painted after the moon, so that the cloud can pass in front of its lower left
                // side.
                CloudArt.Soft(pen, 620, 440, 1.3f, C("#6C64A8"), C("#4A4588"), 1);
                CloudArt.Soft(pen, 160, 250, 1.5f, C("#5A5498"), C("#3D3A7C"));
            },
            Far = pen =>
            {
                // Unbroken houses get pointed roofs, which can rise to about 800 - 290 - 0.6 * 116
                // = 440.
                pen.Skyline(C("#2E2957"), C("#5E5798"), 800, false);
                pen.Hills(C("#403A70"), C("#5B558C"), 740, 700, 740, 690, 730, 700, 740);
            },
            Floor = BattleFloors.Roots,
            Buried = [BattleBuried.Bone, BattleBuried.Clock, BattleBuried.Bone, BattleBuried.Boot],
            Behind =
            [
                new(860, 828, 1.86f, CryptPlace.Draw), new(160, 838, 2.3f, s => RuinArt.DeadTree(s, 0, 0, 1.6f)),
                new(430, 840, 1.9f, Graves),
                new(640, 858, 2.05f, s => s.Lamp(0, 0, 36)), new(30, 868, 2.05f, s => s.Lamp(0, 0, 36)),
            ],
            Beside =
            [
                new(30, 1150, 2, s => s.Toadstool(0, 0, 1.1f, Palette.Violet)),
                new(1056, 1200, 2, s => s.Toadstool(0, 0, 1.2f, C("#A6DB5A"))),
                new(1050, 1530, 2, s => s.Rock(0, 0, 16, C("#6C6A90"))),
            ],
        };

    /// <summary>
    /// Static fields are set from top to bottom, so this one must stay below the stages; above them
    /// it would collect nulls. A stage left out here gets no drawing set.
    /// </summary>
    public static readonly BattleStage[] All = [Meadow, Town, Desert, Snow, Graveyard];

    /// <summary>
    /// Making a set only stores how to get its drawing: Picture is read when the set's function is
    /// called, not when the stages are listed.
    /// </summary>
    [PictureSet]
    internal static IEnumerable<DrawingSet> Sets => All.Select(stage => new DrawingSet(stage.Set, () => [stage.Picture]));

    /// <summary>
    /// A group that counts as one prop. BattleStage sorts whole props only, so the order inside is
    /// kept here: the tree at -26 first, then the graves at -20, 10 and 14.
    /// </summary>
    private static void Graves(Site site)
    {
        RuinArt.DeadTree(site, -10, -26, 1.3f);
        foreach (var (x, y) in ((float, float)[])[(30, -20), (8, 10), (-24, 14)])
            CryptPlace.Grave(site, x, y);
    }

    /// <summary>
    /// Parse throws on a malformed code. For a colour such as Land that happens while the static
    /// fields are set, which makes the whole class unusable; inside a step such as Lights it
    /// happens only when that stage is drawn.
    /// </summary>
    private static SKColor C(string code) => SKColor.Parse(code);
}
