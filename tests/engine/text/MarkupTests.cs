namespace Tessaroon.Engine.Tests;

public class MarkupTests : TextTest
{
    [Theory]
    [InlineData("<color=#FF0000>a</color><size=20>b</size><b>c</b><u>d</u><link=\"x\">e</link>", "abcde")]
    [InlineData("a<br>b<BR>c\r\nd\re", "a\nb\nc\nd\ne")]
    [InlineData("a<sprite=icons/Gem>b<sprite name=\"x\">", "a\uFFFCb\uFFFC")]
    [InlineData("</color>a</size>", "a")]
    [InlineData("1 < 2 > 0 <i>x</i> <> <", "1 < 2 > 0 <i>x</i> <> <")]
    [InlineData("<color=#GG0000><size=big><style=Unknown><size=>", "<color=#GG0000><size=big><style=Unknown><size=>")]
    [InlineData("<<b>a", "<a")]
    public void Known_tags_vanish_and_all_else_stays_text(string markup, string shown) => Assert.Equal(shown, Markup.Strip(markup));

    [Theory]
    [InlineData("<color=#FF0000>Bob</color>")]
    [InlineData("<lt><br><<sprite=1>")]
    public void Escaped_text_shows_as_it_was_written(string text) =>
        Assert.Equal($"{text}!", Markup.Strip($"<b>{Markup.Escape(text)}</b>!"));

    [Theory]
    [InlineData("אב\u2069\u2068\u2069 <b>", "\u2068אב <lt>b>\u2069")]
    [InlineData("Ada\u2069", "Ada")]
    public void Nobody_breaks_out_of_the_fence_that_only_right_to_left_words_get(string words, string quoted) =>
        Assert.Equal(quoted, Markup.Quote(words));

    [Fact]
    public void Each_kind_of_tag_nests_by_itself_and_an_open_one_lasts_to_the_end()
    {
        var (red, blue) = (new Colour(1, 0, 0), new Colour(0, 0, 1));
        Markup.Styles = new Dictionary<string, TextStyle> { ["Big"] = new() { Size = 64, Colour = blue } };

        var text = Write(new() { Value = "a<color=red>b<color=#00F><size=50%>c</color>d</size><style=Big>e</style>f" }).Laid.Text;

        Assert.Equal<(Colour?, float)>(
            [(null, 40), (red, 40), (blue, 20), (red, 20), (blue, 64), (red, 40)],
            text.Stretches.Select(stretch => (stretch.Lettering.Colour, stretch.Lettering.Size)));
    }

    /// <summary>So long that anything worse than linear would take hours.</summary>
    [Theory(Timeout = 60_000)]
    [InlineData("<", 1)]
    [InlineData("<color=", 7)]
    [InlineData("<size=9>x", 1)]
    [InlineData("<b></u>", 0)]
    public async Task Hostile_mark_up_is_read_in_one_pass(string piece, int shown) =>
        Assert.Equal(shown * 500_000, await Task.Run(() => Markup.Strip(string.Concat(Enumerable.Repeat(piece, 500_000))).Length));
}
