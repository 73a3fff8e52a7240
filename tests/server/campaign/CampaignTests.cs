namespace Tessaroon.Server.Tests;

public sealed class CampaignTests : CityTest
{
    private const int HeldPlot = 1013, FarmSite = 600;

    [Fact]
    public void A_chapter_box_opens_once_and_only_behind_the_boss_also_after_a_restart()
    {
        var request = new CSObtainChapterBoxReward { chapterId = 1 };
        Server.Command("reach ada 109");
        Assert.Equal(CampaignRefusals.BoxLocked, Tip(Ask(request)));

        Server.Command("reach ada 110");
        var rewards = Ask(request).OfType<SCObtainChapterBoxReward>().Single().dropInfo;
        Assert.Contains(rewards, reward => reward is { type: RewardTypes.Hero, amountType: HeroIds.Joss });

        Server.Restart();
        var progress = LogInAgain().InitialData.OfType<SCStageLevelInfoInit>().Single();
        Assert.Equal((10, 1), (progress.stageLevels.Count, progress.chapterBoxRewards.Single()));
        Assert.Equal(CampaignRefusals.BoxEmpty, Tip(Ask(request)));
    }

    [Fact]
    public void A_sweep_takes_tickets_and_energy_and_brings_as_many_wins()
    {
        Server.Command("reach ada 101", $"item ada {ItemIds.ExpressTicket} 1");

        var answers = Ask(new CSSweepStageLevel { levelId = 101, amount = 1 });

        Assert.Equal(630, Purse(answers).food);
        Assert.Contains(answers.OfType<SCItemChange>(), change => change.del.Contains(ItemIds.ExpressTicket));

        // The 25 experience lead to level 2, which brings 42 energy.
        Assert.Equal(41 - 5 + 42, Purse(answers).pveEnergy);
    }

    [Fact]
    public void A_sweep_lists_once_what_found_no_room()
    {
        Server.Command("reach ada 101", $"item ada {ItemIds.ExpressTicket} 2", "give ada bread 5000");

        var loot = Ask(new CSSweepStageLevel { levelId = 101, amount = 2 }).OfType<SCSweepStageLevel>().Single().dropInfo;

        Assert.Equal(0, loot.Single(each => each is { type: RewardTypes.Resource, amountType: ResourceIds.Bread }).amount);
        Assert.Equal(60, loot.Single(each => each is { type: RewardTypes.Resource, amountType: ResourceIds.Iron }).amount);
    }

    [Theory]
    [InlineData(312, 1)]
    [InlineData(401, 1)]
    [InlineData(311, 1)]
    [InlineData(101, 0)]
    [InlineData(101, -1)]
    [InlineData(101, 4)]
    [InlineData(101, int.MaxValue)]
    public void A_sweep_that_is_not_earned_changes_nothing(int level, int amount)
    {
        Server.Command("reach ada 310", "win ada 311", $"item ada {ItemIds.ExpressTicket} 3");

        var answers = Ask(new CSSweepStageLevel { levelId = level, amount = amount });

        Assert.False(answers.OfType<SCSweepStageLevel>().Single().result);
        Assert.NotNull(Tip(answers));
        Assert.DoesNotContain(answers, each => each is SCHumanUpdate or SCItemChange);
    }

    [Fact]
    public void Only_the_first_win_brings_the_first_win_s_rewards()
    {
        Server.Command("win ada 101");
        Assert.Equal(600 + 180, Purse(Ada.Drain()).food);

        Server.Command("win ada 101");
        Assert.Equal(600 + 180 + 30, Purse(Ada.Drain()).food);
    }

    [Fact]
    public void An_area_that_the_hall_opens_takes_no_building_until_its_fight_is_won()
    {
        Server.Command("give ada bread 600");
        Ask(new CSUpgradeBuilding { buildingId = Put(PlotIds.CityHall, 103) });
        After(240);
        var build = new CSBuyBuilding { id = HeldPlot, confId = FarmSite };
        Assert.Equal(CampaignRefusals.AreaHeld, Tip(Ask(build)));

        Server.Command("win ada 9002");
        Assert.Equal([0, 1, 2], Ada.Drain().OfType<SCUnlockBlockInfo>().Single().info.Select(area => area.blockId));
        Assert.Null(Tip(Ask(build)));
    }

    [Fact]
    public void A_city_that_is_older_than_the_fights_keeps_its_areas()
    {
        Put(PlotIds.CityHall, 106);
        Server.Restart(meanwhile: () => Assert.Equal(2L, Server.Execute(
            """
            DELETE FROM slices WHERE name LIKE '%CampaignProgress';
            UPDATE slices SET json = replace(json, 'CampaignFeature', 'Gone') WHERE name LIKE '%Equipped';
            SELECT total_changes();
            """)));

        Assert.Equal([0, 1, 2, 3, 4], LogInAgain().InitialData.OfType<SCUnlockBlockInfo>().Single().info.Select(area => area.blockId));
    }

    [Fact]
    public void A_lookout_speeds_up_the_watchtower_from_the_moment_of_its_win()
    {
        Put(1002, 901);
        After(3600);
        Server.Command("win ada 311");
        var before = Ada.Drain().OfType<SCBuildingWatchTower>().Single().collectFood;
        After(3600);

        Assert.Equal((360 + 60, 63), (before, LogInAgain().InitialData.OfType<SCBuildingWatchTower>().Single().collectFood - before));
    }
}
