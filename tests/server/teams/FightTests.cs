namespace Tessaroon.Server.Tests;

public sealed class FightTests : CityTest
{
    private const int FullEnergy = 41, Price = 5;

    private static readonly Dictionary<string, Action<DBattleResult>> Forgeries = new()
    {
        ["a win without its last move"] = result => result.waves[^1].events.RemoveAt(result.waves[^1].events.Count - 1),
        ["more health"] = result => result.heros[0].endHp++,
        ["an item that was not there"] = result => result.items.Add(new() { sn = 3001, amount = 1 }),
        ["more bread"] = result => result.foodReward *= 10,
        ["another level"] = result => result.levelId = 110,
        ["another kind of fight"] = result => result.battleType = (int)BattleType.Raid,
        ["an impossible swap"] = result => result.waves[0].events[0].msgParams = [0, 34],
        ["a flood of events"] = result => result.waves[0].events.AddRange(Enumerable.Repeat(result.waves[0].events[0], 3500)),
    };

    public static TheoryData<string> Forged => [.. Forgeries.Keys];

    [Fact]
    public void A_win_is_paid_once_and_gets_the_same_answer_again_also_after_a_restart()
    {
        var result = Won(Begin());
        var first = Answer(Send(result));
        Assert.True(first is { result: true, win: true, targetId: 101, dropInfo.Count: > 0 });

        Server.Restart();
        Assert.Empty(LogInAgain().InitialData.OfType<SCNeedPushBattleMsg>());
        var again = Assert.Single(Send(result));
        Assert.Equal(MessageCodec.Write(first), MessageCodec.Write(again));
    }

    [Fact]
    public void With_a_full_store_a_first_win_is_paid_whole_and_a_later_one_tells_what_was_lost()
    {
        Server.Command("give ada bread 5000");
        Assert.Equal(180, BreadOf(Answer(Send(Won(Begin())))));
        Assert.Equal(0, BreadOf(Answer(Send(Won(Begin())))));

        static int BreadOf(SCBattleResult answer) =>
            answer.dropInfo.Single(bonus => bonus is { type: RewardTypes.Resource, amountType: ResourceIds.Bread }).amount;
    }

    [Fact]
    public void The_win_that_begins_the_season_counts_for_it_and_so_does_its_energy()
    {
        Server.Command("give ada experience 240");
        var quests = Send(Won(Begin())).OfType<SCActivityBattlepassQuestUpdate>().ToDictionary(quest => quest.questSn, quest => quest.process);
        Assert.Equal((1, Price), (quests[1], quests[4]));
    }

    [Theory]
    [MemberData(nameof(Forged))]
    public void A_forged_result_brings_nothing_and_the_energy_comes_back_once(string forgery)
    {
        var start = Begin();
        var forged = Won(start);
        Forgeries[forgery](forged);

        var answers = Send(forged);

        Assert.Equal((false, FullEnergy), (Answer(answers).result, Purse(answers).pveEnergy));
        Assert.False(Assert.IsType<SCBattleResult>(Assert.Single(Send(Won(start)))).result);
        Assert.Empty(LogInAgain().InitialData.OfType<SCStageLevelInfoInit>().Single().stageLevels);
        Assert.Equal(FullEnergy, Ada.Human.pveEnergy);
    }

    [Fact]
    public void An_unknown_or_foreign_token_is_refused_and_changes_nothing()
    {
        var result = Won(Begin());
        Assert.False(Server.LogIn("bob").Ask<SCBattleResult>(new CSBattleResult { result = result }).result);

        var token = result.token;
        result.token = "made up";
        Assert.False(Assert.IsType<SCBattleResult>(Assert.Single(Send(result))).result);

        result.token = token;
        Assert.True(Answer(Send(result)).win);
    }

    [Fact]
    public void A_fight_that_is_left_for_another_is_lost_and_cannot_be_won_afterwards()
    {
        var first = Begin();
        Begin();

        Assert.True(Answer(Send(Won(first))) is { result: true, win: false });
        LogInAgain();
        Assert.Equal(FullEnergy - 1 - Price, Ada.Human.pveEnergy);
    }

    [Fact]
    public void The_result_of_a_level_is_asked_for_at_login_and_still_counts_days_later()
    {
        var start = Begin();
        Server.Restart(pause: TimeSpan.FromDays(3));

        Assert.Equal(start.battleToken, LogInAgain().InitialData.OfType<SCNeedPushBattleMsg>().Single().battleToken);
        Assert.True(Answer(Send(Won(start))).win);
    }

    [Theory]
    [InlineData(1, 102, CampaignRefusals.Locked)]
    [InlineData(2, 101, TeamRefusals.Empty)]
    [InlineData(Teams.WarDefence, 101, TeamRefusals.Unknown)]
    public void A_fight_that_may_not_begin_costs_nothing_and_leaves_the_open_one_open(int team, int level, string tip)
    {
        var open = Begin();

        var answers = Ask(new CSStageLevelBattle { teamId = team, levelId = level });

        Assert.Equal((false, tip), (answers.OfType<SCStageLevelBattle>().Single().result, Tip(answers)));
        Assert.Empty(answers.OfType<SCHumanUpdate>());
        Assert.True(Answer(Send(Won(open))).win);
    }

    private static DBattleResult Won(SCStageLevelBattle start) =>
        FightReport.Of(AutoPlayer.PlayToEnd(new Fight(FightStarts.Of(GameRows.Shipped, start))));

    private static SCBattleResult Answer(List<msg_base> messages) => messages.OfType<SCBattleResult>().Single();

    private SCStageLevelBattle Begin() => Ask(new CSStageLevelBattle { teamId = 1, levelId = 101 }).OfType<SCStageLevelBattle>().Single();

    private List<msg_base> Send(DBattleResult result) => Ask(new CSBattleResult { result = result });
}
