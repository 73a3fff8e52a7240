namespace Tessaroon.Client.Tests;

/// <summary>What a player sees before the first tap.</summary>
public sealed class FirstSightTests : EngineTest
{
    [Fact]
    public void The_login_window_names_the_version_once()
    {
        Show("account/login");
        Assert.Single(Stage.FindAll<Text>(), text => text.Value?.Contains(GlobalConstants.ClientVersion) == true);
    }

    [Fact]
    public void The_opening_view_has_a_free_plot_for_a_mine()
    {
        const int FirstFarm = 1004, FirstFreePlot = 1005;
        Show("city/new");
        Assert.Equal(ConfBuildingDefaultSpace.Get(FirstFarm)!.spaceType, ConfBuildingDefaultSpace.Get(FirstFreePlot)!.spaceType);

        var plot = Stage.FindAll<HomeGrid>().Single(grid => grid.SceneObject.Name == $"Pos{FirstFreePlot}");
        var fromMiddle = LayerManager.GetLayerContainer(LayerType.TipLayer).WorldToLocal(plot.Transform.WorldPosition);
        Assert.InRange(Math.Abs(fromMiddle.X), 0, Display.Width / 3);
        Assert.InRange(Math.Abs(fromMiddle.Y), 0, Display.Height / 3);
    }

    private void Show(string scene)
    {
        Assert.True(new ScenePlayer(new(typeof(LoginWindow).Assembly), new PackedAssets(ContentFolders.Data)).Show(scene));
        Host.Settle();
        Host.StepSeconds(1);
    }
}
