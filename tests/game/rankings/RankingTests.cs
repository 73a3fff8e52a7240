/*
 * Walks through the rankings by taps: from the alliance screen to the leaderboard, on to an
 * alliance and to players, and back by Escape. The player is 41st throughout, and the neighbours
 * have to be there before any row is looked for.
 */
namespace Tessaroon.Game.Tests;

public sealed class RankingTests : GameTest
{
    [Fact]
    public void The_rankings_are_fresh_at_each_opening_and_lead_to_players_alliances_and_back()
    {
        Player.Command("give me experience 5000", "points me 1");
        Player.AwaitNeighbours();
        // The name contains markup on purpose: the rows are looked up by the literal text, tags
        // included.
        Player.Server.FoundAlliance(Player.Neighbour(), "<b>Owls</b>");
        Player.Tap("Dock/Alliance");
        Player.TapText("View", beside: "<b>Owls</b>");
        Player.Tap("JoinButton");
        Player.Tap("Window_AllianceTwiceNotarize/GameButton_OK");
        Player.Tap("Toggle_Menu/Item4");
        Player.Tap("LeaderboardButton");

        Player.Tap("Window_Rank/List/Text_Leader", beside: "<b>Owls</b>");
        Assert.True(Player.IsOpen(WindowType.Window_AllianceInfo));
        Player.Escape();

        // At place 41 the player's own row stands in the foot under "Best", but within the list
        // under "Near you", right after place 40. The Escape at the end of each round returns to
        // the rankings for the next tab.
        foreach (var (tab, other, place, own) in new[]
        {
            ("Best", "Toastmaster*", "1", "Foot/Player"), ("Near you", "Crumb*", "40", "Window_Rank/List"),
        })
        {
            Player.TapText(tab);
            Assert.Equal(place, Player.Text("Window_Rank/List/Text_Rank", beside: other));
            Assert.Equal("41", Player.Text($"{own}/Text_Rank", beside: "Mayor 1"));
            Player.TapText(other);
            Assert.Equal(other, Player.Text("Rect_Player/Name"));
            Player.Escape();
        }

        Player.Escape();
        Assert.False(Player.IsOpen(WindowType.Window_Rank));
        Assert.True(Player.Shows("LeaderboardButton"));
    }

    [Fact]
    public void Whoever_opens_the_rankings_stands_in_view_although_others_have_come_since_the_login()
    {
        Player.AwaitNeighbours();
        Player.Open(WindowType.Window_Rank, new Window_RankScript.Param(RankType.LOCALRANK));
        // It is not enough that the own row exists; Spot has to find a place where it can be seen.
        Assert.NotNull(Sight.Spot(Player.Find("Window_Rank/List/Own")));
    }
}
