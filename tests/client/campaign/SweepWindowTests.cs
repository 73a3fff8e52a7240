namespace Tessaroon.Client.Tests;

public sealed class SweepWindowTests : ShellTest
{
    public SweepWindowTests() => CampaignScenes.Reach(101);

    [Fact]
    public void A_sweep_is_not_sent_again_before_it_is_answered_or_lost()
    {
        var use = Open(WindowType.Window_UseLootTickets, new Window_UseLootTicketsScript.Param(101, default)).Find("GameButton_Use")!;
        Hand.Tap(use);
        Host.StepSeconds(1);
        Hand.Tap(use);
        Assert.Single(Sent);

        LostRequests.Instance.OnLineBroken();
        LostRequests.Instance.OnReceived(MsgDef.SCPing);
        Hand.Tap(use);
        Assert.Equal(2, Sent.Count);
    }

    [Fact]
    public void A_material_that_is_still_to_be_drawn_is_not_promised_by_name()
    {
        var window = Open(WindowType.Window_UseLootTickets, new Window_UseLootTicketsScript.Param(101, default));
        var names = window.GetAllBelow<AwardItemScript1>().Select(cell => cell.ItemName).ToList();
        Assert.Contains("Material", names);
        Assert.DoesNotContain("Twigs", names);
    }
}
