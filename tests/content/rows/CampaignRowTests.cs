using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Content.Tests;

public class CampaignRowTests
{
    private static readonly GameRows Rows = GameRows.Shipped;

    [Fact]
    public void The_maps_can_be_won_in_file_order_without_a_lookout_and_each_chapter_ends_with_its_box()
    {
        var won = new HashSet<int> { 0 };
        foreach (var chapter in Rows.Of<ConfChapterList>().Where(chapter => chapter.hideTime == 0))
        {
            var levels = Rows.Of<ConfLevelInfo>().Where(level => level.chapter == chapter.sn).ToList();
            Assert.Contains(chapter.unlock, won);
            foreach (var level in levels.Where(level => level.type != LevelTypes.Lookout))
            {
                Assert.Subset(won, level.unlock.ToHashSet());
                won.Add(level.sn);
            }

            Assert.Equal((chapter.chapterBoxUnlock, LevelTypes.Boss), (levels[^1].sn, levels[^1].type));
        }

        Assert.Contains(Rows.ValueOf(GameConstants.S3_COMPLETE_LEVELID), won);
    }

    [Theory]
    [InlineData(300_102, HeroIds.Odo)]
    [InlineData(300_104, HeroIds.Rufus)]
    [InlineData(300_107, HeroIds.Pia)]
    [InlineData(400_001, HeroIds.Joss)]
    [InlineData(400_011, HeroIds.Lirren)]
    public void A_hero_is_first_given_where_the_story_brings_them_in(int drop, int hero) =>
        Assert.Equal(drop, Rows.Of<ConfNewDropTemplate>().First(each => each.rewardId.Contains(hero)).sn);

    [Fact]
    public void Every_material_that_a_win_brings_is_in_a_recipe()
    {
        var groups = Rows.Of<ConfLevelInfo>().Where(level => level.dropID > 0)
            .SelectMany(level => Rows.Get<ConfNewDropTemplate>(level.dropID)!.dropGroupId).ToHashSet();
        var drops = Rows.Of<ConfNewDropRewards>().Where(row => groups.Contains(row.rewardId)).Select(row => row.bonusId);
        var materials = drops.Where(sn => Rows.Get<ConfItem>(sn)!.type == ItemTypes.Material).ToHashSet();

        Assert.NotEmpty(materials);
        Assert.Subset(Rows.Of<ConfCraftFormula>().SelectMany(recipe => recipe.produceCostItem).ToHashSet(), materials);
    }

    [Theory]
    [InlineData(1011, 41, 12, 69)]
    [InlineData(1054, 141, 23, 393)]
    [InlineData(12_104, 896, 170, 5334)]
    public void Opponents_follow_the_power_that_their_level_asks_for(int monster, int attack, int defence, int health) =>
        Assert.Equal((attack, defence, health), Rows.Get<ConfMonster>(monster) is { } row ? (row.atk, row.defence, row.hp) : default);
}
