/*
 * Covers how heroes grow by training, ranks and talents, and how errands are sent, collected and
 * renewed. Each test starts from the five heroes, the buildings and the handbooks that the
 * constructor hands out, and names the heroes by the constants for their ids. Requests are judged
 * by their typed answer or by the tip that TipFor takes out of it. Where a request must leave no
 * trace, Holdings is compared before and after it.
 */
using static Tessaroon.Rows.GrowthRefusals;

namespace Tessaroon.Server.Tests;

public sealed class HeroGrowthTests : ServerTest
{
    // The ids that the heroes below get, after the three of the start.
    private const long Fresh = 4, Capped = 5, Ascended = 6, AtTopRank = 7, Plain = 8, InTeam = 1, Stranger = 99;

    public HeroGrowthTests()
    {
        (int, int)[] heroes = [(HeroIds.Brunna, 1), (HeroIds.Brunna, 10), (HeroIds.Brunna, 11), (HeroIds.Odo, 30), (HeroIds.Odo, 1)];
        // The order matters: ids are given out in turn from 4 on, so a hero added or moved here
        // shifts the constants above. The last number of the command is how many such heroes come.
        foreach (var (row, level) in heroes) Server.Command($"hero ada {row} {level} 1");
        Server.Command($"put ada {PlotIds.CityHall} 105", "put ada 1006 1101", $"item ada {ItemIds.Handbook(ClassIds.Craft)} 6");
    }

    /// <summary>
    /// The requests are built without a server, so they can use only ids that are known beforehand.
    /// Several rows pair a good helper with a bad one; as the holdings may not change, the good one
    /// must not be used up either.
    /// </summary>
    public static TheoryData<msg_base, string> Refused => new()
    {
        { Train(Stranger, Plain), HeroRefusals.Unknown },
        { Train(Fresh, Plain, Stranger), HeroRefusals.Unknown },
        { Train(Fresh, Plain, Fresh), OwnHelper },
        { Train(Fresh, Plain, Plain), HeroRefusals.Twice },
        { Train(Fresh, Plain, InTeam), HeroRefusals.InTeam },
        { Train(Fresh), RefusalKeys.NotNow },
        { Train(AtTopRank, Plain, Fresh, Capped, Ascended), RefusalKeys.NotEnough },
        { new CSCHeroUpgradeRank { heroId = Fresh }, BelowCap },
        { new CSCHeroUpgradeRank { heroId = AtTopRank }, TopRank },
        { new CSCHeroUpgradeRank { heroId = Capped }, RefusalKeys.NotEnough },
        { Exchange(10, Capped), RefusalKeys.NotEnough },
        { new CSLearnTalent { heroId = Fresh, talentSN = 1010 }, TalentShut },
        { new CSLearnTalent { heroId = Fresh, talentSN = 2021 }, TalentShut },
        { new CSLearnTalent { heroId = Fresh, talentSN = 7 }, TalentShut },
        { new CSResetHeroTalent { heroId = Fresh, resetType = 2 }, NoTalents },
        { Exchange(12, Fresh, Ascended), MustStay },
        { Exchange(12, Plain), MustStay },
        { Exchange(11, Fresh, Fresh), HeroRefusals.Twice },
        { new CSCollectErrand { id = 1 }, ErrandNotDone },
        { new CSCollectErrand { id = 77 }, ErrandGone },
        { new CSSendErrand { id = 1 }, WrongRunners },
        { new CSSendErrand { id = 1, heroes = { Stranger } }, HeroRefusals.Unknown },
        { new CSSendErrand { id = 3, heroes = { Fresh, Capped } }, WrongRunners },
    };

    [Theory]
    [MemberData(nameof(Refused), DisableDiscoveryEnumeration = true)]
    public void A_bad_request_gets_its_reason_and_changes_nothing(msg_base request, string reason)
    {
        var before = Holdings();
        Assert.Equal(reason, TipFor(request));
        Assert.Equal(before, Holdings());
    }

    [Fact]
    public void At_the_cap_training_still_raises_the_skill_until_that_is_at_its_top_too()
    {
        // Eight more heroes get the ids 9 to 16, so the loop uses up 8 to 14 and 15 is left for
        // the last try.
        Server.Command($"hero ada {HeroIds.Odo} 1 8", "give ada bread 5000");
        for (var helper = 0; helper < 7; helper++)
        {
            Server.Dice.Load(1);
            var hero = Ask<SCCHeroUpgradeLevel>(Train(Capped, Plain + helper)).upgradeHero!;
            // Level and exp stand still at the cap, while the skill goes from 2 after the first
            // helper to 8 after the seventh.
            Assert.Equal((10, 0, helper + 2), (hero.level, hero.exp, hero.skillLevel));
        }

        Assert.Equal(NothingToLearn, TipFor(Train(Capped, Plain + 7)));
    }

