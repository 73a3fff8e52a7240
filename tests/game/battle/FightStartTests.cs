namespace Tessaroon.Game.Tests;

public sealed class FightStartTests : GameTest
{
    [Fact]
    public void A_second_tap_on_Fight_asks_for_no_second_fight_when_other_news_come_before_the_answer()
    {
        Player.TakeTeam(level: 20);
        Player.Tap("Dock/Map");
        Player.Tap("Foot/GameButton_Play");
        Player.GameLine.Withheld = nameof(SCStageLevelBattle);
        Player.Tap("Window_LevelInfo/Fight");
        Player.Command("give me gems 1");
        Player.Tap("Window_LevelInfo/Fight");

        Assert.Single(Player.Sent.OfType<CSStageLevelBattle>());
    }
}
