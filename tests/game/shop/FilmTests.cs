namespace Tessaroon.Game.Tests;

public sealed class FilmTests : GameTest
{
    [Fact]
    public void A_film_that_is_left_early_brings_nothing_and_a_whole_one_its_reward_and_a_pause()
    {
        StartFilm();
        Player.Wait(2);
        Player.Escape();
        Player.Wait(4);
        Assert.Empty(Player.Sent.OfType<CSWatchVideoAdver>());

        StartFilm();
        Player.Wait(TestFilmPage.Seconds);
        Player.Tap("GameButton_Ok");
        Assert.Equal(102, PlayerModel.Instance.Gem);
        Player.AwaitText("Next film");
        Player.Tap("Pos2001/Plate");
        Assert.True(Player.IsOpen(WindowType.Window_RewardVideoShow));
        Player.Escape();
        Player.Skip(TimeSpan.FromMinutes(10));
        Player.Until(() => Player.Shows("Pos2001/Balloon/Body"));
    }

    [Fact]
    public void The_film_that_fills_the_chest_leads_to_it()
    {
        for (var film = 1; film <= GameConstants.AD_WATCHER_BOX_COUNT.Value; film++)
        {
            Assert.False(Player.IsOpen(WindowType.Window_RewardVideoShow));
            StartFilm();
            Player.Wait(TestFilmPage.Seconds);
            Player.Tap("GameButton_Ok");
            Player.Skip(TimeSpan.FromMinutes(10));
        }

        Assert.True(Player.IsOpen(WindowType.Window_RewardVideoShow));
    }

    [Fact]
    public void A_reward_whose_claim_was_lost_is_claimed_after_the_next_start()
    {
        StartFilm();
        Player.GameLine.Withheld = nameof(CSWatchVideoAdver);
        Player.Wait(TestFilmPage.Seconds - 1);
        Player.Until(() => Player.GameLine.HasWithheld);
        Player.GameLine.Withheld = null;
        Assert.Equal(100, PlayerModel.Instance.Gem);

        Player.RestartGame();
        Player.Until(() => PlayerModel.Instance.Gem == 102);
        Assert.False(AdNetManager.Instance.HasPendingReward);
    }

    private void StartFilm()
    {
        Player.Wait(1);
        Player.Tap("Pos2001/Balloon/Body");
        Player.TapText("Watch");
        Player.AwaitText("A test film");
    }
}