    [Fact]
    public void A_talent_is_learned_once_shuts_its_neighbour_and_waits_for_its_rank()
    {
        Server.Command("give ada bread 9000", "give ada iron 9000");
        Assert.True(Ask<SCLearnTalent>(Learn(2010)).result);
        Assert.True(Ask<SCLearnTalent>(Learn(2022)).result);
        // With these handbooks a lack of them cannot be the reason for the refusals below: 2022 is
        // learned already, 2021 is its neighbour and 2030 waits for a higher rank.
        Server.Command($"item ada {ItemIds.Handbook(ClassIds.Craft)} 20");

        Assert.All([2022, 2021, 2030], cell => Assert.Equal(TalentShut, TipFor(Learn(cell))));

        static CSLearnTalent Learn(int cell) => new() { heroId = Fresh, talentSN = cell };
    }

    [Theory]
    [InlineData(13)]
    [InlineData(14)]
    public void A_talent_that_is_learned_for_gems_is_paid_once(int exchange)
    {
        // Takes all the bread away, so that the price has to be made up in gems.
        Server.Command($"give ada bread {-Ada.Human.food}");
        var gems = Ada.Human.diamond;
        Assert.True(Ask<SCLearnTalent>(Exchange(exchange, Fresh, 2010)).result);
        var paid = Holdings();
        Assert.InRange(Ada.Human.diamond, 0, gems - 1);

        Assert.Equal(TalentShut, TipFor(Exchange(exchange, Fresh, 2010)));
        Assert.Equal(paid, Holdings());
    }

    [Fact]
    public void An_errand_runs_through_a_restart_and_a_new_day_holds_its_hero_and_pays_once()
    {
        // Plain has to be able to run this errand alone, so it is number 11 or one below 20 whose
        // only condition is fire.
        var errand = Errands().Find(each => each.sn == 11 || each is { sn: < 20, conditionValues: [ElementIds.Fire] })!;
        Assert.True(Ask<SCSendErrand>(new CSSendErrand { id = errand.id, heroes = { Plain } }).result);
        Assert.Equal(HeroRefusals.OnErrand, TipFor(Train(Fresh, Plain)));
        Assert.Equal(ErrandGone, TipFor(new CSSendErrand { id = errand.id, heroes = { Fresh } }));
        Assert.Equal(ErrandNotDone, TipFor(new CSCollectErrand { id = errand.id }));

        Server.Restart(TimeSpan.FromDays(2));
        LogInAgain();
        // The errand under way outlives the new day, while 4, 5 and 6 replace the others of the
        // first list.
        Assert.Equal([errand.id, 4, 5, 6], Errands().Select(each => each.id));
        var answer = Ask<SCCollectErrand>(new CSCollectErrand { id = errand.id });
        Assert.Equal((5, errand.reward!.amount), (answer.exp, Assert.Single(answer.dropInfo).amount));
        Assert.Equal(ErrandGone, TipFor(new CSCollectErrand { id = errand.id }));
        Assert.Equal(3, Errands().Count);
        Assert.True(Ask<SCCHeroUpgradeLevel>(Train(Fresh, Plain)).result);
    }

    [Fact]
    public void A_new_list_is_never_the_old_one()
    {
        Server.Command("give ada gems 300");
        for (var swap = 0; swap < 30; swap++)
        {
            var before = Errands().Select(errand => errand.sn).ToHashSet();
            Assert.True(Ask<SCRenewErrands>(new CSRenewErrands()).result);
            // Compares sets, so another order is not enough, but some of the errands may come
            // again.
            Assert.False(before.SetEquals(Errands().Select(errand => errand.sn)));
        }
    }

    private static CSCHeroUpgradeLevel Train(long hero, params long[] helpers)
    {
        var request = new CSCHeroUpgradeLevel { heroId = hero };
        request.itemIds.AddRange(helpers);
        return request;
    }

    private static CSExchangeFunc Exchange(int type, params long[] values)
    {
        var request = new CSExchangeFunc { funcType = type };
        request.msgParams.AddRange(values);
        return request;
    }

    private List<DErrand> Errands() => Ask<SCErrandList>(new CSErrandList()).errands;

    private string? TipFor(msg_base request) => Tip(Ask(request));

    /// <summary>
    /// Logs in again first, so that the lists are those the server sends now. They go in as text,
    /// so a difference counts if the messages print it.
    /// </summary>
    private string Holdings()
    {
        LogInAgain();
        var lists = Ada.InitialData.Where(message => message is SCContractHeroInit or SCItemInit or SCErrandList);
        return $"{Ada.Human.diamond} {Ada.Human.food} {Ada.Human.iron} {string.Join(' ', lists)}";
    }
}
