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
}
