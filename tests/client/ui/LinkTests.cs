namespace Tessaroon.Client.Tests;

public class LinkTests : WidgetTest
{
    [Theory]
    [InlineData("https://example.org/news", true)]
    [InlineData("file:///etc/passwd", false)]
    public void Only_a_web_link_opens_and_only_after_the_player_agrees(string link, bool isWeb)
    {
        var text = Show<Text>($"<Text size='600 100' with='ClickRichTextScript'><![CDATA[<link={link}>mmmmm</link>]]></Text>");

        Hand.Tap(text.SceneObject);
        Host.Settle();
        Host.StepSeconds(1);
        Assert.Empty(OpenedPages);
        Assert.Equal(isWeb, WindowManager.IsOpen(WindowType.Window_TwiceNotarize));
        Stage.FindAll<Text>().Find(label => label.Value == "Open")?.SceneObject.GetAbove<GameButton>()!.Click();

        Assert.Equal(isWeb ? [new(link)] : [], OpenedPages);
    }
}
