namespace Tessaroon.Client.Tests;

public sealed class GiftCodeTests : WidgetTest
{
    [Theory]
    [InlineData(3, null, "This code has run out.")]
    [InlineData(4, "1750000000000", "works from 06/1")]
    [InlineData(999, "", "This code cannot be used right now.")]
    public void A_refused_code_is_explained_in_words(int errorCode, string? param, string words) =>
        Assert.Contains(words, SCAccountHandler.GetUseGiftCodeTip(errorCode, param));
}
