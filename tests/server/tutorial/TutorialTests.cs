namespace Tessaroon.Server.Tests;

public sealed class TutorialTests() : ServerTest(hasTutorial: true)
{
    private const int FirstStep = 21601, SecondStep = 21602;

    [Fact]
    public void Until_the_end_the_city_stands_still_and_nothing_can_be_gained()
    {
        Assert.False(Ada.InitialData.OfType<SCHumanRecordInit>().Single().humanRecord!.finishOfflineGuide);
        Assert.Equal([FirstStep], Ada.InitialData.OfType<SCMissionInit>().Single().missions.Select(mission => mission.missionSn));

        Server.Wait(TimeSpan.FromHours(1));
        Assert.DoesNotContain(Ada.Drain(), news => news is SCBuildingResource or SCHumanUpdate);
        msg_base[] gains =
        [
            new CSCollectBuilding { buildingId = 3 },
            new CSUpgradeBuilding { buildingId = 1 },
            new CSMissionComplete { missionSn = FirstStep },
            new CSStageLevelBattle { levelId = 101, teamId = 1 },
            new CSSaveTeam { teams = { new DTeam { teamType = 1, items = { new DTeamItem { positionId = 1, heroId = 2 } } } } },
        ];
        foreach (var gain in gains) Ada.Send(gain);
        Assert.DoesNotContain(Ada.Drain(), answer => answer is SCHumanUpdate or SCTeamUpdate or SCStageLevelBattle { result: true });

        var later = LogInAgain();
        Assert.Equal((600, 600, 100, 1), (later.Human.food, later.Human.iron, later.Human.diamond, later.Human.level));
        Assert.Equal(0, later.InitialData.OfType<SCBuildingResource>().Single().collect);
    }

    [Fact]
    public void The_client_s_notes_are_kept_and_its_fight_is_described()
    {
        Assert.True(Ask<SCSaveClientSet>(new CSSaveClientSet { settings = """{"GuideId":100501}""" }).result);
        Assert.False(Ask<SCSaveClientSet>(new CSSaveClientSet { settings = new('x', 5000) }).result);
        Ask(new CSSetGuide { guideId = 10000101 });
        var fight = Ask<SCNewPlayerBattle>(new CSNewPlayerBattle());
        Assert.Equal((101, 101L), (fight.info.Single().levelId, fight.results.Single().targetId));
        Assert.DoesNotContain(fight.results.Single().dropInfo, reward => reward.type == RewardTypes.Hero);

        var later = LogInAgain();
        Assert.Equal("""{"GuideId":100501}""", later.Human.clientSet);
        Assert.Equal([10000101], later.InitialData.OfType<SCHumanRecordInit>().Single().humanRecord!.guideRecords);
        Assert.Empty(later.InitialData.OfType<SCStageLevelInfoInit>().Single().stageLevels);
    }

    [Fact]
    public void Completing_it_gives_once_what_the_player_has_done()
    {
        var finished = new CSComleteNewGuide { name = "Ada", avatarSn = "http://somewhere/faces/205.png", avatarInfo = 104L << 32 };

        var news = Ask(finished);
        Assert.True(Assert.IsType<SCComleteNewGuide>(Assert.Single(Ask(finished))).result);

        var end = news.FindIndex(message => message is SCComleteNewGuide);
        Assert.IsType<SCHumanRecordUpdate>(news[end - 1]);
        Assert.IsType<SCUnlockBlockInfo>(news[^1]);
        Assert.Equal(end + 2, news.Count);

        var later = LogInAgain();
        Assert.Equal(("Ada", 2, 117, 83), (later.Human.name, later.Human.level, later.Human.diamond, later.Human.pveEnergy));
        Assert.Equal((700, 700, 21), (later.Human.food, later.Human.iron, later.Human.recruit));
        Assert.Equal((true, 104L << 32), (later.Human.imageId!.EndsWith("/205.png"), later.Human.avatarInfo));
        foreach (var data in new[] { news, later.InitialData }) CheckLists(data);
    }

    [Fact]
    public void The_server_gives_what_the_client_s_last_step_promises()
    {
        Ask(new CSComleteNewGuide { name = "" });

        var promised = GameRows.Shipped.Get<ConfGuidePlayerData>(GuideSteps.Last)!;
        LogInAgain();
        var amounts = promised.getResType.Zip(promised.getResNumber).ToDictionary();
        Assert.Equal((amounts[2], amounts[3], amounts[4]), (Ada.Human.food, Ada.Human.iron, Ada.Human.recruit));
        Assert.Equal(promised.getHero, Ada.InitialData.OfType<SCContractHeroInit>().Single().hero.Select(hero => hero.confId));
        Assert.Equal(
            promised.getItemId.Zip(promised.getItemNum).Where(item => item.Second > 0),
            Ada.InitialData.OfType<SCItemInit>().Single().items.Select(item => (item.sn, item.count)));
    }

    private static void CheckLists(List<msg_base> data)
    {
        Assert.Equal((ItemIds.SmallSip, 1), Single<SCItemInit>().items.Select(item => (item.sn, item.count)).Single());
        Assert.Equal(
            [HeroIds.Basko, HeroIds.Pippa, HeroIds.Maud, HeroIds.Gorm],
            Single<SCContractHeroInit>().hero.Select(hero => hero.confId));
        Assert.Equal([1L, 2, 3, 4], Single<SCTeamUpdate>().teams.Single().items.Select(item => item.heroId));
        Assert.Equal([101], Single<SCStageLevelInfoInit>().stageLevels.Select(level => level.levelId));
        Assert.Contains((SecondStep, 2), Single<SCMissionInit>().missions.Select(mission => (mission.missionSn, mission.progress)));
        Assert.DoesNotContain(Single<SCMissionInit>().missions, mission => mission.missionSn == FirstStep);

        var camp = Single<SCBuildingTrain>();
        var forge = Single<SCBuildingCraft>();
        Assert.Equal((1008, 801, 3L), (camp.building!.id, camp.building.confId, camp.appointHeroId));
        Assert.Equal((1010, 501), (forge.building!.id, forge.building.confId));
        Assert.Equal([1, 1], camp.unlockIds.Concat(forge.unlockIds));
        Assert.Contains(data.OfType<SCCommonBuilding>(), building => building.building!.confId == 102);
        Assert.Equal(0, Single<SCBuildingResource>().collect);

        T Single<T>() => data.OfType<T>().Single();
    }

    [Fact]
    public void A_city_that_is_older_than_the_tutorial_sees_none_of_it()
    {
        const string Forget =
            "UPDATE slices SET json = replace(json, 'TutorialFeature', 'Gone') WHERE name LIKE '%Equipped'; SELECT changes()";
        using var old = new TestServer();
        old.LogIn();
        old.Local.Dispose();
        Assert.Equal(1L, old.Execute(Forget));

        using var next = new TestServer(options => options with { DataFolder = old.Folder, HasTutorial = true });

        Assert.True(next.LogIn().InitialData.OfType<SCHumanRecordInit>().Single().humanRecord!.finishOfflineGuide);
        Assert.False(next.LogIn("bob").InitialData.OfType<SCHumanRecordInit>().Single().humanRecord!.finishOfflineGuide);
    }
}
