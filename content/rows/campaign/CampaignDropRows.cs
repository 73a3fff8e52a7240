using static Tessaroon.Config.HeroIds;
using static Tessaroon.Rows.ArtifactIds;

namespace Tessaroon.Rows;

/// <summary>What winning a level and opening a chapter's box bring.</summary>
internal sealed class CampaignDropRows : RowSet
{
    private static readonly int[] BoxHeroes = [Joss, Zizi, Senna, Quillon, Mirel, Tarko, Brunna, Vesna, Dorro, Morwen, Lirren];

    /// <summary>For training the others, who are to be known first: the first win brings none.</summary>
    private static readonly int[] SpareHeroes = [Pippa, Odo, Rufus, Maud];

    private static readonly int FirstLevel = LevelIds.Of(chapter: 1, stage: 1);

    private static readonly Dictionary<int, int> Newcomers = new() { [102] = Odo, [104] = Rufus, [107] = Pia };

    private static readonly int[] BoxArtifacts =
    [
        CrownedNightcap, StormKettle, Pillow, ClockworkHeart, LuckyCat, Acorn, EmberHammer, TideHorn, SleeperMask, MoonLantern, AlarmBell,
        Weathercock,
    ];

    private int spareHeroesGiven;

    protected override void Write()
    {
        foreach (var element in ElementIds.All)
        {
            var group = DropIds.RuneChance(element);
            Add(new ConfNewDropGroups { sn = group, rewardId = group });
            Add(new ConfNewDropRewards(group + 1, group, RewardTypes.Item, ItemIds.Rune(element), bonusCountMin: 0, bonusCountMax: 1));
        }

        foreach (var chapter in Chapter.All)
        {
            for (var stage = 1; stage <= LevelIds.BossStage; stage++)
            {
                Add(Win(chapter, stage));
                Add(FirstWin(chapter, stage));
            }

            if (chapter.HasLookout)
            {
                Add(new ConfNewDropTemplate { sn = DropIds.FirstWin(LevelIds.Of(chapter.Number, LevelIds.LookoutStage)), Gem = 20 });
            }

            Add(Box(chapter));
        }
    }

    private static ConfNewDropTemplate Win(Chapter chapter, int stage) => new ConfNewDropTemplate
    {
        sn = DropIds.Win(LevelIds.Of(chapter.Number, stage)),
        food = chapter.Loot,
        iron = chapter.Loot,
        trainee = 2,
        exp = 25,
        dropGroupId = [DropIds.Materials(chapter.MaterialStars), DropIds.RuneChance(chapter.Element)],
    }.With(RewardTypes.Item, ItemIds.Crystal(1));

    private static ConfNewDropTemplate Box(Chapter chapter)
    {
        var box = new ConfNewDropTemplate { sn = DropIds.ChapterBox(chapter.Number), Gem = 50, Gold = Chapter.ZestAt(chapter.Index) }
            .With(RewardTypes.Item, ItemIds.ExpressTicket, 5);
        return chapter.Number <= BoxHeroes.Length
            ? box.With(RewardTypes.Hero, BoxHeroes[chapter.Number - 1])
            : box.With(RewardTypes.Artifact, BoxArtifacts[(chapter.Number - BoxHeroes.Length - 1) % BoxArtifacts.Length]);
    }

    private ConfNewDropTemplate FirstWin(Chapter chapter, int stage)
    {
        var level = LevelIds.Of(chapter.Number, stage);
        var drop = new ConfNewDropTemplate { sn = DropIds.FirstWin(level), trainee = 3, exp = 25, Gem = 2 };
        if (Newcomers.TryGetValue(level, out var newcomer)) drop.With(RewardTypes.Hero, newcomer);
        else if (level != FirstLevel) drop.With(RewardTypes.Hero, SpareHeroes[spareHeroesGiven++ % SpareHeroes.Length]);
        drop.food = drop.iron = 6 * chapter.Loot;
        if (stage is LevelIds.EliteStage or LevelIds.BossStage)
        {
            var classInTurn = ((((chapter.Number - 1) * 2) + (stage / LevelIds.BossStage)) % 5) + 1;
            drop.With(RewardTypes.Item, ItemIds.Rune(chapter.Element), 2)
                .With(RewardTypes.Item, ItemIds.Handbook(classInTurn), 3)
                .With(RewardTypes.Resource, ResourceIds.Ore, 10 * chapter.Number);
        }

        return drop;
    }
}
