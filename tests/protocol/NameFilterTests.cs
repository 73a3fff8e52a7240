using msg;

namespace Tessaroon.Protocol.Tests;

public sealed class NameFilterTests
{
    [Theory]
    [InlineData(null, null)]
    [InlineData("", "")]
    [InlineData("  Bob ", "Bob")]
    [InlineData("<size=30>Bob", "Bob")]
    [InlineData("<size=30> Bob</size>", "Bob")]
    [InlineData("<size=30>A</size>B", "AB")]
    [InlineData("<style=\"big\">A</style>\n<SIZE=9>B", "A\nB")]
    [InlineData("<si<size=1>ze=99>Bob", "Bob")]
    [InlineData("I <3 <size=9>you > all", "I <3 you > all")]
    [InlineData("<b>A</b><br><sizes><size=", "<b>A</b><br><sizes><size=")]
    public void Only_size_and_style_tags_are_taken_out(string? text, string? shown) => Assert.Equal(shown, SizeTagFilter.Apply(text));

    // At this length anything worse than linear takes hours, so the time-out is no tight limit.
    [Theory(Timeout = 60_000)]
    [InlineData("<size=", "1")]
    [InlineData("<size=", "<size=")]
    [InlineData("<si", "ze>")]
    [InlineData("<", ">")]
    public async Task A_hostile_text_does_not_freeze_the_game(string first, string second)
    {
        var text = string.Concat(Enumerable.Repeat(first, 500_000).Concat(Enumerable.Repeat(second, 500_000))) + "Bob";
        Assert.EndsWith("Bob", await Task.Run(() => SizeTagFilter.Apply(text)));
    }

    [Fact]
    public void A_name_is_filtered_once_and_again_when_it_changes()
    {
        var member = new DLeagueMember { name = "<size=99>Bob" };
        Assert.Same(member.Name, member.Name);
        member.name = "<size=99>Ada";
        Assert.Equal(("Ada", "<size=99>Ada"), (member.Name, member.name));
    }

    [Fact]
    public void Each_text_of_an_alliance_has_its_own_filtered_form()
    {
        var league = new DLeagueInfo { name = "<size=1>a", description = "<size=1>b", leaderName = "<size=1>c" };
        Assert.Equal(("a", "b", "c", ""), (league.Name, league.Description, league.LeaderName, league.LeagueNotice));
    }
}
