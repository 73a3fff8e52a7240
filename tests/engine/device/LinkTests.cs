namespace Tessaroon.Engine.Tests;

public class LinkTests
{
    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.org", false)]
    public void Only_web_addresses_reach_the_browser(string link, bool opens)
    {
        var opened = false;
        Device.Browser = _ => opened = true;
        Device.OpenLink(link);
        Assert.Equal(opens, opened);
    }
}
