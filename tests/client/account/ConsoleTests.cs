namespace Tessaroon.Client.Tests;

public sealed class ConsoleTests
{
    [Theory]
    [InlineData("1,1001,5;2", "1:1001|5")]
    [InlineData(" 1,1001,5 ; 2,0", "1:1001|5 2:0")]
    [InlineData("26,a,b", "26:a,b")]
    [InlineData("26", "")]
    [InlineData("99", "")]
    [InlineData("x,1;2,0", "")]
    public void Commands_are_read_up_to_the_first_bad_one(string typed, string sent) => Assert.Equal(
        sent, string.Join(' ', Window_GmScript.Parse(typed).Select(each => $"{each.operateType}:{string.Join('|', each.msgParams)}")));

    [Theory]
    [InlineData(" 10.0.0.2 ", "https://10.0.0.2/DyncDll.dll")]
    [InlineData("https://10.0.0.2/lab/Patch.dll", "https://10.0.0.2/lab/Patch.dll")]
    [InlineData("http://10.0.0.2/DyncDll.dll", null)]
    [InlineData("file:///DyncDll.dll", null)]
    public void A_patch_is_fetched_only_over_https(string typed, string? address) =>
        Assert.Equal(address, Window_GmScript.HotDownloadScript.AddressOf(typed));
}
