namespace Tessaroon.Game.Tests;

public sealed class CityDoorTests : GameTest
{
    private static HomeModel City => HomeModel.Instance;

    [Fact]
    public void Every_button_of_every_ring_opens_its_window()
    {
        Player.Command("grow me");
        foreach (var building in Enum.GetValues<eBuildingType>().Select(City.GetMaxLevelBuilding).OfType<HomeBuildingData>())
        {
            foreach (var option in RingOptions.Of(building))
            {
                if (WindowBehind(option) is not { } window) continue;
                Player.Do(() => NotificationManager.Instance.Notify(ApplicationCMD.MOVE_TO_BUILDING, building.buildingId));
                Player.Tap(option == eBuildSelect.ZombieIncubate ? "Btn_Incubate" : $"Btn_{option}");
                Assert.Equal((building.buildingType, window), (building.buildingType, WindowManager.CurrentWindow));
                Player.Escape();
            }
        }
    }

    [Fact]
    public void The_kiosk_in_the_city_has_the_common_questions()
    {
        var (kiosk, camera) = (Stage.Find("ServiceBuilding")!.Transform, GlobalConstants.ScreenMoveCtl!);
        camera.Point -= camera.TargetTf.Parent!.ScreenToLocal(kiosk.LocalToScreen(default));
        camera.UpdatePosition(false, false);

        Player.Tap(kiosk.SceneObject);

        Player.AwaitText(Player.Words("help_city_title"));
    }

    /// <summary>Null for an option that acts at once.</summary>
    private static int? WindowBehind(eBuildSelect option) =>
        option == eBuildSelect.HeroAppoint ? WindowType.Window_HeroAppointTrainNFT : RingOptions.WindowOf(option);
}
