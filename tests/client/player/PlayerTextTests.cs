/*
 * Checks the texts that players read or type: tag filtering, alliance notices built from JSON,
 * chat lines and login errors, and also the frames of hero elements. The constructor gives the
 * notice table two types, Join with one parameter and TitanAttacker with a list of attackers,
 * whose wording comes from the shipped texts. Names and messages come from outside, so they must
 * neither act as mark-up nor stop the client; a notice that cannot be built becomes an empty
 * string.
 */
using System.Text.Json;

namespace Tessaroon.Client.Tests;

public sealed class PlayerTextTests : PlayerTest
{
    public PlayerTextTests() => ConfAllianceNotice.Table.Fill(
        [new ConfAllianceNotice("Join", "raids_rank_panel_desc_004"), new ConfAllianceNotice("TitanAttacker", "Function_close_title")]);

    /// <summary>
    /// In the second row, taking out the inner tag leaves a new size tag, which must go too. A line
    /// break turns into a space and the ends are trimmed, while a lone &lt; is kept.
    /// </summary>
    [Theory]
    [InlineData("<size=20>abc</size> def", "abc def")]
    [InlineData("<si<size=1>ze=99>big", "big")]
    [InlineData(" <style=H1>a<br>b</style><br>", "a b")]
    [InlineData("1 < 2", "1 < 2")]
    public void Size_and_style_tags_go_and_the_words_stay(string written, string shown) =>
        Assert.Equal(shown, CommonUtil.FilterFontSizeTag(written, filterBr: true));

    /// <summary>
    /// The filter runs in a task because the timeout can only overtake a test that awaits. A tag
    /// that closes vanishes whole and leaves the 3 letters of the name; one that never closes is
    /// cut to 2000 characters.
    /// </summary>
    [Theory(Timeout = 30_000)]
    [InlineData("<size=", '9', ">Ada", 3)]
    [InlineData("<size=", '9', "", 2000)]
    [InlineData("", '<', "", 2000)]
    public async Task A_tag_of_a_hundred_thousand_characters_neither_hangs_nor_floods(string start, char filler, string end, int length) =>
        Assert.Equal(length, (await Task.Run(() => CommonUtil.FilterFontSizeTag(start + new string(filler, 100_000) + end))).Length);

    [Theory]
    [InlineData("<color=#ff0000>Ada</color>")]
    [InlineData("<link=file:///etc>{0}</link><br>")]
    public void Mark_up_in_a_name_shows_as_it_was_typed(string name)
    {
        // Strip removes mark-up that would take effect, so the name survives only if it was made
        // harmless. The {0} in the second name shows that a name is not itself used as a format.
        Assert.Equal($"Rank {name}", Shown(new { type = "Join", @params = new[] { name } }));
        Assert.Equal($"Closed\n1. {name}: 70", Shown(new { type = "TitanAttacker", @params = new[] { new { name, damage = 70 } } }));

        static string Shown(object message) =>
            Markup.Strip(CommonUtil.CreateAllianceChatSysMsg(JsonSerializer.Serialize(message), br: true));
    }

    [Fact]
    public void An_alliance_message_may_have_more_parameters_than_its_text() =>
        Assert.Equal("Rank 1", CommonUtil.CreateAllianceChatSysMsg("""{"type":"Join","params":[1,2,3,4]}""", br: true));

    [Fact]
    public void Attackers_in_one_line_keep_apart() => Assert.Equal("Closed 1. Ada: 24; 2. Bob: 15", CommonUtil.CreateAllianceChatSysMsg(
        """{"type":"TitanAttacker","params":[{"name":"Ada","damage":24},{"name":"Bob","damage":15}]}""", br: false));

    /// <summary>
    /// The last number is too large for a long and would lose digits as a double, so the damage has
    /// to be carried as text.
    /// </summary>
    [Theory]
    [InlineData("70.5", "70.5")]
    [InlineData("\"1.2M\"", "1.2M")]
    [InlineData("12345678901234567890", "12345678901234567890")]
    public void The_damage_of_an_attacker_is_shown_as_it_came(string json, string shown) => Assert.Equal($"Closed 1. Ada: {shown}",
        CommonUtil.CreateAllianceChatSysMsg($$"""{"type":"TitanAttacker","params":[{"name":"Ada","damage":{{json}}}]}""", br: false));

    /// <summary>
    /// An unknown type is passed over silently. A missing damage, half a surrogate pair and broken
    /// JSON are logged once each.
    /// </summary>
    [Theory]
    [InlineData("""{"type":"Unknown"}""", 0)]
    [InlineData("""{"type":"TitanAttacker","params":[{"name":"Ada"}]}""", 1)]
    [InlineData("""{"type":"Join","params":["\ud800"]}""", 1)]
    [InlineData("{", 1)]
    public void An_alliance_message_that_cannot_be_told_is_empty(string json, int errors) =>
        Assert.Equal(("", errors), (CommonUtil.CreateAllianceChatSysMsg(json, br: true), TakeErrors().Length));

    [Theory]
    [InlineData("a\r\n\n\nb", "a<br><br>b")]
    [InlineData("\n", "")]
    [InlineData(" x \t y ", "x y")]
    [InlineData("abcd :)", "**cd <sprite=1>")]
    public void A_typed_line_is_tidied_and_masked(string typed, string sent)
    {
        // In "abcd" both words match, and the expected "**cd" shows that the shorter "ab" is
        // masked, not "abc". The empty word must match nothing.
        ConfFilterWord.Table.Fill([new ConfFilterWord(1, "ab"), new ConfFilterWord(2, "abc"), new ConfFilterWord(3, "")]);
        ConfEmoji.Table.Fill([new ConfEmoji { imageTxt = ":)", spriteCode = "<sprite=1>" }]);
        Assert.Equal(sent, CommonUtil.RegexContent(typed));
    }

    [Fact]
    public void Every_login_error_has_a_text()
    {
        var texts = Enumerable.Range(-1300, 5200).Select(CommonUtil.GetLoginErrorMsg).ToList();
        // An underscore would betray a text key that was never looked up, and a brace a parameter
        // that was never filled in.
        Assert.DoesNotContain(texts, text => text.Length == 0 || text.Contains('_') || text.Contains('{'));
    }

    [Fact]
    public void Every_element_has_its_frame() =>
        Assert.Equal(5, Enumerable.Range(1, 5).Select(CommonUtil.GetBattleHeroFrame).OfType<Sprite>().Distinct().Count());
}
