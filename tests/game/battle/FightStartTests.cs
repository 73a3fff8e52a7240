namespace Tessaroon.Game.Tests;

public sealed class FightStartTests : GameTest
{
    private const string Play = "Foot/GameButton_Play", Fight = "Window_LevelInfo/Fight";

    [Fact]
    public void A_second_tap_on_Fight_asks_for_no_second_fight_when_other_news_come_before_the_answer()
    {
        OpenLevel();
        Player.GameLine.Withheld = nameof(SCStageLevelBattle);
        Player.Tap(Fight);
        Player.Command("give me gems 1");
        Player.Tap(Fight);

        Assert.Single(Player.Sent.OfType<CSStageLevelBattle>());
    }

    [Fact]
    public void Who_taps_Fight_every_half_second_from_the_first_moment_gets_his_fight()
    {
        OpenLevel();
        var fight = Player.PointOf(Fight);
        Player.Escape();

        // After a won level, Next lies where Fight comes up.
        Player.Tap(fight);
        Player.Do(Player.Find(Play).Get<Button>()!.Click);
        for (var tap = 0; tap < 4; tap++)
        {
            Player.Tap(fight);
            Player.Wait(0.5f);
        }

        Assert.Single(Player.Sent.OfType<CSStageLevelBattle>());
    }

    [Fact]
    public void The_back_key_does_not_lead_past_a_fight_that_is_just_coming()
    {
        OpenLevel();
        Player.Tap(Fight);
        for (var press = 0; press < 3; press++) Player.Strike(Key.Escape);

        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
    }

    private void OpenLevel()
    {
        Player.TakeTeam(level: 20);
        Player.Tap("Dock/Map");
        Player.Tap(Play);
    }
}
