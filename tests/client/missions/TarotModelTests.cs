namespace Tessaroon.Client.Tests;

public sealed class TarotModelTests() : ShellTest(new MadeUpPlayer())
{
    private static ActivityModel Tarot => ActivityModel.Instance;

    [Theory]
    [InlineData(-1, "13")]
    [InlineData(0, "13")]
    [InlineData(1, "13413")]
    public void The_light_makes_as_many_rounds_as_the_table_says(int rounds, string stops)
    {
        ConfTarotAnimation.Get(3)!.roundNum = rounds;
        Assert.Equal(stops, string.Concat(TarotTable.StopsOf([1, 3, 4], drawn: 3)));
    }

    [Fact]
    public void A_second_tap_before_the_answer_does_not_spend_a_second_key()
    {
        TarotScenes.Deal(ActivityModel.TarotState.Start);
        var flop = Open(WindowType.Window_TarotDrawCard).Find("Window/FlopGroup/Buttons/GameButton_Flop")!;
        for (var taps = 0; taps < 2; taps++)
        {
            Host.StepSeconds(1);
            Hand.Tap(flop);
        }

        Assert.IsType<CSActivityTarotOpen>(Assert.Single(Sent));
    }

    [Fact]
    public void Who_leaves_before_the_card_is_drawn_still_sees_the_reward()
    {
        new SCActivityHandler().OnSCActivityTarotOpen(
            new() { pos = 1, dropInfo = { new DBonus { type = (int)RootType.RESOURCE, amountType = ResourceIds.Gems, amount = 20 } } });
        Await(WindowType.Window_SummonBoxGetReward);
    }

    [Fact]
    public void Without_a_proposal_a_choice_lasts_as_long_as_the_game_in_which_it_was_made()
    {
        Tarot.SetSelectRewardList(ActivityModel.Select, 103);
        Tarot.SCActivityTarotInit(new());
        Assert.Equal([103], Tarot.GetSelectRewardList());

        Tarot.SetSelectRewardList(ActivityModel.Select, 201);
        Tarot.OnSessionEnded();
        Tarot.SCActivityTarotInit(new());
        Assert.Empty(Tarot.GetSelectRewardList());
    }
}
