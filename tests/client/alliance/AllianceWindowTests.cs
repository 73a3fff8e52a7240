namespace Tessaroon.Client.Tests;

public sealed class AllianceWindowTests() : ShellTest(new MadeUpPlayer())
{
    [Fact]
    public void The_search_shows_no_row_before_the_answer()
    {
        var page = Open(WindowType.Window_AllianceCreated);
        Assert.Empty(page.GetAllBelow<AllianceInfoItemScript>());

        AllianceModel.Instance.SCLeagueSearch(new() { leagueInfo = MadeUpAlliance.All });
        Host.Settle();
        Assert.NotEmpty(page.GetAllBelow<AllianceInfoItemScript>());
    }
}
