namespace Tessaroon.Client.Tests;

public sealed class RelocationBarTests : CityLifeTest
{
    private const int Bar = WindowType.Window_BuildingRelocate;

    public enum WayOut { Button, BackKey, OtherWindow, Conversion }

    [Theory]
    [InlineData(WayOut.Button)]
    [InlineData(WayOut.BackKey)]
    [InlineData(WayOut.OtherWindow)]
    [InlineData(WayOut.Conversion)]
    public void Every_way_out_brings_back_the_main_interface_and_the_balloons(WayOut way)
    {
        List<bool> mainInterface = [];
        NotificationManager.Instance.Add(ApplicationCMD.Relocate_MainUITween, shown => mainInterface.Add(shown is true));
        LookAt(FarmPlot);
        Hand.Press(BuildingOn(FarmPlot).Transform.LocalToScreen(default));
        Host.StepSeconds(1.3f);
        Hand.Release();
        var bar = Await(Bar);
        var target = BuildingOn(MinePlot).SceneObject.Find("Icon/Target")!;
        Assert.Equal((true, 0), (target.Active, BalloonOn(MinePlot)!.Transform.Scale.X));

        if (way == WayOut.Button) Hand.Tap(bar.Find("Rect_Bottom/Bg/Button_Cancel")!);
        else if (way == WayOut.BackKey) Hand.Strike(Key.Escape);
        else if (way == WayOut.OtherWindow) WindowManager.HideAllWindow();
        else HomeModel.Instance.SCBackupBuildingUpdate(new() { del = On(FarmPlot).buildingId });
        Host.StepSeconds(1);

        Assert.Equal([false, true], mainInterface);
        Assert.Equal((false, false, 1), (WindowManager.IsOpen(Bar), target.Active, BalloonOn(MinePlot)!.Transform.Scale.X));
        Assert.Empty(Sent.OfType<CSBuildingRelocate>());
    }
}
