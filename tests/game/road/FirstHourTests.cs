/*
 * Lets a Newcomer play towards three goals in turn, each with the latest minute by which it must
 * be reached, and then logs in again to see that the server has kept the progress.
 */
namespace Tessaroon.Game.Tests;

/// <summary>From an empty folder through the tutorial and the first hour, by taps.</summary>
public sealed class FirstHourTests() : GameTest(hasTutorial: true)
{
    [Fact]
    public void A_newcomer_who_buys_nothing_never_stands_still_and_wins_three_chapters_in_a_sitting()
    {
        Player.Follow();
        var newcomer = new Newcomer(Player);
        newcomer.PlayUntil(() => WorldMapModel.Instance.IsPassLevel(110), latestMinute: 20);
        newcomer.PlayUntil(() => WorldMapModel.Instance.IsPassLevel(310), latestMinute: 55);
        newcomer.PlayUntil(() => HomeModel.Instance.StrongholdLevel >= 5, latestMinute: 80);

        // Read before the new login, which fills the models afresh from the server.
        var level = PlayerModel.Instance.Level;
        var gems = PlayerModel.Instance.Gem;
        var heroes = HeroModel.Instance.Length;
        Player.LogInAgain();
        Assert.Equal((level, gems, heroes), (PlayerModel.Instance.Level, PlayerModel.Instance.Gem, HeroModel.Instance.Length));
    }
}
