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
    public void The_level_stays_under_the_rewards_and_the_taps_that_close_them_begin_no_fight()
    {
        CampaignScenes.Reach(101, energy: 0);
        var fight = Open(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param(101)).Find("Window/Buttons/Fight")!;
        new SCBattleHandler().OnSCSweepStageLevel(new() { result = true, dropInfo = MadeUpRewards.Chest });
        var ok = Await(WindowType.Window_ChapterBoxGetReward).Find("GameButton_Ok")!;
        Host.StepSeconds(5);

        // The two buttons overlap.
        var both = (Hand.Middle(ok) + Hand.Middle(fight)) / 2;
        for (var tap = 0; tap < 6; tap++)
        {
            Hand.Tap(both);
            Host.StepSeconds(0.2f);
        }

        Assert.False(WindowManager.IsActive(WindowType.Window_ChapterBoxGetReward));
        Assert.False(WindowManager.IsActive(WindowType.Window_OutOfPveEnergy));

        Host.StepSeconds(1);
        Hand.Tap(fight);
        Assert.True(WindowManager.IsActive(WindowType.Window_OutOfPveEnergy));
    }

    [Fact]
    public void A_troop_among_the_rewards_is_explained_above_them()
    {
        new SCBattleHandler().OnSCSweepStageLevel(new() { result = true, dropInfo = [MadeUpRewards.Of(RootType.TROOP, 30_103, 2)] });
        var cells = Await(WindowType.Window_ChapterBoxGetReward).GetBelow<BoxRewardScript>()!.Cells;
        Host.StepUntil(() => cells.Count > 0);
        Hand.Tap(cells[0].Go.Find("GameButton_Bg")!);
        Await(WindowType.Window_TroopInfo);
        Assert.True(WindowManager.IsOpen(WindowType.Window_ChapterBoxGetReward));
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
