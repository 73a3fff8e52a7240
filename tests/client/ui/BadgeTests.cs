namespace Tessaroon.Client.Tests;

public class BadgeTests : WidgetTest
{
    private static RedDotManager Badges => RedDotManager.Instance;

    [Theory]
    [InlineData(null, 3, 1, 3)]
    [InlineData(null, 5, -1, 0)]
    [InlineData(3, 5, -1, 0)]
    [InlineData(3, 2, -1, 1)]
    [InlineData(3, 2, 1, 5)]
    [InlineData(3, 150, 0, 99)]
    [InlineData(3, 8, 7, 3)]
    public void A_badge_shows_the_count_of_its_key(int? before, int count, int mode, int shown)
    {
        if (before is { } stored) Badges.SetPoint(RedDotType.Email, stored);
        var badge = Show<RedDot>("<RedDot key='401'/>");

        Badges.SetPoint(RedDotType.Email, count, mode);

        Assert.Equal(($"{shown}", shown > 0), (badge.Text_Num!.Value, badge.SceneObject.Active));
    }

    [Fact]
    public void A_badge_with_a_second_key_still_follows_its_first()
    {
        var badge = Show<RedDot>("<RedDot key='401'/>");
        Badges.AddPoint(RedDotType.Bag, badge);

        Badges.SetPoint(RedDotType.Email, 4);

        Assert.Equal("4", badge.Text_Num!.Value);
    }

    [Fact]
    public void A_group_follows_its_children()
    {
        Badges.AddGroup(1, [RedDotType.Bag, RedDotType.Email]);
        var badge = Show<RedDot>("<RedDot key='1'/>");

        Badges.SetPoint(RedDotType.Bag, 2);
        Badges.SetPoint(RedDotType.Email, 4);

        Assert.Equal("6", badge.Text_Num!.Value);
    }

    [Fact]
    public void The_next_player_sees_only_their_own_counts_on_badges_that_lived_on()
    {
        var gone = Show<RedDot>("<RedDot key='201'/>");
        var kept = Show<RedDot>("<RedDot key='201'/>");
        gone.SceneObject.DestroyNow();
        Badges.SetPoint(RedDotType.Bag, 9);

        Session.End();
        Assert.False(kept.SceneObject.Active);
        Badges.SetPoint(RedDotType.Bag, 1, RedDotManager.Add);

        Assert.Equal(("1", true), (kept.Text_Num!.Value, kept.SceneObject.Active));
    }
}
