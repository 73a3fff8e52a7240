/*
 * Covers what a player can claim: daily missions, missions that follow each other, chapters, the
 * gifts for the first visits and the tarot cards. Deeds are told straight to the player through
 * Tell, without playing them out, and DeedsFor picks those that move a daily mission on by a given
 * count. The claims then go through ordinary requests, often twice, to see that a reward comes
 * just once. Server.Wait moves the clock where days matter.
 */
namespace Tessaroon.Server.Tests;

public sealed class MissionTests : ServerTest
{
    [Fact]
    public void Each_daily_mission_is_done_by_its_deed_and_paid_once_and_seven_make_a_good_day()
    {
        Server.Command("put ada 1002 901", "put ada 1010 1101");
        LogInAgain();
        var listed = Ada.InitialData.OfType<SCMissionInit>().Single().missions.Select(mission => GameRows.Shipped.Get<ConfTask>(mission.missionSn)!);
        var dailies = listed.Where(row => row.taskGroup == MissionIds.DailyGroup && row.sn != MissionIds.AllDailies);

        // Of two that count the same, the one that asks for less is done first.
        foreach (var (index, row) in dailies.OrderBy(row => row.targetNum).Index())
        {
            // The mission for a good day is tried before each deed. It fails while fewer than
            // seven others are done, succeeds at index 7, when seven are, and fails after that
            // because it is paid by then.
            Assert.Equal(index == 7, Claim(MissionIds.AllDailies));
            Assert.False(Claim(row.sn), $"The daily mission {row.sn} is done before its deed: does another one ask for the same?");
            Tell(DeedsFor(row.taskConditon, row.targetNum));
            Assert.True(Claim(row.sn), $"The daily mission {row.sn} does not count its deed.");
            Assert.False(Claim(row.sn), $"The daily mission {row.sn} is paid twice.");
        }
    }

    [Fact]
    public void A_daily_mission_waits_for_its_building_and_a_good_day_is_possible_without_it()
    {
        const int Errand = 1008, Raid = 1007;
        var dailies = Ada.InitialData.OfType<SCMissionInit>().Single().missions
            .Select(mission => GameRows.Shipped.Get<ConfTask>(mission.missionSn)!).Where(row => row.taskGroup == MissionIds.DailyGroup).ToList();
        Assert.DoesNotContain(dailies, row => row.sn is Errand or Raid);
        // The good day is what the deeds below add up to, so it gets no deed itself. None of the
        // others is claimed here: that they are done must be enough.
        dailies.RemoveAll(row => row.sn == MissionIds.AllDailies);
        dailies.ForEach(row => Tell(DeedsFor(row.taskConditon, row.targetNum)));
        Assert.True(Claim(MissionIds.AllDailies));

        Server.Command("put ada 1010 1101");
        Tell(new BuildingFinished(BuildingIds.College, 1));
        Assert.Contains(Ada.Drain().OfType<SCMissionUpdate>().SelectMany(update => update.add), mission => mission.missionSn == Errand);
    }

    [Fact]
    public void Yesterdays_missions_signposts_and_missions_out_of_turn_are_refused()
    {
        Server.Command("reach ada 110");
        Tell(DeedsFor(ConditionIds.WinFights, 5));
        Server.Wait(TimeSpan.FromDays(1));
        // 3002 is refused here because 3001 comes before it. In the next line && claims 3001
        // first, and then 3002 succeeds without a further deed.
        Assert.All([1001, MissionIds.Signpost(1), MissionIds.Signpost(2), 3002, MissionIds.BuildFour, 7], sn => Assert.False(Claim(sn)));
        Assert.True(Claim(3001) && Claim(3002));
    }

