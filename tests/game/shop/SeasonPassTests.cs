namespace Tessaroon.Game.Tests;

public sealed class SeasonPassTests : GameTest
{
    private static BattlePassData Pass => BattlePassModel.Instance.BattlePassData!;

    [Fact]
    public void A_season_is_played_from_its_first_quest_over_its_end_into_the_next()
    {
        Assert.False(Player.Shows("Side/Slots/Star"));
        Player.Command("give me experience 250");
        Player.LogInAgain();
        Player.TapText("Have a look");

        Player.Command("give me energy -20");
        Player.Tap("GameButton_Complete", times: 2);
        Player.AwaitText("20/60");
        Assert.Empty(Player.Tips);

        Player.TapText("Rewards");
        var gems = PlayerModel.Instance.Gem;
        Player.Tap("Rect_Bottom/GameButton_Buy");
        Player.Tap("GameButton_Confirm");
        Assert.Equal((1, gems - 20), (Pass.Level, PlayerModel.Instance.Gem));
        Player.Wait(3.5f);
        Player.Tap("GameButton_Claim");
        Player.Tap("GameButton_Ok");
        Assert.False(Player.Shows("GameButton_Claim"));

        Player.Tap("Paid/Lock", index: 0);
        Player.Tap("Window_BattlePassGift/GameButton_Buy");
        Player.TapText("Pay $4.99");
        Player.Tap("GameButton_OK");
        Assert.False(Player.Sees("Get the pass"));

        Player.TapText("Quests");
        Player.Skip(TimeSpan.FromDays(28));
        Player.AwaitText("Over");
        Player.TapText("Quests");
        Assert.Contains("This season is over.", Player.Tips);
        Player.Tap("GameButton_Claim");
        Player.Tap("GameButton_Ok");
        Assert.Equal(9, ItemModel.Instance.GetItemNumber(ItemIds.ExpressTicket));

        Player.LogInAgain();
        Player.Window(WindowType.Window_BattlePassOpen);
        Assert.Equal((2, 0, false), (Pass.Sn, Pass.Level, Pass.IsPaid));
    }

    [Fact]
    public void A_season_is_announced_once_also_to_a_player_who_was_in_another_city()
    {
        Player.Command("give me experience 250");
        Player.LogInAgain();
        Player.Tap("Window_BattlePassOpen/GameButton_Close");
        Player.SwitchAccount("Alma");
        Player.SwitchAccount();
        Player.Wait(3);
        Assert.Equal(0, Pass.Exp);
        Assert.False(Player.IsOpen(WindowType.Window_BattlePassOpen));
    }

    [Fact]
    public void Points_that_were_put_by_are_offered_and_missing_gems_lead_to_the_shop_and_back()
    {
        Player.Command("give me experience 250", "points me 1", "give me energy -20");
        Player.Command($"give me gems -{PlayerModel.Instance.Gem}");
        Player.LogInAgain(after: TimeSpan.FromDays(1));
        Player.Tap("Side/Slots/Star");
        Player.Tap("GameButton_Notarize");
        Assert.Equal((21, 0), (Pass.Exp, Pass.StoreExp));

        Player.TapText("Rewards");
        Player.Tap("Rect_Bottom/GameButton_Buy");
        Player.Tap("GameButton_Confirm");
        Player.Tap("GameButton_OK");
        Player.Tap("gameButton_Close");
        Player.AwaitText("39 points to reward 1");

        foreach (var next in (string[])["At level 20", "At level 30", "At level 30"])
        {
            Player.Tap("Rect_Bottom/Rect_Content");
            Player.Wait(1);
            Assert.True(Player.Sees(next));
        }
    }
}
