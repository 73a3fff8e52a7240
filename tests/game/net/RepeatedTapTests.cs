namespace Tessaroon.Game.Tests;

public sealed class RepeatedTapTests : GameTest
{
    [Fact]
    public void A_run_of_taps_asks_once_whatever_lifts_the_cover_and_a_later_tap_asks_again()
    {
        Player.Open(WindowType.Window_GiftCode);
        Player.Type("stale bread");
        Player.GameLine.Withheld = nameof(SCUseGiftCode);
        var confirm = Player.PointOf("GameButton_Confirm");
        Player.Tap(confirm);
        Player.Command("give me gems 1");
        Player.Tap(confirm);
        Assert.Single(Player.Sent.OfType<CSUseGiftCode>());

        Player.Tap("GameButton_Confirm");
        Assert.Equal(2, Player.Sent.OfType<CSUseGiftCode>().Count());
    }
}