    [Fact]
    public void All_chapters_can_be_claimed_by_a_player_who_did_everything_before_and_none_twice()
    {
        Server.Command("put ada 1001 109", "reach ada 1210", $"hero ada {HeroIds.Joss} 36 3");
        // All that the chapters ask for is there before the first claim, partly as state and
        // partly as deeds, and has to survive the restart.
        Tell(new HeroesTrained(17), new Crafted(ItemIds.SmallSip, 12), new RaidFought(true), new TalentLearned(1));
        Server.Restart();
        LogInAgain();
        var sync = Ada.InitialData.OfType<SCSyncChapterInfo>().Last();
        for (var chapter = 1; chapter <= 12; chapter++)
        {
            Assert.Equal((chapter, false), (sync.chapterId, sync.isAward));
            // A chapter counts as done only when its missions are claimed, not when their deeds
            // are.
            AssertRefused(new CSChapterAward { chapterSn = chapter }, MissionRefusals.NotDone);
            foreach (var task in sync.chapterTaskInfos)
            {
                Assert.NotEmpty(Ask<SCSyncChapterInfo>(new CSChapterTaskAward { taskSn = task.sn }).reward);
                AssertRefused(new CSChapterTaskAward { taskSn = task.sn }, MissionRefusals.Gone);
            }

            // The answer brings the next chapter, which the next turn expects to be open and not
            // yet awarded. After chapter 12 it must come with isAward set, as checked below the
            // loop.
            sync = Ask<SCSyncChapterInfo>(new CSChapterAward { chapterSn = chapter });
            AssertRefused(new CSChapterAward { chapterSn = chapter }, MissionRefusals.Gone);
        }

        Assert.True(sync.isAward);
    }

    [Fact]
    public void A_chapter_mission_that_is_not_done_is_refused_and_can_be_claimed_later()
    {
        AssertRefused(new CSChapterTaskAward { taskSn = 101 }, MissionRefusals.NotDone);
        Server.Command("put ada 1001 103");
        // The deed makes the server send the chapter anew, and Last takes the newest of these
        // messages.
        Tell(new BuildingFinished(BuildingIds.CityHall, 3));
        Assert.True(Ada.Drain().OfType<SCSyncChapterInfo>().Last().chapterTaskInfos[0].canAward);
    }

    [Fact]
    public void A_full_store_takes_nothing_from_the_reward_of_a_mission()
    {
        Server.Command("put ada 1001 103", "give ada iron 5000");
        var rewards = Ask<SCSyncChapterInfo>(new CSChapterTaskAward { taskSn = 101 }).reward;
        Assert.Contains((ResourceIds.Iron, 50), rewards.Select(each => (each.amountType, each.amount)));
    }

    [Fact]
    public void One_gift_a_day_brings_the_knight_on_the_seventh_visit_and_then_a_week_of_gems()
    {
        var gifts = new List<DBonus>();
        for (var visit = 0; visit < 8; visit++)
        {
            var week = Ask<SCNewPlayerGiftInfoMessage>(new CSNewPlayerGiftMessage()).gifts;
            var ready = Assert.Single(week, gift => gift.state == (int)GiftState.Ready);
            // The gift after the ready one is refused both before and after the ready one is
            // taken, so nobody can collect ahead.
            Assert.NotEqual(0, Collect(ready.sn + 1).ret);
            gifts.Add(Collect(ready.sn).dropInfo[0]);
            Assert.All([ready.sn, ready.sn + 1], sn => Assert.NotEqual(0, Collect(sn).ret));
            // Waits one day and two days in turn, so a day without a visit must not cost a gift.
            // The eighth visit goes past the first week: gifts[6] is the knight and gifts[7] the
            // first of the gems that follow.
            Server.Wait(TimeSpan.FromDays(1 + (visit % 2)));
        }

        Assert.Equal((20, HeroIds.Aldo, 10), (gifts[0].amount, gifts[6].amountType, gifts[7].amount));

        SCNewPlayerGiftGainMessage Collect(int sn) => Ask<SCNewPlayerGiftGainMessage>(new CSNewPlayerGiftGainMessage { sn = sn });
    }

