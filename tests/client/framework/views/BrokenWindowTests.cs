namespace Tessaroon.Client.Tests;

public class BrokenWindowTests : AssetTest
{
    private const int Good = 10, Broken = 11;

    [Theory]
    [InlineData(LoadAssetMode.LocalAssetBundle, "<Object><Window")]
    [InlineData(LoadAssetMode.Editor, "<Object><Window")]
    [InlineData(LoadAssetMode.LocalAssetBundle, "")]
    [InlineData(LoadAssetMode.Editor, "")]
    public void A_template_that_cannot_be_read_is_named_and_covers_nothing(LoadAssetMode mode, string xml)
    {
        OpenBoth(mode, xml);

        Assert.Contains(TakeErrors(), error => error.Contains("broken.xml", StringComparison.OrdinalIgnoreCase));
        Assert.Equal([Good], WindowManager.Navigator.ActiveWindows);
        AssertEscapeClearsTheScreen();
    }

    [Theory]
    [InlineData(LoadAssetMode.LocalAssetBundle)]
    [InlineData(LoadAssetMode.Editor)]
    public void A_template_without_its_close_button_is_named_and_escape_closes_it(LoadAssetMode mode)
    {
        OpenBoth(mode, """<Object name="Broken"/>""");

        Assert.Contains(TakeErrors(), error => error.Contains("finds no 'Close' in Broken"));
        Assert.Equal([Broken], WindowManager.Navigator.ActiveWindows);
        AssertEscapeClearsTheScreen();
    }

    private void OpenBoth(LoadAssetMode mode, string brokenXml)
    {
        WriteView("Good", """<Object name="Good"><Button name="Close"/></Object>""");
        WriteView("Broken", brokenXml);
        Start(mode);
        foreach (var (id, template) in new[] { (Good, "Good"), (Broken, "Broken") })
        {
            WindowManager.RegistWindow<Closable>(id, template, template, hasModal: true);
            WindowManager.ShowWindow(id);
            Host.StepUntil(() => !WindowManager.Navigator.IsLoading(id));
        }
    }

    private void AssertEscapeClearsTheScreen()
    {
        Assert.True(WindowNavigator.IsDimming);
        Hand.Strike(Key.Escape);
        Assert.Empty(WindowManager.Navigator.ActiveWindows);
        Assert.False(WindowNavigator.IsDimming);
    }

    private sealed class Closable : UIWindow
    {
        [Child("Close")] private readonly Button close = null!;

        protected override void OnInit() => close.Clicked += Close;
    }
}
