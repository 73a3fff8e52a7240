namespace Tessaroon.Client.Tests;

public class LanguagePageTests : ClientTest
{
    [Fact]
    public void A_tap_switches_the_page_and_leaving_gives_the_language_back()
    {
        using var assets = new PackedAssets(ContentFolders.Data);
        var player = new ScenePlayer(new(typeof(GalleryLanguages).Assembly), assets);
        player.Show("gallery/languages");
        Host.Settle();

        Hand.Tap(Stage.Find(each => each.Name == "Polish")!);
        Host.Settle();
        Assert.Contains(Stage.FindAll<Text>(), text => text.Value == "Języki");
        player.Close();

        Assert.Equal("en", Settings.GetText(LanguageManager.saveLanguageTypeName));
    }
}