    /// <summary>
    /// A good choice has one number from 101 on, two from 201 on and three from 301 on, as in the
    /// next test. The rows break this with one too few, with six that are split wrongly, with a
    /// number that comes twice and with one too many.
    /// </summary>
    [Theory]
    [InlineData(101, 201, 202, 301, 302)]
    [InlineData(101, 102, 201, 301, 302, 303)]
    [InlineData(101, 201, 201, 301, 302, 303)]
    [InlineData(101, 201, 202, 301, 302, 303, 999)]
    public void A_tarot_choice_outside_the_pools_is_refused(params int[] choice)
    {
        OpenTarot();
        Assert.NotEqual(0, Choose(choice));
        // The start fails too, so nothing of the refused choice was kept.
        Assert.NotEqual(0, Ask<SCActivityTarotStart>(new CSActivityTarotStart()).ret);
    }

    [Fact]
    public void Each_card_needs_a_key_and_no_reward_comes_twice()
    {
        int[] choice = [104, 202, 203, 301, 302, 303];
        Assert.NotEqual(0, Choose(choice));
        OpenTarot();
        Assert.Equal(0, Choose(choice));
        Assert.NotEqual(0, Choose(choice));
        Server.Command("give ada gems 14");
        Assert.NotEqual(0, Turn().ret);
        Ask<SCActivityTarotStart>(new CSActivityTarotStart());
        var cards = new List<SCActivityTarotOpen> { Turn(), Turn() };
        Server.Command("give ada gems 500");
        cards.AddRange(Turn(), Turn(), Turn());

        // The second turn is refused until the 500 gems come. They let two more through, and the
        // fifth is refused again.
        Assert.Equal([true, false, true, true, false], cards.Select(card => card.ret == 0));
        cards.RemoveAll(card => card.ret != 0);
        // Intersect drops duplicates, so 3 means three different cards, all from the choice. The
        // second 3 means that they lie in three different places.
        Assert.Equal((3, 3), (cards.Select(card => card.openSn).Intersect(choice).Count(), cards.DistinctBy(card => card.pos).Count()));

        SCActivityTarotOpen Turn() => Ask<SCActivityTarotOpen>(new CSActivityTarotOpen());
    }

    /// <summary>What brings one of <see cref="ConditionIds"/> so much nearer.</summary>
    private static IDeed[] DeedsFor(int condition, int count) => condition switch
    {
        ConditionIds.WinFights => [new LevelWon(101, false, Times: count)],
        ConditionIds.Collect => [.. Enumerable.Repeat(new Collected(BuildingIds.Farm), count)],
        ConditionIds.FinishBuildingJobs => [.. Enumerable.Repeat(new BuildingFinished(BuildingIds.Farm, 2), count)],
        ConditionIds.TrainHeroes => [new HeroesTrained(count)],
        ConditionIds.LevelHeroesUp => [new HeroFed(1, 2, count)],
        ConditionIds.Craft => [new Crafted(ItemIds.BigSip, count)],
        ConditionIds.WinRaids => [.. Enumerable.Repeat(new RaidFought(true), count)],
        ConditionIds.SendErrands => [.. Enumerable.Repeat(new ErrandSent(11), count)],
        ConditionIds.SpendEnergy => [new ResourceSpent(ResourceIds.Energy, count)],
        _ => throw new ArgumentException(
            $"A daily mission asks for {condition}. Only {nameof(ConditionIds)} count by the day; a new one needs its deed in {nameof(DeedsFor)}."),
    };

    private void Tell(params IDeed[] deeds) => Server.Do("ada", player => Array.ForEach(deeds, player.Did));

    private bool Claim(int sn) => Ask<SCMissionComplete>(new CSMissionComplete { missionSn = sn }).result;

    private void AssertRefused(msg_base request, string key) => Assert.Equal(key, Tip(Ask(request)));

    /// <summary>
    /// The command sets the level of the city hall and the deed reports it. The single init message
    /// shows that the tarot is open before a test goes on.
    /// </summary>
    private void OpenTarot()
    {
        Server.Command("put ada 1001 104");
        Tell(new BuildingFinished(BuildingIds.CityHall, 4));
        Assert.Single(Ada.Drain().OfType<SCActivityTarotInit>());
    }

    private int Choose(int[] choice)
    {
        var request = new CSActivityTarotSelectPool();
        request.selectSns.AddRange(choice);
        return Ask<SCActivityTarotSelectPool>(request).ret;
    }
}
