namespace Tessaroon.Client.Tests;

public sealed class LevelWindowTests() : ShellTest(new MadeUpPlayer())
{
    [Theory]
    [InlineData(109, 6)]
    [InlineData(110, 9)]
    public void All_that_a_first_win_brings_has_a_cell_inside_its_panel(int level, int things)
    {
        var panel = Open(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param(level)).Find("Window/First")!;
        Host.Settle();

        var cells = panel.GetAllBelow<AwardItemScript1>().ToList();

        Assert.Equal(things, cells.Count);
        Assert.All(cells, cell => Assert.True(panel.Transform.WorldToLocal(cell.Transform.WorldPosition).Y > -panel.Transform.Height / 2));
    }
}
