namespace Tessaroon.Client.Tests;

public sealed class ErrandListTests() : ShellTest(new MadeUpPlayer())
{
    [Fact]
    public void A_second_new_list_is_paid_only_after_the_answer_to_the_first()
    {
        DispatchModel.Instance.RequestRefresh();
        Host.StepSeconds(1);
        DispatchModel.Instance.RequestRefresh();
        Assert.IsType<CSRenewErrands>(Assert.Single(Sent));

        new SCErrandHandler().OnSCRenewErrands(new() { result = true });
        DispatchModel.Instance.RequestRefresh();
        Assert.Equal(2, Sent.Count);
    }

    [Fact]
    public void People_without_a_bed_are_not_collected_before_a_question()
    {
        PlayerModel.Instance.SetRecruitNum(PlayerModel.Instance.Max_PeopleNum);
        var reward = new DispatchTask.TaskReward(DispatchTask.TaskReward.Resource, ResourceIds.People, 5);
        DispatchModel.Instance.RequestReward(new(ConfDispatchTask.array[0]) { Reward = reward });
        var question = Await(WindowType.Window_TwiceNotarize);
        Host.StepSeconds(1);
        Assert.Empty(Sent);

        Hand.Tap(question.Find("GameButton_Notarize")!);
        Assert.IsType<CSCollectErrand>(Assert.Single(Sent));
    }
}
