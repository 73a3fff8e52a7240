namespace Tessaroon.Client.Tests;

public sealed class FlyingItemTests : ClientTest
{
    [Fact]
    public void Only_the_last_copy_reports_and_landed_copies_fly_again()
    {
        Shell.Boot();
        var landings = 0;
        for (var flight = 0; flight < 2; flight++)
        {
            CommonFlyManager.Instance.Play(default, new(1, 2), (int)RootType.RESOURCE, 1, 5, 3, () => landings++);
            Host.StepSeconds(2);
        }

        var copies = LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject.GetAllBelow<CommonFlyItem>(inactiveToo: true);
        Assert.Equal((2, 3), (landings, copies.Count));
        Assert.All(copies, copy => Assert.Equal(2, copy.Transform.WorldPosition.Y, 0.01f));
    }
}
