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

    [Fact]
    public void The_opponents_come_with_the_window()
    {
        WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param(109));
        Host.StepUntil(() => WindowManager.GetWindow(WindowType.Window_LevelInfo) is { IsOpen: true });

        var window = (UIWindow)WindowManager.GetWindow(WindowType.Window_LevelInfo)!;
        Assert.Equal(3, window.ViewRoot!.GetAllBelow<Figure>().Count());
    }
}
