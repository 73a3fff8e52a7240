/*
 * Runs the shared loader tests in editor mode and adds one for the reload key: after Ctrl+R, later
 * loads read the files afresh, while a sprite already handed out stays ready and undisposed.
 */
namespace Tessaroon.Client.Tests;

public sealed class DevelopmentLoaderTests() : LoaderTests(LoadAssetMode.Editor)
{
    [Fact]
    public void Ctrl_R_reads_changed_and_new_templates_and_spares_what_is_shown()
    {
        var shown = Load("Coin")!.Copy().Get<Image>()!.Sprite!;
        DebugTools.Install();
        WriteView("Coin", """<Object name="Changed"/>""");
        WriteView("New", Coin);

        Hand.Strike(Key.R, KeyModifiers.Control);

        Assert.Equal("Changed", Load("Coin")!.Name);
        Assert.NotSame(shown, Load("New")!.Get<Image>()!.Sprite);
        Assert.True(shown is { IsDisposed: false, IsReady: true });
    }
}
