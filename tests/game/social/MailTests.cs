namespace Tessaroon.Game.Tests;

public sealed class MailTests : GameTest
{
    private const string Door = "Side/Mail", Gift = "Free breakfast";

    private static int Badge => RedDotManager.Instance.GetPoint(RedDotType.Email);

    [Fact]
    public void A_letter_arrives_in_the_open_list_is_read_and_deleted_and_the_badge_counts()
    {
        var unread = Badge;
        Player.Tap(Door);
        Player.Command("mail me note");
        Assert.Equal(unread + 1, Badge);

        Player.TapText("Lost: one slipper");
        Assert.Equal(unread, Badge);
        Player.TapText("Delete");
        Assert.False(Player.Sees("Lost: one slipper"));

        Player.RestartGame();
        Assert.Equal((unread, unread), (Badge, EmailModel.Instance.Length));
    }

    [Fact]
    public void Presents_come_once_although_the_line_is_cut_at_the_claim()
    {
        var gems = PlayerModel.Instance.Gem;
        Player.Command("mail me gift");
        Player.Tap(Door);
        Player.TapText(Gift);
        Assert.False(Player.Shows("GameButton_Delete"));

        Player.GameLine.CutAt("SCReceivingAwardsMessage", Cut.Midway);
        Player.TapText("Claim");
        Assert.Equal(1, Player.Await<SCReceivingAwardsMessage>().resultCode);

        Player.TapText(Gift);
        Assert.False(Player.Shows("GameButton_Claim"));
        Player.TapText("Delete");
        Assert.False(Player.Sees(Gift));
        Assert.Equal(gems + 50, PlayerModel.Instance.Gem);
    }

    [Fact]
    public void A_pop_up_letter_opens_by_itself_once()
    {
        Player.Command("mail me popup");
        Player.Window(WindowType.Window_AwardEmail);
        Player.Escape();

        Player.Command("mail me note");
        Player.Wait(1);
        Assert.False(Player.IsOpen(WindowType.Window_AwardEmail));
    }

    [Fact]
    public void Letters_come_in_the_language_that_was_chosen_before_the_login()
    {
        Player.Command("mail me gift");
        Player.Do(() => PlayerModel.Instance.SetLanguageSetting("de"));
        Player.RestartGame();

        Player.Tap(Door);

        Assert.True(Player.Sees("Frühstück gratis"));
    }
}
