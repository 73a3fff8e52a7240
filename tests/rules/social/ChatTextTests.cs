/*
 * Checks how chat lines are split into tags and plain text, how their signs are counted and how
 * filtered words are masked.
 */
namespace Tessaroon.Rules.Tests;

public sealed class ChatTextTests
{
    private static readonly ConfEmoji[] Emoji = [new(1, "Smile", ":smile:", "<sprite=chat/Smile>")];
    private static readonly ConfFilterWord[] Words = [new(1, "sprite"), new(2, "")];

    /// <summary>
    /// The brackets show each piece of text handed to the callback. Hidden signs go before tags are
    /// sought, so a broken-up br becomes a tag. Accents stop at three, and the fifth line break
    /// becomes a space.
    /// </summary>
    [Theory]
    [InlineData("a<BR>b<sprite=chat/Smile>", "[a]<br>[b]<sprite=chat/Smile>[]")]
    [InlineData("<sprite=icons/Gem><b<br>", "[<sprite=icons/Gem><b]<br>[]")]
    [InlineData("a\u202E\u2068b\u2069\0c\nd\u2028e", "[abc d e]")]
    [InlineData("<b\0r>", "[]<br>[]")]
    [InlineData("e\u0301\u0301\u0301\u0301\u0301!", "[e\u0301\u0301\u0301!]")]
    [InlineData("👩\u200D🍳", "[👩\u200D🍳]")]
    [InlineData("<br><br><br><br>a<br>b", "[]<br>[]<br>[]<br>[]<br>[a][ ][b]")]
    public void Only_line_breaks_and_known_emoji_are_tags(string line, string marked) =>
        Assert.Equal(marked, ChatText.Rewrite(line, Emoji, words => $"[{words}]"));

    [Fact]
    public void A_tag_counts_as_one_sign() => Assert.Equal(4, ChatText.CountSigns("a<br>b<sprite=chat/Smile>", Emoji));

    [Fact]
    public void Words_are_found_letter_for_letter_and_masking_spares_the_tags()
    {
        // The tag contains the word too, but Mask only receives the text around it.
        var masked = ChatText.Rewrite("sprites Sprite <sprite=chat/Smile>", Emoji, text => WordFilter.Mask(text, Words));

        Assert.Equal("******s Sprite <sprite=chat/Smile>", masked);
        Assert.True(WordFilter.Finds("Sir sprite", Words));
        Assert.False(WordFilter.Finds("Sir Sprite", Words));
    }
}
