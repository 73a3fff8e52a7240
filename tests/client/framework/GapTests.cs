namespace Tessaroon.Client.Tests;

public sealed class GapTests : ClientTest
{
    public GapTests() => Shell.Boot();

    [Theory]
    [InlineData("bakery_title", 1)]
    [InlineData("bag_title", 0)]
    [InlineData("A finished text, as dialogs get them", 0)]
    public void A_key_without_a_text_is_an_error_once(string key, int errors)
    {
        LanguageManager.Instance.GetLanguageText(key);
        TipManager.Instance.ShowErrorTip(key);

        Assert.Equal(errors, TakeErrors().Count(error => error.Contains(key)));
    }

    [Theory]
    [InlineData("icons", "Pretzel", 1)]
    [InlineData("bakery", "Gem", 1)]
    [InlineData("icons", "", 0)]
    public void A_missing_picture_is_an_error_once_unless_the_caller_reckons_with_it(string set, string name, int errors)
    {
        Assert.Null(AssetManager.Instance.FindSprite(set, name));
        Assert.Empty(TakeErrors());

        AssetManager.Instance.LoadSpriteItem(set, name);
        AssetManager.Instance.LoadSpriteItem(set, name);

        Assert.Equal(errors, TakeErrors().Count());
    }

    [Theory]
    [InlineData(WindowType.Window_TwiceNotarize)]
    [InlineData(WindowType.Window_GetAward)]
    [InlineData(WindowType.Window_SummonBoxGetReward)]
    public void Window_data_of_the_wrong_type_is_an_error(int window)
    {
        WindowManager.Navigator.ShowWindowNow(window, new Version());

        Assert.Contains("System.Version", Assert.Single(TakeErrors()));
    }
}
